using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G031;

/// <summary>Knows the machine's own record, which reels each game is played on, and what the coins of a paid spin add to its win.</summary>
public sealed class G031_Network(Node node) : FeatureNetwork(node)
{
    private const int SurgecoinsForFocus = 2;

    protected override G031_GameManager Hub => (G031_GameManager)slotGameManager;

    /// <summary>What holds the reels back are the power reels.</summary>
    protected override bool HasSuspense(Gs.EnumGameType game) => false;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == GameVoltaris)
        {
            Hub.voltaris.SetResponseResult(response);
            return;
        }

        Hub.reelMgr.SetResults(response.CurrReelScreenTable);
        Hub.mainGame.FocusReel = response.CurrReelScreenTable.FocusAfter(StormSymbols.Surgecoin, SurgecoinsForFocus, G031_WinSymbolSystem.Rows);
    }

    /// <summary>What the coins on the reels pay. Where they come with a respin, its own entry tells it; otherwise the first that pays does.</summary>
    protected override decimal TriggerPay(Gs.APISpinResponse response)
    {
        if (response.CurrGame != GameBase || !response.LastSpGameRec.TryGetValue((int)GameBase, out var list))
        {
            return 0;
        }

        var coins = list.WinSpGames.FirstOrDefault(hit => response.NextGame == GameVoltaris ? hit.HitGame == GameVoltaris : hit.HitWinCoins is not ("0" or ""));
        return ServerNumber.DecimalIn(coins?.HitWinCoins ?? "") ?? 0;
    }
}
