/*
 * Extends a turning wheel with a pane of ice above it and a glow behind it. G020_WheelStage makes
 * the wheels and moves the ice through SetGrid, while G020_WheelGame switches the glow through
 * Shines.
 */
using System.Numerics;

namespace Kavora.Games.G020;

/// <summary>A wheel that lies under ice while another is in play, and shines when it has won.</summary>
public sealed class G020_Wheel : TurningWheel
{
    public const float Size = 480;

    private const float PaneSize = 396;
    private const float GridTime = .5f;

    private readonly Node _pane;
    private readonly Node _shine;

    public G020_Wheel(Node on, SlotStage stage, int sectors)
        : base(on.Box("wheel", 0, 0, Size, Size), stage.HouseOf(SlotStage.Wheel).WheelDress!, sectors)
    {
        // Centred on the wheel: (480 - 396) / 2 leaves 42 on each side.
        _pane = Node.Picture(stage.Theme.Own("frost-pane"), (Size - PaneSize) / 2, (Size - PaneSize) / 2, PaneSize).Node;
        _pane.Alpha = 0;
        _shine = new Node(Node, "win") { SiblingIndex = 0, Active = false };
        EffectKit.WinBeams(_shine, 0, 0, Size * 1.8f);
        EffectKit.Sparks(new Node(_shine, "stars"), 50, new Vector2(36, 80), new Vector2(560, 760));
    }

    public bool Shines
    {
        get => _shine.Active;
        set => _shine.Active = value;
    }

    /// <summary>The ice bursts outwards, or closes in.</summary>
    public void SetGrid(bool bOpen, bool isAtOnce)
    {
        float seconds = isAtOnce ? 0 : GridTime;
        // Open ends at alpha 0 and scale 1.35, closed at alpha 1 and scale 1; at once means a
        // tween of 0 seconds.
        World.Tweens.Fade(_pane, bOpen ? 0 : 1, seconds);
        World.Tweens.Scale(_pane, bOpen ? 1.35f : 1, seconds).Eased(Ease.Out);
    }
}
