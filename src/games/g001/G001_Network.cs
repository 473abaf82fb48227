namespace Kavora.Games.G001;

/// <summary>Knows the machine's own record, which reels each game is played on, and what the jackpot reel brings.</summary>
public sealed class G001_Network(Node node, G001_GameManager hub) : FeatureNetwork(node)
{
    private const int PigsForSuspense = 3;

    /// <summary>The meter goes by new feature bets only when the round is over, not with the reply that brings them.</summary>
    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
        SetSpinResponse(response);
        hub.Data.TakeFeatureBets(response.PlayerUpdate);
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameSuperfree)
        {
            hub.superFreeGameMgr.superFreeGame!.reelMgr.SetResults(response.CurrReelScreenTable);
            return;
        }

        base.GiveResults(response);
        hub.SetFastJpResult(response.PelloranExtraInfo?.FastjpWinSymbol ?? "");
        hub.reelMgr.At(G001_SlotMainGame.MainReels).m_vecReelResultSymbol = JackpotStrip.OfJackpots.Result(hub.iFastJpResult, World.Random);
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => game is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;

    /// <summary>Pigs hold reels back in the base game only; the jackpot reel is held whenever it brings something.</summary>
    protected override int FocusReel(Gs.ReelScreenTable screen)
    {
        bool isBase = hub.gameData.currentGameType == Gs.EnumGameType.GameBase;
        int reel = isBase ? screen.FocusAfter(G001_SlotMainGame.Pig, PigsForSuspense, G001_SlotMainGame.Rows) : -1;
        return reel < 0 && hub.iFastJpResult != 0 ? G001_SlotMainGame.MainReels : reel;
    }
}
