using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine whose free games run on the main reels: the way into them, through them and out again.</summary>
public abstract class FreeMainGame(Node node) : FeatureMainGame(node)
{
    protected override FreeHub Hub => (FreeHub)slotGameManager;

    public override bool PassWaitFreeCollectClickedCB() => Hub.bFreeCollectedCanShowWin;

    /// <summary>Settles a round that leads to something unknown, so that the player can go on.</summary>
    protected IEnumerator<Wait> GoOnAnyway(Gs.EnumGameType unknown)
    {
        World.Log.Error($"the machine knows no game {unknown}; the round is settled", this);
        return GoOnBase();
    }

    /// <summary>A free spin begins and is counted on the screen.</summary>
    protected override void CountFreeSpin() => Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);

    protected override IEnumerator<Wait> GoOn() => Data.nextGameType == Gs.EnumGameType.GameFree ? GoOnFree() : base.GoOn();
}
