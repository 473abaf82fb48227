using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>What is shown on the main reels: wins, the books that win the wheel, and the suspense for the third of them.</summary>
public sealed class G033_WinSymbolSystem : G033_WinSymbolSystemBase
{
    private readonly ReelSuspense _suspense;

    internal G033_WinSymbolSystem(Node node, ReelsView view, G033_GameManager hub)
        : base(new SlotWinSymbols(node, view, hub, ShowTime), hub) =>
        _suspense = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G033_SE_ReadyHand).Source);

    public void ShowOrHideFocusFrame(int iReelNum, bool bActive) => (bActive ? _suspense.Begin : (Action<int>)_suspense.End)(iReelNum);

    /// <summary>The books that have won the wheel; without a record of them, all that are seen.</summary>
    public void ShowWheelGameAllSymbol(Gs.WinScreenTable? showWinFace) => Wins.Cheer(showWinFace, symbol => symbol == WoodSymbols.Book);
}
