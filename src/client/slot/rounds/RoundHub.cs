using Kavora.Host;

namespace Kavora.Client;

/// <summary>
/// The hub of a machine with free games, a meter and a map. Each machine has a record of its own; what the shared steps read of it is named here.
/// </summary>
public abstract class RoundHub(Node node) : ISlotGameManager(node)
{
    [Scene]
    public Text_ReelMgr reelMgr = null!;

    /// <summary>One list of pictures for all reels of the machine.</summary>
    [Scene]
    public ReelData reelData = null!;

    public bool bInFreeGame { get; set; }

    /// <summary>The free game is collected and its total may be shown.</summary>
    public bool bFreeCollectedCanShowWin { get; set; }

    public bool bInSuperFreeGame { get; set; }

    /// <summary>The count of the free game or super free game.</summary>
    public abstract Gs.CommonFreeGameInfo Rounds { get; }

    public abstract Gs.Progress Progress { get; }

    public abstract int MapStep { get; }

    public RoundData Data => (RoundData)slotGameData;

    /// <summary>Bets at which meter and map work, lowest first.</summary>
    public IReadOnlyList<decimal> FeatureBets => Data.FeatureBets;

    /// <summary>The machine's own sounds.</summary>
    public abstract FadingSounds Sounds { get; }

    public abstract BetLockedMeter Meter { get; }

    public abstract StepMap Map { get; }

    /// <summary>Whether this bet fills the meter.</summary>
    public bool Fills(decimal bet) => FeatureBets.Count > 0 && bet >= FeatureBets[0];

    /// <summary>During a respin the jackpots stand on what they will pay.</summary>
    public void FreezeJackpots()
    {
        if (gameJpManager.Exists())
        {
            gameJpManager.StandAt(Data.vecVoltarisRandJp);
        }
    }
}
