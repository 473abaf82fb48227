using System.Numerics;

namespace Kavora.Games.G003;

/// <summary>Slides the board of a classic machine, which is smaller the farther it is from the middle, and the mask of its reels with it.</summary>
public sealed class G003_MoveAndSale(Node board)
{
    private const float ActTime = 1;

    private static readonly Vector2 ScaleV3 = new(.9f);

    /// <summary>The next board follows the last at once. Upright both are as wide as the screen.</summary>
    private Vector2 RightV3 => new(board.World.Screen.Upright ? 720 : 560, 0);

    public void SetReset() => (board.Active, board.Shift, board.Stretch) = (true, Vector2.Zero, Vector2.One);

    /// <summary>The answer waits until the board is there.</summary>
    public Wait MoveIn()
    {
        bool isThere = false;
        (board.Active, board.Shift, board.Stretch) = (true, RightV3, ScaleV3);
        Play(Vector2.Zero, Vector2.One, () => isThere = true);
        return Wait.Until(() => isThere);
    }

    public void MoveOut() => Play(-RightV3, ScaleV3, Hide);

    public void Hide() => board.Active = false;

    private void Play(Vector2 endMoveV3, Vector2 endScaleV3, Action finishCallBack)
    {
        board.World.Tweens.Shift(board, endMoveV3, ActTime).Eased(Ease.Linear);
        board.World.Tweens.Stretch(board, endScaleV3, ActTime).Eased(Ease.Linear).OnComplete(finishCallBack);
    }
}
