namespace Kavora.Games.G017;

/// <summary>An ingot of the road. It springs open under sparks, and shows what it pays.</summary>
internal sealed class G017_MapPoint_Ingot : RoadPoint
{
    private readonly Particles _sparks;

    public G017_MapPoint_Ingot(Node on, MapLand land, int point)
        : base(on, land, point)
    {
        (OpenTime, SettleTime) = (.5f, .3f);
        _sparks = EffectKit.Fountain(Node.Box("sparks", 0, 0, 0, 0), "kit/sparkle", 12, playsAtOnce: false);
    }

    public override void ShowAnimation()
    {
        base.ShowAnimation();
        Delay(OpenTime, _sparks.Play);
    }
}
