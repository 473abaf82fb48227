using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The meter that wilds fill; each sends an ember.</summary>
public sealed class G023_CollectBar(Node on, SlotStage stage, G023_GameManager hub)
    : RoadMeter(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem))
{
    /// <summary>Only the wilds of paid spins fill it.</summary>
    public override IEnumerator<Wait>? BeforeWins() => Hub.bInFreeGame ? null : base.BeforeWins();

    protected override void ShowCoinHint(bool bImmediately)
    {
        base.ShowCoinHint(bImmediately);
        World.Log.Info("ShowCoinHint");
    }

    protected override void HideCoinHint(bool bImmediately)
    {
        base.HideCoinHint(bImmediately);
        World.Log.Info("HideCoinHint");
    }

    private static MeterStyle StyleOf(G023_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(Sound.G023_SE_Maplock), sounds.Entry(Sound.G023_SE_MapUnlock)) { TurnsQuietly = true },
        sounds.Entry(Sound.G023_SE_W1Collect),
        sounds.Entry(Sound.G023_SE_MeterFull))
    {
        GatherTime = .3f,
        Collects = "classic-12-flame-red",
    };
}
