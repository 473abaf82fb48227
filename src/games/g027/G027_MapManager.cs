using System.Numerics;
using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>The egg hunt: golden eggs that pay at once, and houses with super free games.</summary>
public sealed class G027_MapManager(Node on, SlotStage stage, G027_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    /// <summary>The road begins at the first egg, although the way there is walked.</summary>
    public override void AddMap(Node screen)
    {
        base.AddMap(screen);
        anicRoadMove.Node.Children[0].Visible = false;
    }

    /// <summary>To an egg the map comes and leads on at once.</summary>
    public IEnumerator<Wait> WalkToEgg() => Visit(comesAfter: 0, walksAfter: 0, walks: .8f, stays: 2.6f);

    /// <summary>For a player who comes back to an open egg: the map slides in as it stands.</summary>
    public void ShowAgain()
    {
        SetShown(false);
        Run(Come());
    }

    /// <summary>An egg rattles longer than a house before it opens.</summary>
    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        new RoadPoint(Content, Land, point) { OpenTime = Plan.IsBuilding(point) ? .6f : 1 };

    protected override string WordAt(int point) => hub.WordAt(point);

    protected override decimal Prize => hub.AverageBet;

    private static MapStyle StyleOf(G027_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G027_G021_SE_MapOpen), sounds.Entry(Sound.G027_G021_SE_MapMove), sounds.Entry(Sound.G027_G021_SE_MapFeaturePoint));
}
