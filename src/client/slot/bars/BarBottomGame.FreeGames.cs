namespace Kavora.Client;

/// <summary>The count of free games and their bet.</summary>
public partial class BarBottomGame
{
    [Scene] public Node m_goFreeGamePanel = null!;

    public Image? m_imgFreeGameWord;

    [Scene] public Label m_txtFreeGameWord = null!;
    [Scene] public Label m_txtFreeGameTimes = null!;
    [Scene] public Node m_goFreeGameTotalBetPanel = null!;
    [Scene] public Label m_txtTotalBetFreeGame = null!;

    /// <summary>What the games that are counted are played for; none while the panel is closed.</summary>
    public decimal? CountedBet { get; private set; }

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
        m_goFreeGamePanel.Active = m_goFreeGameTotalBetPanel.Active = true;
    }

    public void SetFreePanelOpenByInt(int nowRound, int maxRound, decimal decTotalBet) => SetFreePanelOpen(nowRound, maxRound, decTotalBet);

    /// <summary>The open panel counts something else than free games.</summary>
    public void NameCount(string key) => m_txtFreeGameWord.Says(key);

    /// <summary>The open panel shows no bet, and wins are graded by this one.</summary>
    public void SetAverageBet(decimal bet)
    {
        CountedBet = bet > 0 ? bet : CountedBet;
        m_goFreeGameTotalBetPanel.Active = false;
    }

    public void SetFreePanelClose()
    {
        CountedBet = null;
        m_goBetPanel.Active = true;
        m_goFreeGamePanel.Active = m_goFreeGameTotalBetPanel.Active = false;
    }

    public void ShowOrHideFreeGameWord(bool bShow)
    {
        if (m_imgFreeGameWord.Exists())
        {
            m_imgFreeGameWord.Enabled = bShow;
        }
    }
}
