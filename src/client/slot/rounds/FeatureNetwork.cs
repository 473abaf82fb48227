namespace Kavora.Client;

/// <summary>
/// Takes the replies apart for a machine with features: results, suspense and what the scatters paid. The machine's own record goes
/// through one door, the <c>Take</c> of its data, from the entry, a spin and a collect alike. Tapes, bets and results that a reply leaves out stay as
/// they were.
/// </summary>
public abstract class FeatureNetwork(Node node) : SlotGameNetworkBase(node)
{
    /// <summary>The symbol that wins free games.</summary>
    protected const int Scatter = 0;

    private const int ScattersForSuspense = 2;

    /// <summary>The reply to a spin is in the round and in the machine's record.</summary>
    public event Action<Gs.APISpinResponse>? ReplyCame;

    protected virtual FeatureHub Hub => (FeatureHub)slotGameManager;

    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
        Hub.Data.TakeFeatureBets(response.PlayerUpdate);
        SetSpinResponse(response);
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.Data.TakeRecord(response);

    /// <summary>Takes the reply to a spin in: the round, what the reels land on, the machine's record, the reel that is held back.</summary>
    public virtual void SetSpinResponse(Gs.APISpinResponse response)
    {
        SetSpinResponseGameData(response);
        bool hasScreen = response.CurrReelScreenTable is { Screens.Count: > 0 };
        if (hasScreen)
        {
            GiveResults(response);
        }

        TakeRecord(response);
        slotGameData.decWinNum += TriggerPay(response);

        // What waits to be collected has a win; the kind alone may be left from an earlier one.
        if (slotGameData is not { nextGameType: Gs.EnumGameType.GameBase, decCollectGameWin: 0 })
        {
            Hub.HoldJackpots(true);
        }

        Hub.MainReels.m_iFocusReel = HasSuspense(response.CurrGame) ? FocusReel(LandsOn(response.CurrReelScreenTable)) : -1;
        ReplyCame?.Invoke(response);
    }

    /// <summary>A screen of the reply; without one the main reels land on their last results once more.</summary>
    protected Gs.ReelScreenTable LandsOn(Gs.ReelScreenTable? told) => told is { Screens.Count: > 0 } ? told : new()
    {
        Screens = { Enumerable.Range(0, Hub.MainReels.Count).Select(reel => new Gs.ReelScreen { Symbols = { Hub.MainReels.At(reel).m_vecReelResultSymbol ?? [] } }) },
    };

    /// <summary>Gives the reels of the game that was played what they stop on; a reply without a screen leaves them their last.</summary>
    protected virtual void GiveResults(Gs.APISpinResponse response) => Hub.MainReels.SetResults(response.CurrReelScreenTable);

    /// <summary>Hands the machine's own record to its data.</summary>
    protected virtual void TakeRecord(Gs.APISpinResponse response) => Hub.Data.TakeRecord(response);

    /// <summary>Whether a reel that may complete the scatters is held back.</summary>
    protected virtual bool HasSuspense(Gs.EnumGameType game) => game == Gs.EnumGameType.GameBase;

    /// <summary>The first reel that is held back, or -1.</summary>
    protected virtual int FocusReel(Gs.ReelScreenTable screen) => screen.FocusAfter(Scatter, ScattersForSuspense, Hub.Stage.Rows);

    /// <summary>What the spin has won that the reply names apart from its win.</summary>
    protected virtual decimal TriggerPay(Gs.APISpinResponse response) => 0;

    /// <summary>What the scatters paid that lead to free games, or to more of them; the first hit counts.</summary>
    protected decimal PayOfScatters(Gs.APISpinResponse response)
    {
        bool isBase = response.CurrGame == Gs.EnumGameType.GameBase;
        return response.NextGame == Gs.EnumGameType.GameFree && (isBase || Hub.FreeCount.ExtraRound != 0)
            ? PayOf(Hub.Data.TriggerOf(isBase ? Gs.EnumGameType.GameBase : Gs.EnumGameType.GameFree))
            : 0;
    }

    protected static decimal PayOf(Gs.WinSPGame? hit) => ServerNumber.DecimalIn(hit?.HitWinCoins ?? "") ?? 0;
}
