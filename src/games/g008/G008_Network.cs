namespace Kavora.Games.G008;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G008_Network(Node node) : FeatureNetwork(node)
{
    public G008_GameManager g008gm => (G008_GameManager)Hub;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameVoltaris:
                g008gm.voltaris.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameFree:
                g008gm.freeGame.reelMgr.SetResults(response.CurrReelScreenTable);
                break;
            default:
                g008gm.reelMgr.SetResults(response.CurrReelScreenTable);
                break;
        }
    }
}
