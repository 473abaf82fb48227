namespace Kavora.Games.G041;

/// <summary>Lets the reels stop on the screen as it is before its wilds, and starts what is shown while they still turn.</summary>
public sealed class G041_Network(Node node, G041_SlotMainGame game) : FeatureNetwork(node)
{
    private const int ForecastPercentage = 30;
    private const int LanternsForSuspense = 2;

    protected override G041_GameManager Hub => game.g041_gameManager;

    public override void FetchCollectResponseResult(Gs.APICollectResponse response) => Hub.gameData.Take(response.G041ExtraInfo);

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame is Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuper)
        {
            return;
        }

        if (Hub.gameData.Hits.Any())
        {
            Hub.wildHitManager.ShowHitWilds();
        }
        else if (response.CurrReelScreenScoreTable.Screens.SkipLast(1).Count(reel => reel.Symbols.Any(symbol => symbol.Id == Colours.Blue)) >= LanternsForSuspense)
        {
            HoldLastReel(response.NextGame != Gs.EnumGameType.GameBase);
        }
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => false;

    protected override void GiveResults(Gs.APISpinResponse response) => Hub.reelMgr.SetResults(response.CurrReelScreenInitTable);

    protected override void TakeRecord(Gs.APISpinResponse response) => Hub.gameData.Take(response.G041ExtraInfo);

    private void HoldLastReel(bool winsWheel)
    {
        if (World.Random.Range(0, 100) < ForecastPercentage && winsWheel)
        {
            Hub.forecastSystem.ShowForecast();
        }
        else
        {
            Hub.reelMgr.m_iFocusReel = Hub.reelMgr.Count - 1;
        }
    }
}
