using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The shelf of books, and the stamps of the one that is open.</summary>
public sealed partial class StampManager
{
    private const string BookBar = "Stamp_Album_Complete_2020Blue_Board";

    public float m_MainBookSmallSize = .9f;
    public float m_MainBookSmallPosY = 20;
    public float m_MainBookRange = 470;
    public float m_StampItemRangePosX = 191;
    public float m_StampItemRangePosY = -210;
    public int m_StampNumberMax = 12;

    private readonly List<StampMainBookItem> m_SaveMainBookItem = [];

    /// <summary>The set of each book.</summary>
    private readonly List<string> m_BookName = [];
    private readonly List<StampItem> m_SaveStampItem = [];
    private int m_NowBookNumber;

    private StampMainBookItem Book => m_SaveMainBookItem[m_NowBookNumber];

    /// <summary>Made once, on the first look at the books.</summary>
    public void BookListInit()
    {
        if (m_SaveMainBookItem.Count > 0 || Album.GetStampSeason(m_NowBookYear, m_NowBookseason) is not { } season)
        {
            return;
        }

        float canvas = CanvasWidth;
        m_MainBookItemTable.SizeDelta = new Vector2(canvas + m_MainBookRange * (season.Sets.Count - 1), m_MainBookItemTable.SizeDelta.Y);
        m_MainBookItemTable.X = 0;
        _treasure.LocalPosition = new Vector2(m_MainBookItemTable.SizeDelta.X - 220, -70);
        for (int i = 0; i < season.Sets.Count; i++)
        {
            MainBookItemInit(i, i == 0 ? 1 : m_MainBookSmallSize, i == 0 ? 0 : -m_MainBookSmallPosY, season.Sets[i]);
        }

        m_MainBookCoinText.Text = SeasonReward(season) + " " + Wording.Of("stamps_coins");
        string atlas = GetKeyName(m_LobbyBackgroundName, m_NowBookYear, m_NowBookseason);
        GetSprite(atlas, BookBar, m_MainBookBackgroundBar);
        GetAutoNativeSizeSprite(atlas, "Stamp_Album_Complete_2020Blue_Text_1", m_MainBookTitle);
    }

    public void MainBookItemInit(int seat, float size, float posY, Ts.StampSet stampSet)
    {
        var book = m_MainBookItem.Copy(m_MainBookItemTable);
        float x = CanvasWidth * .5f + m_MainBookItemTable.X + seat * m_MainBookRange;
        book.Node.Scale = new Vector2(size);
        book.Node.LocalPosition = new Vector2(x, posY);
        m_SaveMainBookItem.Add(book);
        m_BookName.Add(stampSet.Id);
        book.DataInit(
            x,
            1 - m_MainBookSmallSize,
            0 - m_MainBookSmallPosY,
            stampSet,
            GetKeyName(m_LobbyLogoName, m_NowBookYear, m_NowBookseason),
            GetKeyName(m_LobbyBackgroundName, m_NowBookYear, m_NowBookseason));
    }

    /// <summary>The book in the middle stands out.</summary>
    public void MoveCheck()
    {
        float middle = Math.Abs(m_MainBookItemTable.LocalPosition.X);
        m_SaveMainBookItem.ForEach(book => book.MoveCheck(middle, m_MainBookRange));
    }

    public void OnMainPageBackClick()
    {
        StampKit.PlayBack();
        m_SaveMainBookItem.ForEach(static book => book.Node.Destroy());
        m_SaveMainBookItem.Clear();
        m_BookName.Clear();
        PageCheck(PAGE_TYPE.MAIN_LOBBY);
    }

    public void OnStampPageClick(string id)
    {
        StampKit.PlayPress();
        int number = m_BookName.IndexOf(id);
        m_NowBookNumber = number < 0 ? m_NowBookNumber : number;
        PageCheck(PAGE_TYPE.STAMP);
    }

    public void StampInit()
    {
        StampPageButtonCheck();
        var book = Book;
        GetAutoNativeSizeSprite(GetKeyName(m_LobbyLogoName, book.m_Year, book.m_Seasion), book.m_IconName, m_StampIcon);
        m_StampRewardText.Says("stamps_complete_all", StampKit.Grouped(book.m_Reward));
        MakeCells();
        for (int i = 0; i < m_SaveStampItem.Count; i++)
        {
            bool exists = i < book.m_StampList.Count;
            m_SaveStampItem[i].Node.Active = exists;
            m_SaveStampItem[i].DataInit(exists ? book.m_StampList[i] : null, exists ? i : -1);
        }
    }

    public void StampPageButtonCheck()
    {
        m_SpampNextButton.Node.Active = m_NowBookNumber < m_SaveMainBookItem.Count - 1;
        m_SpampBackButton.Node.Active = m_NowBookNumber > 0;
    }

    public void OnNextPageClick() => TurnBook(1);

    public void OnBackPageClick() => TurnBook(-1);

    public void OnBackBookListClick()
    {
        StampKit.PlayBack();
        m_SaveStampItem.ForEach(static cell => cell.Node.Active = false);
        PageCheck(PAGE_TYPE.BOOK_LIST);
    }

    private float CanvasWidth => mCanvas.Exists() ? mCanvas.Size.X : Node.Size.X;

    private static string SeasonReward(Ts.StampSeason season)
    {
        decimal reward = ServerNumber.Decimal(season.Reward);
        try
        {
            return GameTool.CheckNumberShow(reward, 1_000_000_000_000m, "N0", 0, true);
        }
        catch (OverflowException)
        {
            return reward.ToString("N0", CultureInfo.InvariantCulture);
        }
    }

    private void MakeCells()
    {
        int columns = m_StampNumberMax / 2;
        for (int i = m_SaveStampItem.Count; i < m_StampNumberMax; i++)
        {
            var cell = m_StampItem.Copy(m_SpampItemTable);
            cell.Node.LocalPosition = new Vector2(i % columns * m_StampItemRangePosX, i / columns * m_StampItemRangePosY);
            m_SaveStampItem.Add(cell);
        }
    }

    private void TurnBook(int step)
    {
        StampKit.PlayPress();
        int number = m_NowBookNumber + step;
        if (number >= 0 && number < m_SaveMainBookItem.Count)
        {
            m_NowBookNumber = number;
        }

        StampInit();
    }
}
