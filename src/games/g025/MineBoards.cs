/*
 * Hooks a second animator onto a board's closing, so that its node travels 2200 along Y in .9
 * seconds and is hidden only afterwards.
 */
namespace Kavora.Games.G025;

/// <summary>Boards that are pulled up out of the mine instead of shrinking away.</summary>
internal static class MineBoards
{
    private static readonly ClipSet Motion = new("mine", new Clip("rise", 1, false, new Track("", Moves.Y, (0, 0), (.9f, 2200, Ease.Linear))));

    public static void LeaveAtTop(this AskingBoard board)
    {
        var node = board.Board.Node;
        var usual = node.Get<Animator>()!;
        var rise = new Animator(node, Motion);
        board.Closing += () =>
        {
            usual.ToRest();
            rise.Play("rise", 0);
        };
        // Rest comes back at the end, or the node would keep its raised place.
        rise.Ended += _ =>
        {
            rise.ToRest();
            node.Active = false;
        };
    }
}
