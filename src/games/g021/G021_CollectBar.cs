using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The meter that pumpkins fill.</summary>
public sealed class G021_CollectBar(Node screen, SlotTheme theme, G021_GameManager hub)
    : RoadMeter(screen, theme, hub, G021_GameManager.Rows, G021_GameManager.MapPoints)
{
    private readonly G021_SoundSystem _sounds = hub.soundSystem;

    protected override AudioSourceCtrl LockSound => _sounds.Entry(Sound.G021_SE_Maplock);

    protected override AudioSourceCtrl UnlockSound => _sounds.Entry(Sound.G021_SE_MapUnlock);

    protected override AudioSourceCtrl FillSound => _sounds.Entry(Sound.G021_SE_C2Collect);

    protected override AudioSourceCtrl FullSound => _sounds.Entry(Sound.G021_SE_MeterFull);
}
