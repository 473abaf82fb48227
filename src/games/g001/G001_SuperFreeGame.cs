using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G001;

/// <summary>Spins on the grown reels, while the main game waits.</summary>
public sealed partial class G001_SuperFreeGame : SpinCycle
{
    private const int HiddenFaces = 4;

    [Scene] public G001_SuperFreeWinSymManager winSymManager = null!;
    [Scene] public G001_AddPigMgr addPigMgr = null!;
    [Scene] public ReelMgr reelMgr = null!;
    [Scene] public ReelData reelData = null!;

    /// <summary>The next spin shows how a hundred pigs join the reels; they do not stop before.</summary>
    public bool bNeedShowAddPig;

    public G001_GameManager g001gm = null!;
    public int iReelWinFacePos_0 = 2;
    public int iReelWinFacePos_1 = 3;
    public int iReelWinFacePos_2 = 4;
    public int iReelWinFacePos_3 = 5;
    public bool bSuperFreeFinish;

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

    public SuperFreeState superFreeState
    {
        get => (SuperFreeState)Now;
        set => Now = (Step)value;
    }

    protected override G001_GameManager Hub => g001gm;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameSuperfree;

    private Gs.CommonFreeGameInfo Rounds => g001gm.Rounds;

    private int Rows => reelMgr.m_vecReel[0].m_vecReelFace.Count - HiddenFaces;

    public void SetReelCB()
    {
        foreach (var reel in reelMgr.m_vecReel)
        {
            reel.m_actWaitStopOver = ReelWaitStopCB;
        }
    }

    /// <summary>Pigs land with a motion of their own; after a stop all of them together, with the last reel.</summary>
    protected override void ReelWaitStopCB(int iReelNum)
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
            reelMgr.FillFromTapes();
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

    internal void ShowRounds()
    {
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, g001gm.RoundBet);
        Bar.m_goFreeGameTotalBetPanel.Active = false;
    }

    protected override void OnCreated() => g001gm = G001_GameManager.Instance;

    protected override IStopTiming MakeLanding() => new ReelStopTiming(reelMgr)
    {
        HasResult = () => g001gm.gameNetworkBase.bReceiveSpinResponse && !bNeedShowAddPig,
        CanStop = OfferStop,
    };

    protected override void SpinOffered() => g001gm.soundSys.Keep(G001_SoundSystem.Music.BGM_Pelloran_FreeGames);

    protected override void SpinBegins()
    {
        winSymManager.WinSymbolInit();
        Bar.SetFreeGameTimes(Rounds.CurrRound + 1, Rounds.MaxRound);
    }

    protected override void SpinTaken()
    {
        if (bNeedShowAddPig)
        {
            Run(AddPigs());
        }
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        foreach (var (face, place) in Pigs())
        {
            winSymManager.Pigs.objStopSymbol[place].Hide();
            yield return Wait.For(G001_SlotMainGame.Instance.BreakPig(face, winSymManager.Pigs.vecPigAni[place]));
        }

        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            winSymManager.ShowWinSymbol();
        }
    }

    protected override IEnumerator<Wait> ShowWin()
    {
        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            yield return Seconds(1);
        }

        if (Data.decWinNum > 0)
        {
            G001_SlotMainGame.Instance.ShowWin(Data.decWinNum, true);
        }
    }

    protected override void Finish() => bSuperFreeFinish = true;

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
        yield return Seconds(1);
        addPigMgr.ShowAddAni();
        yield return Wait.While(() => addPigMgr.goAddPigMgrGroup.Active);
        bNeedShowAddPig = false;
    }
}
