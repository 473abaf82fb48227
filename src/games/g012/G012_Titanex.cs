using Music = Kavora.Games.G012.G012_SoundSystem.Music;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>The respin: chillis stay on their cells and grow together, all other cells turn again. In the end each chilli is opened.</summary>
public sealed partial class G012_Titanex : SpinCycle
{
    private const int CellCount = 15;
    private const int Result = 1;

    public G012_GameManager g012gm;
    public ReelMgr_Titanex reelMgr;
    public G012_TitanexUICtrl tnxUICtrl;
    public ScreenShake shakeEfx;

    /// <summary>The chillis on the board, in the server's order.</summary>
    public List<G012_ChilliReelCtrl> chilliReelSaving = [];

    /// <summary>How many chillis of the board are open.</summary>
    public int chilliCount;

    /// <summary>The respin has won something that waits to be collected.</summary>
    internal bool IsPending => Data.collectGameType != Gs.EnumCollectGameType.CollectNone;

    protected override G012_GameManager Hub => g012gm;

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameTitanex;

    protected override G012_GameData Data => Hub.gameData;

    protected override bool IsSpinPressHeard => false;

    protected override bool IsStopPressHeard => false;

    private G012_SoundSystem Sounds => Hub.soundSys;

    private G012_MainUICtrl Screen => Hub.uiCtrl;

    public void TitanexBaseSet()
    {
        Hub.IsInTitanex = true;
        Hub.FreezeJackpots();
        if (Data.nextGameType != Gs.EnumGameType.GameWheel && Data.currentGameType != Gs.EnumGameType.GameWheel)
        {
            reelMgr.SetTape(Data.nextReelTapeTable);
        }
    }

    /// <summary>Puts the board in the place of the main reels, with a chilli on every cell that has one.</summary>
    public void SetTNXReelUI()
    {
        ClearChilliReel();
        reelMgr.Show(Data.currentScreenTable.Cells());
        for (int cell = 0; cell < CellCount; cell++)
        {
            ReelOf(cell).ShowFaces(true);
            tnxUICtrl.tnxSymbolList[cell].hasCombined = false;
            if (FaceOf(cell).m_iReelFaceSymbol == G012_SlotMainGame.Chilli)
            {
                Lock(cell);
            }
        }

        ShowBoard(true);
    }

    public void SetResponseResult(Gs.APISpinResponse result) => reelMgr.SetResults(result.CurrReelScreenTable.Cells());

    /// <summary>A chilli that has come to rest stays.</summary>
    public void ReelStopOverCB(int iReelNum)
    {
        if (FaceOf(iReelNum).m_iReelFaceSymbol == G012_SlotMainGame.Chilli && !tnxUICtrl.tnxSymbolList[iReelNum].hasCombined)
        {
            Lock(iReelNum);
            Sounds.Play(Sound.ChilliAppear);
        }
    }

    public void ClearChilliReel()
    {
        chilliReelSaving.ForEach(chilli => chilli.Node.Destroy());
        chilliReelSaving.Clear();
        tnxUICtrl.HideCells();
        chilliCount = 0;
    }

    /// <summary>Takes an interrupted respin up again: its next spin, its next chilli or what it has won.</summary>
    public void SetTitanexRecover()
    {
        TitanexBaseSet();
        bool hasOpened = IsPending || Data.currentGameType == Gs.EnumGameType.GameWheel;
        if (hasOpened)
        {
            Data.vecWinFacePos = Data.extraInfo.TitanexAllWinTable;
        }

        SetTNXReelUI();
        tnxUICtrl.HideCells();
        chilliReelSaving = [.. Data.vecWinFacePos.Select(tnxUICtrl.GenerateChilliReel)];
        chilliReelSaving.ForEach(chilli => chilli.Show("normal"));
        if (hasOpened)
        {
            SetChilliReelRecover();
        }

        int left = Data.titanexRemainingTimes = Data.extraInfo.TitanexRemainRound;
        Screen.ShowTNXMsg(showed: left > 0, remaining: true);
        Screen.SetTNXRemaining(left);
    }

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(reelMgr);

    protected override void SpinOffered() => Sounds.KeepPlaying(Music.Titanex, MachineSounds.FadeTime);

    /// <summary>With the last spin the sign goes for good, also when a chilli brings more of them.</summary>
    protected override void ReelsTurn()
    {
        int left = Data.titanexRemainingTimes = Math.Max(0, Data.titanexRemainingTimes - 1);
        if (left == 0)
        {
            Screen.ShowTNXMsg(showed: false, remaining: true);
        }

        Screen.SetTNXRemaining(left);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(Merge(isEntry: false));
        if (Data.nextGameType == GameType)
        {
            Data.titanexRemainingTimes = Data.extraInfo.TitanexRemainRound;
            yield break;
        }

        Sounds.Stop(Music.Titanex);
        Sounds.Play(Sound.TitanexEnd);
        yield return Wait.While(() => Sounds.Entry(Sound.TitanexEnd).Source.IsPlaying);
    }

    /// <summary>Chillis that fill a block of the server stay, the others make room for larger ones.</summary>
    private IEnumerator<Wait> Merge(bool isEntry)
    {
        var (before, landed) = (chilliReelSaving, tnxUICtrl.Landed.ToList());
        chilliReelSaving = [.. Data.vecWinFacePos.Select(block => before.Find(chilli => chilli.Fills(block)) ?? tnxUICtrl.GenerateChilliReel(block))];
        var made = chilliReelSaving.Zip(Data.vecWinFacePos)
            .Where(pair => !before.Contains(pair.First))
            .Select(pair => (Chilli: pair.First, Single: landed.Find(chilli => chilli.Fills(pair.Second))))
            .ToList();
        var replaced = before.Except(chilliReelSaving).ToList();
        var leaving = landed.Where(chilli => !made.Exists(one => ReferenceEquals(one.Single, chilli))).Concat(replaced).ToList();
        leaving.ForEach(chilli => chilli.Leave());
        made.FindAll(one => one.Single is null).ForEach(one => one.Chilli.Enter());
        if (isEntry || leaving.Count > 0)
        {
            Sounds.Play(Sound.TNXChilliCombine);
        }

        yield return G012_ChilliReelCtrl.MergeTime;

        // One that stays alone sways on where its cell's chilli was.
        made.ForEach(one => one.Chilli.Show(one.Single is null ? "start" : "normal", one.Single?.chilliSpine.Animator.NormalizedTime % 1 ?? 0));
        tnxUICtrl.HideCells();
        replaced.ForEach(chilli => chilli.Node.Destroy());
        yield return G012_ChilliReelCtrl.MergeTime;
    }

    private void Lock(int cell)
    {
        var chilli = tnxUICtrl.tnxSymbolList[cell];
        chilli.hasCombined = true;
        chilli.Show("hint");
        ReelOf(cell).ShowFaces(false);
    }

    private ReelFace FaceOf(int cell) => ReelOf(cell).m_vecReelFace[Result];

    private Reel ReelOf(int cell) => reelMgr.vecReelGroup[cell / G012_SlotMainGame.VisibleRows].vecReel[cell % G012_SlotMainGame.VisibleRows];
}
