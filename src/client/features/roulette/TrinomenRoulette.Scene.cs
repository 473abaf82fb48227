using System.Numerics;

namespace Kavora.Client;

public sealed partial class TrinomenRoulette : Component
{
    private const int Slices = 12;

    private static readonly ClipSet Glowing = new(
        "wheel-won",
        new Clip("glow", .8f, true, new Track("", Moves.Scale, (0, 1), (.2f, 1.05f), (.8f, 1))));

    /// <summary>What is left bright once the wheel stands: for one pointer, for both.</summary>
    private readonly Node[] _lights;
    private readonly Label[] _words;
    private readonly Node[] _keys;

    /// <param name="node">The object whose place is the wheel's middle.</param>
    /// <param name="size">Diameter.</param>
    /// <param name="number">The wheel's number from the smallest, from 0.</param>
    public TrinomenRoulette(Node node, float size, int number, SoundSys_Trinomen sounds, Action press)
        : base(node)
    {
        var facts = World.Art.Facts("kit").Wheels;
        string[] slices = number < facts.Count ? facts[number] : [.. Enumerable.Repeat("", Slices)];
        m_SliceCount = slices.Length;
        m_SoundSys_Trinomen = sounds;
        var view = WheelKit.Wheel(node, -size / 2, -size / 2, size, slices);
        view.Node.Position = Vector2.Zero;
        view.Node.AnchorMin = view.Node.AnchorMax = new Vector2(.5f);
        view.Pointer.Active = false;
        m_SliceGroup = view.Turns;
        _words = view.Words;
        _keys = [.. _words.Select(word => Key(word.Node.Parent!, size))];
        for (int i = 0; i < slices.Length; i++)
        {
            Show(i, ServerNumber.DecimalIn(slices[i].TrimEnd('k')), slices[i].EndsWith('k'));
        }

        _lights = [WheelKit.Light(view), WheelKit.Light(view, 2)];
        m_WinFrameFX_1 = Frame(node, size, 0);
        m_WinFrameFX_2 = Frame(node, size, 1);
        m_Pointer_2 = Pointer(node, size, 1);
        m_Pointer_1 = Pointer(node, size, 0);
        m_PointerBlinkFX = Blink(m_Pointer_2.Node);
        m_EasingTimer = new EasingTimer(new Node(node, "timer")) { actType = GamePauseSystem.ActType.HighestLevel };
        m_BtnSpin = new Btn_RouletteSpin(node, size, press);
    }

    /// <summary>What a server really has on its wheel. A slice whose factor it does not name keeps the one that is drawn.</summary>
    public void Show(Ts.Wheel wheel)
    {
        for (int i = 0; i < Math.Min(wheel.Cells.Count, _words.Length); i++)
        {
            Show(i, FactorOf(wheel.Cells[i]), wheel.Cells[i].Prizes.Count == 2);
        }
    }

    /// <summary>Servers need not say what a slice brings; the sum is theirs.</summary>
    public static decimal? FactorOf(Ts.WheelCell cell) => cell.Prizes.FirstOrDefault()?.Mpl is { Pay: > 0 } prize ? (decimal)prize.Pay : null;

    private void Show(int slice, decimal? factor, bool hasKey)
    {
        _words[slice].Text = factor is null ? _words[slice].Text : FormattableString.Invariant($"X{factor}");
        _keys[slice].Active = hasKey;
    }

    private static Node Key(Node arm, float size)
    {
        var key = new Node(arm, "key") { SizeDelta = new Vector2(size * .11f), Position = new Vector2(0, size * .345f), Angle = 45 };
        _ = new Image(key, arm.World.Art["kit/key"]);
        return key;
    }

    /// <summary>An arm from the wheel's middle, so many slices back from the first.</summary>
    private Node Arm(Node on, int back) => new(on, "arm") { Angle = ONE_TURN_DEGREE / m_SliceCount * back };

    private Node Frame(Node on, float size, int back)
    {
        var frame = new Node(Arm(on, back), "win") { SizeDelta = new Vector2(size) };
        _ = new Image(frame, World.Art["kit/wheel-win"]);
        EffectKit.Sparkle(frame, size * (.42f + .16f * back), size * .13f, size * .16f);
        _ = new Animator(frame, Glowing, "glow");
        return frame;
    }

    private TrinomenPointer Pointer(Node on, float size, int back) =>
        new(new Node(Arm(on, back), "pointer") { SizeDelta = new Vector2(.15f, .2f) * size, Position = new Vector2(0, size * .48f) });

    private static Node Blink(Node pointer)
    {
        var blink = new Node(pointer, "blink");
        EffectKit.Rays(blink, 0, 0, 180, .9f);
        _ = EffectKit.Sparks(blink, 30, new Vector2(10, 30), new Vector2(40, 140));
        return blink;
    }
}
