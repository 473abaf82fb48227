namespace Kavora.Games.G025;

/// <summary>Gives the reels in use their results, and takes the machine's own record from the replies.</summary>
public sealed class G025_Network(Node node, G025_SlotMainGame game) : FeatureNetwork(node)
{
    protected override G025_GameManager Hub => game.g025gm;

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.Take(response.G025ExtraInfo);

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            Hub.reelMgr.m_iFocusReel = response.CurrReelScreenTable.FocusAfter(LightWheelMainGame.Scatter, 2, Hub.Set.Rows);
        }
    }

    protected override void GiveResults(Gs.APISpinResponse response) => Hub.reelMgr.SetResults(response.CurrReelScreenTable);

    protected override void TakeRecord(Gs.APISpinResponse response) => Hub.gameData.Take(response.G025ExtraInfo);
}
