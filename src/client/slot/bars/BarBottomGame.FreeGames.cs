namespace Kavora.Client;

/// <summary>The count of free games and their bet, and the average by which some features pay.</summary>
public partial class BarBottomGame
{
    [Scene] public Node m_goFreeGamePanel = null!;

    public Image? m_imgFreeGameWord;

    [Scene] public Label m_txtFreeGameWord = null!;
    [Scene] public Label m_txtFreeGameTimes = null!;
    [Scene] public Node m_goFreeGameTotalBetPanel = null!;
    [Scene] public Label m_txtTotalBetFreeGame = null!;

    /// <summary>An average bet, in the place of the games' bet.</summary>
    [Scene] public Label FreeAverage = null!;

    /// <summary>The same without a count of games, in the place of the selected bet.</summary>
    [Scene] public Label Average = null!;

    /// <summary>What the counted games are played for, unless that is an average.</summary>
    private decimal? _gamesBet;

    /// <summary>
    /// The average by which the feature in play pays, with or without a count of games: the bar names it in place of the bet, and wins are
    /// graded by it. At 0 nobody knows it, and no bet is shown.
    /// </summary>
    public decimal? AverageBet
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                ShowBet();
            }
        }
    }

    /// <summary>What the feature in play is played for; none while the bar shows the selected bet.</summary>
    public decimal? CountedBet { get; private set; }

    /// <summary>Another bet counts from now on.</summary>
    public event Action? BetCounted;

    public void SetFreeGameTimes(long lNowTimes, long lTotalTimes) =>
        m_txtFreeGameTimes.Says("slot_count_of", FormattableString.Invariant($"{lNowTimes}"), FormattableString.Invariant($"{lTotalTimes}"));

    public void SetFreeGameTimesByInt(int nowRound, int maxRound) => SetFreeGameTimes(nowRound, maxRound);

    public void SetFreePanelOpen(long lNowTimes, long lTotalTimes, decimal decTotalBet)
    {
        SetFreeGameTimes(lNowTimes, lTotalTimes);
        NameCount("slot_free_games");
        m_txtTotalBetFreeGame.Set(decTotalBet);
        _gamesBet = decTotalBet;
        ShowBet();
    }

    public void SetFreePanelOpenByInt(int nowRound, int maxRound, decimal decTotalBet) => SetFreePanelOpen(nowRound, maxRound, decTotalBet);

    /// <summary>The open panel counts something else than free games.</summary>
    public void NameCount(string key) => m_txtFreeGameWord.Says(key);

    public void SetFreePanelClose()
    {
        _gamesBet = null;
        ShowBet();
    }

    public void ShowOrHideFreeGameWord(bool bShow)
    {
        if (m_imgFreeGameWord.Exists())
        {
            m_imgFreeGameWord.Enabled = bShow;
        }
    }

    private void ShowBet()
    {
        var (counts, average) = (_gamesBet is not null, AverageBet ?? 0);
        m_goFreeGamePanel.Active = counts;
        m_goFreeGameTotalBetPanel.Active = counts && AverageBet is null;
        m_goBetPanel.Active = !counts && AverageBet is null;
        FreeAverage.Set(average);
        Average.Set(average);
        FreeAverage.Node.Parent!.Active = average > 0;
        Average.Node.Parent!.Active = average > 0 && !counts;
        if (CountedBet != (average > 0 ? average : _gamesBet))
        {
            CountedBet = average > 0 ? average : _gamesBet;
            BetCounted?.Invoke();
        }
    }
}
