using System.Numerics;

namespace Kavora.Games.G010;

/// <summary>A building of the trail. The forest round it wakes when it is reached: leaves whirl up and sink again.</summary>
internal sealed class G010_MapPointInfo_Building : RoadPoint
{
    private readonly Particles _leaves;

    public G010_MapPointInfo_Building(Node on, MapLand land, int point)
        : base(on, land, point)
    {
        var leaves = new ParticleLook
        {
            Picture = land.Theme.Own("leaf"),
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
        _leaves = new Particles(Node.Box("leaves", 0, 0, 0, 0), leaves, playsAtOnce: false);
    }

    public override void ShowAnimation()
    {
        base.ShowAnimation();
        _leaves.Play();
    }
}
