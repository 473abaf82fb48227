/*
 * Builds the multiplier's bar as a striker: a shaft with a puck, six steps beside it and the
 * factor at the top. The fill runs only from 0.9 to 1, and this narrow range is stretched over the
 * whole visible shaft. TellFactor sets the shaft's height for the player's step, and PlacePuck
 * reads that height, so the puck has to be placed again after the factor changes.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class MultiplierBarUIManager : Component
{
    private const float Width = 170;
    private const float Height = 640;
    private const float LowestStep = 508;
    private const float StepHeight = 68;
    private const float Ground = 560;

    /// <summary>The puck stops where the step can still be read.</summary>
    private const float BelowStep = 24;

    /// <summary>The game waits until the bar is full, so all levels begin near its end.</summary>
    private const float LeastFill = .9f;
    private const int Levels = 6;

    private static readonly int[] Steps = [1, 2, 3, 4, 5, 10];

    private static readonly ClipSet BellMotion = new(
        "bell", new Clip("ring", .7f, false, new Track("", Moves.Scale, (0, 1), (.12f, 1.35f, Ease.Out), (.7f, 1, Ease.OutBack))));

    private readonly Label _factor;
    private readonly Image[] _steps;
    private readonly Node _shaft;
    private readonly Node _puck;
    private readonly Animator _bell;
    private readonly OneShot _ring;

    public MultiplierBarUIManager(Node on)
        : base(new Node(on, "multiplier-bar") { SizeDelta = new Vector2(Width, Height) })
    {
        m_MainObj = new Node(Node, "bar").Fill();
        m_MainObj.Picture("balls/striker", 0, 0, Width);
        _shaft = m_MainObj.Box("shaft", 74, LowestStep, 22, Ground - LowestStep);
        // The fill becomes ten times as tall as the shaft, and the mask hides what reaches below
        // it.
        _ = new RectMask(_shaft);
        m_NewProgress = new Image(_shaft.Box("fill", 0, 0, 22, 0), World.Art.White) { Color = Color.Hex(0xFFC93C), FillFrom = FillKind.FromFoot };
        // Seven seats, for the start and the end of six levels, evenly spread from 0.9 to 1; level
        // 3 sits at 0.95.
        m_ProgressSeat = [.. Enumerable.Range(0, Levels + 1).Select(static level => LeastFill + (1 - LeastFill) * level / Levels)];
        _steps = [.. Steps.Select((factor, place) => Step(factor, LowestStep - StepHeight * place))];
        _puck = m_MainObj.Picture("balls/puck", 50, 0, 70).Node;
        m_StartShow = EffectKit.Sparks(_puck, 40, new Vector2(8, 24), new Vector2(10, 60), new Vector2(50, 10), playsAtOnce: false);
        _ring = EffectKit.WinRing(m_MainObj, Width / 2, 62, 60);
        _factor = m_MainObj.Text("", Width / 2, 62, Looks.Amount with { Size = 40, Edge = 7 }, fit: 82);
        _bell = new Animator(_factor.Node, BellMotion);
        m_MainObj.Text("", Width / 2, 599, Looks.Small with { Size = 17 }, fit: 96).Says("free_coins_multiplier");
        Node.OnForm(upright =>
        {
            m_InPosX = upright ? 275 : 530;
            m_OutPosX = upright ? 460 : 800;
        });
    }

    private Image Step(int factor, float y)
    {
        var step = m_MainObj.Bar("kit/progress-track", 50, y - 17, 70, 34);
        step.Node.TextInside(FormattableString.Invariant($"X{factor}"), Looks.Name with { Size = 23, Edge = 5 }, 6, .48f);
        return step;
    }

    /// <summary>The shaft ends at the player's own step, which a full bar reaches.</summary>
    private void TellFactor(int factor)
    {
        // Takes the highest step that does not exceed the factor: 7 belongs to the step of 5. A
        // factor below 1 finds none and gives -1, which Max turns into the lowest step.
        int own = Math.Max(0, Array.FindLastIndex(Steps, step => step <= factor));
        float top = LowestStep - StepHeight * own + BelowStep;
        _shaft.At(74, top, 22, Ground - top);
        // For X3 the top is 508 - 136 + 24 = 396, the shaft 164 high and the fill 1640. At 0.9 its
        // upper tenth, just the visible part, is empty; at 0.95 half of the shaft is filled, at 1
        // all of it.
        m_NewProgress.Node.At(0, 0, 22, (Ground - top) / (1 - LeastFill));
        _factor.Text = FormattableString.Invariant($"X{factor}");
        for (int i = 0; i < _steps.Length; i++)
        {
            _steps[i].Picture = World.Art[i <= own ? "kit/tag-green" : "kit/progress-track"];
        }
    }

    private void PlacePuck()
    {
        // Turns the fill back into a share of the shaft: 0.95 gives 0.5, and with a shaft of 164
        // the puck stands at 560 - 82 - 4 = 474. Below 0.9 the clamp keeps it on the ground.
        float full = Math.Clamp((m_NewProgress.Fill - LeastFill) / (1 - LeastFill), 0, 1);
        _puck.At(50, Ground - full * _shaft.SizeDelta.Y - 4, 70, 30);
    }
}
