using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>The railway line: signals with the classic machine, and buildings with the super game.</summary>
public sealed class G014_MapManager(Node screen, SlotTheme theme, G014_GameManager hub, G014_SlotMainGame game)
    : RoadMap(screen, theme, hub, game, G014_GameManager.Rows)
{
    private readonly G014_SoundSystem _sounds = hub.soundSystem;

    protected override AudioSourceCtrl SlideSound => _sounds.Entry(Sound.G014_SE_MapOpen);

    protected override AudioSourceCtrl WalkSound => _sounds.Entry(Sound.G014_SE_MapMove);

    protected override AudioSourceCtrl ArrivalSound => _sounds.Entry(Sound.G014_SE_MapFeaturePoint);
}
