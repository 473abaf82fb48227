using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The forest trail: chests with the wheel, and buildings with super free games.</summary>
public sealed class G010_MapManager(Node screen, SlotTheme theme, G010_GameManager hub, G010_SlotMainGame game)
    : RoadMap(screen, theme, hub, game, G010_GameManager.Rows)
{
    private readonly G010_SoundSystem _sounds = hub.soundSystem;

    protected override AudioSourceCtrl SlideSound => _sounds.Entry(SE.G010_SE_MeterON);

    protected override AudioSourceCtrl WalkSound => _sounds.Entry(SE.G005_SE_MapMove);

    protected override AudioSourceCtrl ArrivalSound => _sounds.Entry(SE.G005_SE_MapFeaturePoint);
}
