/*
 * Hands each reply's screen to the reels of the game it was played on, and gives the pay of the
 * scatters as the trigger pay.
 */
namespace Kavora.Games.G008;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed partial class G008_Network(Node node) : FeatureNetwork(node)
{
    protected override G008_GameManager Hub => (G008_GameManager)base.Hub;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        // The game just played decides, not the next one: a base spin that wins free games still
        // lands on the main reels.
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameVoltaris:
                Hub.voltaris.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameFree:
                Hub.freeGame.reelMgr.SetResults(response.CurrReelScreenTable);
                break;
            default:
                Hub.reelMgr.SetResults(response.CurrReelScreenTable);
                break;
        }
    }

    protected override decimal TriggerPay(Gs.APISpinResponse response) => PayOfScatters(response);
}
