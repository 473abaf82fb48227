using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The meter that shells fill.</summary>
public sealed class G007_CoinMeterBar(Node on, SlotStage stage, G007_GameManager hub)
    : ExplainedMeter(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem), "g007_meter")
{
    private const float CoinsFly = 1.5f;

    /// <summary>The shells fly off; the meter moves when all have arrived.</summary>
    public bool ShowMeterBarMove()
    {
        bool isAny = hub.winSymbolAniSystem.ShowFreeCoinCollectAni();
        if (isAny)
        {
            hub.Delay(CoinsFly, Advance);
        }

        return isAny;
    }

    private static MeterStyle StyleOf(G007_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(SE.G007_SE_MeterOFF), sounds.Entry(SE.G007_SE_MeterON)) { IsHeardAtEntry = true },
        Fills: null,
        Full: null)
    {
        Flight = sounds.Entry(SE.G007_SE_SPSymbolFly),
        GatherTime = 0,
        Collects = "pearl",
    };
}
