using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>Pays the respin out: multiplies its purses, and lets each fly to the bar.</summary>
public sealed class G035_PurseManager
{
    private const float BadgeTime = 2;
    private const float ChangeTime = .15f;
    private const float LightTime = .25f;
    private const float FlyTime = .5f;
    private const float RollTime = .3f;

    private readonly G035_GameManager _hub;
    private readonly CoinGrid _board;
    private readonly OneShot _badge;
    private readonly Label _odds;
    private readonly OneShot _burst;
    private readonly Flights _flights;
    private readonly Picture _purse;

    public G035_PurseManager(Node screen, SlotTheme theme, G035_GameManager hub, CoinGrid board)
    {
        (_hub, _board) = (hub, board);
        _purse = screen.World.Art[theme.Own("purse-fly")];
        _burst = OneShotKit.Flash(screen, 0, 0, 260, .4f);
        _flights = Flights.Over(screen);
        _badge = CaptionKit.Caption(screen, "g035_all_purses", theme.Own("purse-fly"), BadgeTime);
        _odds = _badge.Node.Child("body")!.Text("", 0, 150, new TextLook(130, Face.Gold, 20));
    }

    /// <summary>What the respin has put on the bar so far.</summary>
    public decimal Won { get; private set; }

    /// <summary>Jackpots that were paid, 0 the smallest.</summary>
    public HashSet<int> Jackpots { get; } = [];

    private G035_SoundSystem Sounds => _hub.soundSystem;

    public void Init()
    {
        Won = 0;
        Jackpots.Clear();
    }

    public void Add(decimal amount)
    {
        Won += amount;
        var bar = _hub.barBottomGame;
        bar.RollBotBarMoney(bar.GetBotBarCurrentMoney(), _hub.gameData.decTotalWinNum + Won, false, RollTime, null, false);
    }

    public IEnumerator<Wait> ShowWholeChangeBetSymbol(uint odds)
    {
        string times = FormattableString.Invariant($"X{odds}");
        _odds.Text = times;
        _badge.Play();
        Sounds.Play(Sound.G035_SE_C2Change);
        yield return GameWait.Seconds(BadgeTime);
        foreach (var purse in _board.LockedByRows)
        {
            Burst(purse.Node);
            Sounds.Play(Sound.G035_SE_Multiplier);
            yield return GameWait.Seconds(ChangeTime);
            purse.Lock(purse.Symbol, purse.Worth, _hub.Purses.JackpotOf(purse.Symbol) >= 0 ? $"{purse.Text} {times}" : CoinLabels.Short(purse.Worth * odds));
            purse.Land();
            yield return GameWait.Seconds(ChangeTime);
        }

        yield return GameWait.Seconds(1);
    }

    public IEnumerator<Wait> ShowWholeCollectSymbol(uint odds)
    {
        var goal = _hub.barBottomGame.m_unaTotalWin.Node;
        foreach (var purse in _board.Coins.Where(coin => coin.IsLocked))
        {
            decimal amount = purse.Worth;
            if (_hub.Purses.JackpotOf(purse.Symbol) is >= 0 and var jackpot)
            {
                amount = ServerNumber.Decimal(_hub.PrizeOf(jackpot, Jackpots.Add(jackpot)));
                _hub.gameJpManager!.ComeDownTo(jackpot, amount);
            }

            purse.Cheer();
            yield return GameWait.Seconds(LightTime);
            purse.Spend();
            Sounds.Play(Sound.G035_SE_Statistic_Fly);
            _flights.Send(_purse, purse.Node, goal, FlyTime);
            yield return GameWait.Seconds(FlyTime);
            Burst(goal);
            Sounds.Play(Sound.G035_SE_Statistic_Score);
            Add(amount * odds);
        }
    }

    private void Burst(Node at)
    {
        _burst.Node.WorldPosition = at.WorldPosition;
        _burst.Play();
    }
}
