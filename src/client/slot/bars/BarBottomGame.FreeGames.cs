namespace Kavora.Client;

/// <summary>The count of free games and their bet.</summary>
public partial class BarBottomGame
{
    [Scene] public Node m_goFreeGamePanel = null!;

    [Scene] public Label m_txtFreeGameWord = null!;
    [Scene] public Label m_txtFreeGameTimes = null!;
    [Scene] public Node m_goFreeGameTotalBetPanel = null!;
    [Scene] public Label m_txtTotalBetFreeGame = null!;

    public void SetFreeGameTimes(long lNowTimes, long lTotalTimes) =>
        m_txtFreeGameTimes.Says("slot_count_of", FormattableString.Invariant($"{lNowTimes}"), FormattableString.Invariant($"{lTotalTimes}"));

    /// <summary>The bar counts free games, or what <see cref="NameCount"/> says afterwards.</summary>
    public void SetFreePanelOpen(long lNowTimes, long lTotalTimes, decimal decTotalBet)
    {
        SetFreeGameTimes(lNowTimes, lTotalTimes);
        NameCount("slot_free_games");
        m_txtTotalBetFreeGame.Set(decTotalBet);
        ShowFreePanel(true);
    }

    /// <summary>The open panel counts something else than free games.</summary>
    public void NameCount(string key) => m_txtFreeGameWord.Says(key);

    public void SetFreePanelClose() => ShowFreePanel(false);

    private void ShowFreePanel(bool isOpen)
    {
        m_goFreeGamePanel.Active = m_goFreeGameTotalBetPanel.Active = isOpen;
        m_goBetPanel.Active = !isOpen;
    }
}
