using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>The meter that trains fill.</summary>
public sealed class G014_CollectBar(Node screen, SlotTheme theme, G014_GameManager hub)
    : RoadMeter(screen, theme, hub, G014_GameManager.Rows, G014_GameManager.MapPoints)
{
    private readonly G014_SoundSystem _sounds = hub.soundSystem;

    protected override AudioSourceCtrl LockSound => _sounds.Entry(Sound.G014_SE_MeterOFF);

    protected override AudioSourceCtrl UnlockSound => _sounds.Entry(Sound.G014_SE_MeterON);

    protected override AudioSourceCtrl FillSound => _sounds.Entry(Sound.G014_SE_C2Collect);

    protected override AudioSourceCtrl FullSound => _sounds.Entry(Sound.G014_SE_MeterFull);
}
