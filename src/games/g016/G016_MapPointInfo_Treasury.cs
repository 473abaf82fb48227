namespace Kavora.Games.G016;

/// <summary>A treasury of the map; its lock is heard while it opens.</summary>
public sealed class G016_MapPointInfo_Treasury(Node on, MapLand land, G016_GameManager hub, int point)
    : RoadPoint(on, land, point)
{
    public override void ShowAnimation()
    {
        hub.soundSys.Play(G016_SoundSystem.Sound.G016_SE_SafeOpen);
        base.ShowAnimation();
    }
}
