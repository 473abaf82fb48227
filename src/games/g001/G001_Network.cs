namespace Kavora.Games.G001;

/// <summary>Gives the reels what a reply says, chooses the reel that is held in suspense and keeps the meter's counts.</summary>
public sealed class G001_Network(Node node) : SlotGameNetworkBase(node)
{
    private const string NoJackpot = "NullJP";
    private const int PigsForSuspense = 3;

    private G001_GameManager g001_GameManager = null!;

    private G001_GameData Data => g001_GameManager.gameData;

    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
        SetSpinResponse(response);
        if (response.PlayerUpdate is { MachineFeatureBet.Count: > 0 } player)
        {
            Data.FeatureBets = [.. player.MachineFeatureBet.Select(ServerNumber.Decimal)];
        }
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response)
    {
        Data.extraInfo = response.PelloranExtraInfo;
    }

    public void SetSpinResponse(Gs.APISpinResponse response)
    {
        SetSpinResponseGameData(response);
        var extra = response.PelloranExtraInfo;
        if (response.CurrReelScreenTable is { Screens.Count: > 0 } screens)
        {
            GiveResults(response.CurrGame, screens, extra.FastjpWinSymbol);
        }

        Data.extraInfo = extra;
        var reels = g001_GameManager.reelMgr;
        reels.m_iFocusReel = -1;
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            reels.m_iFocusReel = response.CurrReelScreenTable!.FocusAfter(G001_SlotMainGame.Pig, PigsForSuspense, G001_SlotMainGame.Rows);
        }

        bool hasJackpotReel = response.CurrGame is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;
        if (hasJackpotReel && reels.m_iFocusReel < 0 && extra.FastjpWinSymbol != NoJackpot)
        {
            reels.m_iFocusReel = reels.Count - 1;
        }
    }

    protected override void OnFirstFrame() => slotGameManager = g001_GameManager = G001_GameManager.Instance;

    private void GiveResults(Gs.EnumGameType game, Gs.ReelScreenTable screens, string jackpot)
    {
        if (game == Gs.EnumGameType.GameSuperfree)
        {
            G001_SuperFreeGameMgr.Instance.superFreeGame!.reelMgr.SetResults(screens);
            return;
        }

        var reels = g001_GameManager.reelMgr;
        reels.SetResults(screens);
        if (jackpot.Length > 0)
        {
            g001_GameManager.SetFastJpResult(jackpot);
        }

        reels.At(reels.Count - 1).m_vecReelResultSymbol = JackpotStrip.OfJackpots.Result(g001_GameManager.iFastJpResult, World.Random);
    }
}
