namespace Kavora.Client;

/// <summary>Jackpot bars whose digits are pictures. A new bet draws new targets and starts them anew.</summary>
public class SlotJackpotRollerManager(Node node) : SlotGameJpManager(node)
{
    public int gameId;

    public NumberRoller[] numberRollerList = [];

    private List<GameData.GAME_JP_RUN_DATA> _jpRunDataList = [];
    private decimal _currentBet;

    public void SetGameId(int newGameId) => gameId = newGameId;

    public override void SetJpBase(decimal bet) => SetCurrentBet(bet);

    public override void SetCurrentBet(decimal bet)
    {
        RecoverPreviousBet(bet);
        GameData.Instance.GetGameSlotDataManager().selectButtonBet = bet;
    }

    /// <summary>Shows the jackpots for the bet of an interrupted round, and leaves the selected bet alone.</summary>
    public override void RecoverPreviousBet(decimal previousBet)
    {
        _currentBet = previousBet;
        _jpRunDataList = GameData.Instance.CalculateGameJpRunDataWithGameId(gameId);
        for (int i = 0; i < numberRollerList.Length; i++)
        {
            SetJpNumByType(i);
        }
    }

    public override void SetJpNumByType(int type)
    {
        if (type < 0 || type >= numberRollerList.Length)
        {
            World.Log.Error($"[SlotJackpotRunnerManager] type exceeds slotJackpotRunnerList's range! type: {type}", this);
            return;
        }

        var run = _jpRunDataList[type];
        numberRollerList[type].StartRolling(
            [
                new NumberRollingPhase(run.startNum * _currentBet, run.gateNum * _currentBet, run.firstStageTime),
                new NumberRollingPhase(run.gateNum * _currentBet, run.targetNum * _currentBet, run.secondStageTime),
            ],
            true);
    }

    /// <summary>Shows these amounts as they are, without the bet.</summary>
    public override void SetAllJackpotAndStopRolling(decimal[] jpList)
    {
        for (int i = 0; i < numberRollerList.Length; i++)
        {
            numberRollerList[i].SetNumberAndStopRolling(jpList[i]);
        }
    }

    protected override void OnFirstFrame()
    {
    }

    protected override void OnFrame()
    {
    }
}
