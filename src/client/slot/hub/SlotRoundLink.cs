namespace Kavora.Client;

/// <summary>The link of a machine with one row of reels.</summary>
public class SlotRoundLink(Node node) : SlotGameNetworkBase(node)
{
    [Scene] public IReelRow reels = null!;

    /// <summary>The round data are in place and the reels have their results.</summary>
    public Action<Gs.APISpinResponse>? SpinCame { get; init; }

    public override void FetchSpinResponseResult(Gs.APISpinResponse response)
    {
        SetSpinResponseGameData(response);
        reels.SetResults(response.CurrReelScreenTable);
        SpinCame?.Invoke(response);
    }

    public override void FetchCollectResponseResult(Gs.APICollectResponse response)
    {
    }
}
