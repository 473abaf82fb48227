/*
 * Shows an amount over a stone, holds it for 1.1 in all with the default times, flies it to the
 * bar's total and only then updates the bar.
 */
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The coins of a stone stand for a moment, then fly to the bar.</summary>
public sealed class G011_MapPointWinCoinCtrl(Node screen, G011_GameManager hub) : MapFlight(screen, hub.soundSystem)
{
    private const float FadesIn = .1f;

    public float fAppearTime = 1;

    public IEnumerator<Wait> ShowCoin(Node tfShowTarget, decimal decCoin)
    {
        Lift(tfShowTarget).Text(GameTool.UnitCoins(decCoin), 0, 20, Looks.Amount);
        Sounds.Play(Sound.G011_SE_DenmoorBonusLightPoint);
        yield return FadesIn + fAppearTime;
        Sounds.Play(Sound.G011_SE_DenmoorBonusCollectCoins);
        yield return Wait.For(Fly(hub.barBottomGame.m_unaTotalWin.Node));
        // Sets the whole total rather than adding decCoin, so nothing is counted twice.
        hub.barBottomGame.SetWinImmediately(hub.Data.decTotalWinNum);
    }
}
