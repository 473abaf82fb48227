namespace Kavora.Games.G024;

/// <summary>The games of the full meter.</summary>
public sealed class G024_SuperFreeGame(SlotStage stage, G024_SlotMainGame game, FeatureBoards boards, ArcFlights dragons)
    : G024_SlotFreeGame(stage, game, boards, dragons)
{
    public override bool IsSuper => true;

    /// <summary>After a match the board with the total comes at once.</summary>
    protected override float TotalComesAfter => Data.currentGameType == Game.matchGame.GameType ? 0 : base.TotalComesAfter;

    protected override float SpinsItselfAfter => IsFirst ? 0 : 1;
}
