using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The meter that cogs and shields fill.</summary>
public sealed class G017_CollectBar(Node on, SlotStage stage, G017_GameManager hub)
    : RoadMeter(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem))
{
    /// <summary>The map does not wait for the meter.</summary>
    public override IEnumerator<Wait> FillUp() => GameWait.Nothing();

    /// <summary>A bet that closes the meter has a sound of its own; where no bet opens it, that is heard whenever the bet is looked at.</summary>
    protected override void ShowCoinHint(bool bImmediately)
    {
        base.ShowCoinHint(bImmediately);
        if (Hub.Data.vecFeatureBet.Count == 0)
        {
            hub.soundSystem.Play(Sound.G017_SE_MeterOFF);
        }
    }

    /// <summary>The opening of the meter is heard only when the machine opens.</summary>
    protected override void HideCoinHint(bool bImmediately)
    {
        base.HideCoinHint(bImmediately);
        if (bImmediately)
        {
            hub.soundSystem.Play(Sound.G017_SE_MeterON);
        }
    }

    /// <summary>An ingot wears the gems of the building that it lies before.</summary>
    protected override string GoalAt(int point) =>
        Road.Plan.IsBuilding(point) ? base.GoalAt(point) : FormattableString.Invariant($"ingot-{Road.Plan.StretchOf(point) + 1}");

    /// <summary>An interrupted round, too, goes by the feature bet of today.</summary>
    private static MeterStyle StyleOf(G017_SoundSystem sounds) => new(
        new LockStyle { HeardAgainWithoutBet = true, Change = LockChange.AtOnce },
        sounds.Entry(Sound.G017_SE_Mark_IntoMeter),
        sounds.Entry(Sound.G017_SE_MeterFull));
}
