/*
 * Builds the boards that announce free games, Wyrmcrown games and jackpots, and switches the stage
 * between the base view and the two feature views. The constructor sets up the orb and the two
 * line signs; AddPanels must run before a board is asked for, since it fills the board fields and
 * the call to hurry. The Show methods hand back steps that the caller has to run, and those that
 * go through AfterHurryUp hold their board until the call to hurry has gone. The Change and Reset
 * methods act at once and come in pairs, sharing the nest flag that also decides where the orb
 * stands.
 */
using System.Globalization;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The boards of free games, Wyrmcrown games and jackpots, the changes of view, and what stands round a tournament.</summary>
public sealed partial class G036_PanelManager : Component
{
    /// <summary>
    /// Shared by the two start boards; the win boards pass their own lock times through AddWin.
    /// </summary>
    private const float StartLocked = 2.1f;

    private readonly SlotStage _stage;

    /// <summary>The second sign on the frame, for the Wyrmcrown games.</summary>
    private readonly Node _goLineWayL;

    /// <summary>
    /// Null until AddPanels has run. The pattern in bHasPanelUI does not match null, so that
    /// property can be read earlier as far as the boards go.
    /// </summary>
    private AskingBoard _freeStart = null!;
    private AskingBoard _freeMore = null!;
    private AskingBoard _freeTotal = null!;
    private AskingBoard _superStart = null!;
    private AskingBoard _superTotal = null!;
    private AskingBoard _jackpot = null!;

    /// <param name="node">The orb stands on it.</param>
    internal G036_PanelManager(Node node, G036_GameManager hub, SlotStage stage) : base(node)
    {
        (Hub, _stage) = (hub, stage);
        // _orb is set before OnForm because PlaceOrb moves that field and not the local node.
        var place = _orb = node.Box("orb", 0, 0, 150, 150);
        place.OnForm(PlaceOrb);
        _wildUnLockEffect = EffectKit.WinBeams(place, 75, 64, 260, .8f).Node;
        _aniWildBall = place.Picture(stage.Theme.Own("orb-wild"), 0, 0, 150);
        _aniWildBallLock = BadgeKit.Lock(place, 48, 34, 54).Node;
        // Comes after the effect, the picture and the lock, since it switches all three.
        SetWildBall(false);
        AddLineSign(new Place(872, 582, 116, 34), new Place(582, 946, 116, 34));
        _goLineWayL = AddLineSign(new Place(292, 582, 116, 34), new Place(22, 946, 116, 34));
        _goLineWayL.Active = false;
    }

    private G036_GameManager Hub { get; }

    /// <summary>Something comes on the screen that must not be covered. A board that waits for its press holds no call up.</summary>
    public bool bHasPanelUI => _stage.IsOnTheWay || Hub.winEffectManager.m_rimgDarkBg.Enabled || Array.Exists(
        [_freeStart, _freeTotal, _jackpot],
        static board => board is { IsOpen: true, IsAnswered: false, Board.Go.Interactable: false });

    /// <summary>What comes over the bars.</summary>
    internal void AddPanels(Node screen)
    {
        // Creates _hurryUpAniCtrl, which AfterHurryUp reads before it lets a board come.
        AddTournamentPanels(screen);
        var boards = new FeatureBoards(screen, _stage.Theme, Hub) { ClosesFor = .25f, GoesWithPress = true };
        _freeStart = boards.Add("free-start", BoardStyle.FreeGames("dragon-flying") with { LockedFor = StartLocked }, Sound.G036_LSE_FreeGames_Intro);
        _freeMore = boards.Add("free-more", BoardStyle.MoreGames("dragon-flying"), Sound.G036_LSE_FreeGames_Intro);
        _freeTotal = AddWin("free-result", BoardStyle.FreeTotal("hatchling"), Sound.G036_LSE_FreeGames_Result, 2.2f);
        var start = BoardStyle.Start("wyrm-crown", "g036_super", "") with { Dress = BoardDress.Super, Symbol = "goblet", LockedFor = StartLocked };
        _superStart = boards.Add("super-start", start, Sound.G036_LSE_WyrmcrownWinner_Intro);
        _superTotal = AddWin("super-result", BoardStyle.SuperTotal("wyrm-crown"), Sound.G036_LSE_WyrmcrownWinners_Result, 2.2f);
        _jackpot = AddWin("jackpot", BoardStyle.Jackpot("red-dragon-wild") with { Caption = "g036_from_dragon" }, Sound.G036_LSE_Jackpot_Result, 1.2f);
        // The press on the jackpot board undoes the music fade that ShowFastCollect began.
        _jackpot.Answered += FastCollectClicked;

        // Overrides the lock and hold times of the given style and keeps the rest of it.
        AskingBoard AddWin(string name, BoardStyle style, Sound sound, float locked) =>
            boards.Add(name, style with { LockedFor = locked, Hold = .8f }, sound);
    }

    /// <summary>
    /// MaxRound is read when this is called, not when the board opens after the wait.
    /// </summary>
    public IEnumerator<Wait> ShowFreeStart() => AfterHurryUp(_freeStart.Ask(Hub.FreeCount.MaxRound));

    public IEnumerator<Wait> ShowFreeExtra() => _freeMore.Ask(Hub.FreeCount.ExtraRound);

    public IEnumerator<Wait> ShowFreeCollect(decimal decWin) => AfterHurryUp(_freeTotal.Collect(decWin));

    public IEnumerator<Wait> ShowSuperFreeStart()
    {
        // Must come before the next line, which reads SFG_MaxRound for the board.
        Hub.superFreeGame.Set_SFGMaxRound(false);
        return CheckSFG_PanelInfo(_superStart, "g036_super_won", Hub.RankManager.listRankObject[0].RankNum).Ask(Hub.superFreeGame.SFG_MaxRound);
    }

    public IEnumerator<Wait> ShowSuperFreeCollect(decimal decWin) => CheckSFG_PanelInfo(_superTotal, "g036_super_total").Collect(decWin);

    /// <summary>Ends when the jackpot is collected.</summary>
    public IEnumerator<Wait> ShowFastCollect(decimal decWin, string JpName)
    {
        // Waits with no board of its own, so that the music fades and the board is dressed after
        // the call to hurry has gone.
        yield return Wait.For(AfterHurryUp(GameWait.Nothing()));
        Hub.soundSystem.FadeTo(Hub.PlayingMusic, .3f);
        yield return Wait.For(_jackpot.Dress(JpName).Collect(decWin));
    }

    public void ChangeFreeView()
    {
        _stage.GoTo(SlotStage.FreeGames);
        MakeRoom(true);
    }

    public void ResetBaseViewForFree()
    {
        _stage.GoHome();
        MakeRoom(false);
    }

    /// <summary>
    /// The leaderboard is emptied here as well as hidden, and ResetBaseViewForSuperFree does not
    /// bring it back; BetExitSetUI shows it again.
    /// </summary>
    public void ChangeSuperFreeView()
    {
        _stage.GoTo(SlotStage.SuperFreeGames);
        _goLineWayL.Active = true;
        Hub.RankManager.SetShown(false);
        Hub.RankManager.ClearAllRankObject();
        Hub.topMessageBarManager.ChangeWCXTopMessage();
        Hub.winSymbolAniSystem.ShowFixedWilds(WinnerType.Of(Hub.Battle));
    }

    public void ResetBaseViewForSuperFree()
    {
        _stage.GoHome();
        _goLineWayL.Active = false;
        Hub.topMessageBarManager.HideTopMessage();
    }

    /// <summary>In the nest of the free games all that tells of the tournament stands closer together.</summary>
    internal void MakeRoom(bool isInNest)
    {
        // Set before PlaceOrb, which chooses among four places by this flag and the form of the
        // screen. The flag stays, so a later turn of the screen finds the right place too.
        _isInNest = isInNest;
        PlaceOrb(World.Screen.Upright);
        Hub.RankManager.MakeRoom(isInNest);
        Hub.topMessageBarManager.MakeRoom(isInNest);
        Hub.jackpotLockManager.MakeRoom(isInNest);
    }

    /// <summary>How many lines pay, on the lower edge of the frame.</summary>
    private Node AddLineSign(Place wide, Place upright)
    {
        var sign = Node.Picture(_stage.Theme.Own("lines"), 0, 0, wide.Width).Node.Stands(wide, upright);
        int lines = World.Art.Facts(_stage.Theme.Game).Lines().Count;
        sign.TextInside("", new TextLook(20, Edge: 4), 14).Says("g036_lines", lines.ToString(CultureInfo.InvariantCulture));
        return sign;
    }

    private void FastCollectClicked()
    {
        Hub.soundSystem.FadeTo(Hub.PlayingMusic, 1);
        Hub.jackpotLockManager.Standby(Hub.gameData.JackpotName);
    }

    /// <summary>
    /// The wilds of the winner's type come first among the caption's values, then those of the
    /// caller: a player in place 2 gives the start board [Wilds, 2], while the total gets [Wilds]
    /// alone.
    /// </summary>
    private AskingBoard CheckSFG_PanelInfo(AskingBoard board, string caption, params object[] values)
    {
        var type = WinnerType.Of(Hub.Battle);
        return board.Brings(type.Picture).Caption(caption, [type.Wilds, .. values]);
    }

    /// <summary>A board comes once the call to hurry has gone.</summary>
    private IEnumerator<Wait> AfterHurryUp(IEnumerator<Wait> board)
    {
        // The counterpart is WaitShowHurryUpPanel, which waits while bHasPanelUI holds, so call
        // and board take turns.
        yield return Wait.While(() => _hurryUpAniCtrl.Node.Active);
        yield return Wait.For(board);
    }
}
