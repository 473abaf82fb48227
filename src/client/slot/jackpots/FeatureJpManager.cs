namespace Kavora.Client;

/// <summary>The jackpots of a feature; all numbers share the size of the last one.</summary>
public partial class FeatureJpManager(Node node) : ClimbingJackpots(node)
{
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
