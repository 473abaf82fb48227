namespace Kavora.Client;

/// <summary>A row of lamps that only higher bets light. While it is locked the lamps move up, and the sign stands at their end.</summary>
public class LightMeter : LampRow
{
    private static readonly Place Wide = new(178, 112, 924, Height);

    /// <summary>A meter that stands right over the reels.</summary>
    public LightMeter(Node on, SlotStage stage, FeatureHub hub, IEnumerable<LampLook> lamps, string? goal, LockStyle style)
        : base(on, stage.Theme, Wide, UprightOf(stage), lamps, goal)
    {
        Lock = new BetLock(Row, BetLock.AtEndOf(Wide), BetLock.AtEndOf(UprightOf(stage)), hub, style);
        Lock.Changed += _ => Arrange();
    }

    public BetLock Lock { get; }

    public bool bCoinHintIsShow => Lock is { IsLocked: true };

    protected override float EndWidth => bCoinHintIsShow ? BetLock.Width + 4 : base.EndWidth;

    public override void FollowBet(decimal bet, bool isFirst) => Lock.FollowBet(bet, isFirst);

    public override void ReplyCame()
    {
        base.ReplyCame();
        Lock.ReplyCame();
    }

    private static Place UprightOf(SlotStage stage) => new(8, stage.View.Upright.Top - Height - 2, 704, Height);
}
