using System.Globalization;
using static Kavora.Games.G035.G035_GameManager;
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>Pays the respin out: multiplies its purses if the wheel has won that, and lets each fly to the bar.</summary>
public sealed class G035_WinSymbolSystemSpecial(G035_GameManager hub, PurseBoard board, G035_PurseManager purses)
{
    private const float ChangeBetDelayTime = .2f;
    private const float ChangeBetIntervalTime = .15f;
    private const float CollectCoinsDelayTime = .3f;
    private const float CollectCoinsIntervalTime = .1f;

    /// <summary>Jackpots of which a purse has been paid.</summary>
    private readonly HashSet<int> _paid = [];

    private decimal _inPurses;

    /// <summary>What the respin has put on the bar so far.</summary>
    public decimal Won { get; private set; }

    /// <summary>Jackpots that were paid, also by the wheel, 0 the smallest.</summary>
    public HashSet<int> Jackpots { get; } = [];

    private G035_SoundSystem Sounds => hub.soundSystem;

    /// <summary>The purses that are paid, as the server names them; where it names none, the total alone tells what they were worth.</summary>
    private IEnumerable<Gs.SymbolPoint> Purses => hub.gameData.PaidPurses?.Points.Where(point => PurseIds.Contains(point.Symbol.Id)) ?? [];

    public void WinSymbolInit()
    {
        Won = 0;
        Jackpots.Clear();
        CountPurses();
    }

    /// <summary>Tells what lies on the board by now.</summary>
    public void CountPurses()
    {
        var jackpots = new HashSet<string>();
        _inPurses = board.Coins.Where(purse => purse.IsLocked).Sum(purse => Array.IndexOf(G035_GameManager.Jackpots, purse.Text) is >= 0 and var jackpot
            ? ServerNumber.Decimal(hub.PrizeOf(jackpot, jackpots.Add(purse.Text)))
            : purse.Worth);
        ShowPurses(1);
    }

    public void Add(decimal amount)
    {
        Won += amount;
        var bar = hub.barBottomGame;
        bar.RollBotBarMoney(
            bar.GetBotBarCurrentMoney(),
            hub.gameData.decTotalWinNum + Won,
            bBig: false,
            bar.CheckWinNumRollingTimes(amount, false),
            actFinishCb: null,
            bOpenRollImmediatelyBtn: false);
    }

    /// <summary>All purses that were hit move once more.</summary>
    public void ShowWholeActiveSymbol()
    {
        foreach (var hit in hub.gameData.extraInfo.Titanex?.HitSymbol ?? [])
        {
            board.At(hit.Point.X, hit.Point.Y).Fire();
        }
    }

    /// <summary>Row by row, each bears its multiplied worth from then on.</summary>
    public IEnumerator<Wait> ShowWholeChangeBetSymbol(uint odds)
    {
        foreach (var point in Purses.OrderBy(point => (point.Y, point.X)))
        {
            var (purse, carried) = (board.At(point.X, point.Y), G035_ExtraInfoClass.Read(point.Symbol.ExtraInfo));
            purses.ShowChangeBet(purse.Node.WorldPosition);
            Sounds.Play(Sound.G035_SE_Multiplier);
            yield return ChangeBetDelayTime;
            string worth = ReturnJpResult(carried.JPPrize) > 0
                ? FormattableString.Invariant($"{carried.JPPrize} X{odds}")
                : ReturnCoinsAbbreviation((carried.Coins * odds).ToString(CultureInfo.InvariantCulture), 4);
            purse.Lock(FEATURE_C2_ID, purse.Worth, worth);
            purse.WriteIn(Face.Cream);
            purse.Land();
            yield return ChangeBetIntervalTime;
        }

        ShowPurses(odds);
    }

    public IEnumerator<Wait> ShowWholeCollectSymbol(uint odds)
    {
        _paid.Clear();
        var goal = hub.barBottomGame.m_unaTotalWin.Node;
        foreach (var point in Purses)
        {
            var purse = board.At(point.X, point.Y);
            decimal amount = WorthOf(G035_ExtraInfoClass.Read(point.Symbol.ExtraInfo));
            purses.ShowPurseLight(purse.Node.WorldPosition);
            purse.Cheer();
            yield return CollectCoinsDelayTime;
            purse.Spend();
            Sounds.Play(Sound.G035_SE_Statistic_Fly);
            purses.CollectPurse(purse.Node.WorldPosition, goal.WorldPosition, () =>
            {
                purses.ShowHit(goal.Parent!);
                Sounds.Play(Sound.G035_SE_Statistic_Score);
                Add(amount * odds);
            });
            yield return CollectCoinsIntervalTime;
        }

        yield return G035_PurseManager.FlyTime;
    }

    private void ShowPurses(uint odds) => hub.uiManager.SetPurses(board.Coins.Count(purse => purse.IsLocked), board.Coins.Count, _inPurses * odds);

    /// <summary>Only the first of a jackpot pays what it has grown to, and only if the bet has opened it.</summary>
    private decimal WorthOf(G035_ExtraInfoClass carried)
    {
        if (ReturnJpResult(carried.JPPrize) is not (> 0 and var id))
        {
            return carried.Coins;
        }

        Jackpots.Add(id - 1);
        decimal prize = ServerNumber.Decimal(hub.PrizeOf(id - 1, _paid.Add(id - 1)));
        hub.gameJpManager!.ComeDownTo(id - 1, prize);
        return prize;
    }
}
