using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The map of the reef: treasuries with the wheel, and buildings with super free games.</summary>
public sealed partial class G007_MapManager(Node on, SlotStage stage, G007_GameManager hub, SlotMainGame game)
    : StepMap(on, stage, game, hub.coinMeterBar, StyleOf(hub.soundSystem))
{
    /// <summary>The map comes, the way leads on, the new point opens, and the map goes again.</summary>
    public IEnumerator<Wait> FeatureOverMoveMap()
    {
        yield return Wait.For(ComeIn(after: 0));
        yield return Walk(1);
        yield return OpenPoint();
        yield return Wait.For(LeavePoint());
    }

    protected override void SoundPress() => hub.soundSystem.Play(SE.G007_SE_MapOpen);

    protected override Wait OpenPoint()
    {
        hub.soundSystem.Play(SE.G005_SE_MapMove);
        return base.OpenPoint();
    }

    private static MapStyle StyleOf(G007_SoundSystem sounds) => new(null, null, sounds.Entry(SE.G007_SE_MapFeaturePoint));
}
