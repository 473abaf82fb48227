/*
 * Runs the menu's windows: opens and closes them, turns the pages of rules and prizes, and fills
 * the prizes and the history. Turn slides the row by one page and then has CheckButtons hide an
 * arrow that would lead past the end; while it slides, turning and closing are refused. The
 * history is asked of the server at each opening, and its reply goes through
 * GetStampHistoryCallBack to HistoryObjCheck, which makes the rows anew.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The windows of the album's menu: rules and prizes by the page, and the last stamps found.</summary>
public sealed partial class StampMenuWindow
{
    private const float SlideSeconds = .5f;
    /// <summary>
    /// Rows that need no scrolling: three at 158 each take 474 of the 480 in sight.
    /// </summary>
    private const int RowsInSight = 3;

    public Node m_RulesObj;
    public Node[] m_RulesPageObj;
    public EasingMove m_RulesTableEasingMove;
    public Button m_RulesNextButtonObj;
    public Button m_RulesBackButtonObj;
    public Node m_PrizesObj;
    public Node[] m_PrizesPageObj;
    public EasingMove m_PrizesTableEasingMove;
    public Button m_PrizesNextButtonObj;
    public Button m_PrizesBackButtonObj;
    public Label m_BookCoins;

    /// <summary>One line a set.</summary>
    public StampPrizesBarItem[] m_StampPrizesBarItem;
    public Node m_HistoryObj;
    public Template<StampMenuHistroyItem> m_StampMenuHistroyItem;
    public Node m_StampMenuHistroyTable;
    public Label m_HistoryEmpty;
    /// <summary>
    /// Distance from page to page. LineUp places the pages by it and Turn slides by it, so a change
    /// between the two would leave the row beside its page.
    /// </summary>
    public float m_TableSizeX = 1280;
    /// <summary>
    /// Upward is positive, so rows go down by the negative m_HistoryObjRange: row 0 lies at -84,
    /// row 2 at -84 - 2 * 158 = -400.
    /// </summary>
    public float m_HistoryObjStartSeat = -84;
    public float m_HistoryStartVectorY = 480;
    public float m_HistoryObjRange = -158;

    /// <summary>
    /// The rows now in the table, kept so that CloseHistroy can destroy them.
    /// </summary>
    private readonly List<StampMenuHistroyItem> _saveStampMenuHistoryItem = [];

    /// <summary>A page slides.</summary>
    private bool _isMove;
    /// <summary>
    /// Counted from 0 and shared by rules and prizes, which works because Open sets it back for
    /// whichever window comes up.
    /// </summary>
    private int _nowPage;

    /// <summary>The prizes of the album's present season.</summary>
    public void SpecialCheck()
    {
        if (GameManager.Instance!.GetStampSystem().GetCurSeason() is not { } season)
        {
            return;
        }

        // Zip ends with the shorter side: of five sets the first four get a line, and with two
        // sets the other two lines stay hidden as OnCreated left them.
        foreach (var (line, set) in m_StampPrizesBarItem.Zip(season.Sets))
        {
            line.DataInit(set.Reward, set.Year, set.Season, set.Logo);
            line.Node.Active = true;
        }

        FillPage(Math.Min(m_StampPrizesBarItem.Length, season.Sets.Count));

        m_BookCoins.Text = StampKit.Grouped(season.Reward) + " " + Wording.Of("stamps_coins_short");
    }

    public void RulesOpen()
    {
        Open(m_RulesObj, m_RulesTableEasingMove);
        RulesPageButtonCheck();
    }

    public void PrizesOpen()
    {
        Open(m_PrizesObj, m_PrizesTableEasingMove);
        PrizesPageButtonCheck();
    }

    public void HistoryOpen()
    {
        // The old rows and the text for an empty list go first, so that neither is seen while the
        // reply is on its way.
        CloseHistroy();
        PanelKit.Show(m_HistoryObj);
        var link = GameManager.Instance!.GetNetworkManager()!;
        // Removed before it is added, so that opening twice before a reply comes leaves one
        // listener and not two.
        link.RemoveEventListener(Ts.EnumRequestCmd.CommandGetStampHistory, GetStampHistoryCallBack);
        link.AddEventListener(Ts.EnumRequestCmd.CommandGetStampHistory, GetStampHistoryCallBack);
        link.SendInterface(HttpInterfaceInfo.GET_STAMP_HISTORY, new Ts.StampHistoryRequest { Limit = 50 }, null, Ts.EnumRequestCmd.CommandGetStampHistory);
    }

    public void OnCloseClick(bool user)
    {
        // A close during the slide is dropped, so that no window goes away with its row halfway
        // between pages.
        if (_isMove)
        {
            World.Input.IgnoreClick();
            return;
        }

        Node[] windows = [m_RulesObj, m_PrizesObj, m_HistoryObj];
        // Which window is open does not matter, as all three are closed. A press brings the sound
        // and PanelKit's way of hiding; a call from code just switches them off.
        if (user)
        {
            StampKit.PlayBack();
            Array.ForEach(windows, PanelKit.Hide);
        }
        else
        {
            Array.ForEach(windows, static window => window.Active = false);
        }
    }

    public void OnRulesNextPageClick() => Turn(1, m_RulesPageObj, m_RulesTableEasingMove, RulesPageButtonCheck);

    public void OnRulesBackPageClick() => Turn(-1, m_RulesPageObj, m_RulesTableEasingMove, RulesPageButtonCheck);

    public void OnPrizesNextPageClick() => Turn(1, m_PrizesPageObj, m_PrizesTableEasingMove, PrizesPageButtonCheck);

    public void OnPrizesBackPageClick() => Turn(-1, m_PrizesPageObj, m_PrizesTableEasingMove, PrizesPageButtonCheck);

    public void RulesPageButtonCheck() => CheckButtons(m_RulesPageObj, m_RulesNextButtonObj, m_RulesBackButtonObj);

    public void PrizesPageButtonCheck() => CheckButtons(m_PrizesPageObj, m_PrizesNextButtonObj, m_PrizesBackButtonObj);

    public void RulesAwake() => LineUp(m_RulesPageObj);

    public void PrizesAwake() => LineUp(m_PrizesPageObj);

    public void GetStampHistoryCallBack(RequestResultInfo reply)
    {
        // Listening ends before the reply is read, so it ends even when the reading fails.
        StopListening();
        ReplyGuard.Take(ClientErrorModuleEnum.StampMenuWindowError, "", () => HistoryObjCheck(reply.Read(Ts.StampHistory.Parser)));
    }

    /// <summary>A window that has been closed meanwhile stays empty, one that was opened again shows each row once.</summary>
    public void HistoryObjCheck(Ts.StampHistory history)
    {
        CloseHistroy();
        if (!m_HistoryObj.Active)
        {
            return;
        }

        int count = history.Records.Count;
        m_HistoryEmpty.Node.Active = count == 0;
        // The range is negative, so subtracting it makes the table taller: up to three records
        // leave 480, ten give 480 + 7 * 158 = 1586.
        m_StampMenuHistroyTable.SizeDelta = new Vector2(0, m_HistoryStartVectorY - Math.Max(0, count - RowsInSight) * m_HistoryObjRange);
        // Back to the top, as the list may have been scrolled before.
        m_StampMenuHistroyTable.LocalPosition = Vector2.Zero;
        for (int i = 0; i < count; i++)
        {
            var row = m_StampMenuHistroyItem.Copy(m_StampMenuHistroyTable);
            row.Node.LocalPosition = new Vector2(540, m_HistoryObjStartSeat + m_HistoryObjRange * i);
            row.DataInit(history.Records[i]);
            _saveStampMenuHistoryItem.Add(row);
        }
    }

    public void CloseHistroy()
    {
        _saveStampMenuHistoryItem.ForEach(static row => row.Node.Destroy());
        _saveStampMenuHistoryItem.Clear();
        m_HistoryEmpty.Node.Active = false;
    }

    protected override void OnCreated()
    {
        RulesAwake();
        foreach (var line in m_StampPrizesBarItem)
        {
            line.Node.Active = false;
        }

        // The constructor hides none of the windows, so they are switched off here, without a
        // sound.
        OnCloseClick(false);
        PrizesAwake();
    }

    protected override void OnDestroyed() => StopListening();

    private void StopListening()
    {
        // The network manager may be gone before this window; then there is nothing left to remove
        // the listener from.
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            link.RemoveEventListener(Ts.EnumRequestCmd.CommandGetStampHistory, GetStampHistoryCallBack);
        }
    }

    private void Open(Node window, EasingMove row)
    {
        PanelKit.Show(window);
        // Page number and row position are set back together, because Turn counts on from both.
        _nowPage = 0;
        row.Node.LocalPosition = Vector2.Zero;
    }

    private void LineUp(Node[] pages)
    {
        for (int i = 0; i < pages.Length; i++)
        {
            pages[i].LocalPosition = new Vector2(m_TableSizeX * i, 0);
            pages[i].Active = true;
        }
    }

    private void CheckButtons(Node[] pages, Button next, Button back)
    {
        // Of three pages the first shows only next, the middle one both and the last only back; a
        // single page shows neither.
        next.Node.Active = _nowPage < pages.Length - 1;
        back.Node.Active = _nowPage > 0;
    }

    private void Turn(int step, Node[] pages, EasingMove row, Action checkButtons)
    {
        if (_isMove)
        {
            World.Input.IgnoreClick();
            return;
        }

        StampKit.PlayPress();
        int page = _nowPage + step;
        if (page < 0 || page >= pages.Length)
        {
            return;
        }

        _nowPage = page;
        // Cleared only when the slide is complete; until then Turn and OnCloseClick ignore
        // presses.
        _isMove = true;
        var from = row.Node.LocalPosition;
        // Going on moves the row left, from 0 to -1280, and going back moves it right again. The
        // target is reckoned from the present position, so the row must be at rest here, which the
        // test of _isMove ensures.
        row.From(from).To(from - new Vector2(step * m_TableSizeX, 0), SlideSeconds).OnComplete(() => _isMove = false);
        checkButtons();
    }
}
