/*
 * Hands each reply's result to whatever plays it: the respin takes the whole reply, the reels take
 * a table of symbols.
 */
namespace Kavora.Games.G007;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G007_Network(Node node, G007_GameManager hub) : FeatureNetwork(node)
{
    protected override G007_GameManager Hub => hub;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        switch (response.CurrGame)
        {
            case Gs.EnumGameType.GameVoltaris:
                Hub.voltaris.SetResponseResult(response);
                break;
            case Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree:
                // Free and super free games stop on the table from before the bubbles burst; other
                // games use the plain one.
                Hub.reelMgr.SetResults(response.CurrReelScreenInitTable);
                break;
            default:
                Hub.reelMgr.SetResults(response.CurrReelScreenTable);
                break;
        }
    }

    protected override decimal TriggerPay(Gs.APISpinResponse response) => PayOfScatters(response);
}
