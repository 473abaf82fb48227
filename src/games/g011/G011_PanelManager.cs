/*
 * Makes the boards once, in the constructor, and shows them on request for the map, the free games
 * and the respins. The Show methods are no iterators: style, caption and reel picture are set at
 * the call, and the caller must run the returned wait. ShowVoltarisPlayAgain differs, as it shows
 * its board at once and hands it over. The figures come from the hub at the time of the call.
 */
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The boards that begin and end the features.</summary>
public sealed class G011_PanelManager
{
    private const string Fox = "fox";

    private readonly G011_GameManager _hub;
    private readonly AskingBoard _map;
    private readonly AskingBoard _unlock;
    /// <summary>
    /// A start board together with the reel picture that lies on it; AskStart fills both.
    /// </summary>
    private readonly (AskingBoard Board, G011_MapReelPanel Reels) _freeStart;
    private readonly (AskingBoard Board, G011_MapReelPanel Reels) _superStart;
    private readonly AskingBoard _freeTotal;
    private readonly AskingBoard _superTotal;
    private readonly AskingBoard _respinStart;
    private readonly AskingBoard _playAgain;
    private readonly AskingBoard _respinTotal;

    internal G011_PanelManager(Node screen, G011_GameManager hub, SlotTheme theme)
    {
        _hub = hub;
        var boards = new FeatureBoards(screen, theme, hub) { HoldAfterCut = new(.2f, FromPress: true) };
        _map = boards.Add("map", new BoardStyle(Fox, "g011_map", "g011_map_won", null) { Symbol = "dice", GoesAfter = 2 }, Sound.G011_LSE_DenmoorBonusIntro);
        _unlock = boards.Add("unlock", new BoardStyle(Fox, "g011_unlocked", "", "slot_ok"), Sound.G011_LSE_DenmoorCollectionsUnlock);
        _freeStart = AddStart("free", BoardStyle.FreeGames(Fox));
        _superStart = AddStart("super", BoardStyle.SuperGames(Fox));
        _freeTotal = boards.Add("free-total", BoardStyle.FreeTotal(Fox), Sound.G011_LSE_FreeGamesResult);
        _superTotal = boards.Add("super-total", BoardStyle.SuperTotal(Fox), Sound.G011_LSE_FreeGamesResult);
        _respinStart = boards.Add("respin", BoardStyle.Start(Fox, "g011_respin", "g011_respin_start"), Sound.G011_LSE_VoltarisIntro);
        _playAgain = boards.Add("again", BoardStyle.Start(Fox, "g011_again", "g011_again_start") with { Symbol = "coin-paw" }, Sound.G011_LSE_PlayItAgainIntro);
        _respinTotal = boards.Add("respin-total", BoardStyle.Win(Fox, "g011_in_respin"), Sound.G011_LSE_VoltarisResult);

        (AskingBoard, G011_MapReelPanel) AddStart(string name, BoardStyle style)
        {
            var start = boards.Add(name, style, Sound.G011_LSE_FreeGamesIntro);
            start.Board.Number.FitWidth = 230;
            start.Board.Number.MoveTo(270, 245);
            return (start, new G011_MapReelPanel(start.Board.Node.Box("reels", 400, 144, 310, 200), theme));
        }
    }

    public IEnumerator<Wait> ShowWinDenmoorBonus() => _map.Ask();

    /// <param name="iUnlockNum">0 is the second page.</param>
    public IEnumerator<Wait> ShowUnlock(int iUnlockNum)
    {
        // All also holds the first page, so 0 gives All[1]; G011_SlotFreeGameMgr passes its page
        // index less 1.
        var page = VillagePage.All[iUnlockNum + 1];
        // Only the symbol is replaced and the rest of the style is kept, so the house must be set
        // again for each page.
        _unlock.Style = _unlock.Style with { Symbol = page.House };
        return _unlock.Caption(page.NameKey).Ask();
    }

    public IEnumerator<Wait> ShowFreeStart()
    {
        var map = _hub.gameData.extraInfo.ChessMapInfo;
        // Layout and games both come from the map's record, which must be there.
        return AskStart(_freeStart, FreeLayout.Of(map), map.FinalFgRound);
    }

    public IEnumerator<Wait> ShowSFG_Start()
    {
        var page = VillagePage.Of(_hub.gameData.Houses);
        _superStart.Board.Caption("g011_super_won", page.Name);
        // The super games take their reels from the page of houses and their number from
        // FreeCount, as no map has built them.
        return AskStart(_superStart, page.Layout(_hub.Stage.Theme), _hub.FreeCount.MaxRound);
    }

    public IEnumerator<Wait> ShowFreeCollect() => _freeTotal.Collect(_hub.Data.decTotalWinNum);

    public IEnumerator<Wait> ShowSFG_Collect() => _superTotal.Collect(_hub.Data.decTotalWinNum);

    /// <param name="won">The screen whose coins have won it; null where a house has, which is then shown.</param>
    public IEnumerator<Wait> ShowVoltarisStart(Gs.ReelScreenTable? won)
    {
        // Null clears the picture left by an earlier call when no house has given the respins.
        _respinStart.Style = _respinStart.Style with { Symbol = _hub.gameData.extraInfo.IsRerivevFromHouse ? VillagePage.Of(_hub.gameData.Houses).House : null };
        return _respinStart.ShowsBest(_hub.Labels, won).Ask();
    }

    /// <summary>The caller closes it.</summary>
    public AskingBoard ShowVoltarisPlayAgain()
    {
        _playAgain.Show();
        return _playAgain;
    }

    /// <summary>
    /// Reads decCollectGameWin, not the decTotalWinNum of the two free game boards.
    /// </summary>
    public IEnumerator<Wait> ShowVoltarisCollect() => _respinTotal.Collect(_hub.Data.decCollectGameWin);

    private static IEnumerator<Wait> AskStart((AskingBoard Board, G011_MapReelPanel Reels) start, FreeLayout layout, long games)
    {
        // The picture is drawn before the board is asked, so it shows the right reels from the
        // start.
        start.Reels.Show(layout);
        return start.Board.Ask(games);
    }
}
