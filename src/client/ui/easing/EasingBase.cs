namespace Kavora.Client;

/// <summary>A value on its way. Its owner moves it on once a frame; it has no clock of its own.</summary>
public abstract class EasingBase
{
    public float fTotalTime;

    private float fCurrentTime;
    private bool bInitFinish;

    public bool bFinish { get; set; }

    /// <summary>Back to the start.</summary>
    public virtual void SetInit()
    {
        bFinish = false;
        fCurrentTime = 0;
        bInitFinish = true;
        if (fTotalTime == 0)
        {
            fTotalTime = 1e-10f;
        }
    }

    /// <summary>One frame on; gives the part of the time that is over.</summary>
    protected float Advance()
    {
        if (!bInitFinish)
        {
            SetInit();
        }

        // The tolerance lets a fifth of a second take twelve frames and never thirteen.
        fCurrentTime += App.World.Delta;
        if (fCurrentTime >= fTotalTime - 1e-4f)
        {
            fCurrentTime = fTotalTime;
            bFinish = true;
        }

        return fCurrentTime / fTotalTime;
    }
}
