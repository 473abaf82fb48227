namespace Kavora.Games.G014;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G014_Network(Node node, G014_GameManager hub, G014_SlotMainGame game) : RoundNetwork(node)
{
    protected override RoundHub Hub => hub;

    protected override RoundMainGame Game => game;

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        game.SetFocus(response);
    }

    /// <summary>The trains that have won a respin count for the meter when it is over.</summary>
    public override void FetchCollectResponseResult(Gs.APICollectResponse response)
    {
        hub.gameData.Take(response.G014ExtraInfo);
        hub.collectBar.TakeCount(hub.Progress);
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameBase:
                hub.reelMgr.SetResults(response.CurrReelScreenTable);
                break;
            case Gs.EnumGameType.GameFree:
                hub.freeGame.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameClassic:
                hub.classicSlotsManager.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameVoltaris or Gs.EnumGameType.GameSuper:
                hub.voltarisUI.Grid.SetResults(CoinGrid.Of(response.CurrReelScreenTable));
                break;
        }
    }

    protected override void TakeRecord(Gs.APISpinResponse response) => hub.gameData.Take(response.G014ExtraInfo);
}
