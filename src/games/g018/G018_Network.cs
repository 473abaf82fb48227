using static Kavora.Games.G018.G018_GameData;

namespace Kavora.Games.G018;

/// <summary>Takes the replies apart. The reels stop on the screen as it is before any symbol changes.</summary>
public sealed class G018_Network(Node node) : FeatureNetwork(node)
{
    protected override G018_GameManager Hub => G018_GameManager.Instance;

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Take(response.G018ExtraInfo);

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        var (scatter, needed) = response.CurrGame == Gs.EnumGameType.GameBase ? (WagonWheel, 2) : (Campfire, 1);
        Hub.reelMgr.m_iFocusReel = response.CurrReelScreenTable?.FocusAfter(scatter, needed, G018_SlotMainGame.VisibleRows) ?? -1;
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => false;

    protected override void GiveResults(Gs.APISpinResponse response) => Hub.reelMgr.SetResults(response.CurrReelScreenInitTable);

    protected override void TakeRecord(Gs.APISpinResponse response) => Take(response.G018ExtraInfo);

    private void Take(Gs.G018ExtraInfo? info) => Hub.gameData.G018ExtraInfo = info ?? Hub.gameData.G018ExtraInfo;
}
