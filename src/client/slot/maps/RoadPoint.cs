using System.Numerics;

namespace Kavora.Client;

/// <summary>A treasure or a building of a map. When it is reached, it rattles, opens or gets a tick, and stays so.</summary>
public class RoadPoint : IMapPointBase
{
    private const float BuildingSize = 180;
    private const int Rattles = 6;

    private readonly MapLand _land;
    private readonly Image _picture;
    private readonly Node _tick;
    private readonly Label _word;
    private readonly OneShot _burst;
    private readonly bool _isBuilding;

    public RoadPoint(Node on, MapLand land, int point)
        : base(on.Box("point", land[point].X, land[point].Y, 0, 0))
    {
        (_land, _isBuilding) = (land, land.Plan.IsBuilding(point));
        _picture = _isBuilding ? AddBuilding(World.Art[land.Theme.Own(land.Plan.PictureOf(point))]) : land.AddPoint(Node, isReached: false);
        float size = _picture.Node.Size.X;
        _tick = BadgeKit.Check(Node, size / 2 - 36, MapLand.Foot - 36).Node;
        _word = Node.Text("", 0, MapLand.Foot + 44, new TextLook(30, Face.Gold, 6), fit: size);
        _burst = OneShotKit.Flash(Node, 0, 0, size * 3);
        Signs = [_word.Node];
    }

    /// <summary>Seconds for which the point rattles.</summary>
    public float OpenTime { get; init; } = .4f;

    /// <summary>Seconds that the point then takes to come to rest.</summary>
    public float SettleTime { get; init; } = .6f;

    public override float OpensAfter => OpenTime;

    /// <summary>Writes what stands below the point: a building's promise, or what a treasure has paid once it is open.</summary>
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

    private FittedImage AddBuilding(Picture building) =>
        new(Node.Box("picture", -BuildingSize / 2, MapLand.Foot + 6 - BuildingSize, BuildingSize, BuildingSize), building);

    private void Show(bool isReached)
    {
        _tick.Active = isReached && _isBuilding;
        _word.Enabled = isReached || _isBuilding;
        if (!_isBuilding)
        {
            _picture.Picture = isReached ? _land.Reached : _land.Closed;
        }
    }
}
