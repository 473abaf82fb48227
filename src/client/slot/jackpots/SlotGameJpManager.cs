namespace Kavora.Client;

/// <summary>
/// Jackpot bars whose amounts creep upward for ever: from the base value to a gate, to a target, and again. What is shown is made here;
/// what is paid comes from the server.
/// </summary>
public class SlotGameJpManager(Node node) : Component(node)
{
    public List<GameData.GAME_JP_RUN_DATA> list_jp_base = [];

    public List<NumberAnimation_GameJp_UGUI> list_JpNumAni = [];

    /// <summary>What the bars show while they stand still.</summary>
    private decimal[] _standing = [];

    /// <summary>For the scripts, which cannot make one.</summary>
    public static decimal[] CreateDecimalArray(int length) => new decimal[length];

    /// <summary>Draws new targets and starts every jackpot at its base value.</summary>
    public virtual void SetJpBase(decimal bet)
    {
        list_jp_base = GameData.Instance.CalculateGameJPRunData();
        SetCurrentBet(bet);
        for (int i = 0; i < list_JpNumAni.Count; i++)
        {
            SetJpNumByType(i);
        }

        Enabled = true;
    }

    public virtual void SetCurrentBet(decimal bet)
    {
        foreach (var display in list_JpNumAni)
        {
            display.decCurrentBet = bet;
        }
    }

    public virtual void RecoverPreviousBet(decimal previousBet) => SetCurrentBet(previousBet);

    /// <summary>Starts one jackpot anew, after it was won.</summary>
    public virtual void SetJpNumByType(int type)
    {
        var run = list_jp_base[type];
        list_JpNumAni[type].SetNumber(run.startNum, run.gateNum, run.firstStageTime, bEnabled: true, () => Climb(type), loop: true);
    }

    /// <summary>Shows these prizes and stands still until it is switched on again; then they go on growing from there.</summary>
    public void StandAt(IReadOnlyList<string> prizes)
    {
        Enabled = false;
        _standing = [.. prizes.Take(list_JpNumAni.Count).Select(ServerNumber.Decimal)];
        foreach (var (type, prize) in _standing.Index())
        {
            list_JpNumAni[type].m_txtNum.Set(prize);
            CatchUp(type, prize);
        }
    }

    /// <summary>A standing bar never shows more than is paid: a jackpot that is won twice has not grown for the second time.</summary>
    public void ComeDownTo(int type, decimal prize)
    {
        if (!Enabled && prize > 0 && prize < _standing.ElementAtOrDefault(type))
        {
            list_JpNumAni[type].m_txtNum.Set(_standing[type] = prize);
        }
    }

    /// <summary>A locked jackpot pays its base, and its bar shows no more.</summary>
    public void KeepAtBase(int type, bool isKept) => list_JpNumAni[type].KeptAt = isKept ? list_jp_base[type].startNum : null;

    /// <summary>One bar stands on what it pays until it is started anew; the others go on.</summary>
    public void StandOn(int type, decimal prize) => list_JpNumAni[type].StandOn(prize);

    /// <summary>Which bar bears a jackpot's name; below zero when none does.</summary>
    public int TypeOf(JackpotLevel level) => list_JpNumAni.FindIndex(bar => bar.Node.Parent?.Name == JackpotKit.NameOf(level));

    public virtual void SetAllJackpotAndStopRolling(decimal[] jpList)
    {
    }

    public void Run() => SetCurrentBet(GameData.Instance.GetGameSlotDataManager().selectButtonBet);

    /// <summary>Nothing rolls before the first <see cref="SetJpBase"/>, which may come earlier than the first frame.</summary>
    protected override void OnFirstFrame() => Enabled = list_jp_base.Count > 0;

    protected override void OnFrame()
    {
        foreach (var display in list_JpNumAni)
        {
            display.GameJp_Update();
        }
    }

    /// <summary>The climb is never behind what the bar has shown, so that no jackpot shrinks without being won.</summary>
    private void CatchUp(int type, decimal prize)
    {
        var bar = list_JpNumAni[type];
        if (bar.KeptAt is not null || bar.decCurrentBet == 0 || type >= list_jp_base.Count)
        {
            return;
        }

        decimal reached = prize / bar.decCurrentBet;
        if (reached > list_jp_base[type].targetNum)
        {
            return;
        }

        if (reached > list_jp_base[type].gateNum && reached > bar.m_decNowNum)
        {
            Climb(type);
        }

        bar.RiseTo(reached);
    }

    private void Climb(int type)
    {
        var run = list_jp_base[type];
        list_JpNumAni[type].SetNumber(run.gateNum, run.targetNum, run.secondStageTime, bEnabled: true, () => SetJpNumByType(type), loop: true);
    }
}
