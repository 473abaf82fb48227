using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The meter that cogs and shields fill.</summary>
public sealed class G017_CollectBar(Node on, SlotStage stage, G017_GameManager hub)
    : RoadMeter(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem))
{
    /// <summary>It is heard when the machine opens; a change of the bet has a sound of its own.</summary>
    public override void Open(bool isResumed)
    {
        base.Open(isResumed);
        if (Hub.Data.vecFeatureBet.Count == 0 || Hub.Fills(Hub.RoundBet))
        {
            hub.soundSystem.Play(Hub.Fills(Hub.RoundBet) ? Sound.G017_SE_MeterON : Sound.G017_SE_MeterOFF);
        }
    }

    /// <summary>An ingot wears the gems of the building that it lies before.</summary>
    protected override string GoalAt(int point) =>
        Road.Plan.IsBuilding(point) ? base.GoalAt(point) : FormattableString.Invariant($"ingot-{Road.Plan.StretchOf(point) + 1}");

    private static MeterStyle StyleOf(G017_SoundSystem sounds) =>
        new(new LockStyle(), sounds.Entry(Sound.G017_SE_Mark_IntoMeter), sounds.Entry(Sound.G017_SE_MeterFull));
}
