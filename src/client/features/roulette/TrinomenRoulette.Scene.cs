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

    /// <param name="node">Its place is the wheel's middle.</param>
    /// <param name="size">Diameter.</param>
    /// <param name="number">From the smallest, from 0.</param>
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
        Show(slices);

        _lights = [WheelKit.Light(view), WheelKit.Light(view, 2)];
        m_WinFrameFX_1 = Frame(node, size, 0);
        m_WinFrameFX_2 = Frame(node, size, 1);
        m_Pointer_2 = Pointer(node, size, 1);
        m_Pointer_1 = Pointer(node, size, 0);
        m_PointerBlinkFX = Blink(m_Pointer_2.Node);
        m_EasingTimer = new EasingTimer(new Node(node, "timer")) { actType = GamePauseSystem.ActType.HighestLevel };
        m_BtnSpin = new Btn_RouletteSpin(node, size, press);
    }

    /// <summary>What a server really has on its wheel.</summary>
    public void Show(Ts.Wheel wheel) =>
        Show([.. wheel.Cells.Select(static cell => FormattableString.Invariant($"{cell.Prizes[0].Mpl?.Pay}") + (cell.Prizes.Count == 2 ? "k" : ""))]);

    private void Show(string[] slices)
    {
        for (int i = 0; i < Math.Min(slices.Length, _words.Length); i++)
        {
            bool hasKey = slices[i].EndsWith('k');
            string prize = slices[i].TrimEnd('k');
            _words[i].Text = prize.Length > 0 ? "X" + prize : "";
            _keys[i].Active = hasKey;
        }
    }

    private static Node Key(Node arm, float size)
    {
        var key = new Node(arm, "key") { SizeDelta = new Vector2(size * .11f), Position = new Vector2(0, size * .345f), Angle = 45 };
        _ = new Image(key, arm.World.Art["kit/key"]);
        return key;
    }

    /// <summary>On its own arm, so many slices back from the first.</summary>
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
