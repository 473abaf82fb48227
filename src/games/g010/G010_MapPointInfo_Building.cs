using System.Numerics;

namespace Kavora.Games.G010;

/// <summary>A building of the trail. The forest round it wakes when it is reached: leaves whirl up and sink again.</summary>
internal sealed class G010_MapPointInfo_Building : RoadPoint
{
    private readonly Particles goFxForest;

    public G010_MapPointInfo_Building(Node on, Vector2 place, SlotTheme theme, MapPlan plan, int point)
        : base(on, place, theme, plan, point)
    {
        var leaves = new ParticleLook
        {
            Picture = theme.Own("leaf"),
            Burst = 14,
            PerSecond = 36,
            Life = 1.7f,
            Size = new Vector2(26, 52),
            Speed = new Vector2(200, 400),
            Spread = 130,
            Gravity = new Vector2(0, -340),
            Spin = 6,
            Area = new Vector2(170, 40),
        };
        goFxForest = new Particles(Node.Box("leaves", 0, 0, 0, 0), leaves, playsAtOnce: false);
    }

    public override void ShowAnimation()
    {
        base.ShowAnimation();
        goFxForest.Play();
    }
}
