namespace Kavora.Games.G033;

/// <summary>Knows the machine's own record, which reels each game is played on, and which reel is held in suspense.</summary>
public sealed class G033_Network(Node node) : FeatureNetwork(node)
{
    private const int BooksForSuspense = 2;

    public static Action<int[]> SendPickGameRequestTs { get; set; } = picks =>
        G033_GameManager.Instance.gameNetwork.SendStep(request => request.G033Input = new Gs.G033Input { ClientClickedPosList = { picks } });

    protected override G033_GameManager Hub => G033_GameManager.Instance;

    /// <param name="listPos">Every pick of the bonus so far.</param>
    public void SendPickGameRequest(IEnumerable<int> listPos) => SendPickGameRequestTs([.. listPos]);

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            Hub.reelMgr.m_iFocusReel = response.CurrReelScreenTable.FocusAfter(WoodSymbols.Book, BooksForSuspense, WoodSymbols.Rows, WoodSymbols.Above);
        }
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.extraInfo = response.G033ExtraInfo ?? new();

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            Hub.reelMgr.SetResults(response.CurrReelScreenTable);
        }
        else if (response.CurrGame == Gs.EnumGameType.GameFree)
        {
            Hub.slotFreeGame.SetResponseResult(response);
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        var data = Hub.gameData;
        (data.extraInfo, data.symbolCollectList, data.sectionTable) = (response.G033ExtraInfo ?? new(), response.SymbolCollectList, response.SectionTbl);
    }
}
