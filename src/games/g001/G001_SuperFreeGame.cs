/*
 * Runs the super free spins on one set of reels, from the first screen to the last count. PutUp
 * must come before Spins, since it hands the reels to the loop and fills them. Within a spin the
 * loop calls SpinBegins, ReelsTurn, ShowResult and CountWin, and ReelWaitStopCB is called for
 * stopping reels. When pigs are to be added, bNeedShowAddPig holds back the landing until AddPigs
 * clears it. Landing figures and broken pigs are matched to reel faces by the place number that
 * PigsOn works out.
 */
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G001;

/// <summary>Spins on the grown reels, while the main game waits.</summary>
public sealed partial class G001_SuperFreeGame : Component
{
    private const int HiddenFaces = 4;

    [Scene] public G001_SuperFreeWinSymManager winSymManager = null!;
    [Scene] public G001_AddPigMgr addPigMgr = null!;
    [Scene] public ReelMgr reelMgr = null!;
    [Scene] public ReelData reelData = null!;

    /// <summary>The next spin shows how a hundred pigs join the reels; they do not stop before.</summary>
    public bool bNeedShowAddPig;

    public G001_GameManager g001gm;
    /// <summary>
    /// Face indices of the visible rows, from row 0. Two hidden faces lie before index 2; with
    /// three rows the visible ones are 2 to 4 and the hidden ones 0, 1, 5 and 6.
    /// </summary>
    public int iReelWinFacePos_0 = 2;
    public int iReelWinFacePos_1 = 3;
    public int iReelWinFacePos_2 = 4;
    public int iReelWinFacePos_3 = 5;

    private readonly SpinLoop _loop;

    private G001_GameManager Hub => g001gm;

    private BarBottomGame Bar => Hub.barBottomGame;

    private bool GoesOn => Hub.Data.nextGameType == Gs.EnumGameType.GameSuperfree;

    private Gs.CommonFreeGameInfo FreeCount => Hub.FreeCount;

    private int Rows => reelMgr.m_vecReel[0].m_vecReelFace.Count - HiddenFaces;

    /// <summary>Pigs land with a motion of their own; after a stop all of them together, with the last reel.</summary>
    private void ReelWaitStopCB(int iReelNum)
    {
        int last = reelMgr.Count - 1;
        int from = _loop.IsStopped ? reelMgr.iStopFinishReel : iReelNum;
        // While the reels stop one by one, a reel lands its own pigs only if it lies before
        // iStopFinishReel. After a stop nothing lands until the last reel reports. With five reels
        // and iStopFinishReel at 2, the calls for reels 2 and 3 land nothing, and the call for
        // reel 4 lands reels 2, 3 and 4.
        if (_loop.IsStopped ? iReelNum == last : iReelNum < reelMgr.iStopFinishReel)
        {
            for (int reel = from; reel <= iReelNum; reel++)
            {
                LandPigs(reel);
            }
        }

        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
    }

    public int GetWinFacePosByNum(int iNum)
    {
        int[] faces = [iReelWinFacePos_0, iReelWinFacePos_1, iReelWinFacePos_2, iReelWinFacePos_3];
        // A row outside 0 to 3 is logged and answered with 0, which is the index of a hidden face.
        if (iNum >= 0 && iNum < faces.Length)
        {
            return faces[iNum];
        }

        World.Log.Error("GetWinFacePosByNum 傳入參數錯誤，將回傳0", this);
        return 0;
    }

    /// <summary>The reels show the main game's pictures, with whole pigs; those of a saved screen are broken.</summary>
    internal void PutUp()
    {
        reelData.m_vecReelSprite = Hub.reelData.m_vecReelSprite;
        Hub.ShowPigsAs(Hub.spriteStore.spPiggy);
        // The loop takes the reels only if the next game is still a super free one; the screen and
        // the panel are put up in either case.
        if (GoesOn)
        {
            _loop.TakeReels(reelMgr, ReelWaitStopCB);
        }

        // With no round played there is no screen to return to, so the tapes fill the reels.
        // Otherwise the saved screen is set first, because Pigs reads the symbols from the faces.
        if (FreeCount.CurrRound == 0)
        {
            reelMgr.FillFromTapes();
        }
        else
        {
            reelMgr.SetFaces(FreeCount.ReelScreenTable);
            foreach (var (face, _) in Pigs())
            {
                face.m_spSymbol.Picture = Hub.spriteStore.spPiggyBroken;
            }
        }

        Bar.SetFreePanelOpen(FreeCount.CurrRound, FreeCount.MaxRound, Hub.RoundBet);
        Bar.m_goFreeGameTotalBetPanel.Active = false;
        Bar.NameCount("slot_super_free_games");
    }

    /// <summary>Ends after the last spin.</summary>
    internal IEnumerator<Wait> Spins() => _loop.Play();

    /// <summary>
    /// The flag is read each time the loop asks, not once here, so clearing it in AddPigs lets the
    /// turning reels land.
    /// </summary>
    private ReelStopTiming MakeStopTiming() => _loop.StopTimingOf(reelMgr, mayLand: () => !bNeedShowAddPig);

    private void SpinBegins()
    {
        winSymManager.WinSymbolInit();
        // CurrRound still counts the spins before this one, so the first spin, with CurrRound at
        // 0, is shown as 1.
        Bar.SetFreeGameTimes(FreeCount.CurrRound + 1, FreeCount.MaxRound);
    }

    private void ReelsTurn()
    {
        if (bNeedShowAddPig)
        {
            Run(AddPigs());
        }
    }

    private IEnumerator<Wait> ShowResult()
    {
        // The pigs break one after another, since each wait ends before the next pig is taken. The
        // landing figure is hidden first, so that it does not stand over the breaking one. Winning
        // symbols follow only after the last pig.
        foreach (var (face, place) in Pigs())
        {
            winSymManager.Pigs.objStopSymbol[place].Hide();
            yield return Wait.For(((G001_SlotMainGame)FeatureMainGame.Of(Node)).BreakPig(face, winSymManager.Pigs.vecPigAni[place]));
        }

        if (Hub.Data is { decWinNum: > 0, vecWinFacePos.Count: > 0 })
        {
            winSymManager.ShowWinSymbol();
        }
    }

    private IEnumerator<Wait> CountWin() => _loop.CountWin(Hub.Data.decWinNum);

    /// <summary>The visible pigs with the places of their presentation, reel by reel.</summary>
    private IEnumerable<(ReelFace Face, int Place)> Pigs() => Enumerable.Range(0, reelMgr.Count).SelectMany(PigsOn);

    /// <summary>
    /// The place counts row by row within a reel, then on to the next reel: with four rows, reel 2
    /// and row 1 give 2 * 4 + 1 = 9.
    /// </summary>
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
            figure.Take(Hub.spriteStore.pigSymbolSkeletonData, Hub.spriteStore.pigSymbolAnimatorController);
            figure.PlayOnce(SymbolMotions.Land);
        }
    }

    private IEnumerator<Wait> AddPigs()
    {
        yield return 1;
        addPigMgr.ShowAddAni();
        yield return Wait.While(() => addPigMgr.goAddPigMgrGroup.Active);
        // Cleared only after the added pigs' group has gone inactive; until then mayLand stays
        // false.
        bNeedShowAddPig = false;
    }
}
