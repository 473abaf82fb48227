using static Kavora.Client.SlotStateBase;
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>Plays the classic machines that have won spins one after another, and collects their total.</summary>
public sealed partial class G003_RetrogemGame : Component
{
    private const float BeforeFirstSpin = 2;
    private const int JackpotLine = 7;

    [Scene] public G003_ClassicTopBarManager classicTopMgr = null!;

    /// <summary>The machine in play.</summary>
    public int currentGame;

    private readonly G003_GameManager _hub;
    private readonly G003_ClassicSlots[] slotClassicGames;
    private bool _isFinished;

    private static G003_SlotMainGame Game => G003_SlotMainGame.Instance;

    private G003_GameData Data => _hub.gameData;

    private Gs.Retrogem Record => Data.extraInfo.Retrogame;

    private G003_ClassicSlots Machine => slotClassicGames[currentGame];

    private IEnumerable<int> remainDiamondGames => Enumerable.Range(0, Record.SpinNums.Count).Where(game => game > currentGame && Record.SpinNums[game] > 0);

    /// <summary>Takes the special states and the spins that were won.</summary>
    public void CheckDiamondGameData()
    {
        _isFinished = false;
        currentGame = Record.DiamondType;
        Game.slotStateBase.SetSpecialCB(new SpecialSteps(this)
        {
            Opening = WaitClassicSlotsStart,
            IsOver = () => _isFinished,
            Collecting = () => _hub.panelManager.ShowPanel(G003_PanelManager.TYPE.RETROGEM_COLLECT, Data.decCollectGameWin),
            Leaving = () => Run(WaitClassicFinish()),
        });
        _hub.gameJpManager!.StandAt(Record.Jp);
    }

    /// <summary>Goes on without the start panel, on the next machine if the last one has used its spins.</summary>
    public void Recover()
    {
        CheckDiamondGameData();
        int played = (int)Record.CurrRound;
        if (played == Record.MaxRound && !Game.bHaveRetrogemCollect)
        {
            (currentGame, played) = (remainDiamondGames.First(), 0);
        }

        foreach (int game in remainDiamondGames.Prepend(currentGame))
        {
            classicTopMgr.ShowSpinPanel(game, Record.SpinNums[game]);
        }

        ShowHall(played);
        classicTopMgr.ShowPlaySpin(currentGame, played, Machine.max_round);
        if (played > 0)
        {
            Machine.reelMgr.SetFaces(Data.currentScreenInitTable);
        }

        _hub.barBottomGame.SetWinImmediately(Data.decTotalWinNum + ServerNumber.Decimal(Record.TotalWin));
        Game.slotStateBase.m_slotState = SlotGameState.WaitSpecialFinish;
        _isFinished = Game.bHaveRetrogemCollect;
        if (!_isFinished)
        {
            Machine.Begin(BeforeFirstSpin);
        }
    }

    public void SetResponseResult(Gs.APISpinResponse reply) => Machine.reelMgr.SetResults(reply.CurrReelScreenInitTable);

    /// <summary>The machine in play has used its spins: the next one slides in, or the total is offered.</summary>
    public void CheckNextDiamondData()
    {
        _isFinished = Data.nextGameType != Gs.EnumGameType.GameClassic;
        if (_isFinished)
        {
            return;
        }

        classicTopMgr.EndToMoveUp(currentGame);
        Machine.MoveOut();
        currentGame = remainDiamondGames.First();
        _hub.soundSys.Play(Sound.ClassicSlot_SE_Collect);
        PutUp(0);
        BounceBar();
        Machine.MoveIn();
    }

    protected override void OnFirstFrame() => _hall.Active = false;

    private IEnumerator<Wait> WaitClassicSlotsStart()
    {
        yield return Wait.For(_hub.panelManager.ShowPanel(G003_PanelManager.TYPE.RETROGEM_START, Record.SpinNums.Sum()));
        yield return Wait.For(_hub.backgroundMgr.EffectTransClassic(() => ShowHall(0)));
        BounceBar();
        foreach (int game in remainDiamondGames)
        {
            classicTopMgr.UpdateMove(game, null);
        }

        Machine.Begin(0);
    }

    private void ShowHall(int played)
    {
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hall.Active = true;
        Array.ForEach(slotClassicGames, machine => machine.Hide());
        PutUp(played);
    }

    private void PutUp(int played)
    {
        Machine.ClassicInit(played, Record.SpinNums[currentGame]);
        _hub.barBottomGame.SetFreePanelOpen(played, Machine.max_round, _hub.FeatureBet);
        for (int i = 0; i < textRewards.Count; i++)
        {
            bool isJackpot = i == JackpotLine && _hub.topJpMgr.IsUnlocked(currentGame);
            textRewards[i].Text = isJackpot ? Wording.Of("slot_jackpot") : ClassicSlots.CheckNumberShow(ServerNumber.Decimal(Record.PayTable[i]));
        }

        PayTable.Sort([.. Record.PayTable.Select(ServerNumber.Decimal)]);
    }

    private void BounceBar() => classicTopMgr.UpdateMove(currentGame, () => classicTopMgr.ShowPlaySpin(currentGame, 0, Machine.max_round));

    private IEnumerator<Wait> WaitClassicFinish()
    {
        classicTopMgr.EndToMoveUp(currentGame);
        yield return Wait.For(_hub.backgroundMgr.EffectTransClassic(LeaveHall));
        _hub.gameJpManager!.Enabled = true;
        Game.ShowTotalWin();
    }

    private void LeaveHall()
    {
        _hall.Active = false;
        Game.SetBarBtnCB();
        if (_hub.bInFreeGame)
        {
            _hub.barBottomGame.SetFreePanelOpen(_hub.Rounds.CurrRound, _hub.Rounds.MaxRound, _hub.FeatureBet);
        }
        else
        {
            _hub.barBottomGame.SetFreePanelClose();
        }
    }
}
