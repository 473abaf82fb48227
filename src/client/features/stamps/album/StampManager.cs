/*
 * Drives the stamp album screen: three pages of which one is shown at a time, with a menu, a
 * stamp's details and a spin game over them. PageCheck stores the page, switches the page objects
 * and runs that page's init; RefreshPage repeats this for the stored page. OnCreated shows the
 * cover, OnFirstFrame starts the music, the listeners and the request for spin data, and Release
 * takes the listeners off again. OnCloseClick is the way out: it ends the music, clears the marks
 * for new stamps, closes the screen and then tells whoever waits in OnCloseUi.
 */
using System.Globalization;
using StampMusic = Kavora.Client.SoundSysStamp.StampMusic;

namespace Kavora.Client;

/// <summary>The stamp album: its cover, one book for each set, and the stamps of a book.</summary>
public sealed partial class StampManager
{
    private const uint ClassStamps = 8;
    private const uint AlbumScreen = 40;

    public string m_LobbyBackgroundName = "Lobby_Background_";
    public string m_LobbyLogoName = "Lobby_Logo_";

    /// <summary>Called once when the album closes.</summary>
    public Action? OnCloseUi;

    /// <summary>What the screen lies on.</summary>
    public Node? mCanvas;

    /// <summary>The atlas whose pictures the cover shows.</summary>
    private string _cover = "";
    private int _nowStampNumber;
    /// <summary>
    /// Year and season of the book last stored by SaveNowBookDate; the cover resets both to the
    /// current season when it is shown.
    /// </summary>
    private int _nowBookYear;
    private int _nowBookseason;
    private PAGE_TYPE _curPageType;

    public enum PAGE_TYPE
    {
        MAIN_LOBBY,
        BOOK_LIST,
        STAMP,
    }

    /// <summary>
    /// Looked up anew on each use, so it needs a living GameManager; Release tests for one before
    /// it comes here.
    /// </summary>
    private static StampSystem Album => GameManager.Instance!.GetStampSystem();

    public static string GetKeyName(string objName, int year, int season) => StampKit.Atlas(objName, year, season);

    public static void GetSprite(string key, string vaule, Image image) => AddressableSystem.Instance!.LoadSpriteFromAtlas(key, vaule, image, false);

    public static void GetAutoNativeSizeSprite(string key, string vaule, Image image) =>
        AddressableSystem.Instance!.LoadSpriteFromAtlas(key, vaule, image, true);

    /// <summary>
    /// Besides changing the page, this closes the stamp's details and the spin game. Calling it for
    /// the page already shown therefore still has an effect, which ShowNewStamps has to allow for.
    /// </summary>
    public void PageCheck(PAGE_TYPE type)
    {
        _curPageType = type;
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

    public void RefreshPage() => PageCheck(_curPageType);

    public void MainLobbyInit()
    {
        // Without a current season the cover keeps its former pictures, numbers and stored book
        // date.
        if (Album.GetCurSeason() is not { } season)
        {
            return;
        }

        string atlas = GetKeyName(m_LobbyBackgroundName, season.Year, season.Season);
        // The key changes only with the year or the season, so a refresh within one season skips
        // the four pictures and rewrites just the numbers below.
        if (_cover != atlas)
        {
            // An image that is asked anew for its picture is empty for a moment.
            _cover = atlas;
            GetSprite("Stamp_Album_Complete_2020Blue_Bg", "Stamp_Album_Complete_2020Blue_Bg", m_Background);
            GetAutoNativeSizeSprite(atlas, "Stamp_Album_2020Blue_Title", m_Title);
            GetAutoNativeSizeSprite(atlas, "Stamp_Album_2020_1", m_Book);
            GetSprite(atlas, "Stamp_Album_2020Blue_Board", m_BackgroundBar);
        }

        m_StampNumber.Text = FormattableString.Invariant($"{season.OwnStamps}/{season.TotalStamps}");
        _albumPays.Text = StampKit.Grouped(season.Reward);
        SaveNowBookDate(season.Year, season.Season);
    }

    /// <summary>How many lucky spins wait.</summary>
    public void RedballInit()
    {
        int spins = Album.GetLuckySpinCount();
        // The entry follows whether spins are offered at all, the red ball only the count: with 0
        // spins the entry can stand there without its ball.
        _luckySpin.Active = Album.OffersLuckySpins;
        m_RedBallObj.Active = spins > 0;
        m_RedBallText.Text = spins.ToString(CultureInfo.InvariantCulture);
    }

    public void MenuInit() => OnMenuCloseClick(false);

    public void SaveNowBookDate(int year, int season) => (_nowBookYear, _nowBookseason) = (year, season);

    public void OnBookListPageClick()
    {
        StampKit.PlayPress();
        PageCheck(PAGE_TYPE.BOOK_LIST);
    }

    public void OnCloseClick()
    {
        // Stops when this object is destroyed or the album is not among the called screens, so
        // that the record, the server message and the callback are not sent for an album that is
        // already closed.
        if (IsDestroy || mUiSystem is not { } screens || !screens.IsCallUI(UIControl.STAMP))
        {
            return;
        }

        ActionRecordCenter.SendRecord(ClassStamps, AlbumScreen, "99");
        ActionRecordCenter.CloseCheck(Node, "stamp", 0);
        mSoundSysStamp.FadeStop(StampMusic.Stamp_BGM_Main, true);
        // Counterpart of the GlobalFadePause in OnFirstFrame, with the same sound system as
        // argument; without it the sounds paused there would not be resumed on leaving.
        SoundSystemBase.GlobalFadeResume(mSoundSysStamp);
        // The marks are cleared here and on the server in one go, so that the two do not drift
        // apart.
        Album.ClearTagNew();
        GameManager.Instance!.GetNetworkManager()!.SendInterface(HttpInterfaceInfo.STAMP_CLEAR_NEW, null);
        PageKit.Leaves(Node, _ground, Node.Children.Where(part => !part.Is(mSoundSysStamp.Node) && !part.Is(_ground)));
        screens.CloseUI(UIControl.STAMP);
        // Taken out and emptied before the call, so a handler that adds itself again while it runs
        // is kept for the next closing and is not wiped afterwards.
        var tell = OnCloseUi;
        OnCloseUi = null;
        tell?.Invoke();
        Album.StampSetCompleteCheck(true);
    }

    public void OnMenuOpenClick()
    {
        StampKit.PlayPress();
        m_MenuObj.Active = false;
        m_MenuListObj.Active = true;
    }

    /// <summary>
    /// Only a real press makes a sound; MenuInit passes false to fold the menu silently.
    /// </summary>
    public void OnMenuCloseClick(bool user)
    {
        if (user)
        {
            StampKit.PlayPress();
        }

        m_MenuObj.Active = true;
        m_MenuListObj.Active = false;
    }

    /// <summary>
    /// The press sound comes from OnMenuCloseClick(true), as it does for prizes and history.
    /// </summary>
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
        if (Album is { OffersLuckySpins: true, IsWaitingLuckySpinData: false })
        {
            StampKit.PlayPress();
            // Filled before it is shown, so that the game does not appear with its earlier
            // content.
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
        // A refresh runs PageCheck, which would close both overlays under the player's hands, so
        // the page is left alone while either is open.
        if (!m_SlotGameObj.Active && !m_StampInfoObj.Active)
        {
            RefreshPage();
        }
    }

    /// <summary>Shows the album itself to a player who has asked for it.</summary>
    internal void ComeForward()
    {
        // ShowNewStamps does nothing while the spin game is active, so the game is closed first.
        if (m_SlotGameObj.Active)
        {
            m_StampMiniGameSlot.OnSlotGameCloseClick();
        }

        ShowNewStamps();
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
        Album.OnReceiveLuckySpinData += OnSpinsKnown;
        NotificationCenter.AddListener(StampEventKey.STAMP_DIALOG_ALL_CLOSED, ShowNewStamps);
        // Asked for only after OnSpinsKnown is subscribed, so that an answer that comes at once is
        // heard too.
        Album.UpdateLuckySpinData();
    }

    protected override void Release()
    {
        NotificationCenter.RemoveListener(StampEventKey.STAMP_DIALOG_ALL_CLOSED, ShowNewStamps);
        // When the whole game shuts down the GameManager may go first, and Album could not be
        // reached through it.
        if (GameManager.Instance is { Destroyed: false })
        {
            Album.OnReceiveLuckySpinData -= OnSpinsKnown;
        }
    }

    private void OnSpinsKnown()
    {
        RedballInit();
        m_StampMiniGameSlot.OnSpinsKnown();
    }

    private void PressClose()
    {
        StampKit.PlayBack();
        OnCloseClick();
    }
}
