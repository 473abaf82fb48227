using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G011.G011_SoundSystem.Music;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>The free games that the dice map has built, and the super free games of a full page of houses.</summary>
public sealed class G011_SlotFreeGameMgr : ReelSetLoop
{
    private const float Covered = .75f;

    /// <summary>Which pages were locked when the last super free games ended.</summary>
    public List<bool> listPageLock = [];
    public G011_GameManager g011gm;

    private readonly SlotTheme _theme;
    private readonly FreeLogo tfLogo_FreeUse;
    private readonly List<G011_FreeWinSymCtrl> _winCtrls = [];
    private Exit _exit;

    internal G011_SlotFreeGameMgr(Node screen, G011_GameManager hub, SlotTheme theme)
        : base(new Node(screen, "free-games"), NewSets(screen, theme))
    {
        (g011gm, _theme) = (hub, theme);
        tfLogo_FreeUse = new FreeLogo(screen, theme);
    }

    protected override Gs.EnumGameType Kind => g011gm.bInSuperFreeGame ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameFree;

    protected override bool GoesOn => Rounds.CurrRound < Rounds.MaxRound && Data.nextGameType != Gs.EnumGameType.GameBase;

    /// <summary>Super free games count their total themselves, before a new page is shown.</summary>
    protected override Exit Exit => _exit;

    protected override Gs.CommonScreenChildList? Children => Info.ScreenChildList;

    private Gs.G011ExtraInfo Info => g011gm.gameData.extraInfo;

    private bool IsSuper => Data.nextGameType == Gs.EnumGameType.GameSuperfree || Data.currentGameType == Gs.EnumGameType.GameSuperfree;

    private G011_SoundSystem Sounds => g011gm.soundSystem;

    public void SetFreeResponseResult(Gs.APISpinResponse result) => Sets.SetResults(result, result.G011ExtraInfo.ScreenChildList);

    protected override void SpinOffered() => Sounds.Keep(Music.G011_BGM_FreeGames);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        _winCtrls.ForEach(wins => wins.WinSymbolInit());
    }

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(IsSuper ? StartSuper() : g011gm.panelManager.ShowFreeStart());
        SetReelGroupAndUI();
        yield return Wait.While(() => g011gm.goTransEft.Node.Active);
    }

    protected override void Restore() => SetReelGroupAndUI();

    protected override IEnumerator<Wait> Collect()
    {
        _exit = g011gm.bInFreeGame ? Exit.ShowTotal : Exit.CheckState;
        Sounds.StepBack(Music.G011_BGM_FreeGames);
        yield return Wait.For(g011gm.bInFreeGame ? g011gm.panelManager.ShowFreeCollect() : g011gm.panelManager.ShowSFG_Collect());
        yield return Cover();
        Sets.Clear();
        _winCtrls.Clear();
        tfLogo_FreeUse.Node.Active = false;
        Bar.SetFreePanelClose();
        g011gm.green.ShowBase();
        yield return Covered;
        if (g011gm.bInFreeGame)
        {
            g011gm.bInFreeGame = false;
            yield break;
        }

        Game.ShowWin(Data.decTotalWinNum, false);
        yield return WinIsShown();
        SetButton(SpinBtnState.Disable);
        int unlocked = Enumerable.Range(0, listPageLock.Count).FirstOrDefault(page => listPageLock[page] && !Info.HousePageInfo.PageLocker[page]);
        listPageLock = [.. Info.HousePageInfo.PageLocker];
        if (unlocked > 0)
        {
            yield return Wait.For(g011gm.panelManager.ShowUnlock(unlocked - 1));
        }

        g011gm.bInSuperFreeGame = false;
    }

    private static ReelSets NewSets(Node screen, SlotTheme theme) =>
        new(screen, theme, new Place(6, 58, 1268, 546), new Place(2, 160, 716, 810))
        {
            LandInTurn = true,
            InPairs = true,
            Pace = ReelPace.Normal with { Rest = 2 },
            WinStep = G011_WinSymbolSystem.ChangeWinTime,
        };

    private void SetReelGroupAndUI()
    {
        (g011gm.bInSuperFreeGame, g011gm.bInFreeGame) = (IsSuper, !IsSuper);
        OpenCounter();
        Bar.NameCount(IsSuper ? "slot_super_free_games" : "slot_free_games");
        if (IsSuper || Info.IsChessFromHouse)
        {
            Bar.SetAverageBet(g011gm.RoundBet);
        }

        g011gm.mapGame.goMapGameRoot.Active = false;
        g011gm.green.ShowBare("sky-free");
        var layout = IsSuper ? VillagePage.Of(Info.HousePageInfo).Layout : Rounds.CurrRound == 0 ? FreeLayout.Of(Info.ChessMapInfo) : FreeLayout.Played(Info);
        for (int i = 0; i < layout.Sets; i++)
        {
            Furnish(Sets.Add(CellColumns.Columns, layout.Rows), layout.WildReels);
        }

        Sets.Arrange(false);
        Sets.SetTapes(Data.nextReelTapeTable);
        tfLogo_FreeUse.Show(IsSuper ? VillagePage.Of(Info.HousePageInfo) : null, layout.Sets);
        if (Rounds.CurrRound > 0)
        {
            Sets.SetFaces(Rounds.ReelScreenTable, Children);
        }
    }

    /// <summary>A wild reel lands in silence.</summary>
    private void Furnish(ReelSet set, IReadOnlyList<int> wildReels)
    {
        set.Shuffle(CoinFaces.Kinds.FirstFiller, CoinFaces.Kinds.AfterFiller - 1);
        _winCtrls.Add(new G011_FreeWinSymCtrl(set, _theme, wildReels));
        foreach (var reel in set.Reels.m_vecReel.Where(reel => !wildReels.Contains(reel.m_iReelNum)))
        {
            reel.m_actWaitStopOver = _ => Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    private IEnumerator<Wait> StartSuper()
    {
        var houses = g011gm.housePanel;
        if (!houses.IsOpen)
        {
            houses.ShowPage(Info.HousePageInfo.PlayerInputInfo.TargetPage - 1, bCanNotClose: true);
            yield return .5f;
        }

        yield return 1;
        houses.goAllOpenEft.Active = true;
        Sounds.Play(Sound.G011_SE_DenmoorBonusLightPoint);
        Sounds.FadeOut(Sounds.Entry(Music.G011_BGM_Main));
        yield return 1;
        houses.goAllOpenEft.Active = false;
        houses.CloseCollectBonusPanel();
        yield return Wait.While(() => houses.IsOpen);
        yield return Wait.For(g011gm.panelManager.ShowSFG_Start());
        yield return Cover();
        Bar.InitWin();
    }

    private Wait Cover()
    {
        g011gm.goTransEft.Play();
        Sounds.Play(Sound.G011_SE_DenmoorBonusCutSence);
        return Covered;
    }
}
