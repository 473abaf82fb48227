using System.Numerics;

namespace Kavora.Games.G010;

/// <summary>A chest of the trail; small moons spring out as its lid opens.</summary>
internal sealed class G010_MapPointInfo_Treasury : RoadPoint
{
    private readonly Particles goFx_Open;

    public G010_MapPointInfo_Treasury(Node on, Vector2 place, SlotTheme theme, MapPlan plan, int point)
        : base(on, place, theme, plan, point) => goFx_Open = EffectKit.Fountain(Node.Box("moons", 0, 0, 0, 0), theme.Own("moon"), 10, playsAtOnce: false);

    public override void ShowAnimation()
    {
        base.ShowAnimation();
        Delay(OpenTime, goFx_Open.Play);
    }
}
