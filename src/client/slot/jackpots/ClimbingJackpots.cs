namespace Kavora.Client;

/// <summary>
/// Jackpot bars whose amounts creep upward for ever: from the base value to a gate, to a target, and again after some 100 minutes. What is shown is
/// made here; what is paid comes from the server, whose jackpots grow as fast, so that no bar shows more.
/// </summary>
public abstract class ClimbingJackpots(Node node) : Component(node)
{
    public List<GameData.GAME_JP_RUN_DATA> list_jp_base = [];

    public List<NumberAnimation_GameJp_UGUI> list_JpNumAni = [];

    /// <summary>Draws new targets and starts every jackpot at its base value.</summary>
    public virtual void SetJpBase(decimal bet)
    {
        list_jp_base = DrawTargets();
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

    /// <summary>Starts one jackpot anew, after it was won.</summary>
    public virtual void SetJpNumByType(int type)
    {
        var run = list_jp_base[type];
        list_JpNumAni[type].SetNumber(run.startNum, run.gateNum, run.firstStageTime, bEnabled: true, () => ClimbOn(type), loop: true);
    }

    /// <summary>Lets one bar stand on what it pays until it is started anew; the others go on.</summary>
    public void StandOn(int type, decimal prize) => list_JpNumAni[type].StandOn(prize);

    protected abstract List<GameData.GAME_JP_RUN_DATA> DrawTargets();

    /// <summary>Lets a bar climb from the gate to the target, and then start anew.</summary>
    protected void ClimbOn(int type)
    {
        var run = list_jp_base[type];
        list_JpNumAni[type].SetNumber(run.gateNum, run.targetNum, run.secondStageTime, bEnabled: true, () => SetJpNumByType(type), loop: true);
    }

    /// <summary>Nothing rolls before the first <see cref="SetJpBase"/>, which may come earlier than the first frame.</summary>
    protected override void OnFirstFrame() => Enabled = list_jp_base.Count > 0;

    protected override void OnFrame()
    {
        foreach (var display in list_JpNumAni)
        {
            display.GameJp_Update();
        }
    }
}
