namespace Kavora.Client;

/// <summary>Takes the replies apart for a machine with a jackpot match, and sends what the player chooses and picks.</summary>
public abstract class MatchNetwork(Node node, MatchMainGame game) : FeatureNetwork(node)
{
    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        game.ReplyCame();
    }

    /// <summary>Where symbols change after they have landed, the reels stop on what is there before.</summary>
    protected override void GiveResults(Gs.APISpinResponse response) => Hub.MainReels.SetResults(response.CurrReelScreenInitTable ?? response.CurrReelScreenTable);

    protected override bool HasSuspense(Gs.EnumGameType game) => false;
}
