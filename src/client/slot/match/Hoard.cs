using System.Numerics;

namespace Kavora.Client;

/// <summary>What collected symbols fly into. It fills slowly and is there to look at: the server alone decides when it opens the match.</summary>
public abstract class Hoard : Component
{
    public int iCoinChangeCount = 22;
    public int iCoinCount;

    private readonly MatchCues _cues;
    private readonly int _topLevel;
    private readonly Node _glow;

    /// <param name="place">As large as the picture is to be.</param>
    protected Hoard(Node place, string picture, int topLevel, MatchCues cues)
        : base(place)
    {
        _cues = cues;
        _topLevel = topLevel;
        var size = place.SizeDelta;
        _glow = EffectKit.Rays(place, size.X / 2, size.Y / 2, size.X * 2.6f).Node;
        Figure = place.Figure(picture, 0, 0, size.X);
        Figure.TurnAbout(size.X / 2, Figure.SizeDelta.Y);
    }

    public int Level { get; private set; }

    /// <summary>Comes over the bars, so it is made later than the hoard.</summary>
    [Scene] public BowFlights flights = null!;

    protected Node Figure { get; }

    /// <summary>The place of the chest beside the reels.</summary>
    public static Node Beside(Node screen, int rows, float height = 168)
    {
        float top = new ReelForm(5, rows, false, true).Top;
        return screen.Box("hoard", 0, 0, 168, height).Stands(new Place(1108, 566 - height, 168, height), new Place(450, top - 40 - height * 1.1f, 168, height, 1.1f));
    }

    /// <summary>Something flies in from each of these places. They count one by one, or together as one.</summary>
    public void Collect(IReadOnlyList<Vector2> places, float waits, float flies, bool countsEach = true)
    {
        foreach (var (at, place) in places.Index())
        {
            _cues.FlyOff.Play();
            flights.Send(place, Node.ToWorld(new Vector2(Node.Box.CenterX, Node.Box.CenterY + Node.Box.H / 5)), waits, flies, countsEach || at == 0 ? Take : null);
        }
    }

    /// <summary>Climbs to the last level, a step in so many seconds.</summary>
    public IEnumerator<Wait> Fill(float step)
    {
        yield return Wait.While(() => flights.IsFlying);
        while (Level < _topLevel)
        {
            SetLevel(Level + 1);
            Bump();
            yield return step;
        }
    }

    /// <summary>Shines and shakes until it is emptied.</summary>
    public virtual void Overflow()
    {
        _glow.Active = true;
        World.Tweens.Kill(Figure);
        Figure.Stretch = new Vector2(1.12f, .92f);
        World.Tweens.Stretch(Figure, new Vector2(.96f, 1.14f), .16f).Eased(Ease.InOut).Loops(-1, true);
    }

    public virtual void Empty()
    {
        Figure.Calm();
        _glow.Active = false;
        iCoinCount = 0;
        SetLevel(0);
    }

    protected abstract void Show(int level);

    protected virtual void Take()
    {
        _cues.FlyIn.Play();
        Bump();
        if (++iCoinCount % iCoinChangeCount == 0)
        {
            SetLevel(Math.Min(Level + 1, _topLevel));
        }
    }

    /// <summary>The parts of the picture whose names begin so, in drawing order.</summary>
    protected IEnumerable<Node> Parts(string name) => Figure.Children.Where(part => part.Name.StartsWith(name, StringComparison.Ordinal));

    protected override void OnCreated() => Empty();

    private void SetLevel(int level) => Show(Level = level);

    private void Bump()
    {
        World.Tweens.Kill(Figure);
        Figure.Stretch = new Vector2(1.14f, .86f);
        World.Tweens.Stretch(Figure, Vector2.One, .5f).Eased(Ease.OutElastic);
    }
}
