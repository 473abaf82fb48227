/*
 * Runs four EasingFloats side by side, one for each part of the colour, and writes the mixed
 * result to the target found by the base class. SetInformation gives all four the same time and
 * curve, which is why the red one can speak for the others.
 */
namespace Kavora.Client;

/// <summary>Fades from one colour to another. The red part says when the run has ended.</summary>
public class EasingColor(Node node) : EasingColorBase(node)
{
    public Color clrStart = Color.White;
    public Color clrEnd = Color.White;
    public EasingFloat efColor_r = new();
    public EasingFloat efColor_g = new();
    public EasingFloat efColor_b = new();
    public EasingFloat efColor_a = new();

    private Color _clrTemp;

    public void SetInformation(float time, Color start, Color end, bool bAutoStart, bool bLoop, EaseType efColor = EaseType.Linear)
    {
        // Creation has to come before Arm, because it resets bIsFinish and may disable the
        // component.
        EnsureCreated();
        efColor_r.SetInformation(time, start.R, end.R, efColor);
        efColor_g.SetInformation(time, start.G, end.G, efColor);
        efColor_b.SetInformation(time, start.B, end.B, efColor);
        efColor_a.SetInformation(time, start.A, end.A, efColor);
        Arm(bAutoStart, bLoop);
    }

    public void SetInformationWithCallback(
        float time, Color start, Color end, bool bAutoStart, bool bLoop, Action? callback, EaseType efColor = EaseType.Linear)
    {
        actFinishCB = callback;
        SetInformation(time, start, end, bAutoStart, bLoop, efColor);
    }

    protected override void Create()
    {
        base.Create();
        // SetInit replaces a zero time with a tiny one, so zero here means that no time was given
        // yet.
        if (efColor_r.fTotalTime == 0)
        {
            Enabled = false;
        }
    }

    protected override void Rewind()
    {
        efColor_r.SetInit();
        efColor_g.SetInit();
        efColor_b.SetInit();
        efColor_a.SetInit();
    }

    protected override bool Advance()
    {
        // Each FloatUpdate also moves its own clock, so call it just once a frame for each part.
        _clrTemp = new Color(efColor_r.FloatUpdate(), efColor_g.FloatUpdate(), efColor_b.FloatUpdate(), efColor_a.FloatUpdate());
        Write(_clrTemp);
        return efColor_r.bFinish;
    }
}
