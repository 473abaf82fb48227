using System.Numerics;

namespace Kavora.Games.G016;

/// <summary>A treasury of the map; its lock is heard while it opens.</summary>
public sealed class G016_MapPointInfo_Treasury(Node on, Vector2 place, SlotTheme theme) : PrizePoint(on, place, theme.Own("treasury"), openTime: 1.5f)
{
    public override void ShowAnimation()
    {
        G016_GameManager.Instance.soundSys.Play(G016_SoundSystem.Sound.G016_SE_SafeOpen);
        base.ShowAnimation();
    }
}
