using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The way over the prairie: ingots with the wheel of coins, and buildings with super free games.</summary>
public sealed class G018_MapGame(Node on, SlotStage stage, G018_GameManager hub, SlotMainGame game)
    : RoadMap(on, stage, game, hub.collectBar, StyleOf(hub.soundSystem))
{
    private const float WalksAfter = .5f;
    private const float GoesAfter = .33f;

    /// <summary>The way begins while the map still comes.</summary>
    public override IEnumerator<Wait> WalkToPoint()
    {
        Run(ComeIn(after: 0));
        yield return Wait.Until(() => bMapShowing);
        yield return WalksAfter;
        yield return Walk(.8f);
        OpenPoint();
        yield return 2;
    }

    /// <summary>Behind the wheel that was played over it the map closes unseen.</summary>
    public void CloseBehindWheel()
    {
        Style.Opens?.Play();
        if (bMapShowing)
        {
            SetShown(false);
        }
    }

    public override void HideMap(Action? act)
    {
        bMapShowing = false;
        Style.Opens?.Play();
        Delay(GoesAfter, () => SlideAway(act));
    }

    /// <summary>The map goes after a point was shown; before super free games that is not heard.</summary>
    protected override void Depart()
    {
        bMapShowing = false;
        SlideAway(null);
    }

    protected override string WordAt(int point) => hub.RangeAt(point);

    private static MapStyle StyleOf(G018_SoundSystem sounds) =>
        new(sounds.Entry(Sound.G005_SE_MapOpen), sounds.Entry(Sound.G005_SE_MapMove), sounds.Entry(Sound.G005_SE_MapFeaturePoint))
        {
            ComeTime = .65f,
            GoTime = .37f,
            PressInAutoSpins = MapPress.GoesOff,
            HasFirstWay = false,
            StaysFull = true,
        };
}
