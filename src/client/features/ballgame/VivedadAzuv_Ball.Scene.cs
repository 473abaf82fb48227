using System.Numerics;

namespace Kavora.Client;

public sealed partial class VivedadAzuv_Ball : Component
{
    /// <summary>What balls multiply the prize by. Each has a picture and letters of its own.</summary>
    public static readonly int[] Coefficients = [1, 2, 3, 4, 10, 15, 25, 50, 250];

    private const float Size = 84;

    /// <summary>How far from the globe's middle a ball's middle can be.</summary>
    private const float Room = 128;
    private const int Steps = 12;

    /// <summary>How far below its place the drawn ball begins.</summary>
    internal const float ResultDepth = 290;

    private static readonly ClipSet NumberMotion = new(
        "ball-number",
        new Clip("JpBallMultiplierResult", 2.4f, false, new Track("", Moves.Scale, (0, 1), (1.5f, 1), (1.75f, 1.35f), (2.1f, 1))));

    /// <param name="on">The object whose middle is the globe's.</param>
    /// <param name="kind">Place in the list of coefficients.</param>
    /// <param name="rest">Where the ball lies, from the globe's middle.</param>
    public VivedadAzuv_Ball(Node on, int kind, Vector2 rest)
        : base(new Node(on, "ball") { SizeDelta = new Vector2(Size) })
    {
        rtBall = Node;
        v2PosOri = rest;
        iBallCoefficient = m_BallNum = Coefficients[kind];
        iAnimationRoute = kind % 3 + 1;
        imgBall = new Image(Node, World.Art[FormattableString.Invariant($"kit/ball-{kind + 1}")]);
        rtText_Ani = new Node(Node, "number") { SizeDelta = new Vector2(44, 40) };
        txtBallCoefficient = new Label(rtText_Ani, LookOf(kind)) { Text = FormattableString.Invariant($"X{m_BallNum}"), FitWidth = -1 };
        animatorBall = new Animator(Node, Ways(rest, kind)) { Enabled = false };
        animatorBallText = new Animator(rtText_Ani, NumberMotion) { Enabled = false };
    }

    public static TextLook LookOf(int kind) => new(25, kind == Coefficients.Length - 1 ? Face.Gold : Face.White, 5, Lines[kind]);

    private static readonly uint[] Lines = [0x4A1E8A, 0x137014, 0x0A6676, 0x173F9E, 0x3F1290, 0x7C1568, 0xA63A00, 0x86090F, 0x7A3F00];

    /// <summary>How a ball leaves the heap and rolls round and round; values count from where it lies.</summary>
    private ClipSet Ways(Vector2 rest, int kind)
    {
        string name = FormattableString.Invariant($"JpBall_C{iBallCoefficient}_{iAnimationRoute}");
        float turn = kind * MathF.Tau * .38f;
        float pace = kind % 2 == 0 ? 1 : -1;
        float seconds = .9f + kind % 4 * .13f;
        var first = On(0) - rest;
        return new ClipSet(
            "ball",
            new Clip(
                name + "_Start",
                .5f,
                false,
                new Track("", Moves.X, (0, 0), (.5f, first.X, Ease.In)),
                new Track("", Moves.Y, (0, 0), (.2f, 46, Ease.Out), (.5f, first.Y, Ease.In)))
            {
                Events = [new ClipEvent(.49f, nameof(ShowLoopAni))],
            },
            new Clip(
                name + "_Loop",
                seconds,
                true,
                Path(static at => at.X, Moves.X),
                Path(static at => at.Y, Moves.Y),
                new Track("", Moves.Angle, (0, 0), (seconds, pace * 360, Ease.Linear))),
            new Clip(
                "JpBallResult",
                3,
                false,
                new Track("", Moves.Y, (0, -ResultDepth), (.9f, 0, Ease.OutBack), (1.5f, Rise), (3, Rise)),
                new Track("", Moves.X, (0, 0), (.9f, 0), (1.5f, ToMiddle), (3, ToMiddle)),
                new Track("", Moves.Scale, (0, 1), (.9f, 1), (1.5f, 2.7f, Ease.OutBack), (3, 2.7f)))
            {
                Events = [new ClipEvent(.9f, nameof(ShowResultDark)), new ClipEvent(2.95f, nameof(SetAnimationFinish))],
            });

        Vector2 On(float part)
        {
            float angle = turn + pace * part * MathF.Tau;
            float far = Room * (.72f + .28f * MathF.Sin(3 * angle + kind));
            return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * far;
        }

        Track Path(Func<Vector2, float> axis, Moves moves) =>
            new("", moves, [.. Enumerable.Range(0, Steps + 1).Select(i => new KeyPoint(seconds * i / Steps, axis(On(i / (float)Steps) - rest), Ease.Linear))]);
    }

    /// <summary>From the globe to where the panel with the sum will stand below it.</summary>
    private float Rise => World.Screen.Upright ? -110 : 92;

    /// <summary>From the globe to the middle of the screen.</summary>
    private float ToMiddle => World.Screen.Upright ? VivedadAzuvFreeCoin.GlobeFromMiddleUpright : VivedadAzuvFreeCoin.GlobeFromMiddle;
}
