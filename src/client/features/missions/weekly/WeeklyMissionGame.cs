namespace Kavora.Client;

/// <summary>
/// What both games of the week share: one request, one prize, one collect. The server has credited the prize with its answer; its coins
/// land once, also when the player leaves before they have flown.
/// </summary>
public abstract class WeeklyMissionGame(Node node) : Component(node)
{
    private const float SecondsUntilClose = 3;

    /// <summary>From collecting until the panel closes.</summary>
    [Scene] public EasingTimer m_EasingTimer = null!;
    [Scene] public Button m_OnCollectButtonClick = null!;
    public decimal reward_coins;

    protected bool m_IsCollectClick;

    /// <summary>The prize is here and the player has not taken it.</summary>
    private bool _hasPrize;

    protected static MissionUIManager? Panel =>
        UIControlSystem.Current?.GetCurrentUIManager<DailyMissionManager>(UIControl.DAILY_MISSION)?.GetDailyMissionMng();

    protected abstract bool IsFinal { get; }

    protected abstract int CoinOrder { get; }

    protected abstract ClientErrorModuleEnum ErrorModule { get; }

    public void OnWeeklyMissionCollectResponse(RequestResultInfo requestResultInfo)
    {
        StopListening();
        ReplyGuard.Take(ErrorModule, "", () =>
        {
            var reply = requestResultInfo.Read(Ts.WeeklyMissionCollectResponse.Parser);
            var prize = reply.Rewards[reply.Hit];
            PlayerData.Instance.MoneyNum = BalanceWithout(WorthOf(prize), ServerNumber.DecimalIn(reply.PlayerCoin)) - PlayerData.Underway;
            reward_coins = CoinsOf(prize);
            _hasPrize = true;
            Show(reply, prize);
        });
    }

    public void OnCollectClik()
    {
        if (!TakePrize())
        {
            return;
        }

        m_OnCollectButtonClick.Interactable = false;
        if (GameManager.Instance?.GetCoinCollectSystem() is { Destroyed: false } coins)
        {
            coins.SetSorting(CoinOrder);
            coins.ShowCoin(m_OnCollectButtonClick.Node.WorldPosition, reward_coins, fMaxHeight: 3);
        }

        m_EasingTimer.After(SecondsUntilClose, static () => Panel?.OnCloseButtonPress());
    }

    /// <summary>The player leaves: what was won and not taken is the player's all the same.</summary>
    public void Settle()
    {
        if (TakePrize())
        {
            Keep();
        }
    }

    protected void Ask(int choice)
    {
        // Who presses while the panel fades would win a game that nobody opens.
        if (Panel is { IsClosing: true })
        {
            return;
        }

        var link = GameManager.Instance!.GetNetworkManager()!;
        link.AddEventListener(Ts.EnumRequestCmd.CommandWeeklyMissionCollect, OnWeeklyMissionCollectResponse);
        var request = new Ts.WeeklyMissionCollectRequest { MissionId = GameData.Instance.weekly_mission!.Id, Final = IsFinal, Choice = choice };
        link.SendInterface(
            HttpInterfaceInfo.WEEKLY_MISSION_COLLECT, request, LandLate, Ts.EnumRequestCmd.CommandWeeklyMissionCollect);
    }

    /// <summary>Fills the game with the server's answer.</summary>
    protected abstract void Show(Ts.WeeklyMissionCollectResponse reply, Ts.Reward prize);

    /// <summary>Adds a prize that does not fly.</summary>
    protected virtual void Keep() => Balance.Add(reward_coins, 0);

    /// <summary>True once, when there is a prize.</summary>
    protected bool TakePrize()
    {
        if (m_IsCollectClick || !_hasPrize)
        {
            return false;
        }

        m_IsCollectClick = true;
        MarkCollected();
        return true;
    }

    protected override void OnDestroyed()
    {
        StopListening();

        // After a sign-out the next balance holds the prize.
        if (PlayerData.Instance.UserId.Length > 0)
        {
            Settle();
        }
    }

    private void MarkCollected()
    {
        if (GameData.Instance.weekly_mission is not { } week)
        {
            return;
        }

        if (IsFinal)
        {
            week.StateFinal = Ts.EnumMissionStatus.MissionComplete;
        }
        else
        {
            week.StateMid = Ts.EnumMissionStatus.MissionComplete;
        }

        LeftRewards.Follow();
    }

    private void StopListening()
    {
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            link.RemoveEventListener(Ts.EnumRequestCmd.CommandWeeklyMissionCollect, OnWeeklyMissionCollectResponse);
        }
    }

    /// <summary>Adds the prize when the panel was closed before the answer came.</summary>
    private void LandLate(RequestResultInfo requestResultInfo)
    {
        if (ReplyGuard.ReadCredit(requestResultInfo, Ts.WeeklyMissionCollectResponse.Parser) is { } reply && Destroyed)
        {
            MarkCollected();
            Balance.Add(WorthOf(reply.Rewards[reply.Hit]), 0);
        }
    }

    /// <summary>The prize is still to arrive. Some servers tell the balance before it, others hold it in already or tell none.</summary>
    private static decimal BalanceWithout(decimal prize, decimal? told)
    {
        decimal known = PlayerData.Instance.MoneyNum + PlayerData.Underway;
        if (told is not { } sum || LobbyTransport.IsGiftOut)
        {
            // Free coins whose answer is on its way may be in the sum, and come with that.
            return known;
        }

        return sum >= known + prize ? sum - prize : sum;
    }

    /// <summary>What the prize pays in all, also through a game.</summary>
    private static decimal WorthOf(Ts.Reward prize) =>
        (prize.FreeCoin ?? prize.Trinomen) is { } game ? ServerNumber.Decimal(game.TotalCoins) : CoinsOf(prize);

    /// <summary>A game brings its own coins.</summary>
    private static decimal CoinsOf(Ts.Reward prize) => ServerNumber.Decimal(prize.Coin);
}
