using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The way through the village: embers with a classic machine, and houses with super free games.</summary>
public sealed class G023_MapManager(Node on, SlotStage stage, G023_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    private static MapStyle StyleOf(G023_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G023_SE_MapOpen), sounds.Entry(Sound.G023_SE_MapMove), sounds.Entry(Sound.G023_SE_MapFeaturePoint));
}
