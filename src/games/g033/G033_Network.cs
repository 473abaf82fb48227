namespace Kavora.Games.G033;

/// <summary>Knows the machine's own record, which reels each game is played on, and which reel is held in suspense.</summary>
public sealed class G033_Network(Node node) : FeatureNetwork(node)
{
    private const int BooksForSuspense = 2;

    public static Action<int[]> SendPickGameRequestTs { get; set; } = picks =>
        G033_GameManager.Instance.gameNetwork.SendStep(request => request.G033Input = new Gs.G033Input { ClientClickedPosList = { picks } });

    protected override G033_GameManager Hub => (G033_GameManager)slotGameManager;

    /// <param name="listPos">Every pick of the bonus so far.</param>
    public void SendPickGameRequest(IEnumerable<int> listPos) => SendPickGameRequestTs([.. listPos]);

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

    /// <summary>What the replies of an interrupted round leave out stands in the record of it.</summary>
    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        base.TakeRecord(response);
        var round = Hub.bIsRecover ? Hub.gameData.reConnectInfo : null;
        (Hub.gameData.symbolCollectList, Hub.gameData.sectionTable) = (response.SymbolCollectList ?? round?.SymbolCollectList, response.SectionTbl ?? round?.SectionTbl);
    }

    protected override int FocusReel(Gs.ReelScreenTable screen) => screen.FocusAfter(WoodSymbols.Book, BooksForSuspense, WoodSymbols.Rows, WoodSymbols.Above);
}
