using System.Numerics;
using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The way of the cat through the town: treasuries that pay at once, and buildings with falling coins.</summary>
public sealed class G016_MapManager(Node on, SlotStage stage, G016_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.coinCollectBar, StyleOf(hub.soundSys))
{
    /// <summary>The map comes, the new point opens, the cat hops onto it, and the map goes again.</summary>
    public IEnumerator<Wait> FeatureOver()
    {
        yield return Wait.For(ComeIn(after: 1));
        yield return .5f;
        yield return OpenPoint();
        yield return Walk(fMoveTime, hops: 1, height: 45, isFollowed: false);
        Meter.SetCoinBarMapBuilding();
        Meter.SetCoinCollectBarMaxEft();
        yield return Wait.For(Follow());
        graphicRaycaster.Touchable = true;
        yield return 1;
        yield return Wait.For(LeavePoint());
    }

    /// <summary>The map's button is not heard.</summary>
    protected override void SoundPress()
    {
    }

    protected override IMapPointBase AddPoint(int point, Vector2 place) => Plan.IsBuilding(point)
        ? new G016_MapPointInfo_Building(Content, place, Theme.Own(Plan.PictureOf(point)))
        : new G016_MapPointInfo_Treasury(Content, Land, hub, point) { OpenTime = 1.5f };

    protected override string WordAt(int point) =>
        hub.gameData.extraInfo.MapInfo.MapStepHistoryCoins.ElementAtOrDefault(point) is { } coins ? GameTool.ShortCoins(ServerNumber.DecimalIn(coins) ?? 0) : "";

    private static MapStyle StyleOf(G016_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G016_SE_MapOpen), sounds.Entry(Sound.G016_SE_MapMove), null) { PressInAutoSpins = MapPress.Opens };
}
