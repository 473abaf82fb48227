using Google.Protobuf.Collections;
using Music = Kavora.Games.G012.G012_SoundSystem.Music;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>The respin: chillis stay on their cells and grow together, all other cells turn again. In the end each chilli is opened.</summary>
public sealed partial class G012_Titanex : SpinCycle
{
    private const int CellCount = 15;
    private const int FirstFiller = 3;
    private const int AfterFiller = 12;
    private const int Result = 1;
    private const float MergeTime = .8f;

    public G012_GameManager g012gm;
    public ReelMgr_Titanex reelMgr;
    public G012_ShakeScreen shakeEfx;

    /// <summary>All chillis are open.</summary>
    public bool bTitanexFinished;

    /// <summary>The chillis on the board, in the server's order.</summary>
    public List<G012_ChilliReelCtrl> chilliReelSaving = [];

    /// <summary>How many of them are open.</summary>
    public int chilliCount;

    public static G012_Titanex Instance => Only<G012_Titanex>.Instance;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameTitanex;

    protected override G012_GameData Data => g012gm.gameData;

    private G012_SoundSystem Sounds => g012gm.soundSys;

    private G012_MainUICtrl Screen => g012gm.uiCtrl;

    public void TitanexBaseSet()
    {
        g012gm.IsInTitanex = true;
        g012gm.FreezeJackpots();
        if (Data.nextGameType != Gs.EnumGameType.GameWheel && Data.currentGameType != Gs.EnumGameType.GameWheel
            && Data.nextReelTapeTable is { Tapes: [{ Symbols.Count: > 0 } tape, ..] })
        {
            foreach (var reel in AllCells())
            {
                reel.m_pbReelSymbolGridle = tape;
                reel.m_iReelGridleNum = World.Random.Range(0, tape.Symbols.Count);
            }
        }
    }

    /// <summary>Puts the board in the place of the main reels, with a chilli on every cell that has one.</summary>
    public void SetTNXReelUI()
    {
        ClearChilliReel();
        SetResults(Data.currentScreenTable);
        for (int cell = 0; cell < CellCount; cell++)
        {
            ReelOf(cell).SetReelFaceInit(ReelOf(cell).m_vecReelResultSymbol!);
            ShowFaces(cell, true);
            if (FaceOf(cell).m_iReelFaceSymbol == G012_SlotMainGame.Chilli)
            {
                Lock(cell);
            }
        }

        ShowBoard(true);
    }

    public void SetResponseResult(Gs.APISpinResponse result) => SetResults(result.CurrReelScreenTable);

    /// <summary>A chilli that has come to rest stays.</summary>
    public void ReelStopOverCB(int iReelNum)
    {
        if (FaceOf(iReelNum).m_iReelFaceSymbol == G012_SlotMainGame.Chilli && !chilliReelSaving.Exists(chilli => chilli.Covers(iReelNum)))
        {
            Lock(iReelNum);
            Sounds.Play(Sound.ChilliAppear);
        }
    }

    public void ClearChilliReel()
    {
        chilliReelSaving.ForEach(chilli => chilli.Node.Destroy());
        chilliReelSaving.Clear();
        chilliCount = 0;
    }

    /// <summary>Takes an interrupted respin up again: its next spin, its next chilli or what it has won.</summary>
    public void SetTitanexRecover()
    {
        TitanexBaseSet();
        if (Data.currentGameType == Gs.EnumGameType.GameWheel)
        {
            Data.vecWinFacePos = Data.extraInfo.TitanexAllWinTable;
        }

        SetTNXReelUI();
        var before = chilliReelSaving;
        chilliReelSaving = [.. Data.vecWinFacePos.Select(block => Grow(block, "normal"))];
        before.ForEach(chilli => chilli.Node.Destroy());
        foreach (var opened in Data.extraInfo.WheelsGames?.WheelGame ?? [])
        {
            chilliReelSaving[chilliCount++].ShowPrize(opened.PrizeType[0], opened.PrizeCoins[0]);
        }

        ShowRounds(Data.extraInfo.TitanexRemainRound);
        Screen.ShowTNXMsg(Data.titanexRemainingTimes > 0, true);
    }

    internal void ShowRounds(int left)
    {
        Data.titanexRemainingTimes = left;
        Screen.SetTNXRemaining(left);
    }

    protected override IStopTiming MakeLanding() => LandingOf(reelMgr);

    protected override void SpinOffered() => Sounds.BringIn(Music.Titanex);

    protected override void SpinTaken()
    {
        ShowRounds(Data.titanexRemainingTimes - 1);
        Screen.ShowTNXMsg(Data.titanexRemainingTimes > 0, true);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(Merge());
        if (Data.nextGameType == Kind)
        {
            ShowRounds(Data.extraInfo.TitanexRemainRound);
            Screen.ShowTNXMsg(true, true);
            yield break;
        }

        Screen.ShowTNXMsg(false, true);
        Sounds.Stop(Music.Titanex);
        Sounds.Play(Sound.TitanexEnd);
        yield return Wait.While(() => Sounds.Entry(Sound.TitanexEnd).Source.IsPlaying);
    }

    /// <summary>Chillis that fill a block of the server stay, the others make room for larger ones.</summary>
    private IEnumerator<Wait> Merge()
    {
        var before = chilliReelSaving;
        chilliReelSaving = [.. Data.vecWinFacePos.Select(block => before.Find(chilli => chilli.Fills(block)) ?? Grow(block, null))];
        G012_ChilliReelCtrl[] leaving = [.. before.Except(chilliReelSaving)];
        if (leaving.Length == 0)
        {
            yield return Seconds(MergeTime / 2);
            yield break;
        }

        Array.ForEach(leaving, chilli => chilli.Leave());
        Sounds.Play(Sound.TNXChilliCombine);
        yield return Seconds(MergeTime / 2);
        foreach (var chilli in chilliReelSaving.Except(before))
        {
            chilli.Enter("start");
        }

        yield return Seconds(MergeTime);
        Array.ForEach(leaving, chilli => chilli.Node.Destroy());
    }

    private void Lock(int cell)
    {
        var block = new Gs.WinScreenTable();
        block.Points.Add(new Gs.SymbolPoint { X = cell / G012_SlotMainGame.VisibleRows, Y = cell % G012_SlotMainGame.VisibleRows });
        chilliReelSaving.Add(Grow(block, "hint"));
        ShowFaces(cell, false);
    }

    private G012_ChilliReelCtrl Grow(Gs.WinScreenTable block, string? motion)
    {
        var chilli = new G012_ChilliReelCtrl(_chilliReelsParent, _stage, block);
        if (motion is not null)
        {
            chilli.Enter(motion);
        }

        return chilli;
    }

    /// <summary>Each cell lands on its chilli, or on anything else.</summary>
    private void SetResults(Gs.ReelScreenTable? screens)
    {
        for (int cell = 0; cell < CellCount; cell++)
        {
            var symbol = screens!.Screens[cell / G012_SlotMainGame.VisibleRows].Symbols[cell % G012_SlotMainGame.VisibleRows];
            ReelOf(cell).m_vecReelResultSymbol = new RepeatedField<Gs.ReelSymbol> { Filler(), symbol.Id < 0 ? Filler() : symbol };
        }
    }

    private Gs.ReelSymbol Filler() => new() { Id = World.Random.Range(FirstFiller, AfterFiller) };

    private void ShowFaces(int cell, bool isSeen) => ReelOf(cell).m_vecReelFace.ForEach(face => face.Node.Active = isSeen);

    private ReelFace FaceOf(int cell) => ReelOf(cell).m_vecReelFace[Result];

    private Reel ReelOf(int cell) => reelMgr.vecReelGroup[cell / G012_SlotMainGame.VisibleRows].vecReel[cell % G012_SlotMainGame.VisibleRows];

    private IEnumerable<Reel> AllCells() => Enumerable.Range(0, CellCount).Select(ReelOf);
}
