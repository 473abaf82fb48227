namespace Kavora.Games.G023;

/// <summary>Gives a reply to the reels that it was played on, starts the imp's show and chooses the reel that is held in suspense.</summary>
public sealed class G023_Network(Node node) : FeatureNetwork(node)
{
    private const int ScattersForSuspense = 2;

    /// <summary>The greatest jackpot never stands beside a result.</summary>
    private static readonly JackpotStrip Results = new(1, 2, 3);

    protected override G023_GameManager Hub => (G023_GameManager)base.Hub;

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame == Gs.EnumGameType.GameSuperfree)
        {
            Hub.reelAction.Begin(Hub.winSymbolAniSystemSFG);
        }
        else if (response.CurrGame != Gs.EnumGameType.GameClassic)
        {
            Hub.SetFastJpResult(Hub.gameData.GetFastJpData());
            Hub.reelMgr.SetReelResultSymbol(G023_SlotMainGame.MainReels, Results.Result(Hub.iFastJpResult, World.Random));
            Hub.reelAction.Begin(Hub.winSymbolAniSystem);
            ChooseFocus(response);
        }
    }

    /// <summary>A server that pays a jackpot may say nothing new of the games that go on, nor of the classic machine that follows.</summary>
    public override void FetchCollectResponseResult(Gs.APICollectResponse response)
    {
        if (response.Record is not null)
        {
            base.FetchCollectResponseResult(response);
        }
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameClassic)
        {
            Hub.classicSlotsManager.SetResponseResult(response);
            return;
        }

        var reels = response.CurrGame == Gs.EnumGameType.GameSuperfree ? Hub.reelMgrSFG : Hub.reelMgr;
        reels.SetResults(response.CurrReelScreenInitTable);
    }

    /// <summary>Where the imp burns reels in a paid spin, only the gates that he leaves make suspense.</summary>
    private void ChooseFocus(Gs.APISpinResponse response)
    {
        bool isPaid = response.CurrGame == Gs.EnumGameType.GameBase;
        bool isBurnt = isPaid && Hub.reelAction.BurnsReels;
        var landing = LandsOn(isBurnt ? response.CurrReelScreenTable : response.CurrReelScreenInitTable);
        int focus = isPaid ? landing.FocusAfter(G023_WinSymbolSystem.Scatter, ScattersForSuspense, G023_WinSymbolSystem.Rows) : -1;
        Hub.reelMgr.m_iFocusReel = focus is >= 0 and < G023_SlotMainGame.MainReels ? focus
            : !isBurnt && Hub.iFastJpResult != 0 ? G023_SlotMainGame.MainReels : -1;
    }
}
