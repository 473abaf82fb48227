using System.Numerics;
using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>The way through the magician's town: boxes that open on their coins, and buildings with super free games.</summary>
public sealed class G022_MapManager(Node on, SlotStage stage, G022_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    /// <summary>A box that the server lists with 0 holds the average bet.</summary>
    protected override string WordAt(int point) =>
        !Plan.IsBuilding(point) && hub.gameData.MapProgress.EndData.CellPayMap.TryGetValue(point, out var pay) && pay.Coin.Length > 0
            ? GameTool.ShortCoins(ServerNumber.DecimalIn(pay.Coin) is > 0 and var coins ? coins : hub.MapBet)
            : "";

    protected override decimal Prize => hub.MapBet;

    /// <summary>A hop, a look, and the point opens.</summary>
    public override IEnumerator<Wait> WalkToPoint()
    {
        yield return Wait.For(ComeIn(after: .9f));
        if (MarkerPoint == 0)
        {
            rtMoveObj.PopIn(.5f);
        }

        yield return .6f;
        yield return Walk(fMoveTime, hops: 1, isFollowed: false);
        BringInSight(MarkerPoint, fMoveTime);
        yield return .35f;
        yield return OpenPoint();
        yield return .5f;
    }

    /// <summary>The meter fills anew behind the map, which then goes. Nobody has to wait for it.</summary>
    public void GoAway(float after = 0) => Run(Leave(after));

    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        new RoadPoint(Content, Land, point) { OpenTime = .7f, SettleTime = Plan.IsBuilding(point) ? .5f : .4f };

    /// <summary>Before the first step nobody stands on the map.</summary>
    protected override void StandOn(int step)
    {
        base.StandOn(step);
        rtMoveObj.Stretch = step > 0 ? Vector2.One : Vector2.Zero;
    }

    /// <summary>Only boxes are heard.</summary>
    protected override Wait OpenPoint()
    {
        if (!LeadsToBuilding)
        {
            hub.soundSystem.Play(Sound.G022_G016_SE_Multiplying);
        }

        return base.OpenPoint();
    }

    private static MapStyle StyleOf(G022_SoundSystem sounds) =>
        new(null, sounds.Entry(Sound.G022_G017_SE_Map_MoveToPoint), null) { PressInAutoSpins = MapPress.Clicks, Dark = 1 };

    private IEnumerator<Wait> Leave(float after)
    {
        yield return after;
        Meter.Restart();
        yield return .5f;
        if (bMapShowing)
        {
            Depart();
        }
    }
}
