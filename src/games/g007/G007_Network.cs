namespace Kavora.Games.G007;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G007_Network(Node node) : FeatureNetwork(node)
{
    protected override G007_GameManager Hub => G007_GameManager.Instance;

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.extraInfo = response.G007ExtraInfo;

    protected override void OnFirstFrame() => slotGameManager = Hub;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameVoltaris:
                G007_Voltaris.Instance.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameSuperfree:
                G007_SuperFreeGame.Instance.reelMgr.SetResults(response.CurrReelScreenInitTable);
                break;
            case Gs.EnumGameType.GameFree:
                Hub.reelMgr.SetResults(response.CurrReelScreenInitTable);
                break;
            default:
                Hub.reelMgr.SetResults(response.CurrReelScreenTable);
                break;
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response)
    {
        Hub.gameData.Take(response.G007ExtraInfo);
        Hub.gameData.currReelScreenInitTable = response.CurrReelScreenInitTable;
        Hub.gameData.currReelScreenScoreTable = response.CurrReelScreenScoreTable;
    }
}
