using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The base game: spins with suspense, the way into features and back.</summary>
public sealed partial class G001_SlotMainGame : SlotMainGame
{
    public const int I_REEL_WIN_FACE_POS_0 = 2;
    public const int I_REEL_WIN_FACE_POS_1 = 3;
    public const int I_REEL_WIN_FACE_POS_2 = 4;

    /// <summary>The pig: a coin in the base game, a whole animal in free games.</summary>
    public const int Pig = 0;
    public const int Rows = 3;
    public const int MainReels = 5;

    private const float FadeTime = .8f;

    [Scene]
    public G001_GameManager g001_GameManager = null!;

    public bool bPassWaitFreeStart;

    public static G001_SlotMainGame Instance => Only<G001_SlotMainGame>.Instance;

    protected override IReelRow Reels => g001_GameManager.reelMgr;

    protected override AudioSourceCtrl? Music => Sounds.listAudioSourceCtrl_Music[(int)g001_GameManager.Music];

    protected override AudioSourceCtrl? CountSound => Sounds.listAudioSourceCtrl_Sound[(int)Sound.LSE_Pelloran_WinningsLow];

    protected override AudioSourceCtrl? CountEndSound => Sounds.listAudioSourceCtrl_Sound[(int)Sound.SE_Pelloran_WinningsStop];

    protected override bool AddsWin => g001_GameManager.bInFreeGame || g001_GameManager.wheelBonus.bShowWheelBonusWin;

    private new G001_GameData Data => g001_GameManager.gameData;

    private G001_SoundSystem Sounds => g001_GameManager.soundSys;

    private Gs.CommonFreeGameInfo Rounds => Data.extraInfo.FgCommonInfo ?? new Gs.CommonFreeGameInfo();

    /// <summary>The face of a visible row.</summary>
    public int GetWinFacePosByNum(int iNum)
    {
        if (iNum is >= 0 and < Rows)
        {
            return I_REEL_WIN_FACE_POS_0 + iNum;
        }

        World.Log.Error("GetWinFacePosByNum 傳入參數錯誤，將回傳0", this);
        return 0;
    }

    public override void WaitSpinCB()
    {
        Sounds.Keep(G001_SoundSystem.Music.BGM_Pelloran_Main);
        base.WaitSpinCB();
    }

    public override void ShowWinCB()
    {
        if (!g001_GameManager.bShowTotalWin)
        {
            base.ShowWinCB();
            return;
        }

        if (Data.decTotalWinNum > 0)
        {
            ShowWin(Data.decTotalWinNum, false);
        }

        bPassCheckState = true;
    }

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        Sounds.Keep(G001_SoundSystem.Music.BGM_Pelloran_Main);
        CheckCoinHintShow(Bar.GetCurrentBet(), false);
        g001_GameManager.coinCollectBar.btnCoinIntro.Interactable = Data.vecMapFeatureBet.Count > 0;
        g001_GameManager.mapManager.btnMapIntro.Interactable = true;
    }

    public override void WaitShowFreeStartCB() => G001_SlotFreeGame.Instance.ShowFreeStart();

    /// <summary>The next free spin starts by itself, unless the player is faster.</summary>
    public override void WaitFreeStartCB()
    {
        Sounds.Keep(G001_SoundSystem.Music.BGM_Pelloran_FreeGames);
        SetButton(SpinBtnState.OnlySpin);
        After(1, () =>
        {
            if (slotStateBase.m_slotState == SlotGameState.WaitFreePlaying && Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
            {
                BtnCB_Spin();
            }
        });
    }

    public override void WaitFreePlayingCB() => base.WaitSpinCB();

    public override void WaitFreeFinishCB() => G001_SlotFreeGame.Instance.ShowFreeWin(Data.decTotalWinNum);

    public override void WaitFreeCollectClickedCB()
    {
        g001_GameManager.winSymbolAniSystem.WinSymbolInit();
        g001_GameManager.bShowTotalWin = true;
        bPassShowWin = true;
    }

    public override bool PassWaitFreeStartCB() => bPassWaitFreeStart;

    public override bool PassWaitFreeCollectClickedCB() => g001_GameManager.bFreeCollectedCanShowWin;

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        if (IsByHand)
        {
            Sounds.Stop(Sound.SE_Pelloran_ReadyHand);
            Sounds.Stop(Sound.SE_Pelloran_JackpotReel);
        }
    }

    public override void BtnCB_MaxBet()
    {
        base.BtnCB_MaxBet();
        CheckCoinHintShowForCurrentBet();
    }

    public override void BtnCB_Positive()
    {
        base.BtnCB_Positive();
        CheckCoinHintShowForCurrentBet();
    }

    public override void BtnCB_Negative()
    {
        base.BtnCB_Negative();
        CheckCoinHintShowForCurrentBet();
    }

    public void CheckCoinHintShowForCurrentBet() => CheckCoinHintShow(Bar.GetCurrentBet(), false);

    /// <summary>Tells on the meter whether it fills with this bet.</summary>
    public void CheckCoinHintShow(decimal bet, bool bFirst)
    {
        var meter = g001_GameManager.coinCollectBar;
        if (Data.vecMapFeatureBet.Count == 0)
        {
            meter.ShowCoinHint();
            meter.HideCoinIntro();
        }
        else if (bet >= Data.vecMapFeatureBet[0])
        {
            if (meter.bCoinHintIsShow || bFirst)
            {
                meter.HideCoinHint();
                meter.ShowCoinIntro();
            }
        }
        else if (!meter.bCoinHintIsShow)
        {
            meter.ShowCoinHint();
            if (meter.bCoinIntroIsShow)
            {
                meter.HideCoinIntro();
            }
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Only<G001_SlotMainGame>.Enter(this);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        foreach (var reel in g001_GameManager.reelMgr.m_vecReel.SkipLast(1))
        {
            reel.actExtra = ReelFaceExtraInfoCheck;
        }
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            Sounds.SoundSystemUpdate();
        }
    }

    protected override void SpinBegins()
    {
        bPassWaitFreeStart = false;
        if (g001_GameManager.bInFreeGame)
        {
            Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
        }

        g001_GameManager.coinCollectBar.btnCoinIntro.Interactable = false;
        g001_GameManager.mapManager.PutAway();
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

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        switch (Data.nextGameType)
        {
            case Gs.EnumGameType.GameFree:
                yield return Wait.For(GoOnFree());
                break;
            case Gs.EnumGameType.GameSuperfree:
                yield return Wait.For(LeaveForSuperFree());
                break;
            case Gs.EnumGameType.GameWheel:
                yield return Wait.For(LeaveForWheel());
                break;
            default:
                yield return Wait.For(GoOnBase());
                break;
        }
    }

    private IEnumerator<Wait> GoOnBase()
    {
        if (Data.currentGameType == Gs.EnumGameType.GameFree && g001_GameManager.bInFreeGame)
        {
            SetButton(SpinBtnState.Disable);
            yield return Seconds(1);
            slotStateBase.m_slotState = SlotGameState.WaitFreeFinish;
            yield break;
        }

        if (Data.currentGameType != Gs.EnumGameType.GameBase)
        {
            TakeNextTapes(g001_GameManager.spriteStore.spPiggyCoin);
        }

        slotStateBase.m_slotState = SlotGameState.CollectedMoney;
    }

    private IEnumerator<Wait> GoOnFree()
    {
        bool comesFromOutside = Data.currentGameType != Gs.EnumGameType.GameFree;
        if (comesFromOutside)
        {
            TakeNextTapes(g001_GameManager.spriteStore.spPiggy);
        }

        if (comesFromOutside && Rounds.CurrRound == 0)
        {
            yield return Wait.For(StartFree());
            yield break;
        }

        if (Rounds.ExtraRound != 0)
        {
            yield return Wait.For(AddFreeSpins());
        }

        slotStateBase.m_slotState = SlotGameState.WaitFreeStart;
        bPassWaitFreeStart = true;
    }

    private IEnumerator<Wait> StartFree()
    {
        SetButton(SpinBtnState.Disable);
        var wins = g001_GameManager.winSymbolAniSystem;
        wins.WinSymbolInit();
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        wins.showWinFace = FindTrigger();
        wins.ShowFreeCoinAni();
        yield return Seconds(3.5f);
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
        yield return Wait.Until(() => g001_GameManager.bInFreeGame);
        bPassWaitFreeStart = true;
    }

    private IEnumerator<Wait> AddFreeSpins()
    {
        SetButton(SpinBtnState.Disable);
        yield return MusicFades();
        var free = G001_SlotFreeGame.Instance;
        free.ShowFreeExtra();
        yield return Wait.Until(() => free.bShowExtraGamesFinish);
        FoldExtraRounds();
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, g001_GameManager.RoundBet);
        Sounds.FadeIn(G001_SoundSystem.Music.BGM_Pelloran_FreeGames, FadeTime);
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
        SetButton(SpinBtnState.Disable);
        g001_GameManager.winSymbolAniSystem.WinSymbolInit();
        g001_GameManager.mapManager.SetMapEachWin(Data.extraInfo.MapInfo.MapAvgBetCoins);
        bPassCheckState = false;
    }

    /// <summary>The reels run on other tapes, with another look of the pig.</summary>
    private void TakeNextTapes(Picture pig)
    {
        if (Data.nextReelTapeTable is { Tapes.Count: > 0 } tapes)
        {
            Reels.SetTapes(tapes);
            g001_GameManager.ShowPigsAs(pig);
        }
    }

    private Wait MusicFades()
    {
        Sounds.FadeOut(g001_GameManager.Music, FadeTime);
        return Wait.Until(() => Sounds.efMusicFade.bFinish);
    }

    /// <summary>The cells that won the free game; none where the server names none.</summary>
    private Gs.WinScreenTable FindTrigger() =>
        Data.mapWinSpGame is { } games && games.TryGetValue((int)Gs.EnumGameType.GameBase, out var list)
            ? list.WinSpGames.FirstOrDefault(game => game.HitGame == Gs.EnumGameType.GameFree)?.HitWinTable ?? new Gs.WinScreenTable()
            : new Gs.WinScreenTable();

    private void FoldExtraRounds()
    {
        Rounds.MaxRound += Rounds.ExtraRound;
        Rounds.ExtraRound = 0;
    }
}
