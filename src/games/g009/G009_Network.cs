namespace Kavora.Games.G009;

/// <summary>Knows the machine's own record and which reels each game is played on.</summary>
public sealed class G009_Network(Node node) : FeatureNetwork(node)
{
    protected override G009_GameManager Hub => (G009_GameManager)slotGameManager;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame == Gs.EnumGameType.GameVoltaris)
        {
            Hub.voltaris.SetResponseResult(response);
        }
        else
        {
            Hub.reelMgr.SetResults(response.CurrReelScreenTable);
        }
    }

    protected override decimal TriggerPay(Gs.APISpinResponse response) => PayOfScatters(response);
}
