namespace Kavora.Games.G010;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G010_Network(Node node, G010_GameManager hub) : FeatureNetwork(node)
{
    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameVoltaris)
        {
            hub.voltaris.SetResponseResult(response);
        }
        else if (response.CurrGame != Gs.EnumGameType.GameSelect)
        {
            hub.reelMgr.SetResults(response.CurrReelScreenTable);
        }
    }

    protected override decimal TriggerPay(Gs.APISpinResponse response) => PayOfScatters(response);
}
