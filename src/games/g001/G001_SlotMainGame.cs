using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The base game: spins with suspense, the way into features and back.</summary>
public sealed partial class G001_SlotMainGame : RoundMainGame
{
    public const int I_REEL_WIN_FACE_POS_0 = 2;
    public const int I_REEL_WIN_FACE_POS_1 = 3;
    public const int I_REEL_WIN_FACE_POS_2 = 4;

    /// <summary>The pig: a coin in the base game, a whole animal in free games.</summary>
    public const int Pig = 0;
    public const int Rows = 3;
    public const int MainReels = 5;

    [Scene] public G001_GameManager g001_GameManager = null!;

    public static G001_SlotMainGame Instance => Only<G001_SlotMainGame>.Instance;

    /// <summary>The last reel holds jackpots only.</summary>
    protected override int SymbolReels => MainReels;

    protected override AudioSourceCtrl? Music => Sounds.Entry(g001_GameManager.Music);

    protected override bool AddsWin => g001_GameManager.bInFreeGame || g001_GameManager.wheelBonus.bShowWheelBonusWin;

    private new G001_GameData Data => g001_GameManager.gameData;

    private G001_SoundSystem Sounds => g001_GameManager.soundSys;

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        PlayMusic();
    }

    public override void WaitShowFreeStartCB() => G001_SlotFreeGame.Instance.ShowFreeStart();

    public override void WaitFreeFinishCB() => G001_SlotFreeGame.Instance.ShowFreeWin(Data.decTotalWinNum);

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        if (IsByHand)
        {
            Sounds.Stop(Sound.SE_Pelloran_ReadyHand);
            Sounds.Stop(Sound.SE_Pelloran_JackpotReel);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G001_SlotMainGame>.Enter(this);
    }

    /// <summary>Once suspense begins, each later reel is held too; the jackpot reel only when it brings something.</summary>
    protected override int FocusBegins(int reel)
    {
        var reels = g001_GameManager.reelMgr;
        int jackpotReel = reels.Count - 1;
        if (reel == jackpotReel)
        {
            reels.m_iNextChangeSymbolCount = g001_GameManager.iFlashFocusTimes;
            Sounds.Play(Sound.SE_Pelloran_JackpotReel);
            g001_GameManager.winSymbolAniSystem.ShowJackpotFocusFrame();
            return -1;
        }

        Sounds.Play(Sound.SE_Pelloran_ReadyHand);
        g001_GameManager.winSymbolAniSystem.ShowFocusFrame(reel);
        return reel + 1 < jackpotReel || g001_GameManager.iFastJpResult != 0 ? reel + 1 : -1;
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameSuperfree => LeaveForSuperFree(),
        Gs.EnumGameType.GameWheel => LeaveForWheel(),
        _ => GoOnAnyway(feature),
    };

    protected override IEnumerator<Wait> StartFree()
    {
        ClearWins();
        yield return MusicFades();
        var wins = g001_GameManager.winSymbolAniSystem;
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        wins.showWinFace = Data.TriggerOf(Gs.EnumGameType.GameBase)?.HitWinTable ?? new Gs.WinScreenTable();
        wins.ShowFreeCoinAni();
        yield return Seconds(3.5f);
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
        yield return Wait.Until(() => g001_GameManager.bInFreeGame);
        bPassWaitFreeStart = true;
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        SetButton(SpinBtnState.Disable);
        yield return MusicFades();
        var free = G001_SlotFreeGame.Instance;
        free.ShowFreeExtra();
        yield return Wait.Until(() => free.bShowExtraGamesFinish);
        FoldExtraRounds();
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, g001_GameManager.RoundBet);
        Sounds.FadeIn(G001_SoundSystem.Music.BGM_Pelloran_FreeGames);
    }

    /// <summary>Free games show whole pigs.</summary>
    protected override void TakeNextTapes()
    {
        base.TakeNextTapes();
        var store = g001_GameManager.spriteStore;
        g001_GameManager.ShowPigsAs(Data.nextGameType == Gs.EnumGameType.GameFree ? store.spPiggy : store.spPiggyCoin);
    }

    private IEnumerator<Wait> LeaveForSuperFree()
    {
        PrepareMapFeature();
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(2);
        G001_SuperFreeGameMgr.Instance.SetSpecialCB();
        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    private IEnumerator<Wait> LeaveForWheel()
    {
        PrepareMapFeature();
        yield return Seconds(.5f);
        yield return Wait.While(() => g001_GameManager.coinCollectBar.easingMove.Enabled);
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(2);
        g001_GameManager.wheelBonus.SetSpecialCB();
        slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
    }

    private void PrepareMapFeature()
    {
        ClearWins();
        bPassCheckState = false;
    }
}
