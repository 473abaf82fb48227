namespace Kavora.Games.G016;

/// <summary>Gives the six reels what a reply says, chooses the one that is held in suspense, and reports broken coins.</summary>
public sealed class G016_Network(Node node) : FeatureNetwork(node)
{
    private const int CoinsForSuspense = 3;
    private const int CoinsBeforeFastReel = 4;
    private const int BetsForSuspense = 20;

    /// <summary>One more coin on the sixth reel would win the free games.</summary>
    public bool bMoreThanFourCoin;

    /// <summary>Sends the numbers of picks, counted from 1. They follow one another, so the last one tells them all.</summary>
    public static Action<int[]> SendSpinRequestForPickGameTs { get; set; } = picks =>
        G016_GameManager.Instance.gameNetwork.SendStep(request => request.G016Input = new Gs.G016PickInput { PickedRound = picks[^1] });

    protected override G016_GameManager Hub => (G016_GameManager)base.Hub;

    public void SendSpinRequestForPickGame(int[] rListIndex) => SendSpinRequestForPickGameTs(rListIndex);

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrReelScreenTable is { Screens.Count: > 0 } screens)
        {
            Hub.fastReel.TakeResult(response.CurrGame == Gs.EnumGameType.GameFree);
            ChooseFocus(screens, response.CurrGame == Gs.EnumGameType.GameBase);
        }
    }

    /// <summary>Coins count only in the base game; the sixth reel is held in free games too.</summary>
    private void ChooseFocus(Gs.ReelScreenTable screens, bool isBase)
    {
        var data = Hub.gameData;
        bMoreThanFourCoin = isBase && G016_SlotMainGame.CountOn(screens, G016_SlotMainGame.Coin) >= CoinsBeforeFastReel;
        bool isWorthIt = Hub.fastReel.HasJackpot
            || G016_SlotMainGame.Instance.GetFastJP_Multiple() > 1 && data.decTotalWinNum >= BetsForSuspense * data.decCurrentBetCoins;
        int focus = isBase ? screens.FocusAfter(G016_SlotMainGame.Coin, CoinsForSuspense, G016_SlotMainGame.VisibleRows) : -1;
        Hub.reelMgr.m_iFocusReel = focus < 0 && isWorthIt ? G016_SlotMainGame.MainReels : focus;
    }
}
