using Kavora.Host;

namespace Kavora.Client;

/// <summary>Takes the replies apart for a machine with free games, a meter and a map: results, suspense and the meter's counts.</summary>
public abstract class RoundNetwork(Node node) : SlotGameNetworkBase(node)
{
    private const int Scatter = 0;
    private const int ScattersForSuspense = 2;
    private const int Rows = 3;

    protected abstract RoundHub Hub { get; }

    protected abstract RoundMainGame Game { get; }

    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
        if (response.PlayerUpdate is { MachineFeatureBet.Count: > 0 } player)
        {
            Hub.Data.FeatureBets = [.. player.MachineFeatureBet.Select(ServerNumber.Decimal)];
        }

        SetSpinResponse(response);
    }

    public void SetSpinResponse(Gs.APISpinResponse response)
    {
        SetSpinResponseGameData(response);
        if (response.CurrReelScreenTable is { Screens.Count: > 0 })
        {
            GiveResults(response);
        }

        TakeRecord(response);
        slotGameData.decWinNum += FreeGamePay(response);
        Hub.reelMgr.m_iFocusReel = -1;
        if (!CollectsCoins(response.CurrGame))
        {
            return;
        }

        Hub.reelMgr.m_iFocusReel = response.CurrReelScreenTable?.FocusAfter(Scatter, ScattersForSuspense, Rows) ?? -1;
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            Game.CheckCoinHintShowForCurrentBet();
        }

        if (response.NextGame != Gs.EnumGameType.GameVoltaris)
        {
            Hub.Meter.TakeCount(Hub.Progress);
        }
    }

    /// <summary>Gives the reels of the game that was played what they stop on.</summary>
    protected abstract void GiveResults(Gs.APISpinResponse response);

    /// <summary>Keeps the machine's own record.</summary>
    protected abstract void TakeRecord(Gs.APISpinResponse response);

    /// <summary>Whether coins that land in this game count for the meter.</summary>
    protected virtual bool CollectsCoins(Gs.EnumGameType game) => game == Gs.EnumGameType.GameBase;

    /// <summary>What the scatters paid; the spin's own win does not hold it.</summary>
    private decimal FreeGamePay(Gs.APISpinResponse response)
    {
        bool isBase = response.CurrGame == Gs.EnumGameType.GameBase;
        if (response.NextGame != Gs.EnumGameType.GameFree || !isBase && Hub.Rounds.ExtraRound == 0)
        {
            return 0;
        }

        return Hub.Data.TriggerOf(isBase ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree) is { } hit ? ServerNumber.Decimal(hit.HitWinCoins) : 0;
    }
}
