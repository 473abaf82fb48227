using System.Numerics;

namespace Kavora.Games.G025;

/// <summary>Boards that are pulled up out of the mine instead of shrinking away.</summary>
internal static class MineBoards
{
    /// <summary>Seconds, and how far it has come then.</summary>
    private const float Time = 1;
    private const float Way = 2450;

    public static void LeaveAtTop(this AskingBoard board)
    {
        var node = board.Board.Node;
        board.Closing += () =>
        {
            node.Get<Animator>()!.ToRest();
            node.World.Tweens.Shift(node, new Vector2(0, Way), Time).Eased(Ease.Linear).OnComplete(() => (node.Active, node.Shift) = (false, Vector2.Zero));
        };
    }
}
