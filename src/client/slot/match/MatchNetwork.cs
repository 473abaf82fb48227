namespace Kavora.Client;

/// <summary>Takes the replies apart for a machine with a jackpot match, and sends what the player chooses and picks.</summary>
public abstract class MatchNetwork(Node node, MatchMainGame game) : FeatureNetwork(node)
{
    protected override GameHub Hub => (GameHub)slotGameManager;

    /// <summary>A step of a feature goes out as a spin with the machine's own input.</summary>
    public void SendStep(Action<Gs.APISpinRequest>? input = null)
    {
        SlotTransport.NextInput = input;
        SendSpinRequest(Hub.barBottomGame.m_iBetRangeUse);
    }

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        if (response.PlayerUpdate is { MachineFeatureBet.Count: > 0 } player)
        {
            Hub.Data.FeatureBets = [.. player.MachineFeatureBet.Select(ServerNumber.Decimal)];
        }

        base.SetSpinResponse(response);
        game.ReplyCame();
    }

    /// <summary>Where symbols change after they have landed, the reels stop on what is there before.</summary>
    protected override void GiveResults(Gs.APISpinResponse response) => Hub.MainReels.SetResults(response.CurrReelScreenInitTable ?? response.CurrReelScreenTable);

    protected override bool HasSuspense(Gs.EnumGameType game) => false;
}
