using System.Numerics;

namespace Kavora.Games.G017;

/// <summary>A forge house of the road. Its fire wakes when it is reached: flames leap from the roof.</summary>
internal sealed class G017_MapPoint_Building : RoadPoint
{
    private readonly Particles _fire;
    private bool _isWaking;

    public G017_MapPoint_Building(Node on, MapLand land, int point)
        : base(on, land, point)
    {
        OpenTime = .9f;
        var flames = new ParticleLook
        {
            Picture = land.Theme.Own("flame"),
            PerSecond = 22,
            Seconds = 1.2f,
            Life = .9f,
            Size = new Vector2(34, 70),
            Speed = new Vector2(60, 190),
            Direction = 90,
            Spread = 30,
            Area = new Vector2(110, 10),
        };
        _fire = new Particles(Node.Box("fire", 0, -70, 0, 0), flames, playsAtOnce: false);
    }

    /// <summary>The building is done with once its floors are played, not when it wakes.</summary>
    public override void SetFinish()
    {
        if (!_isWaking)
        {
            base.SetFinish();
        }

        _isWaking = false;
    }

    public override void ShowAnimation()
    {
        _isWaking = true;
        base.ShowAnimation();
        _fire.Play();
    }
}
