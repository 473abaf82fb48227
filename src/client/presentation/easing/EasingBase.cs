namespace Kavora.Client;

/// <summary>A value on its way. Its owner moves it on once a frame; it has no clock of its own.</summary>
public abstract class EasingBase
{
    public float fTotalTime;

    private float _currentTime;
    private bool _isReady;

    public bool bFinish { get; set; }

    /// <summary>Puts the value back to its start.</summary>
    public virtual void SetInit()
    {
        bFinish = false;
        _currentTime = 0;
        _isReady = true;
        if (fTotalTime == 0)
        {
            fTotalTime = 1e-10f;
        }
    }

    /// <summary>Moves the value one frame on; gives the part of the time that is over.</summary>
    protected float Advance()
    {
        if (!_isReady)
        {
            SetInit();
        }

        // The tolerance lets a fifth of a second take twelve frames and never thirteen.
        _currentTime += App.World.Delta;
        if (_currentTime >= fTotalTime - 1e-4f)
        {
            _currentTime = fTotalTime;
            bFinish = true;
        }

        return _currentTime / fTotalTime;
    }
}
