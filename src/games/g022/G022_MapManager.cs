using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>The way through the magician's town: boxes that open on their coins, and buildings with super free games.</summary>
public sealed class G022_MapManager(Node on, SlotStage stage, G022_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    protected override string WordAt(int point) =>
        !Plan.IsBuilding(point) && hub.gameData.Map.EndData.CellPayMap.TryGetValue(point, out var pay) ? CoinLabels.Short(ServerNumber.Decimal(pay.Coin)) : "";

    private static MapStyle StyleOf(G022_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G022_G010_SE_C2Fly), sounds.Entry(Sound.G022_G017_SE_Map_MoveToPoint), sounds.Entry(Sound.G022_G016_SE_Multiplying));
}
