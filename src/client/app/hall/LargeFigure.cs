using System.Numerics;

namespace Kavora.Client;

/// <summary>The whole figure of a machine in the lobby's large tile, with the coin in its slot. It breathes, and now and then it waves or swallows the coin.</summary>
public sealed class LargeFigure : Component
{
    private const float Reach = 112;
    private const float Breath = 1.6f;
    private const float ArmX = 20;
    private const float ArmY = 176;
    private const float CoinX = 128;
    private const float CoinY = 39;
    private const float CoinSize = 58;

    /// <summary>The slot. Below it nothing of the coin is seen.</summary>
    private const float SlotY = 86;
    private const float FrameWidth = 12;

    private const string Wave = "wave";
    private const string Swallow = "swallow";

    private static readonly ClipSet Motion = new(
        "large-figure",
        new Clip("stand", 1, true),
        new Clip(Wave, 1, false, new Track("arm", Moves.Angle, (0, 0), (.15f, 16), (.35f, -12), (.55f, 16), (.75f, -12), (1, 0))),
        new Clip(Swallow, 1.1f, false, new Track("coin", Moves.Y, (0, 0), (.35f, -50, Ease.In), (.36f, 110), (.86f, -3, Ease.In), (.96f, 4), (1.1f, 0))));

    private readonly Animator _motion;
    private readonly Node _slot;
    private bool _waved;

    public LargeFigure(Node tile, string picture)
        : base(new Node(tile, "figure").Fill())
    {
        var body = Node.Picture(picture, 0, 0);
        Head = new Head(body.Node, Reach) { Breath = Breath };
        var arm = Node.Picture(picture + "-arm", ArmX, ArmY);
        arm.Node.TurnAbout(62, 82).Name = "arm";
        _slot = Node.Box("slot", CoinX, FrameWidth, CoinSize, SlotY - FrameWidth);
        _ = new RectMask(_slot);
        var coin = _slot.Picture("kit/coin", 0, CoinY - FrameWidth, CoinSize);
        coin.Node.Name = "coin";
        Pictures = [body, arm, coin];
        _motion = new Animator(Node, Motion, "stand");
    }

    public Head Head { get; }

    public IReadOnlyList<Image> Pictures { get; }

    /// <summary>Waves, and the next time lets the coin fall.</summary>
    public void Act()
    {
        _waved = !_waved;
        _motion.Play(_waved ? Wave : Swallow, 0);
        Head.Blink(after: 1.1f);
    }

    /// <summary>The coin moves with the head.</summary>
    protected override void OnLate()
    {
        var shift = Head.ShiftAt(new Vector2(CoinX + CoinSize / 2, SlotY));
        _slot.Shift = new Vector2(shift.X, -shift.Y);
    }
}
