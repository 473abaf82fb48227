using System.Numerics;

namespace Kavora.Client;

/// <summary>Moves its element and hands each move out as a task. A new move ends the one before.</summary>
public class TweenController(Node node) : Component(node)
{
    public GamePauseSystem.ActType pauseLevel;
    public Node rectTransform = node;

    /// <summary>How far the move is at a part of its time, both from 0 to 1.</summary>
    public Func<float, float> animationCurve = static t => Ease.InOut.At(t);

    private TweenTaskCs? _tweenTaskCs;

    public void FindAllReference() => rectTransform = Node;

    /// <summary>Moves along Y, whatever its name says: scripts count on it.</summary>
    public TweenTaskCs GetLocalMoveXTask(float startPositionX, float endPositionX, float duration) => GetLocalMoveYTask(startPositionX, endPositionX, duration);

    /// <summary>Moves along Y too, whatever its name says.</summary>
    public TweenTaskCs GetLocalMoveXFromAnyXTask(float endPositionX, float duration) => GetLocalMoveYFromAnyYTask(endPositionX, duration);

    public TweenTaskCs GetLocalMoveYTask(float startPositionY, float endPositionY, float duration)
    {
        float x = rectTransform.LocalPosition.X;
        return From(GetLocalMoveYFromAnyYTask(endPositionY, duration), () => rectTransform.LocalPosition = new Vector2(x, startPositionY));
    }

    public TweenTaskCs GetLocalRelativeMoveYTask(float displacementY, float duration) => CreateTweenTaskCs(MoveY(displacementY, duration).Relative());

    public TweenTaskCs GetLocalMoveYFromAnyYTask(float endPositionY, float duration) => CreateTweenTaskCs(MoveY(endPositionY, duration));

    public TweenTaskCs GetLocalMovePositionTask(Vector2 startPosition, Vector2 endPosition, float duration) =>
        From(GetLocalMoveFromAnyPositionTask(endPosition, duration), () => rectTransform.LocalPosition = startPosition);

    public TweenTaskCs GetLocalMoveFromAnyPositionTask(Vector2 endPosition, float duration) =>
        CreateTweenTaskCs(World.Tweens.MoveLocal(rectTransform, endPosition, duration));

    public TweenTaskCs GetWorldMovePositionTask(Vector2 startPosition, Vector2 endPosition, float duration) =>
        From(GetWorldMoveFromAnyPositionTask(endPosition, duration), () => rectTransform.WorldPosition = startPosition);

    public TweenTaskCs GetWorldMoveFromAnyPositionTask(Vector2 endPosition, float duration) =>
        CreateTweenTaskCs(World.Tweens.MoveWorld(rectTransform, endPosition, duration));

    public TweenTaskCs CreateTweenTaskCs(Tween tween)
    {
        _tweenTaskCs?.Abort();
        tween.Pause();
        _tweenTaskCs = new TweenTaskCs(tween, pauseLevel);
        _tweenTaskCs.SetAnimationCurve(animationCurve);
        return _tweenTaskCs;
    }

    protected override void OnDestroyed() => _tweenTaskCs?.Abort();

    /// <summary>The element jumps to its start when the task starts, not before.</summary>
    private static TweenTaskCs From(TweenTaskCs task, Action jump)
    {
        task.AddListenerOnStart(OnStart);
        return task;

        void OnStart()
        {
            task.RemoveListenerOnStart(OnStart);
            jump();
        }
    }

    private Tween MoveY(float y, float duration) =>
        World.Tweens.To(
            () => rectTransform.LocalPosition.Y,
            value => rectTransform.LocalPosition = rectTransform.LocalPosition with { Y = value },
            y,
            duration,
            rectTransform);
}
