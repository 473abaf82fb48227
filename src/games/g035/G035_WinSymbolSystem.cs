using static Kavora.Games.G035.G035_GameManager;
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>What is shown on the main reels: wins, lamps and purses that live on as long as they stand, and the suspense for the third lamp.</summary>
public sealed class G035_WinSymbolSystem : SlotWinSymbols
{
    private const float ShowTime = 2;

    private readonly ReelSuspense _suspense;

    public G035_WinSymbolSystem(Node node, ReelsView view, G035_GameManager hub)
        : base(node, view, hub, ShowTime)
    {
        _suspense = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G035_023_SE_ReadyHand).Source) { SoundEndsWithReel = true };
        LeftOut = [G035_GameManager.FEATURE_C1_ID, .. G035_GameManager.PurseIds];
    }

    public override void ShowWinSymbol()
    {
        base.ShowWinSymbol();
        Find(IsFeature).ForEach(cell => Figures.Play(cell.Reel, cell.Row, SymbolMotions.Idle));
    }

    public void ShowOrHideFocusFrame(int iReelNum, bool bActive) => (bActive ? _suspense.Begin : (Action<int>)_suspense.End)(iReelNum);

    public void ShowStopSymbol(int iReelNum) => Land(iReelNum, IsFeature);

    /// <summary>The lamps that have won free games; without a record of them, all that are seen.</summary>
    public void ShowFreeGameWholeSymbol(Gs.WinScreenTable? showWinFace) => Cheer(showWinFace, symbol => symbol == FEATURE_C1_ID);

    /// <summary>The purses that have won a respin; without a record of them, all that are seen.</summary>
    public void ShowSpecialGameWholeSymbol(Gs.WinScreenTable? showWinFace) => Cheer(showWinFace, PurseIds.Contains);

    private static bool IsFeature(int symbol) => symbol == FEATURE_C1_ID || PurseIds.Contains(symbol);
}
