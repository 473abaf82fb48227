/*
 * Leads the feature from the start panel, or from a restored record, through the machines to the
 * collect panel. Intro and Restore both choose a machine through TakeSpins and open the hall with
 * ShowHall; Play then runs its spins and moves on while the server names the classic game as next.
 * The field currentGame decides which machine, bar and reels the other methods act on, so it must
 * be set before they are called.
 */
using System.Numerics;

namespace Kavora.Games.G003;

/// <summary>Plays the classic machines that have won spins one after another, and collects their total.</summary>
public sealed partial class G003_RetrogemGame : SlotFeature
{
    private const float AfterBreak = 2;
    private const float AfterCollect = 1;

    /// <summary>From the change of the scene until the game goes on.</summary>
    private const float AfterChange = 2;

    private const float PullTime = .23f;

    [Scene] public G003_ClassicTopBarManager classicTopMgr = null!;

    /// <summary>The machine in play.</summary>
    public int currentGame;

    private readonly G003_GameManager _hub;
    private readonly G003_SlotClassicGame[] _slotClassicGames;
    /// <summary>
    /// Intro sets 0 and Restore 2 seconds, so that a restored scene can be seen before its reels
    /// turn.
    /// </summary>
    private float _beforeFirstSpin;
    private bool _isFinished;

    protected override G003_GameData Data => _hub.gameData;

    private Gs.Retrogem Record => Data.retrogem;

    private SceneCover Passage => _hub.Stage.PassageTo(SlotStage.ClassicMachine);

    private G003_SlotClassicGame Machine => _slotClassicGames[currentGame];

    private IEnumerable<int> remainDiamondGames => MachinesFrom(currentGame + 1);

    /// <summary>Takes the spins that were won.</summary>
    public void CheckDiamondGameData() => TakeSpins(MachinesFrom(0).First());

    public void SetResponseResult(Gs.APISpinResponse reply) => Machine.classicSlots.reelMgr.SetResults(reply.CurrReelScreenInitTable);

    /// <summary>The machine in play has used its spins, and the next one slides in.</summary>
    public Wait CheckNextDiamondData()
    {
        // The bar and the board of the old machine must leave before currentGame changes, since
        // both are found by it.
        classicTopMgr.EndToMoveUp(currentGame);
        Machine.diamondGameMoveScale.MoveOut();
        // First throws when no later machine has spins, so this may be called only while one
        // remains.
        currentGame = remainDiamondGames.First();
        Machine.Init();
        Machine.ClassicInit();
        BounceBar();
        return Machine.diamondGameMoveScale.MoveIn();
    }

    /// <summary>Wide, the mole hangs on a great arm.</summary>
    internal void PullArm()
    {
        if (_hub.Stage.Piece("prop-arm") is { } arm && _hub.Stage.Piece("host") is { } mole)
        {
            var lever = arm.Children[0];
            lever.Pivot = new Vector2(.5f, 1);
            // Down in .23 seconds and back in .46; the mole moves in the same time.
            World.Tweens.Stretch(lever, new Vector2(1, .8f), PullTime).Eased(Ease.In).OnComplete(
                () => World.Tweens.Stretch(lever, Vector2.One, 2 * PullTime).Eased(Ease.OutBack));
            World.Tweens.Shift(mole, new Vector2(0, -70), PullTime).Eased(Ease.In).OnComplete(
                () => World.Tweens.Shift(mole, Vector2.Zero, 2 * PullTime).Eased(Ease.OutBack));
        }
    }

    protected override void OnFirstFrame() => Show(false);

    protected override IEnumerator<Wait> Intro()
    {
        CheckDiamondGameData();
        yield return Wait.For(_hub.panelManager.ShowPanel(G003_PanelManager.TYPE.RETROGEM_START, Record.SpinNums.Sum()));
        var passage = Passage;
        // Done before the cover is shown, because the tables round the shut gate are among those
        // it fills.
        Machine.ShowPays();
        yield return Wait.For(Pass(passage, () =>
        {
            ShowHall(0);
            UpdateMoveAllBoard();
        }));
        _beforeFirstSpin = 0;
    }

    /// <summary>Goes on without the start panel, on the next machine if the last one has used its spins.</summary>
    protected override void Restore()
    {
        // 5 of 5 spins means used up, so the next machine starts at 0; 3 of 5 stays and goes on
        // from 3. A MaxRound of 0 does not count as used up, and a total that still waits to be
        // collected keeps the last machine.
        bool isUsedUp = Record.MaxRound != 0 && Record.CurrRound == Record.MaxRound && !G003_SlotMainGame.Instance.bHaveRetrogemCollect;
        int played = isUsedUp ? 0 : (int)Record.CurrRound;
        TakeSpins(MachinesFrom(Record.DiamondType + (isUsedUp ? 1 : 0)).First());
        ShowHall(played);
        // Must follow ShowHall, which fills the reels with random faces and would overwrite the
        // restored ones.
        Machine.ClassicRecover();
        classicTopMgr.Recover(currentGame, played, Record.SpinNums);
        _beforeFirstSpin = AfterBreak;
    }

    protected override IEnumerator<Wait> Play()
    {
        yield return _beforeFirstSpin;
        yield return Wait.For(Machine.classicSlots.Spins());
        var lamps = _hub.Stage.Piece("lights")!;
        while (Data.nextGameType == Gs.EnumGameType.GameClassic)
        {
            // Wide, the lamps of the place lie on the frame of a machine that stands.
            lamps.Visible = false;
            yield return CheckNextDiamondData();
            lamps.Visible = true;
            yield return Wait.For(Machine.classicSlots.Spins());
        }

        _isFinished = true;
    }

    protected override IEnumerator<Wait> Collect()
    {
        // Once Play has run to its end the record's total is shown; otherwise the amount comes
        // from the round's collect data.
        decimal win = _isFinished ? ServerNumber.Decimal(Record.TotalWin) : Data.decCollectGameWin;
        yield return Wait.For(_hub.panelManager.ShowPanel(G003_PanelManager.TYPE.RETROGEM_COLLECT, win));
        yield return AfterCollect;
        classicTopMgr.EndToMoveUp(currentGame);
        yield return Wait.For(Pass(Passage, LeaveHall));
        // TakeSpins froze the jackpots at the record's amounts; they are enabled again only after
        // the hall is left.
        _hub.gameJpManager!.Enabled = true;
    }

    /// <summary>
    /// The change runs between the cover's showing and its clearing, so the swap of scenes is not
    /// seen.
    /// </summary>
    private static IEnumerator<Wait> Pass(SceneCover passage, Action change)
    {
        yield return passage.Show();
        change();
        yield return AfterChange;
        yield return Wait.For(passage.Clears());
    }

    private void Show(bool isSeen) => _reels.Visible = !(_machines.Active = _pays.Active = isSeen);

    /// <summary>
    /// Skips machines without spins: for spins 0, 3, 0, 5, 2 and first 2 it gives 3 and 4. It is
    /// evaluated anew at each use, so it follows the current record.
    /// </summary>
    private IEnumerable<int> MachinesFrom(int first) => Enumerable.Range(0, Record.SpinNums.Count).Where(game => game >= first && Record.SpinNums[game] > 0);

    private void TakeSpins(int machine)
    {
        (currentGame, _isFinished) = (machine, false);
        Machine.Init();
        _hub.gameJpManager!.Freeze(Record.Jp);
    }

    private void ShowHall(int played)
    {
        _hub.winSymbolAniSystem.WinSymbolInit();
        Show(true);
        _hub.Stage.GoTo(SlotStage.ClassicMachine);
        // All boards are hidden first; ClassicInit then makes the one in play active again.
        Array.ForEach(_slotClassicGames, machine => machine.diamondGameMoveScale.Hide());
        Machine.ClassicInit(played);
    }

    private void UpdateMoveAllBoard()
    {
        BounceBar();
        foreach (int game in remainDiamondGames)
        {
            // With no callback these bars bounce but keep their text.
            classicTopMgr.UpdateMove(game, null);
        }
    }

    /// <summary>
    /// The text changes while the bar is out of sight. ClassicInit must have run before, as it sets
    /// max_round.
    /// </summary>
    private void BounceBar() => classicTopMgr.UpdateMove(currentGame, () => classicTopMgr.ShowPlaySpin(currentGame, 0, Machine.classicSlots.max_round));

    private void LeaveHall()
    {
        Show(false);
        _hub.soundSys.Stop(G003_SoundSystem.Sound.ClassicSlot_LSE_WinningsLow);
        Game.LeaveHouse();
    }
}
