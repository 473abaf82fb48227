using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>The meter that blue balls fill.</summary>
public sealed class G022_CollectBar(Node screen, SlotTheme theme, G022_GameManager hub) : RoadMeter(screen, theme, hub, G022_GameManager.Rows, G022_MapManager.Pictures)
{
    protected override AudioSourceCtrl LockSound => hub.soundSystem.Entry(Sound.G022_G007_SE_MeterOFF);

    protected override AudioSourceCtrl UnlockSound => hub.soundSystem.Entry(Sound.G022_G007_SE_MeterON);

    protected override AudioSourceCtrl FillSound => hub.soundSystem.Entry(Sound.G022_SE_C1IntoMeter);

    protected override AudioSourceCtrl FullSound => hub.soundSystem.Entry(Sound.G022_SE_MeterFull);
}
