using static Kavora.Games.G006.G006_GameManager;

namespace Kavora.Games.G006;

/// <summary>Takes the replies apart. The reels land on the screen before the nudges.</summary>
public sealed partial class G006_Network(Node node) : FeatureNetwork(node)
{
    private const int TowersForSuspense = 2;

    protected override G006_GameManager Hub => (G006_GameManager)base.Hub;

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrReelScreenInitTable is not { Screens.Count: > 0 } screens)
        {
            return;
        }

        if (response.CurrGame == Gs.EnumGameType.GameRespin)
        {
            Hub.respinGame.SetResponseResult(response);
            return;
        }

        Hub.reelMgr.SetResults(screens);
        Hub.reelMgr.m_iFocusReel = screens.FocusAfterReels(Scatter, TowersForSuspense, Rows, FacesAbove);
    }

    /// <summary>The final screen is shown only after the nudges.</summary>
    protected override void GiveResults(Gs.APISpinResponse response)
    {
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => false;
}
