using System.Numerics;
using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The road of the forge: four ingots that pay at once, then a building with picks, five times over.</summary>
public sealed class G017_MapManager(Node on, SlotStage stage, G017_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    /// <summary>Leads to the new point once the server has told what it holds. The map stays.</summary>
    public IEnumerator<Wait> WaitPointMove()
    {
        yield return hub.gameNetwork.Reply();
        yield return Wait.For(ComeIn(after: 0));
        yield return .5f;
        yield return Walk(.8f);
        yield return OpenPoint();
        yield return .5f;
        hub.soundSystem.FadeOut(hub.ReelMusic);
    }

    /// <summary>Shows the map again to a player who was cut off at an ingot that has opened.</summary>
    public void ComeBack() => Run(Come());

    protected override IMapPointBase AddPoint(int point, Vector2 place) => Plan.IsBuilding(point)
        ? new G017_MapPoint_Building(Content, Land, point)
        : new G017_MapPoint_Ingot(Content, Land, point);

    /// <summary>The ingot that opens shows what is collected from it; the list may learn of that only later.</summary>
    protected override string WordAt(int point)
    {
        var map = hub.gameData.extraInfo.MapInfo;
        if (point == map.MapStep && hub.gameData.collectGameType == Gs.EnumCollectGameType.CollectG017Wheel)
        {
            return GameTool.ShortCoins(hub.gameData.decCollectGameWin);
        }

        return Plan.IsBuilding(point) || point >= map.MapDotCoins.Count
            ? ""
            : GameTool.ShortCoins(ServerNumber.Decimal(map.MapDotCoins[point]) is > 0 and var coins ? coins : ServerNumber.Decimal(map.PlayerBetCoins));
    }

    /// <summary>The map's button is not heard.</summary>
    protected override void SoundPress()
    {
    }

    private static MapStyle StyleOf(G017_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G017_SE_MapOpen), Walks: null, sounds.Entry(Sound.G017_SE_Map_MoveToPoint))
        {
            Closes = sounds.Entry(Sound.G017_SE_MapClose),
            HasFirstWay = false,
            HasWalker = false,
        };
}
