using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>Plays the classic machines that have won spins one after another, and collects their total.</summary>
public sealed partial class G003_RetrogemGame : SlotFeature
{
    private const float AfterBreak = 2;
    private const int JackpotLine = 7;

    [Scene] public G003_ClassicTopBarManager classicTopMgr = null!;

    /// <summary>The machine in play.</summary>
    public int currentGame;

    private readonly G003_GameManager _hub;
    private readonly G003_ClassicSlots[] slotClassicGames;
    private float _beforeFirstSpin;
    private bool _isFinished;

    protected override G003_GameData Data => _hub.gameData;

    private Gs.Retrogem Record => Data.extraInfo.Retrogame;

    private G003_ClassicSlots Machine => slotClassicGames[currentGame];

    private IEnumerable<int> remainDiamondGames => Enumerable.Range(0, Record.SpinNums.Count).Where(game => game > currentGame && Record.SpinNums[game] > 0);

    /// <summary>Takes the spins that were won.</summary>
    public void CheckDiamondGameData()
    {
        _isFinished = false;
        currentGame = Record.DiamondType;
        _hub.gameJpManager!.StandAt(Record.Jp);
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

    protected override IEnumerator<Wait> Intro()
    {
        CheckDiamondGameData();
        yield return Wait.For(_hub.panelManager.ShowPanel(G003_PanelManager.TYPE.RETROGEM_START, Record.SpinNums.Sum()));
        yield return Wait.For(_hub.backgroundMgr.EffectTransClassic(() => ShowHall(0)));
        BounceBar();
        foreach (int game in remainDiamondGames)
        {
            classicTopMgr.UpdateMove(game, null);
        }

        _beforeFirstSpin = 0;
    }

    /// <summary>Goes on without the start panel, on the next machine if the last one has used its spins.</summary>
    protected override void Restore()
    {
        CheckDiamondGameData();
        int played = (int)Record.CurrRound;
        if (played == Record.MaxRound && Data.nextGameType == Gs.EnumGameType.GameClassic)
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

        Bar.SetWinImmediately(Data.decTotalWinNum + ServerNumber.Decimal(Record.TotalWin));
        _beforeFirstSpin = AfterBreak;
    }

    protected override IEnumerator<Wait> Play()
    {
        Machine.Begin(_beforeFirstSpin);
        yield return Wait.Until(() => _isFinished);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(_hub.panelManager.ShowPanel(G003_PanelManager.TYPE.RETROGEM_COLLECT, Data.decCollectGameWin));
        classicTopMgr.EndToMoveUp(currentGame);
        yield return Wait.For(_hub.backgroundMgr.EffectTransClassic(LeaveHall));
        _hub.gameJpManager!.Enabled = true;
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
        Bar.SetFreePanelOpen(played, Machine.max_round, _hub.FeatureBet);
        Bar.NameCount("slot_classic_spins");
        for (int i = 0; i < textRewards.Count; i++)
        {
            bool isJackpot = i == JackpotLine && _hub.topJpMgr.IsUnlocked(currentGame);
            textRewards[i].Text = isJackpot ? Wording.Of("slot_jackpot") : ClassicSlots.CheckNumberShow(ServerNumber.Decimal(Record.PayTable[i]));
        }

        PayTable.Sort([.. Record.PayTable.Select(ServerNumber.Decimal)]);
    }

    private void BounceBar() => classicTopMgr.UpdateMove(currentGame, () => classicTopMgr.ShowPlaySpin(currentGame, 0, Machine.max_round));

    private void LeaveHall()
    {
        _hall.Active = false;
        if (_hub.bInFreeGame)
        {
            Bar.SetFreePanelOpen(_hub.Rounds.CurrRound, _hub.Rounds.MaxRound, _hub.FeatureBet);
            Bar.NameCount(_hub.bHaveSuperFreeGame ? "g003_super" : "slot_free_games");
        }
        else
        {
            Bar.SetFreePanelClose();
        }
    }
}
