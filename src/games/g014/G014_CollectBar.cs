using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>The meter that trains fill.</summary>
public sealed class G014_CollectBar(Node on, SlotStage stage, G014_GameManager hub)
    : RoadMeter(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem))
{
    /// <summary>No trains fly to the meter while it is locked, whatever the server has counted.</summary>
    public override IEnumerator<Wait>? BeforeWins() => bCoinHintIsShow ? null : base.BeforeWins();

    private static MeterStyle StyleOf(G014_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(Sound.G014_SE_MeterOFF), sounds.Entry(Sound.G014_SE_MeterON))
        {
            Change = LockChange.TurnsRound,
        },
        sounds.Entry(Sound.G014_SE_C2Collect),
        sounds.Entry(Sound.G014_SE_MeterFull))
    {
        Flight = sounds.Entry(Sound.G014_SE_C2Flying),
        GatherTime = 1.2f,
    };
}
