namespace Kavora.Games.G010;

/// <summary>A chest of the trail; small moons spring out as its lid opens.</summary>
internal sealed class G010_MapPointInfo_Treasury : RoadPoint
{
    private readonly Particles _moons;

    public G010_MapPointInfo_Treasury(Node on, MapLand land, int point)
        : base(on, land, point) => _moons = EffectKit.Fountain(Node.Box("moons", 0, 0, 0, 0), land.Theme.Own("moon"), 10, playsAtOnce: false);

    public override void ShowAnimation()
    {
        base.ShowAnimation();
        Delay(OpenTime, _moons.Play);
    }
}
