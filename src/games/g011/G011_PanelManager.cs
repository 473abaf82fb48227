using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The boards that begin and end the features.</summary>
public sealed class G011_PanelManager : AskingBoards
{
    private const float NoticeStays = 2;

    private readonly G011_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly FeatureBoard _map;
    private readonly FeatureBoard _unlock;
    private readonly Image _unlocked;
    private readonly (FeatureBoard Board, G011_MapReelPanel Reels) _freeStart;
    private readonly (FeatureBoard Board, G011_MapReelPanel Reels) _superStart;
    private readonly FeatureBoard _freeTotal;
    private readonly FeatureBoard _superTotal;
    private readonly FeatureBoard _respinStart;
    private readonly FeatureBoard _playAgain;
    private readonly FeatureBoard _respinTotal;

    internal G011_PanelManager(Node screen, G011_GameManager hub, SlotTheme theme)
        : base(screen, theme, hub)
    {
        (_hub, _theme) = (hub, theme);
        _map = Add("map", "fox", "g011_map", "g011_map_won", null);
        Show(_map, "dice");
        _unlock = Add("unlock", "fox", "g011_unlocked", "", "slot_ok");
        _unlocked = Show(_unlock, VillagePage.All[0].House);
        _freeStart = AddStart("free", "slot_free_games");
        _superStart = AddStart("super", "g011_super");
        _freeTotal = AddTotal("free-total", "fox", "slot_in_free_games");
        _superTotal = AddTotal("super-total", "fox", "g011_in_super");
        _respinStart = Add("respin", "fox", "g011_respin", "g011_respin_start", "slot_start");
        Show(_respinStart, "coin-acorn");
        _playAgain = Add("again", "fox", "g011_again", "g011_again_start", "slot_start");
        Show(_playAgain, "coin-paw");
        _respinTotal = AddTotal("respin-total", "fox", "g011_in_respin");
    }

    public IEnumerator<Wait> ShowWinDenmoorBonus() => Tell(_map, Entry(Sound.G011_LSE_DenmoorBonusIntro), NoticeStays);

    /// <param name="iUnlockNum">0 is the second page.</param>
    public IEnumerator<Wait> ShowUnlock(int iUnlockNum)
    {
        var page = VillagePage.All[iUnlockNum + 1];
        _unlocked.Picture = World.Art[_theme.Own(page.House)];
        _unlock.Caption.Text = page.Name;
        return Ask(_unlock, Entry(Sound.G011_LSE_DenmoorCollectionsUnlock));
    }

    public IEnumerator<Wait> ShowFreeStart() => AskStart(_freeStart, FreeLayout.Of(_hub.gameData.extraInfo.ChessMapInfo));

    public IEnumerator<Wait> ShowSFG_Start()
    {
        var page = VillagePage.Of(_hub.gameData.Houses);
        _superStart.Board.Caption.Text = page.Name;
        return AskStart(_superStart, page.Layout);
    }

    public IEnumerator<Wait> ShowFreeCollect() => Collect(_freeTotal, Entry(Sound.G011_LSE_FreeGamesResult), _hub.Data.decTotalWinNum);

    public IEnumerator<Wait> ShowSFG_Collect() => Collect(_superTotal, Entry(Sound.G011_LSE_FreeGamesResult), _hub.Data.decTotalWinNum);

    public IEnumerator<Wait> ShowVoltarisStart() => Ask(_respinStart, Entry(Sound.G011_LSE_VoltarisIntro));

    public IEnumerator<Wait> ShowVoltarisPlayAgain(Action pressed) => Ask(_playAgain, Entry(Sound.G011_LSE_PlayItAgainIntro), pressed);

    public IEnumerator<Wait> ShowVoltarisCollect() => Collect(_respinTotal, Entry(Sound.G011_LSE_VoltarisResult), _hub.Data.decCollectGameWin);

    private IEnumerator<Wait> AskStart((FeatureBoard Board, G011_MapReelPanel Reels) start, FreeLayout layout)
    {
        start.Board.Number.Set(_hub.Rounds.MaxRound);
        start.Reels.Show(layout);
        return Ask(start.Board, Entry(Sound.G011_LSE_FreeGamesIntro));
    }

    private (FeatureBoard Board, G011_MapReelPanel Reels) AddStart(string name, string title)
    {
        var board = Add(name, "fox", title, "slot_free_won", "slot_start");
        board.Number.MoveTo(300, 245);
        return (board, new G011_MapReelPanel(board.Node.Box("reels", 420, 144, 310, 200), _theme));
    }

    private Image Show(FeatureBoard board, string picture) => board.Node.Picture(_theme.Own(picture), 320, 140, 200);

    private AudioSourceCtrl Entry(Sound sound) => _hub.soundSystem.Entry(sound);
}
