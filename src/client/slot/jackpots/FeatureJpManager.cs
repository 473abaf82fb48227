namespace Kavora.Client;

/// <summary>The jackpots of a feature; all numbers share the size of the last one.</summary>
public class FeatureJpManager(Node node) : ClimbingJackpots(node)
{
    /// <summary>Kept for the scripts.</summary>
    public BarBottomGame? barBottomGame;
    public ISlotGameData? slotGameData;
    public decimal decBetCoins;

    public void SetBottomBarAndGameData(BarBottomGame barBottom, ISlotGameData gamedata)
    {
        barBottomGame = barBottom;
        slotGameData = gamedata;
    }

    /// <summary>The first stage is over.</summary>
    public void JpCbFirst(int type) => ClimbOn(type);

    /// <summary>The second stage is over.</summary>
    public void JpCbSecond(int type) => SetJpNumByType(type);

    protected override List<GameData.GAME_JP_RUN_DATA> DrawTargets() => GameData.Instance.CalculateGameRapidJPRunData();

    protected override void OnFrame()
    {
        if (list_JpNumAni.Count == 0)
        {
            return;
        }

        float size = list_JpNumAni[^1].m_txtNum.Look.Size;
        base.OnFrame();
        foreach (var display in list_JpNumAni)
        {
            display.m_txtNum.Look = display.m_txtNum.Look with { Size = size };
        }
    }
}
