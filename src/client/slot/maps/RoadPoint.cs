using System.Numerics;

namespace Kavora.Client;

/// <summary>A treasure or a building of a map. When it is reached it rattles and opens, or gets a tick, and stays so.</summary>
public class RoadPoint : IMapPointBase
{
    private const float TreasureSize = 104;
    private const float BuildingSize = 180;
    private const int Rattles = 6;

    private readonly Picture _closed;
    private readonly Picture? _opened;
    private readonly Image _picture;
    private readonly Node _tick;
    private readonly Label _word;
    private readonly OneShot _burst;
    private readonly bool _isBuilding;

    public RoadPoint(Node on, Vector2 place, SlotTheme theme, MapPlan plan, int point)
        : base(on.Box("point", place.X, place.Y, 0, 0))
    {
        _isBuilding = plan.IsBuilding(point);
        _closed = World.Art[theme.Own(plan.PictureOf(point))];
        _opened = _isBuilding || plan.Opened is null ? null : World.Art[theme.Own(plan.Opened)];
        float size = _isBuilding ? BuildingSize : TreasureSize;
        _picture = new FittedImage(Node.Box("picture", -size / 2, MapLayout.Foot + 6 - size, size, size), _closed);
        _tick = BadgeKit.Check(Node, size / 2 - 36, MapLayout.Foot - 36).Node;
        _word = Node.Text("", 0, MapLayout.Foot + 44, new TextLook(30, Face.Gold, 6), fit: size + 16);
        _burst = OneShotKit.Flash(Node, 0, 0, size * 3);
    }

    /// <summary>Seconds that it rattles.</summary>
    public float OpenTime { get; init; } = .4f;

    /// <summary>Seconds that it then takes to come to rest.</summary>
    public float SettleTime { get; init; } = .6f;

    /// <summary>What stands below it: a building's promise, or what a treasure has paid once it is open.</summary>
    public void SetText(string rString) => _word.Text = rString;

    public override void SetInit() => Show(isReached: false);

    public override void SetFinish() => Show(isReached: true);

    public override void ShowAnimation()
    {
        bShowAnimationFinish = false;
        _picture.Node.Calm();
        World.Tweens.Stretch(_picture.Node, new Vector2(1.1f, .92f), OpenTime / Rattles).Loops(Rattles, true).OnComplete(OpenAni);
    }

    private void OpenAni()
    {
        SetFinish();
        _burst.Play();
        _word.Node.PopIn(SettleTime);
        _picture.Node.Bump(1.35f, SettleTime).OnComplete(() => bShowAnimationFinish = true);
    }

    private void Show(bool isReached)
    {
        _picture.Picture = isReached ? _opened ?? _closed : _closed;
        _tick.Active = isReached && _opened is null;
        _word.Enabled = isReached || _isBuilding;
    }
}
