using Kavora.Host;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The main game of a machine with free games and a respin that locks coins.</summary>
public abstract class FeatureMainGame(Node node) : SlotMainGame(node)
{
    protected const int Rows = 3;

    /// <summary>The faces of the visible rows.</summary>
    public int iReelWinFacePos_0 = 2;
    public int iReelWinFacePos_1 = 3;
    public int iReelWinFacePos_2 = 4;

    protected override IReelRow Reels => Hub.reelMgr;

    /// <summary>Reels that show the machine's symbols.</summary>
    protected virtual int SymbolReels => Reels.Count;

    protected virtual FeatureHub Hub => (FeatureHub)slotGameManager;

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    public int GetWinFacePosByNum(int iNum)
    {
        int[] faces = [iReelWinFacePos_0, iReelWinFacePos_1, iReelWinFacePos_2];
        if (iNum >= 0 && iNum < faces.Length)
        {
            return faces[iNum];
        }

        World.Log.Error("GetWinFacePosByNum 傳入參數錯誤，將回傳0", this);
        return 0;
    }

    public Text_ReelFace FaceAt(int reel, int row) => Hub.reelMgr.m_vecReel[reel].m_vecReelFace[GetWinFacePosByNum(row)];

    /// <summary>Visible faces with such a symbol, and their cells' places, reel by reel from the top.</summary>
    public List<(Text_ReelFace Face, int Place)> Find(Func<int, bool> symbol) =>
    [
        .. from place in Enumerable.Range(0, SymbolReels * Rows)
           let face = FaceAt(place / Rows, place % Rows)
           where symbol(face.m_iReelFaceSymbol)
           select (face, place),
    ];

    /// <summary>Writes on a face what its symbol carries.</summary>
    public abstract void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum);

    public override void ShowWinCB()
    {
        if (!Hub.bShowTotalWin)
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

    /// <summary>A feature is over: its round shows all that it has won.</summary>
    public void ShowTotalWin()
    {
        Hub.bShowTotalWin = true;
        slotStateBase.m_slotState = SlotGameState.ShowWin;
        bPassShowWin = true;
    }

    /// <summary>Takes the interrupted round's bet up again.</summary>
    public virtual void SetRecover()
    {
        Hub.bIsRecover = true;
        SetHome(false);
        Bar.SetTotalBetForRecover(Hub.RoundBet);
        if (Hub.gameJpManager.Exists())
        {
            Hub.gameJpManager.SetJpBase(RecoveredJackpotBet);
        }
    }

    /// <summary>A feature that spun the main reels gives them back.</summary>
    public virtual void SetBaseReelCB()
    {
        Hub.reelMgr.m_vecReel.ForEach(reel => reel.m_actWaitStopOver = ReelWaitStopCB);
        foreach (var reel in Hub.reelMgr.m_vecReel.Take(SymbolReels))
        {
            reel.actExtra = ReelFaceExtraInfoCheck;
        }
    }

    /// <summary>No round was interrupted: the machine waits for a spin.</summary>
    protected virtual void StartFresh()
    {
        Hub.bIsRecover = false;
        Bar.SetBtnState(SpinBtnState.WaitSpin);
        slotStateBase.m_slotState = SlotGameState.WaitSpin;
    }

    /// <summary>What the jackpots of an interrupted round stand for.</summary>
    protected virtual decimal RecoveredJackpotBet => Hub.RoundBet;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetBaseReelCB();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (GamePauseSystem.CheckActTypeCanRun(GamePauseSystem.ActType.LowLevel))
        {
            Hub.Sounds.SoundSystemUpdate();
        }
    }

    /// <summary>The reels run on other tapes from now on.</summary>
    protected virtual void TakeNextTapes()
    {
        if (Data.nextReelTapeTable is { Tapes.Count: > 0 } tapes)
        {
            Reels.SetTapes(tapes);
        }
    }

    /// <summary>What the interrupted round has won so far.</summary>
    protected void ShowTotal()
    {
        if (Data.decTotalWinNum > 0)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum);
        }
    }
}
