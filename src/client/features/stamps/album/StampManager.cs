using System.Globalization;
using System.Numerics;
using StampMusic = Kavora.Client.SoundSysStamp.StampMusic;

namespace Kavora.Client;

/// <summary>The stamp album: its cover, one book for each set, and the stamps of a book.</summary>
public sealed partial class StampManager
{
    private const uint ClassStamps = 8;
    private const uint AlbumScreen = 40;
    private const string BookBar = "Stamp_Album_Complete_2020Blue_Board";

    public string m_LobbyBackgroundName = "Lobby_Background_";
    public string m_LobbyLogoName = "Lobby_Logo_";
    public float m_MainBookSmallSize = .9f;
    public float m_MainBookSmallPosY = 20;
    public float m_MainBookRange = 470;
    public float m_StampItemRangePosX = 191;
    public float m_StampItemRangePosY = -210;
    public int m_StampNumberMax = 12;

    /// <summary>Called once when the album closes.</summary>
    public Action? OnCloseUi;

    /// <summary>What the screen lies on.</summary>
    public Node? mCanvas;

    private readonly List<StampMainBookItem> m_SaveMainBookItem = [];

    /// <summary>The set of each book.</summary>
    private readonly List<string> m_BookName = [];
    private readonly List<StampItem> m_SaveStampItem = [];
    private int m_NowBookNumber;
    private int m_NowStampNumber;
    private int m_NowBookYear;
    private int m_NowBookseason;
    private PAGE_TYPE mCurPageType;

    public enum PAGE_TYPE
    {
        MAIN_LOBBY,
        BOOK_LIST,
        STAMP,
    }

    private static StampSystem Album => GameManager.Instance!.GetStampSystem();

    private StampMainBookItem Book => m_SaveMainBookItem[m_NowBookNumber];

    public static string GetKeyName(string objName, int year, int season) => StampKit.Atlas(objName, year, season);

    public static void GetSprite(string key, string vaule, Image image) => AddressableSystem.Instance!.LoadSpriteFromAtlas(key, vaule, image, false);

    public static void GetAutoNativeSizeSprite(string key, string vaule, Image image) => AddressableSystem.Instance!.LoadSpriteFromAtlas(key, vaule, image, true);

    public void PageCheck(PAGE_TYPE type)
    {
        mCurPageType = type;
        m_MainLobbyObj.Active = type == PAGE_TYPE.MAIN_LOBBY;
        m_MainBookListObj.Active = type == PAGE_TYPE.BOOK_LIST;
        m_MainStampObj.Active = type == PAGE_TYPE.STAMP;
        m_StampInfoObj.Active = false;
        m_SlotGameObj.Active = false;
        switch (type)
        {
            case PAGE_TYPE.MAIN_LOBBY:
                MenuInit();
                MainLobbyInit();
                break;
            case PAGE_TYPE.BOOK_LIST:
                BookListInit();
                break;
            case PAGE_TYPE.STAMP:
                StampInit();
                break;
        }
    }

    public void RefreshPage() => PageCheck(mCurPageType);

    public void MainLobbyInit()
    {
        if (Album.GetCurSeason() is not { } season)
        {
            return;
        }

        string atlas = GetKeyName(m_LobbyBackgroundName, season.Year, season.Season);
        GetSprite("Stamp_Album_Complete_2020Blue_Bg", "Stamp_Album_Complete_2020Blue_Bg", m_Background);
        GetAutoNativeSizeSprite(atlas, "Stamp_Album_2020Blue_Title", m_Title);
        GetAutoNativeSizeSprite(atlas, "Stamp_Album_2020_1", m_Book);
        GetSprite(atlas, "Stamp_Album_2020Blue_Board", m_BackgroundBar);
        m_StampNumber.Text = FormattableString.Invariant($"{season.OwnStamps}/{season.TotalStamps}");
        SaveNowBookDate(season.Year, season.Season);
    }

    /// <summary>How many lucky spins wait.</summary>
    public void RedballInit()
    {
        int spins = Album.GetLuckySpinCount();
        m_RedBallObj.Active = spins > 0;
        m_RedBallText.Text = spins.ToString(CultureInfo.InvariantCulture);
    }

    public void MenuInit() => OnMenuCloseClick(false);

    public void SaveNowBookDate(int year, int season) => (m_NowBookYear, m_NowBookseason) = (year, season);

    public void OnBookListPageClick()
    {
        StampKit.PlayPress();
        PageCheck(PAGE_TYPE.BOOK_LIST);
    }

    public void OnCloseClick()
    {
        if (IsDestroy || mUiSystem is not { } screens || !screens.IsCallUI(UIControl.STAMP))
        {
            return;
        }

        ActionRecordCenter.SendRecord(ClassStamps, AlbumScreen, "99");
        ActionRecordCenter.CloseCheck(Node, "stamp", 0);
        mSoundSysStamp.FadeStop(StampMusic.Stamp_BGM_Main, true);
        SoundSystemBase.GlobalFadeResume(mSoundSysStamp);
        Album.ClearTagNew();
        GameManager.Instance!.GetNetworkManager()!.SendInterface(HttpInterfaceInfo.STAMP_CLEAR_NEW, null);
        screens.CloseUI(UIControl.STAMP);
        var tell = OnCloseUi;
        OnCloseUi = null;
        tell?.Invoke();
        Album.StampSetCompleteCheck(true);
    }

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

    public void OnMenuOpenClick()
    {
        StampKit.PlayPress();
        m_MenuObj.Active = false;
        m_MenuListObj.Active = true;
    }

    public void OnMenuCloseClick(bool user)
    {
        if (user)
        {
            StampKit.PlayPress();
        }

        m_MenuObj.Active = true;
        m_MenuListObj.Active = false;
    }

    public void OnMenuReulesClick()
    {
        m_StampMenuWindow.RulesOpen();
        OnMenuCloseClick(true);
    }

    public void OnMenuPrizesClick()
    {
        m_StampMenuWindow.PrizesOpen();
        OnMenuCloseClick(true);
    }

    public void OnMenuHistoryClick()
    {
        m_StampMenuWindow.HistoryOpen();
        OnMenuCloseClick(true);
    }

    /// <summary>Without the spins' data there is nothing to turn yet; it has been asked for.</summary>
    public void OnSlotGameClick()
    {
        if (Album.HasLuckySpinData())
        {
            StampKit.PlayPress();
            m_StampMiniGameSlot.DataInit();
            m_SlotGameObj.Active = true;
        }
    }

    public void OnSlotGameToRulesClick()
    {
        StampKit.PlayPress();
        OnMenuReulesClick();
    }

    /// <summary>Packs that were opened over the album have changed what it shows.</summary>
    internal void ShowNewStamps()
    {
        if (!m_SlotGameObj.Active && !m_StampInfoObj.Active)
        {
            RefreshPage();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        PageCheck(PAGE_TYPE.MAIN_LOBBY);
    }

    protected override void OnFirstFrame()
    {
        RedballInit();
        m_StampMenuWindow.SpecialCheck();
        SoundSystemBase.GlobalFadePause(mSoundSysStamp);
        mSoundSysStamp.PlayMusic(StampMusic.Stamp_BGM_Main);

        // Stamps that came without a show have brought spins that nobody has told of.
        Album.OnReceiveLuckySpinData += RedballInit;
        NotificationCenter.AddListener(StampEventKey.STAMP_DIALOG_ALL_CLOSED, ShowNewStamps);
        Album.UpdateLuckySpinData();
    }

    protected override void Release()
    {
        NotificationCenter.RemoveListener(StampEventKey.STAMP_DIALOG_ALL_CLOSED, ShowNewStamps);
        if (GameManager.Instance is { Destroyed: false })
        {
            Album.OnReceiveLuckySpinData -= RedballInit;
        }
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
