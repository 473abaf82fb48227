using Kavora.Host;

namespace Kavora.Client;

/// <summary>Takes the replies apart for a machine with free games and a respin that locks coins: results, suspense and what the scatters paid.</summary>
public abstract class FeatureNetwork(Node node) : SlotGameNetworkBase(node)
{
    private const int Scatter = 0;
    private const int ScattersForSuspense = 2;
    private const int Rows = 3;

    protected abstract GameHub Hub { get; }

    public override void FetchSpinResponseResult(Gs.APISpinResponse response) => SetSpinResponse(response);

    public virtual void SetSpinResponse(Gs.APISpinResponse response)
    {
        SetSpinResponseGameData(response);
        if (response.CurrReelScreenTable is { Screens.Count: > 0 })
        {
            GiveResults(response);
        }

        TakeRecord(response);
        slotGameData.decWinNum += FreeGamePay(response);
        Hub.MainReels.m_iFocusReel = HasSuspense(response.CurrGame) ? response.CurrReelScreenTable?.FocusAfter(Scatter, ScattersForSuspense, Rows) ?? -1 : -1;
    }

    /// <summary>Gives the reels of the game that was played what they stop on.</summary>
    protected abstract void GiveResults(Gs.APISpinResponse response);

    /// <summary>Keeps the machine's own record.</summary>
    protected abstract void TakeRecord(Gs.APISpinResponse response);

    /// <summary>Whether a reel that may complete the scatters is held back.</summary>
    protected virtual bool HasSuspense(Gs.EnumGameType game) => game == Gs.EnumGameType.GameBase;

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
