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

    /// <summary>What the feature in play is played for; none while the bar shows the selected bet.</summary>
    public decimal? CountedBet
    {
        get;
        private set
        {
            if (field != value)
            {
                field = value;
                BetCounted?.Invoke();
            }
        }
    }

    /// <summary>Another bet counts from now on.</summary>
    public event Action? BetCounted;

    public void SetFreeGameTimes(long lNowTimes, long lTotalTimes) =>
        m_txtFreeGameTimes.Says("slot_count_of", FormattableString.Invariant($"{lNowTimes}"), FormattableString.Invariant($"{lTotalTimes}"));

    public void SetFreeGameTimesByInt(int nowRound, int maxRound) => SetFreeGameTimes(nowRound, maxRound);

    public void SetFreePanelOpen(long lNowTimes, long lTotalTimes, decimal decTotalBet)
    {
        SetFreeGameTimes(lNowTimes, lTotalTimes);
        NameCount("slot_free_games");
        CountedBet = decTotalBet;
        m_txtTotalBetFreeGame.Set(decTotalBet);
        m_goBetPanel.Active = false;
        ShowAverage(0);
        m_goFreeGamePanel.Active = m_goFreeGameTotalBetPanel.Active = true;
    }

    public void SetFreePanelOpenByInt(int nowRound, int maxRound, decimal decTotalBet) => SetFreePanelOpen(nowRound, maxRound, decTotalBet);

    /// <summary>The open panel counts something else than free games.</summary>
    public void NameCount(string key) => m_txtFreeGameWord.Says(key);

    /// <summary>
    /// A feature pays by an average, with or without a count of games: until <see cref="SetFreePanelClose"/> the bar names it in place of the
    /// bet, and wins are graded by it. Where nobody knows it, no bet is shown.
    /// </summary>
    public void SetAverageBet(decimal bet)
    {
        CountedBet = bet > 0 ? bet : CountedBet;
        m_goBetPanel.Active = m_goFreeGameTotalBetPanel.Active = false;
        ShowAverage(bet);
    }

    public void SetFreePanelClose()
    {
        CountedBet = null;
        m_goBetPanel.Active = true;
        m_goFreeGamePanel.Active = m_goFreeGameTotalBetPanel.Active = false;
        ShowAverage(0);
    }

    public void ShowOrHideFreeGameWord(bool bShow)
    {
        if (m_imgFreeGameWord.Exists())
        {
            m_imgFreeGameWord.Enabled = bShow;
        }
    }

    private void ShowAverage(decimal bet)
    {
        FreeAverage.Set(bet);
        Average.Set(bet);
        FreeAverage.Node.Parent!.Active = bet > 0;
        Average.Node.Parent!.Active = bet > 0 && !m_goFreeGamePanel.Active;
    }
}
