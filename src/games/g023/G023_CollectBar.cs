using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The meter that wilds fill.</summary>
public sealed class G023_CollectBar(Node screen, SlotTheme theme, G023_GameManager hub)
    : RoadMeter(screen, theme, hub, G023_WinSymbolSystem.Rows, G023_MapManager.Pictures)
{
    protected override AudioSourceCtrl LockSound => Entry(Sound.G023_SE_Maplock);

    protected override AudioSourceCtrl UnlockSound => Entry(Sound.G023_SE_MapUnlock);

    protected override AudioSourceCtrl FillSound => Entry(Sound.G023_SE_W1Collect);

    protected override AudioSourceCtrl FullSound => Entry(Sound.G023_SE_MeterFull);

    private AudioSourceCtrl Entry(Sound sound) => ((G023_GameManager)Hub).soundSystem.Entry(sound);
}
