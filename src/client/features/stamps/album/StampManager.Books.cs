/*
 * Builds one book for each set of the current season, lays them in a row that scrolls sideways,
 * and shows the stamps of the book that was clicked. BookListInit fills the shelf, and
 * OnStampPageClick turns a set's id into the index _nowBookNumber, from which StampInit and the
 * arrows work. Books are destroyed on the way back to the lobby, while the stamp cells are made
 * once and filled again for each book.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>The shelf of books, and the stamps of the one that is open.</summary>
public sealed partial class StampManager
{
    private const float CellScale = 1.1f;
    private const string BookBar = "Stamp_Album_Complete_2020Blue_Board";

    public float m_MainBookSmallSize = .9f;
    public float m_MainBookSmallPosY = 20;
    public float m_MainBookRange = 470;
    public float m_StampItemRangePosX = 191;
    public float m_StampItemRangePosY = -236;
    public int m_StampNumberMax = 12;

    /// <summary>
    /// Runs parallel to _bookName: the same index means the same set, so both are filled and
    /// cleared together.
    /// </summary>
    private readonly List<StampMainBookItem> _saveMainBookItem = [];

    /// <summary>The set of each book.</summary>
    private readonly List<string> _bookName = [];
    private readonly List<StampItem> _saveStampItem = [];
    private int _nowBookNumber;

    /// <summary>
    /// Throws while the shelf is empty, so the books must exist before a stamp page is drawn.
    /// </summary>
    private StampMainBookItem Book => _saveMainBookItem[_nowBookNumber];

    /// <summary>Makes the books, once, on the first look at them.</summary>
    public void BookListInit()
    {
        // OnMainPageBackClick empties the list, which lets the books of another season be made
        // here later.
        if (_saveMainBookItem.Count > 0 || Album.GetStampSeason(_nowBookYear, _nowBookseason) is not { } season)
        {
            return;
        }

        float canvas = CanvasWidth;
        // The extra width is the way from the first book to the last: five sets on a canvas of
        // 1280 give 1280 + 4 * 470 = 3160, so scrolling by 1880 brings the fifth book to the
        // middle.
        m_MainBookItemTable.SizeDelta = new Vector2(canvas + m_MainBookRange * (season.Sets.Count - 1), m_MainBookItemTable.SizeDelta.Y);
        // Has to come before the books are placed, since MainBookItemInit adds this offset to each
        // centre.
        m_MainBookItemTable.X = 0;
        _treasure.LocalPosition = new Vector2(m_MainBookItemTable.SizeDelta.X - 220, -70);
        for (int i = 0; i < season.Sets.Count; i++)
        {
            MainBookItemInit(i, i == 0 ? 1 : m_MainBookSmallSize, i == 0 ? 0 : -m_MainBookSmallPosY, season.Sets[i]);
        }

        m_MainBookCoinText.Text = SeasonReward(season) + " " + Wording.Of("stamps_coins");
        string atlas = GetKeyName(m_LobbyBackgroundName, _nowBookYear, _nowBookseason);
        GetSprite(atlas, BookBar, m_MainBookBackgroundBar);
        GetAutoNativeSizeSprite(atlas, "Stamp_Album_Complete_2020Blue_Text_1", m_MainBookTitle);
    }

    public void MainBookItemInit(int seat, float size, float posY, Ts.StampSet stampSet)
    {
        var book = m_MainBookItem.Copy(m_MainBookItemTable);
        float x = CanvasWidth * .5f + m_MainBookItemTable.X + seat * m_MainBookRange;
        book.Node.Scale = new Vector2(size);
        book.Node.LocalPosition = new Vector2(x, posY);
        _saveMainBookItem.Add(book);
        _bookName.Add(stampSet.Id);
        book.DataInit(
            x,
            1 - m_MainBookSmallSize,
            0 - m_MainBookSmallPosY,
            stampSet,
            GetKeyName(m_LobbyLogoName, _nowBookYear, _nowBookseason),
            GetKeyName(m_LobbyBackgroundName, _nowBookYear, _nowBookseason));
    }

    /// <summary>The book in the middle stands out.</summary>
    public void MoveCheck()
    {
        // On a canvas of 1280 the second book has its centre at 640 + 470 = 1110. A middle of 1110
        // leaves it at full size, while its neighbours, 470 away, shrink to .9 and sit 20 lower.
        float middle = Math.Abs(m_MainBookItemTable.LocalPosition.X);
        _saveMainBookItem.ForEach(book => book.MoveCheck(middle, m_MainBookRange));
    }

    public void OnMainPageBackClick()
    {
        StampKit.PlayBack();
        _saveMainBookItem.ForEach(static book => book.Node.Destroy());
        _saveMainBookItem.Clear();
        _bookName.Clear();
        PageCheck(PAGE_TYPE.MAIN_LOBBY);
    }

    public void OnStampPageClick(string id)
    {
        StampKit.PlayPress();
        // An id that no book has gives -1, and the book chosen before stays.
        int number = _bookName.IndexOf(id);
        _nowBookNumber = number < 0 ? _nowBookNumber : number;
        PageCheck(PAGE_TYPE.STAMP);
    }

    public void StampInit()
    {
        StampPageButtonCheck();
        var book = Book;
        GetAutoNativeSizeSprite(GetKeyName(m_LobbyLogoName, book.m_Year, book.m_Seasion), book.m_IconName, m_StampIcon);
        m_StampRewardText.Says("stamps_complete_all", StampKit.Grouped(book.m_Reward));
        _bookPays.Picture = World.Art[TreasureKit.Picture(ServerNumber.Decimal(book.m_Reward))];
        MakeCells();
        // Cells past the book's last stamp are hidden and get null and -1: nine stamps leave three
        // of the twelve cells empty.
        for (int i = 0; i < _saveStampItem.Count; i++)
        {
            bool exists = i < book.m_StampList.Count;
            _saveStampItem[i].Node.Active = exists;
            _saveStampItem[i].DataInit(exists ? book.m_StampList[i] : null, exists ? i : -1);
        }
    }

    public void StampPageButtonCheck()
    {
        m_SpampNextButton.Node.Active = _nowBookNumber < _saveMainBookItem.Count - 1;
        m_SpampBackButton.Node.Active = _nowBookNumber > 0;
    }

    public void OnNextPageClick() => TurnBook(1);

    public void OnBackPageClick() => TurnBook(-1);

    public void OnBackBookListClick()
    {
        StampKit.PlayBack();
        _saveStampItem.ForEach(static cell => cell.Node.Active = false);
        PageCheck(PAGE_TYPE.BOOK_LIST);
    }

    private float CanvasWidth => mCanvas.Exists() ? mCanvas.Size.X : Node.Size.X;

    private static string SeasonReward(Ts.StampSeason season)
    {
        decimal reward = ServerNumber.Decimal(season.Reward);
        // A reward that makes CheckNumberShow overflow is still shown, in full with grouped
        // digits.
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
        // Starting at the count makes a later call add nothing. Twelve cells give six columns, so
        // index 7 lands in column 1 of row 1, at (191, -236).
        for (int i = _saveStampItem.Count; i < m_StampNumberMax; i++)
        {
            var cell = m_StampItem.Copy(m_SpampItemTable);
            cell.Node.Scale = new Vector2(CellScale);
            cell.Node.LocalPosition = new Vector2(i % columns * m_StampItemRangePosX, i / columns * m_StampItemRangePosY);
            _saveStampItem.Add(cell);
        }
    }

    private void TurnBook(int step)
    {
        StampKit.PlayPress();
        int number = _nowBookNumber + step;
        // At either end the index stays, and StampInit draws the same book again.
        if (number >= 0 && number < _saveMainBookItem.Count)
        {
            _nowBookNumber = number;
        }

        StampInit();
    }
}
