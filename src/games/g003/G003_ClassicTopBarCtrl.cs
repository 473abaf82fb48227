using System.Numerics;

namespace Kavora.Games.G003;

/// <summary>The bar of one classic machine. It comes down from above its window and goes back there.</summary>
public sealed class G003_ClassicTopBarCtrl
{
    private const float MoveTime = .3f;
    private const float Height = 48;

    private static readonly Vector2 PositionAbove = new(0, Height + 4);

    public readonly G003_ClassicSpinNumCtrl spinNumCtrl;

    private readonly Node _bar;

    public G003_ClassicTopBarCtrl(Node window, float x)
    {
        _bar = window.Box("bar", x, 0, G003_TopJpManager.Width, Height);
        _bar.Active = false;
        spinNumCtrl = new G003_ClassicSpinNumCtrl(_bar);
    }

    public void MoveDown()
    {
        (_bar.Active, _bar.Shift) = (true, PositionAbove);
        Move(Vector2.Zero);
    }

    public void MoveUp() => Move(PositionAbove).OnComplete(() => _bar.Active = false);

    /// <summary>The bar bounces; it can be changed while it is out of sight.</summary>
    public void UpdateMove(Action? callback) => Move(PositionAbove).OnComplete(() =>
    {
        callback?.Invoke();
        MoveDown();
    });

    private Tween Move(Vector2 to)
    {
        _bar.World.Tweens.Kill(_bar);
        return _bar.World.Tweens.Shift(_bar, to, MoveTime).Eased(Ease.In);
    }
}
