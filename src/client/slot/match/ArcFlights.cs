using System.Numerics;

namespace Kavora.Client;

/// <summary>Pictures of one kind that fly in an arc or light up somewhere. Places are counted in the world; a picture that is done is used again.</summary>
public class ArcFlights(Node screen, string picture, float size) : Component(new Node(screen, "flights").Fill())
{
    private const float Bow = 1.4f;
    private const float AtGoal = .45f;
    private const float FadeTime = .2f;

    private readonly List<Node> _pieces = [];

    /// <summary>The parts of the picture whose names begin with "wing" beat.</summary>
    public bool BeatsWings { get; init; }

    public bool IsFlying => _pieces.Exists(piece => piece.Active);

    /// <summary>Sends a picture, which swells at its start for some seconds and then flies.</summary>
    public void Send(Vector2 from, Vector2 to, float waits, float flies, Action? arrived = null) => Run(Fly(Take(from), to, waits, flies, arrived));

    /// <summary>Lets a picture fall on a place from the front, stay and fade.</summary>
    public void Drop(Vector2 place, float seconds) => Run(Fall(Take(place), seconds));

    /// <summary>Where a flight is after each part of its time, from 0 to 1.</summary>
    protected virtual Func<float, Vector2> Way(Vector2 from, Vector2 to)
    {
        var top = new Vector2((from.X + to.X) / 2, Math.Max(from.Y, to.Y) + Math.Min(Bow, Vector2.Distance(from, to) / 3));
        return part => Vector2.Lerp(Vector2.Lerp(from, top, part), Vector2.Lerp(top, to, part), part);
    }

    private Node Take(Vector2 place)
    {
        if (_pieces.Find(one => !one.Active) is not { } piece)
        {
            _pieces.Add(piece = new Node(Node, "flight"));
            EffectKit.WinBeams(piece, 0, 0, size * 1.8f, .7f);
            AddPicture(piece);
        }

        World.Tweens.Kill(piece);
        piece.Active = true;
        piece.Alpha = 1;
        piece.WorldPosition = place;
        return piece;
    }

    private void AddPicture(Node piece)
    {
        if (!BeatsWings)
        {
            _ = new FittedImage(piece.Box("picture", -size / 2, -size / 2, size, size), World.Art[picture]);
            return;
        }

        var figure = piece.Figure(picture, -size / 2, -size / 2, size, isBare: true);
        var wings = figure.Children.Where(part => part.Name.StartsWith("wing", StringComparison.Ordinal));
        var beat = new Clip("fly_loop", .2f, true, [.. wings.Select(wing => new Track(wing.Name, Moves.ScaleY, (0, 1.1f), (.1f, .45f), (.2f, 1.1f)))]);
        _ = new Animator(figure, new ClipSet("wings", beat), beat.Name);
    }

    private IEnumerator<Wait> Fly(Node piece, Vector2 to, float waits, float flies, Action? arrived)
    {
        var way = Way(piece.WorldPosition, to);
        piece.Scale = new Vector2(AtGoal);
        World.Tweens.Scale(piece, 1, waits).Eased(Ease.OutBack);
        yield return waits;
        for (float time = 0; time < flies; time += World.Delta)
        {
            float part = time / flies;
            piece.WorldPosition = way(part);
            piece.Scale = new Vector2(float.Lerp(1, AtGoal, part * part));
            yield return Wait.Frame;
        }

        piece.WorldPosition = way(1);
        arrived?.Invoke();
        Fade(piece);
    }

    private IEnumerator<Wait> Fall(Node piece, float seconds)
    {
        piece.Scale = new Vector2(2.2f);
        World.Tweens.Scale(piece, 1, .3f).Eased(Ease.OutBounce);
        yield return seconds - FadeTime;
        Fade(piece);
    }

    private void Fade(Node piece) => World.Tweens.Fade(piece, 0, FadeTime).OnComplete(() => piece.Active = false);
}
