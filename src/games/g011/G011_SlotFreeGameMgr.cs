/*
 * Plays the free games on one or more sets of reels, in a plain and a super form that IsSuper
 * tells apart. ReelSetsFreeGame supplies the frame; the overrides here choose the start board, the
 * way in, the layout and the end. EnterStage adds the sets and Furnish gives each its win control,
 * results arrive through SetFreeResponseResult, and LeaveStage clears the sets again. Collect sets
 * _exit and, after super games, compares listPageLock with the server's locks to show a newly
 * opened page.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The free games that the dice map has built, and the super free games of a full page of houses.</summary>
public sealed class G011_SlotFreeGameMgr : ReelSetsFreeGame
{
    /// <summary>Symbols that pass between two reels that land.</summary>
    private const int RestStopTimes = 2;

    /// <summary>Which pages were locked when the last super free games ended.</summary>
    public List<bool> listPageLock = [];
    public G011_GameManager g011gm;

    private readonly SlotTheme _theme;
    private readonly PageSign _pageSign;
    /// <summary>
    /// One for each set, added in Furnish and emptied with the sets in LeaveStage, so the two must
    /// change together.
    /// </summary>
    private readonly List<G011_FreeWinSymCtrl> _winCtrls = [];
    private Exit _exit;

    internal G011_SlotFreeGameMgr(Node screen, G011_GameManager hub, SlotTheme theme)
        : base(new Node(screen, "free-games"), new VillageSets(screen, theme) { WinStep = G011_WinSymbolSystem.ChangeWinTime })
    {
        (g011gm, _theme) = (hub, theme);
        _pageSign = new PageSign(screen);
    }

    protected override G011_GameManager Hub => g011gm;

    /// <summary>
    /// Looks at both types, so it holds on the way in, when only the next game is super, and at the
    /// end, when only the current one is.
    /// </summary>
    public override bool IsSuper => Data.nextGameType == Gs.EnumGameType.GameSuperfree || Data.currentGameType == Gs.EnumGameType.GameSuperfree;

    public override AudioSourceCtrl Music => Sounds.Entry(G011_SoundSystem.Music.G011_BGM_FreeGames);

    /// <summary>The music of the base game is not cut off: on the map it has faded, and after a full page it sounds until all houses are open.</summary>
    public override bool StopsMusic => false;

    protected override float PauseAfterReturn => 0;

    protected override bool GoesOn => FreeCount.CurrRound < FreeCount.MaxRound && Data.nextGameType != Gs.EnumGameType.GameBase;

    /// <summary>Super free games count their total themselves, before a new page is shown.</summary>
    protected override Exit Exit => _exit;

    protected override Gs.CommonScreenChildList? Children => Info.ScreenChildList;

    public override bool IsAtAverage => IsSuper || Info.IsChessFromHouse;

    public override bool JackpotsGoByAverage => false;

    private Gs.G011ExtraInfo Info => Hub.gameData.extraInfo;

    private G011_SoundSystem Sounds => Hub.soundSystem;

    public void SetFreeResponseResult(Gs.APISpinResponse result) => Sets.SetResults(result, result.G011ExtraInfo.ScreenChildList);

    protected override void SpinOffered() => Sounds.KeepPlaying(Music, MachineSounds.FadeTime);

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    protected override void SpinBegins()
    {
        base.SpinBegins();
        _winCtrls.ForEach(wins => wins.WinSymbolInit());
    }

    /// <summary>The games of the map are on the bar before their board.</summary>
    protected override IEnumerator<Wait> ShowFreeStart()
    {
        if (IsSuper)
        {
            return StartSuper();
        }

        // No iterator, so the bar is taken at the call, before the returned board is waited on.
        TakeBar();
        return Hub.panelManager.ShowFreeStart();
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) =>
        Hub.bInSuperFreeGame ? Hub.panelManager.ShowSFG_Collect() : Hub.panelManager.ShowFreeCollect();

    /// <summary>The way from the map is silent and takes no time.</summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change)
    {
        if (isIn && !IsSuper)
        {
            var way = Hub.Stage.PassageTo(SlotStage.FreeGames);
            (way.Heard, way.Lasts) = ([], new WayTime(0));
        }

        // Wraps the change so that the old win leaves the bar in the same step as the stage
        // changes.
        return base.Pass(isIn, () =>
        {
            if (isIn && IsSuper)
            {
                Bar.WinDisappear();
            }

            change();
        });
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Sets.Clear();
        _winCtrls.Clear();
        _pageSign.Show(null);
        Hub.green.ShowCells(true);
    }

    protected override IEnumerator<Wait> Collect()
    {
        // Read before base.Collect, so the steps after it do not depend on the flag still being
        // set.
        bool wasSuper = Hub.bInSuperFreeGame;
        _exit = wasSuper ? Exit.CheckState : Exit.ShowTotal;
        yield return Wait.For(base.Collect());
        if (!wasSuper)
        {
            yield break;
        }

        Game.ShowWin(Data.decTotalWinNum, adds: false);
        yield return WinIsShown();
        SetButton(SpinBtnState.Disable);
        // Finds the first page that was locked and is open now. With [false, true, true] before
        // and [false, false, true] after, it is 1, and ShowUnlock gets 0. Page 0 is left out, so 0
        // can mean none; an empty old list gives none too.
        int unlocked = Enumerable.Range(1, Math.Max(0, listPageLock.Count - 1)).FirstOrDefault(page => listPageLock[page] && !Info.HousePageInfo.PageLocker[page]);
        // Copied before the board is shown, so the next comparison starts from this state.
        listPageLock = [.. Info.HousePageInfo.PageLocker];
        if (unlocked > 0)
        {
            yield return Wait.For(Hub.panelManager.ShowUnlock(unlocked - 1));
        }
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.mapGame.goMapGameRoot.Active = false;
        Hub.green.ShowCells(false);
        // Super games take the layout of their page. Map games take it from the map while
        // CurrRound is 0, and from what was played once it is above 0.
        var layout = IsSuper ? VillagePage.Of(Info.HousePageInfo).Layout(_theme) : FreeCount.CurrRound == 0 ? FreeLayout.Of(Info.ChessMapInfo) : FreeLayout.Played(Info);
        for (int i = 0; i < layout.Sets; i++)
        {
            Furnish(Sets.Add(CellColumns.Columns, layout.Rows), layout.WildReels);
        }

        Sets.Arrange(false);
        Hub.Stage.HouseOf(HouseName).Fit(layout.Sets);
        // Comes after the loop, since the tapes and faces go to sets that must already be there.
        Sets.SetTapes(Data.nextReelTapeTable);
        _pageSign.Show(IsSuper ? VillagePage.Of(Info.HousePageInfo) : null);
        // At round 0 no screen has been played that could be put back.
        if (FreeCount.CurrRound > 0)
        {
            Sets.SetFaces(FreeCount.ReelScreenTable, Children);
        }
    }

    /// <summary>A wild reel lands in silence.</summary>
    private void Furnish(ReelSet set, IReadOnlyList<int> wildReels)
    {
        set.Reels.m_iRestStopTimes = RestStopTimes;
        set.Shuffle(Hub.reelMgr.Fillers.Start.Value, Hub.reelMgr.Fillers.End.Value - 1);
        _winCtrls.Add(new G011_FreeWinSymCtrl(set, _theme, wildReels));
        // Matches the reel's own number against wildReels, so only the other reels play the stop
        // sound.
        foreach (var reel in set.Reels.m_vecReel.Where(reel => !wildReels.Contains(reel.m_iReelNum)))
        {
            reel.m_actWaitStopOver = _ => Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    private IEnumerator<Wait> StartSuper()
    {
        var houses = Hub.housePanel;
        if (!houses.IsOpen)
        {
            // TargetPage counts from 1 and ShowPage from 0: page 3 opens as 2.
            houses.ShowPage(Info.HousePageInfo.PlayerInputInfo.TargetPage - 1, bCanNotClose: true);
            yield return .5f;
        }

        yield return 1;
        houses.goAllOpenEft.Active = true;
        Sounds.Play(Sound.G011_SE_DenmoorBonusLightPoint);
        Sounds.FadeOut(Sounds.Entry(G011_SoundSystem.Music.G011_BGM_Main));
        yield return 1;
        houses.goAllOpenEft.Active = false;
        houses.CloseCollectBonusPanel();
        // Keeps the start board back until the house panel is gone.
        yield return Wait.While(() => houses.IsOpen);
        yield return Wait.For(Hub.panelManager.ShowSFG_Start());
    }
}
