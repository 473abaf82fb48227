using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The meter that buffalos fill.</summary>
public sealed class G018_CollectBar : RoadMeter
{
    private const float GoalRests = 5;

    private readonly G018_SoundSystem _sounds;

    public G018_CollectBar(Node on, SlotStage stage, G018_GameManager hub)
        : base(on, stage, hub, hub.gameData, StyleOf(hub.soundSystem))
    {
        _sounds = hub.soundSystem;
        new EasingTimer(new Node(Node, "goal-timer")).Every(GoalRests, () => imgMapSymbol.Node.Bump(1.15f, .5f));
    }

    /// <summary>The map does not wait for the meter.</summary>
    public override IEnumerator<Wait> FillUp() => GameWait.Nothing();

    /// <summary>The end of the meter is not heard when buffalos fill it, but when more of them reach a full one.</summary>
    protected override void MoveOn()
    {
        if (IsFull)
        {
            base.ShowBarFull();
        }

        base.MoveOn();
    }

    protected override void ShowBarFull()
    {
    }

    protected override void ShowBarMoveEft()
    {
        _sounds.Play(Sound.G018_SE_SPSymbolFly);
        base.ShowBarMoveEft();
    }

    private static MeterStyle StyleOf(G018_SoundSystem sounds) => new(
        new LockStyle(sounds.Entry(Sound.G005_SE_MeterOFF), sounds.Entry(Sound.G005_SE_MeterON))
        {
            HeardAtEntry = LockEntry.WithoutBet,
            HeardAgainWithoutBet = true,
        },
        sounds.Entry(Sound.G018_SE_MeterAdded),
        sounds.Entry(Sound.G018_SE_MeterFull))
    {
        Collects = "buffalo",
    };
}
