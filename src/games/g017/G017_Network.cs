namespace Kavora.Games.G017;

/// <summary>Gives the main reels or those of the tower what a reply says, and reports picks.</summary>
public sealed class G017_Network(Node node) : FeatureNetwork(node)
{
    /// <summary>Sends the coin that was picked on a floor, counted from 1.</summary>
    public static Action<int> SendSpinRequestForPickBonusGameTs { get; set; } = pos =>
    {
        SlotTransport.NextInput = request => request.PyrelleSgInput = new Gs.PyrelleSGInput { Pos = pos };
        G017_GameManager.Instance.gameNetwork.SendFeatureSpin();
    };

    protected override G017_GameManager Hub => G017_GameManager.Instance;

    public void SendSpinRequestForPickBonusGame(int listPos) => SendSpinRequestForPickBonusGameTs(listPos);

    /// <summary>A spin that turns no reels.</summary>
    public void SendFeatureSpin() => SendSpinRequest(Hub.barBottomGame.m_iBetRangeUse);

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.extraInfo = response.G017ExtraInfo;

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        Hub.reelMgr.m_iFocusReel = HasSuspense(response.CurrGame) ? G017_SlotMainGame.Instance.HeldAfter(0) : -1;
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        IReelRow reels = response.CurrGame == Gs.EnumGameType.GameStep ? Hub.stepGame.reelMgr : Hub.reelMgr;
        reels.SetResults(response.CurrReelScreenTable);
    }

    protected override void TakeRecord(Gs.APISpinResponse response) => Hub.gameData.extraInfo = response.G017ExtraInfo;

    protected override bool HasSuspense(Gs.EnumGameType game) => game is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;
}
