namespace Kavora.Client;

/// <summary>The free games that a wheel has won, or the super free games of the super wheel. They begin while the wheel still stands.</summary>
public abstract class LightFreeGame(Node node, FeatureBoards boards, string figure) : FreeGame(node, boards, figure)
{
    protected override string Title => IsSuper ? "slot_super_free_games" : "slot_free_games";

    protected BoardDress Dress => IsSuper ? BoardDress.Super : BoardDress.Free;

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return 1;
    }
}
