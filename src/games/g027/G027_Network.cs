/*
 * Hands each spin's result to the row of reels its game runs on, the super reels or the main ones.
 * After a base-game spin it also sets the reel that gets suspense and may show the win forecast.
 */
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G027;

/// <summary>Takes the replies apart: results, suspense and forecast.</summary>
public sealed class G027_Network(Node node) : FeatureNetwork(node)
{
    private const int EggsForSuspense = 3;

    protected override G027_GameManager Hub => (G027_GameManager)base.Hub;

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame != GameBase)
        {
            return;
        }

        Hub.reelMgr.m_iFocusReel = LandsOn(response.CurrReelScreenInitTable).FocusAfter(G027_GameData.SYMBOLC1_ID, EggsForSuspense, G027_SlotMainGame.VisibleRows);
        // The chance is drawn only when the lock-up game comes next, so other base-game replies
        // bring no forecast from here.
        if (response.NextGame == GameLockup && ForecastProbability(G027_GameData.WIN_FORECAST_PERCENTAGE))
        {
            Hub.slotMainGame.ShowWinForecast();
        }
    }

    public bool ForecastProbability(int percentage) => World.Random.Range(1, 100) <= percentage;

    protected override bool HasSuspense(Gs.EnumGameType game) => false;

    protected override void GiveResults(Gs.APISpinResponse response) =>
        (response.CurrGame == GameSuperfree ? Hub.reelMgrSFG : (IReelRow)Hub.reelMgr).SetResults(response.CurrReelScreenInitTable);
}
