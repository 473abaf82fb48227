namespace Kavora.Games.G024;

/// <summary>The games of the full meter, on the special states. A match takes those over, and the main game's check leads back here after it.</summary>
public sealed class G024_SuperFreeGame(SlotStage stage, G024_SlotMainGame game, FeatureBoards boards, ArcFlights dragons)
    : G024_SlotFreeGame(stage, game, boards, dragons)
{
    public override bool IsSuper => true;

    public override bool IsSpecial => true;

    /// <summary>After a match their total comes at once.</summary>
    protected override float BeforeTotal => Data.currentGameType == Game.matchGame.Kind ? 0 : base.BeforeTotal;

    protected override float SpinsItselfAfter => IsFirst ? 0 : 1;

    protected override Exit Exit => IsMatchNext ? Exit.CheckState : Exit.ShowTotal;

    private bool IsMatchNext => Data.nextGameType == Game.matchGame.Kind;

    protected override IEnumerator<Wait> PayOut() => IsMatchNext ? GameWait.Nothing() : base.PayOut();

    protected override IEnumerator<Wait> Collect() => IsMatchNext ? GameWait.Nothing() : base.Collect();

    /// <summary>The wins stand until the bowl takes their place.</summary>
    protected override void HandBack()
    {
        if (IsMatchNext)
        {
            Game.TakeBack(Exit);
        }
        else
        {
            base.HandBack();
        }
    }
}
