/*
 * Runs the respin on the main reels by lending them other reel data and a tape of honey and
 * blanks. Intro or the recovery calls PutUp, which switches view, tape and data; each spin then
 * shows its new honey on the reels, and the pick game holds the honey already won. PayOut gives
 * the reels their base data back and HandBack starts the pick game. The rounds left come from the
 * game data, not from a count kept here.
 */
using static Kavora.Games.G042.G042_GameData;
using Music = Kavora.Games.G042.G042_SoundSystem.Music;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The respin: the main reels turn with honey and blanks alone, and honey stays on its cell. The pick game follows it.</summary>
public sealed class G042_Voltaris : SpinCycle
{
    /// <summary>
    /// Both the count shown at the start and the mark by which ShowResult knows that the rounds
    /// were given back.
    /// </summary>
    private const int FirstRounds = 3;

    /// <summary>What the reels turn by outside the respin.</summary>
    private ReelData? _baseReels;

    protected override G042_GameManager Hub { get; }

    internal G042_Voltaris(Node node, G042_GameManager hub, ReelsView view) : base(node)
    {
        Hub = hub;
        var twiceAsFast = ReelPace.Normal with { Loop = 2 * ReelPace.Normal.Loop };
        // Same pictures, face height and stop position as the base reels; only the pace differs,
        // so swapping the data does not move the faces.
        hub.voltarisReelData = ReelBuilder.Fill(new ReelData(node), view.Symbols.Pictures, view.FaceHeight, view.StopPosition, twiceAsFast);
    }

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameVoltaris;

    private G042_PanelManager Panels => Hub.panelManager;

    private G042_SoundSystem Sounds => Hub.soundSystem;

    private Text_ReelMgr Reels => Hub.reelMgr;

    private int RoundsLeft => Hub.gameData.extraInfo.VoltarisRemainRound;

    public void VoltarisRecover() => Run(WaitVoltarisRecover());

    /// <summary>
    /// Cells the pick game already holds are left out, so the reels bring only honey that is new in
    /// this spin.
    /// </summary>
    public void SetResponseResult(Gs.APISpinResponse result) =>
        Reels.SetResults(Strips(result.CurrReelScreenScoreTable, HoneyCells(result.CurrReelScreenScoreTable).Except(Hub.repeatGame.Filled)));

    /// <summary>The reels show nothing but blanks; honey stands over them.</summary>
    public void ShowBlanks(Gs.ReelScreenTable? board) => Reels.SetFaces(Strips(board, []));

    /// <summary>
    /// The step is sent before the board asks, so the reply can arrive while the player reads. It
    /// is awaited before PutUp, which draws the board from the game data.
    /// </summary>
    protected override IEnumerator<Wait> Intro()
    {
        Link.SendStep();
        yield return Wait.For(Panels.VoltarisStart.Ask(FirstRounds));
        yield return Reply();
        yield return Wait.For(Hub.Stage.PassageTo(SlotStage.Respin).Play(() =>
        {
            PutUp();
            // Replaces the count that PutUp has just shown.
            Panels.SetVTXRound(FirstRounds);
        }));
    }

    /// <summary>
    /// Needs a PutUp before it, since that is where the base reel data is remembered.
    /// </summary>
    protected override IEnumerator<Wait> PayOut()
    {
        SetReelData(_baseReels!);
        yield return .5f;
        Panels.SetVTXRound_Fade(false);
        yield return 1.2f;
    }

    protected override void HandBack() => Hub.repeatGame.Begin();

    protected override IStopTiming MakeStopTiming() => Loop.StopTimingOf(Reels);

    protected override void SpinOffered() => Sounds.KeepPlaying(Music.G042_BGM_HoneycombRespin);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        // The round is taken off the display before the result is in: with 3 left it shows 2, and
        // ShowResult then puts up the true count.
        Panels.SetVTXRound(RoundsLeft - 1);
    }

    /// <summary>New honey has given all rounds back.</summary>
    protected override IEnumerator<Wait> ShowResult()
    {
        Panels.SetVTXRound(RoundsLeft);
        // A spin uses up a round, so a full count after it means that new honey has reset it.
        // Otherwise there is nothing to celebrate.
        if (RoundsLeft != FirstRounds)
        {
            yield break;
        }

        Panels.ShowAddRound();
        yield return .8f;
        Panels.ShowDarkBG_VTX();
        yield return .6f;
        SetReelHoneyAndJpFx();
        yield return .8f;
        Panels.HideDarkBG_VTX();
        yield return .32f;
    }

    /// <summary>Columns for the reels, hidden faces included, with honey on these cells of a board.</summary>
    private static Gs.ReelScreenTable Strips(Gs.ReelScreenTable? board, IEnumerable<int> honey)
    {
        // Two hidden faces above and two below three visible rows make columns of 7.
        const int Above = 2;
        const int Rows = G042_SlotMainGame.VisibleRows;
        var strips = new Gs.ReelScreenTable();
        // One column for each screen of the board; a null board gives none, which suits only an
        // empty list of cells.
        strips.Screens.Add((board?.Screens ?? [])
            .Select(_ => new Gs.ReelScreen { Symbols = { Enumerable.Range(0, Rows + 2 * Above).Select(_ => new Gs.ReelSymbol()) } }));
        foreach (int cell in honey)
        {
            // Cells are numbered down each reel in turn: cell 7 is reel 2, row 1, and so lands at
            // index 3 of its column.
            strips.Screens[cell / Rows].Symbols[Above + cell % Rows].Id = Honey;
        }

        return strips;
    }

    /// <summary>A board that the player has not seen yet is asked for first.</summary>
    private IEnumerator<Wait> WaitVoltarisRecover()
    {
        // PutUp draws the current board, so when the game data still belongs to another game the
        // respin's board is fetched first.
        if (Data.currentGameType != GameType)
        {
            yield return Send();
        }

        PutUp();
        Begin(Phase.Play);
    }

    private void PutUp()
    {
        Hub.bInVoltaris = true;
        Panels.ChangeView(G042_PanelManager.View.Respin);
        Panels.SetVTXRound(RoundsLeft);
        Hub.winSymbolSystemBase.WinSymbolInit();
        Loop.TakeReels(Reels);
        // The first tape serves all reels, with everything but honey turned into blanks. Without a
        // tape the reels keep the ones they have.
        if (Data.nextReelTapeTable is { Tapes: [var first, ..] })
        {
            var tape = new Gs.ReelTape { Symbols = { first.Symbols.Select(symbol => new Gs.ReelSymbol { Id = symbol.Id == Honey ? Honey : Blank }) } };
            Reels.SetTapes(new Gs.ReelTapeTable { Tapes = { Enumerable.Repeat(tape, Reels.Count) } });
        }

        // Remembered once, on the first respin, and used again by later ones.
        _baseReels ??= Hub.reelData;
        SetReelData(Hub.voltarisReelData);
        SetReelHoneyAndJpFx();
    }

    private void SetReelData(ReelData data) => Hub.reelMgr.m_vecReel.ForEach(reel => reel.m_reelData = data);

    private void SetReelHoneyAndJpFx()
    {
        ShowBlanks(Data.currentScreenScoreTable);
        // The sound plays only when ShowHoney returns true.
        if (Hub.repeatGame.ShowHoney(HoneyCells(Data.currentScreenScoreTable)))
        {
            Sounds.Play(Sound.G042_G034_SE_JPGauge_Add);
        }
    }
}
