/*
 * Takes this machine's part of a spin reply once the base class has handled it. A Voltaris reply
 * with screens goes on to the respin, a base game reply decides the focus reel, and the rest only
 * add their win. GiveResults picks which reels get the table.
 */
using static Kavora.Games.G042.G042_GameData;

namespace Kavora.Games.G042;

/// <summary>Knows the machine's own record, which reels each game is played on, and when a reel is held in suspense.</summary>
public sealed class G042_Network(Node node, G042_GameManager g042gm) : FeatureNetwork(node)
{
    private const int QueensForSuspense = 2;
    private const int HoneyForSuspense = 4;

    protected override G042_GameManager Hub => g042gm;

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        // Adds to what the base call left in decWinNum, so it must come after it. No hit list adds
        // 0, and a hit without coins counts as 0.
        slotGameData.decWinNum += response.ScreenHitList?.List.Sum(hit => ServerNumber.Decimal(hit.HitSlot?.Base?.Coins ?? "0")) ?? 0;
        if (response is { CurrGame: Gs.EnumGameType.GameVoltaris, CurrReelScreenScoreTable.Screens.Count: > 0 })
        {
            g042gm.voltaris.SetResponseResult(response);
        }
        else if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            var screen = LandsOn(response.CurrReelScreenTable);
            g042gm.reelMgr.m_iFocusReel = g042gm.winSymbolAniSystem.SetFocus(
                screen.FocusAfter(Queen, QueensForSuspense, G042_SlotMainGame.VisibleRows),
                screen.FocusAfter(Honey, HoneyForSuspense, G042_SlotMainGame.VisibleRows));
        }
    }

    protected override void GiveResults(Gs.APISpinResponse response) =>
        (response.CurrGame == Gs.EnumGameType.GameSuperfree ? g042gm.superFreeGame.reelMgr : g042gm.reelMgr).SetResults(response.CurrReelScreenTable);

    /// <summary>
    /// No game asks for suspense here; the focus reel is set in SetSpinResponse.
    /// </summary>
    protected override bool HasSuspense(Gs.EnumGameType game) => false;
}
