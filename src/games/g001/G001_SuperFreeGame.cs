using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G001;

/// <summary>Spins on the grown reels, with a small state machine of their own while the main one waits.</summary>
public sealed partial class G001_SuperFreeGame : Component
{
    private const int HiddenFaces = 4;

    [Scene]
    public G001_SuperFreeWinSymManager winSymManager = null!;

    [Scene]
    public G001_AddPigMgr addPigMgr = null!;

    [Scene]
    public ReelMgr reelMgr = null!;

    [Scene]
    public EasingTimer etWait = null!;

    [Scene]
    public ReelData reelData = null!;

    /// <summary>The next spin shows how a hundred pigs join the reels; they do not stop before.</summary>
    public bool bNeedShowAddPig;

    public G001_GameManager g001gm = null!;
    public SuperFreeState superFreeState;
    public int iReelWinFacePos_0 = 2;
    public int iReelWinFacePos_1 = 3;
    public int iReelWinFacePos_2 = 4;
    public int iReelWinFacePos_3 = 5;
    public bool bSuperFreeFinish;
    public bool bSpinClicked;
    public bool bStopClicked;

    private ReelStopTiming _landing = null!;

    public enum SuperFreeState
    {
        None = 0,
        WaitStart = 1,
        WaitSpin = 2,
        WaitStop = 3,
        ShowResult = 4,
        ShowWin = 5,
        CheckState = 6,
        WaitFinish = 7,
    }

    private BarBottomGame Bar => g001gm.barBottomGame;

    private bool IsByHand => !Bar.m_bIsAutoSpin;

    private Gs.CommonFreeGameInfo Rounds => g001gm.gameData.extraInfo.FgCommonInfo;

    private int Rows => reelMgr.m_vecReel[0].m_vecReelFace.Count - HiddenFaces;

    public void SetReelCB()
    {
        foreach (var reel in reelMgr.m_vecReel)
        {
            reel.m_actWaitStopOver = ReelWaitStopCB;
        }
    }

    public void SetBottomBarBtnCB()
    {
        Bar.m_actBtn_Spin = BtnCB_Spin;
        Bar.m_actBtn_SpinStop = BtnCB_SpinStop;
    }

    public void BtnCB_Spin()
    {
        if (superFreeState != SuperFreeState.WaitSpin || bSpinClicked)
        {
            return;
        }

        bSpinClicked = true;
        bStopClicked = false;
        winSymManager.WinSymbolInit();
        etWait.Cancel();
        _landing.Spin();
        SetButton(SpinBtnState.Disable);
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
        g001gm.gameNetworkBase.SendSpinRequest(Bar.m_iBetRangeUse);
    }

    public void BtnCB_SpinStop()
    {
        g001gm.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        if (IsByHand)
        {
            bStopClicked = true;
            _landing.StopNow();
            Bar.SetBtnState(SpinBtnState.Disable);
            return;
        }

        bool canSpin = !bSpinClicked && superFreeState is SuperFreeState.WaitStart or SuperFreeState.WaitSpin;
        Bar.SetBtnState(Bar.m_goMoneyRollImmediatelyBtn.Active || canSpin ? SpinBtnState.OnlySpin : SpinBtnState.Disable);
    }

    /// <summary>Pigs land with a motion of their own; after a stop all of them together, with the last reel.</summary>
    public void ReelWaitStopCB(int iReelNum)
    {
        int last = reelMgr.Count - 1;
        int from = bStopClicked ? reelMgr.iStopFinishReel : iReelNum;
        if (bStopClicked ? iReelNum == last : iReelNum < reelMgr.iStopFinishReel)
        {
            for (int reel = from; reel <= iReelNum; reel++)
            {
                LandPigs(reel);
            }
        }

        g001gm.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
    }

    public int GetWinFacePosByNum(int iNum)
    {
        int[] faces = [iReelWinFacePos_0, iReelWinFacePos_1, iReelWinFacePos_2, iReelWinFacePos_3];
        if (iNum >= 0 && iNum < faces.Length)
        {
            return faces[iNum];
        }

        World.Log.Error("GetWinFacePosByNum 傳入參數錯誤，將回傳0", this);
        return 0;
    }

    public void SuperFreeRecover()
    {
        SetBottomBarBtnCB();
        RecoverUISet();
        superFreeState = SuperFreeState.WaitStart;
        g001gm.bInSuperFreeGame = true;
    }

    public void SuperFreeCollectRecover()
    {
        RecoverUISet();
        superFreeState = SuperFreeState.CheckState;
    }

    public void RecoverUISet()
    {
        if (Rounds.CurrRound == 0)
        {
            FillFromTapes();
        }
        else
        {
            reelMgr.SetFaces(g001gm.gameData.reConnectInfo!.PelloranExtraInfo.FgCommonInfo.ReelScreenTable);
            foreach (var (face, _) in Pigs())
            {
                face.m_spSymbol.Picture = g001gm.spriteStore.spPiggyBroken;
            }
        }

        SetReelCB();
        ShowRounds();
        if (g001gm.gameData.decTotalWinNum > 0)
        {
            Bar.SetWinImmediately(g001gm.gameData.decTotalWinNum);
        }

        G001_SuperFreeGameMgr.Instance.goScenery.Active = true;
    }

    /// <summary>Makes the reels show the main game's pictures, with whole pigs.</summary>
    internal void ShowPigs(G001_GameManager hub)
    {
        g001gm = hub;
        reelData.m_vecReelSprite = hub.reelData.m_vecReelSprite;
        hub.ShowPigsAs(hub.spriteStore.spPiggy);
    }

    /// <summary>Each reel shows its tape from some place on.</summary>
    internal void FillFromTapes()
    {
        foreach (var reel in reelMgr.m_vecReel.Where(reel => reel.m_pbReelSymbolGridle is { Symbols.Count: > 0 }))
        {
            var tape = reel.m_pbReelSymbolGridle!.Symbols;
            int start = World.Random.Range(0, tape.Count);
            reel.SetReelFaceInit([.. Enumerable.Range(start, reel.m_vecReelFace.Count).Select(place => tape[place % tape.Count])]);
        }
    }

    internal void ShowRounds()
    {
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, g001gm.RoundBet);
        Bar.m_goFreeGameTotalBetPanel.Active = false;
    }

    protected override void OnCreated()
    {
        g001gm = G001_GameManager.Instance;
        _landing = new ReelStopTiming(reelMgr)
        {
            HasResult = () => g001gm.gameNetworkBase.bReceiveSpinResponse && !bNeedShowAddPig,
            CanStop = OfferStop,
        };
    }

    protected override void OnFixed()
    {
        if (superFreeState == SuperFreeState.WaitStop && GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            _landing.Step();
        }
    }

    protected override void OnFrame()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            return;
        }

        switch (superFreeState)
        {
            case SuperFreeState.WaitStart:
                g001gm.soundSys.Keep(G001_SoundSystem.Music.BGM_Pelloran_FreeGames);
                SetButton(SpinBtnState.OnlySpin);
                etWait.SetInformationWithCallback(1, true, false, SpinByItself);
                superFreeState = SuperFreeState.WaitSpin;
                break;
            case SuperFreeState.WaitSpin when bSpinClicked:
                bSpinClicked = false;
                g001gm.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
                superFreeState = SuperFreeState.WaitStop;
                if (bNeedShowAddPig)
                {
                    Run(AddPigs());
                }

                break;
            case SuperFreeState.WaitStop when reelMgr.m_vecReel[^1].m_bReelStop:
                SetButton(SpinBtnState.Disable);
                superFreeState = SuperFreeState.ShowResult;
                break;
            case SuperFreeState.ShowResult:
                superFreeState = SuperFreeState.None;
                Run(ShowResult());
                break;
            case SuperFreeState.ShowWin:
                superFreeState = SuperFreeState.None;
                Run(ShowWin());
                break;
            case SuperFreeState.CheckState:
                superFreeState = SuperFreeState.None;
                Run(CheckState());
                break;
            case SuperFreeState.WaitFinish:
                superFreeState = SuperFreeState.None;
                bSuperFreeFinish = true;
                break;
        }
    }

    private void SpinByItself()
    {
        if (superFreeState == SuperFreeState.WaitSpin && Bar.m_SpinBtnType is not (SpinBtnState.Stop or SpinBtnState.Disable))
        {
            BtnCB_Spin();
        }
    }

    private void OfferStop()
    {
        if (IsByHand && Bar.m_SpinBtnType != SpinBtnState.Stop)
        {
            Bar.SetBtnState(SpinBtnState.Stop);
        }
    }

    private void SetButton(SpinBtnState state)
    {
        if (IsByHand)
        {
            Bar.SetBtnState(state);
        }
    }

    /// <summary>The visible pigs with the places of their presentation, reel by reel.</summary>
    private IEnumerable<(ReelFace Face, int Place)> Pigs() => Enumerable.Range(0, reelMgr.Count).SelectMany(PigsOn);

    private IEnumerable<(ReelFace Face, int Place)> PigsOn(int reel) =>
        from row in Enumerable.Range(0, Rows)
        let face = reelMgr.m_vecReel[reel].m_vecReelFace[GetWinFacePosByNum(row)]
        where face.m_iReelFaceSymbol == G001_SlotMainGame.Pig
        select (face, reel * Rows + row);

    private void LandPigs(int reel)
    {
        foreach (var (_, place) in PigsOn(reel))
        {
            var figure = winSymManager.Pigs.objStopSymbol[place];
            figure.Take(g001gm.spriteStore.pigSymbolSkeletonData, g001gm.spriteStore.pigSymbolAnimatorController);
            figure.PlayOnce(SymbolMotions.Land);
        }
    }

    private IEnumerator<Wait> AddPigs()
    {
        etWait.SetInformationWithCallback(1, true, false, null);
        yield return Wait.While(() => etWait.Enabled);
        addPigMgr.ShowAddAni();
        yield return Wait.While(() => addPigMgr.goAddPigMgrGroup.Active);
        bNeedShowAddPig = false;
    }

    private IEnumerator<Wait> ShowResult()
    {
        foreach (var (face, place) in Pigs())
        {
            winSymManager.Pigs.objStopSymbol[place].Hide();
            yield return Wait.For(G001_SlotMainGame.Instance.BreakPig(face, winSymManager.Pigs.vecPigAni[place]));
        }

        if (g001gm.gameData.decWinNum > 0 && g001gm.gameData.vecWinFacePos.Count > 0)
        {
            winSymManager.ShowWinSymbol();
        }

        superFreeState = SuperFreeState.ShowWin;
    }

    private IEnumerator<Wait> ShowWin()
    {
        if (g001gm.gameData.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            etWait.SetInformationWithCallback(1, true, false, null);
            yield return Wait.While(() => etWait.Enabled);
        }

        if (g001gm.gameData.decWinNum > 0)
        {
            G001_SlotMainGame.Instance.ShowWin(g001gm.gameData.decWinNum, true);
        }

        superFreeState = SuperFreeState.CheckState;
    }

    private IEnumerator<Wait> CheckState()
    {
        yield return Wait.Until(() => !g001gm.winEffectManager.m_rimgDarkBg.Enabled && !Bar.m_unaTotalWin.Enabled);
        superFreeState = g001gm.gameData.nextGameType == Gs.EnumGameType.GameSuperfree ? SuperFreeState.WaitStart : SuperFreeState.WaitFinish;
    }
}
