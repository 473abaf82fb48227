using Sound = Kavora.Games.G021.G021_SoundSystem.Sound;

namespace Kavora.Games.G021;

/// <summary>The road to the ball: stones with the wheel, and houses with super free games.</summary>
public sealed class G021_MapManager(Node screen, SlotTheme theme, G021_GameManager hub, G021_SlotMainGame game)
    : RoadMap(screen, theme, hub, game, G021_GameManager.Rows)
{
    private readonly G021_SoundSystem _sounds = hub.soundSystem;

    protected override AudioSourceCtrl SlideSound => _sounds.Entry(Sound.G021_SE_MapOpen);

    protected override AudioSourceCtrl WalkSound => _sounds.Entry(Sound.G021_SE_MapMove);

    protected override AudioSourceCtrl ArrivalSound => _sounds.Entry(Sound.G021_SE_MapFeaturePoint);
}
