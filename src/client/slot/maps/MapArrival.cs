using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A building that is reached leaves its place on the map, comes close and opens its gate on what it holds. Each frame follows from the time
/// alone.
/// </summary>
public sealed class MapArrival : Component, IPointerDown
{
    private const float Darkens = .35f;
    private const float Comes = .55f;
    private const float Springs = .3f;
    private const float Squeeze = .09f;
    private const int Squeezes = 6;

    /// <summary>The last building of a map holds its breath longer, by ten more.</summary>
    private const int LastSqueezes = 16;

    private const float GateOpens = .3f;
    private const float LeafOpen = .16f;
    private const float PrizeAfter = .1f;
    private const float PrizeSprings = .6f;
    private const float PrizeFlies = .35f;
    private const float Beat = .3f;
    private const float Joy = .36f;
    private const float JoyHeight = 34;
    private const float AgainAfter = .9f;
    private const float DimLight = .7f;

    private readonly MapLand _land;
    private Node _house = null!;
    private Node _walker = null!;
    private (float At, Action Do)[] _events = [];
    private int _next;
    private float _time;
    private float _opensAt;
    private float _endsAt;
    private float _brightest;

    public MapArrival(Node node, MapLand land)
        : base(node)
    {
        _land = land;
        node.Active = false;
    }

    /// <summary>Put up when the first building is reached.</summary>
    private MapArrivalView View => field ??= new MapArrivalView(Node, _land);

    /// <summary>Over when the prize has flown at the player. The building stays until <see cref="Leave"/>.</summary>
    /// <param name="place">Where it stands on the map.</param>
    /// <param name="walker">Comes along.</param>
    /// <param name="prize">What it holds.</param>
    /// <param name="stays">Seconds from the opening of its gate to the end.</param>
    /// <param name="opens">Runs when its gate opens.</param>
    public Wait Show(int point, IMapPointBase place, Node walker, string prize, float stays, Action opens)
    {
        var picture = World.Art[_land.Theme.Own(_land.Plan.PictureOf(point))];
        _walker = walker;
        _house = place.Node.FindAll<Image>().Find(image => image.Picture == picture)?.Node ?? place.Node;
        bool isLast = point == _land.Plan.Points;
        _opensAt = Comes + Springs + Squeeze * (isLast ? LastSqueezes : Squeezes);
        (_time, _endsAt, _brightest) = (0, _opensAt + stays, isLast ? 1.25f : 1);
        _next = 0;
        _events =
        [
            (_opensAt - View.Suspense.Clip!.Seconds, View.Suspense.Play),
            (_opensAt, () => View.Burst(isLast)),
            (_opensAt, opens),
            (isLast ? _opensAt + AgainAfter : float.PositiveInfinity, View.Coins.Play),
        ];
        View.Dress(picture, prize, isLast);
        _house.Visible = walker.Visible = false;
        World.Tweens.Kill(Node);
        (Node.Active, Node.Alpha) = (true, 1);
        Move();
        return Wait.While(() => _time < _endsAt);
    }

    /// <summary>The building is on the map again, as far as that is still there.</summary>
    /// <param name="gone">Runs when nothing of this is seen any more.</param>
    public void Leave(Action? gone = null)
    {
        if (!Node.Active || _house.Visible)
        {
            gone?.Invoke();
            return;
        }

        _house.Visible = _walker.Visible = true;
        World.Tweens.Fade(Node, 0, Darkens).OnComplete(() =>
        {
            Node.Active = false;
            gone?.Invoke();
        });
    }

    /// <summary>Whoever is in a hurry sees the prize at once.</summary>
    public void OnPointerDown(PointerEvent e) => _time = Math.Max(_time, _opensAt + PrizeAfter + PrizeSprings);

    protected override void OnFrame()
    {
        _time += World.Delta;
        while (_next < _events.Length && _time >= _events[_next].At)
        {
            _events[_next++].Do();
        }

        Move();
    }

    private static float Part(float time, float seconds) => Math.Clamp(time / seconds, 0, 1);

    private void Move()
    {
        float open = _time - _opensAt;
        View.Dark.Alpha = Part(_time, Darkens);
        MoveBuilding();
        MoveLight(open);
        View.Gate.Stretch = new Vector2(1, Ease.OutBack.At(Part(_time - Comes, Springs)));
        foreach (var leaf in View.Leaves)
        {
            leaf.Stretch = new Vector2(float.Lerp(1, LeafOpen, Ease.Out.At(Part(open, GateOpens))), 1);
        }

        View.Walker.Alpha = Part(_time - Comes, Springs);
        View.Walker.Shift = new Vector2(0, open > 0 ? JoyHeight * MathF.Abs(MathF.Sin(MathF.PI * open / Joy)) : 0);
        MovePrize(open - PrizeAfter);
    }

    private void MoveBuilding()
    {
        var stage = View.Building.Parent!;
        float close = Ease.InOut.At(Part(_time, Comes));
        float small = _house.Size.X * _house.WorldScale.X / (stage.WorldScale.X * View.Building.Size.X);
        View.Building.Position = Vector2.Lerp(stage.ToLocal(_house.WorldPosition), MapArrivalView.Middle, close);
        View.Building.Scale = new Vector2(float.Lerp(small, 1, close));

        // It holds its breath until the gate opens.
        float breath = (_time - Comes - Springs) / Squeeze;
        float pressed = breath > 0 && _time < _opensAt ? 1 - MathF.Abs(breath % 2 - 1) : 0;
        View.Body.Stretch = new Vector2(1 + .07f * pressed, 1 - .07f * pressed);
    }

    private void MoveLight(float open)
    {
        float grown = DimLight * Ease.Out.At(Part(_time - Springs, Comes));
        View.Light.Stretch = new Vector2(float.Lerp(grown, _brightest, Ease.OutBack.At(Part(open, GateOpens))));
        View.Light.Alpha = Part(_time - Springs, Springs);
    }

    private void MovePrize(float time)
    {
        float comes = Part(time, PrizeSprings);
        float beats = time - PrizeSprings;
        float beat = beats is > 0 and < 2 * Beat ? .07f * MathF.Abs(MathF.Sin(MathF.PI * beats / Beat)) : 0;
        float flies = Ease.In.At(Part(_time - _endsAt + PrizeFlies, PrizeFlies));
        View.Prize.Shift = new Vector2(0, (1 - Ease.Out.At(comes)) * MapArrivalView.GateHeight);
        View.Prize.Stretch = new Vector2((Ease.OutBack.At(comes) + beat) * (1 + 2.2f * flies));
        View.Prize.Alpha = 1 - flies;
    }
}
