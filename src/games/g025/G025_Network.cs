namespace Kavora.Games.G025;

/// <summary>Gives the reels in use their results, and takes the machine's own record from the replies.</summary>
public sealed class G025_Network(Node node, G025_SlotMainGame game) : FeatureNetwork(node)
{
    protected override G025_GameManager Hub => game.g025gm;

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.Take(response.G025ExtraInfo);

    protected override void TakeRecord(Gs.APISpinResponse response) => Hub.gameData.Take(response.G025ExtraInfo);

    protected override int FocusReel(Gs.ReelScreenTable screen) => screen.FocusAfter(G025_SlotMainGame.Scatter, 2, Hub.Set.Rows);
}
