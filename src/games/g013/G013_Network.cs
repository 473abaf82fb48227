using static Kavora.Games.G013.G013_SlotMainGame;

namespace Kavora.Games.G013;

/// <summary>Takes the replies apart: results, suspense, forecast and bubbles. Sends the picks.</summary>
public sealed class G013_Network(Node node) : FeatureNetwork(node)
{
    private const int CoinsForSuspense = 2;

    /// <summary>Picks of a batch that the server has yet to answer.</summary>
    private int _picksUnderway;

    /// <summary>Sends picks by their numbers, counted from 1.</summary>
    public static Action<int[]> SendSpinRequestForPickBubbleGameTs { get; set; } = static picks =>
    {
        var link = G013_GameManager.Instance.gameNetwork;
        link.Run(link.SendEach(picks));
    };

    /// <summary>Tells the scripts that a spin has gone out, with which the bubbles will rise.</summary>
    public static Action SetRngInitBubbleTs { get; set; } = () => { };

    /// <summary>The server has answered all that has been sent of the picks.</summary>
    public bool HasCountedPicks => bReceiveSpinResponse && _picksUnderway == 0;

    protected override G013_GameManager Hub => (G013_GameManager)slotGameManager;

    public void SendSpinRequestForPickBubbleGame(int[] picks) => SendSpinRequestForPickBubbleGameTs(picks);

    public void SetRngInitBubble() => SetRngInitBubbleTs();

    /// <summary>Picks raise no bubbles.</summary>
    public override void SendSpinRequest(int iBetLevel)
    {
        base.SendSpinRequest(iBetLevel);
        if (Hub.bInFreeGame || Hub.slotMainGame.slotStateBase.m_slotState == SlotStateBase.SlotGameState.WaitSpin)
        {
            SetRngInitBubble();
        }
    }

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        if (response.CurrGame == Gs.EnumGameType.GameBase)
        {
            AwaitCoins(response);
        }

        Hub.bubbleManager.ReadBubbleData(response.CurrGame);
        if (response.CurrGame != Gs.EnumGameType.GameWrap)
        {
            Hub.bubbleManager.ProduceBubble(response.CurrGame);
            Hub.bubbleManager.ShowMoveBubble(G013_BubbleManager.BUBBLE_MOVE_TIME);
            if (WinsFreeGames(response.NextGame) && World.Random.Range(1, 100) <= G013_GameData.WIN_FORECAST_PERCENTAGE)
            {
                Hub.slotMainGame.ShowWinForecast();
            }
        }
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => false;

    /// <summary>Whether a spin has won free games. More of those that are played do not count.</summary>
    private bool WinsFreeGames(Gs.EnumGameType next) => next switch
    {
        Gs.EnumGameType.GameFree => !Hub.bInFreeGame,
        Gs.EnumGameType.GameSuperfree => !Hub.bInSuperFreeGame,
        _ => false,
    };

    /// <summary>A request tells of one pick, and waits for the reply to the one before.</summary>
    private IEnumerator<Wait> SendEach(int[] picks)
    {
        for (_picksUnderway = picks.Length; _picksUnderway > 0; _picksUnderway--)
        {
            int pick = picks[^_picksUnderway];
            SendStep(request => request.G013Input = new Gs.G013WrapGameInputInfo { Round = pick });
            yield return Wait.Until(() => bReceiveSpinResponse);
        }
    }

    private void AwaitCoins(Gs.APISpinResponse response)
    {
        var landing = LandsOn(response.CurrReelScreenTable);
        int free = landing.FocusAfter(FreeCoin, CoinsForSuspense, VisibleRows);
        int pick = landing.FocusAfter(PickCoin, CoinsForSuspense, VisibleRows);
        Hub.winSymbolAniSystem.bFocusFrame = free >= 0;
        Hub.winSymbolAniSystem.bFocusFrameCoin = pick >= 0;
        Hub.reelMgr.m_iFocusReel = pick >= 0 ? pick : free;
    }
}
