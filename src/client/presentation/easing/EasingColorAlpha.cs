/*
 * Plays a list of alpha segments on the target found by the base class. Each frame only the alpha
 * of colorTemp is replaced, and the whole colour is written, so the target's own red, green and
 * blue are overwritten.
 */
namespace Kavora.Client;

/// <summary>Fades in and out. Red, green and blue come from <see cref="colorTemp"/>, white unless told otherwise.</summary>
public class EasingColorAlpha(Node node) : EasingColorBase(node)
{
    public List<EasingFloat> vecObjEasingColorAlpha = [];
    public Color colorTemp;
    public bool bAutoWhite = true;

    /// <summary>Arms one segment.</summary>
    public void SetInformation(int Count, float time, float start, float end, bool bAutoStart, bool bLoop, EaseType ease = EaseType.Linear)
    {
        EnsureCreated();
        // EnsureCreated works only once, so a list emptied since then is given its one segment
        // here. Count must lie within the list.
        if (vecObjEasingColorAlpha.Count == 0)
        {
            Create();
        }

        vecObjEasingColorAlpha[Count].SetInformation(time, start, end, ease);
        Arm(bAutoStart, bLoop);
    }

    public void SetInformationWithCallback(
        int Count, float time, float start, float end, bool bAutoStart, bool bLoop, Action? callback, EaseType ease = EaseType.Linear)
    {
        actFinishCB = callback;
        SetInformation(Count, time, start, end, bAutoStart, bLoop, ease);
    }

    protected override void Create()
    {
        base.Create();
        if (vecObjEasingColorAlpha.Count == 0)
        {
            vecObjEasingColorAlpha.Add(new EasingFloat());
            Enabled = false;
        }

        // This replaces a colour set before creation; turn bAutoWhite off first to keep your own.
        if (bAutoWhite)
        {
            colorTemp = Color.White;
        }
    }

    protected override void Rewind() => vecObjEasingColorAlpha.Rewind();

    protected override bool Advance()
    {
        colorTemp = colorTemp with { A = vecObjEasingColorAlpha.Current().FloatUpdate() };
        Write(colorTemp);
        return vecObjEasingColorAlpha.IsOver();
    }
}
