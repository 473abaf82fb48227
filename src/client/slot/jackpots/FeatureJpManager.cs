namespace Kavora.Client;

/// <summary>The same endless climb for the jackpots of a feature; all numbers share the size of the last one.</summary>
public class FeatureJpManager(Node node) : Component(node)
{
    public List<GameData.GAME_JP_RUN_DATA> list_jp_base = [];

    public List<NumberAnimation_GameJp_UGUI> list_JpNumAni = [];

    /// <summary>Kept for the scripts.</summary>
    public BarBottomGame? barBottomGame;
    public ISlotGameData? slotGameData;
    public decimal decBetCoins;

    public void SetJpBase(decimal dec)
    {
        list_jp_base = GameData.Instance.CalculateGameRapidJPRunData();
        SetCurrentBet(dec);
        for (int i = 0; i < list_JpNumAni.Count; i++)
        {
            SetJpNumByType(i);
        }

        Enabled = true;
    }

    public void SetCurrentBet(decimal dec)
    {
        foreach (var display in list_JpNumAni)
        {
            display.decCurrentBet = dec;
        }
    }

    public void SetJpNumByType(int type)
    {
        var run = list_jp_base[type];
        list_JpNumAni[type].SetNumber(run.startNum, run.gateNum, run.firstStageTime, bEnabled: true, () => JpCbFirst(type), loop: true);
    }

    /// <summary>One jackpot stands on what it pays until it is started anew.</summary>
    public void StandOn(int type, decimal prize) => list_JpNumAni[type].StandOn(prize);

    public void SetBottomBarAndGameData(BarBottomGame barBottom, ISlotGameData gamedata)
    {
        barBottomGame = barBottom;
        slotGameData = gamedata;
    }

    /// <summary>The first stage is over.</summary>
    public void JpCbFirst(int type)
    {
        var run = list_jp_base[type];
        list_JpNumAni[type].SetNumber(run.gateNum, run.targetNum, run.secondStageTime, bEnabled: true, () => JpCbSecond(type), loop: true);
    }

    /// <summary>The second stage is over.</summary>
    public void JpCbSecond(int type) => SetJpNumByType(type);

    protected override void OnFirstFrame() => Enabled = list_jp_base.Count > 0;

    protected override void OnFrame()
    {
        if (list_JpNumAni.Count == 0)
        {
            return;
        }

        float size = list_JpNumAni[^1].m_txtNum.Look.Size;
        foreach (var display in list_JpNumAni)
        {
            display.GameJp_Update();
            display.m_txtNum.Look = display.m_txtNum.Look with { Size = size };
        }
    }
}
