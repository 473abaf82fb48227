using System.Numerics;

namespace Kavora.Client;

/// <summary>A highlight that sweeps over a picture by a fixed way each frame.</summary>
public abstract class StreamerAnimaBase(Node node) : Component(node)
{
    public Image? mainImage;

    /// <summary>Offsets at which a sweep starts and ends.</summary>
    public Vector2 startPos;
    public Vector2 endPos;

    /// <summary>Way of one frame; above zero the highlight runs to the right and up.</summary>
    public float runningSpeed_X;
    public float runningSpeed_Y;
    public bool isLoop;

    /// <summary>Back and forth.</summary>
    public bool isYoyo;
    public GamePauseSystem.ActType actType;

    private ShineBand? _animaMaterial;

    /// <summary>A sweep is moving.</summary>
    public bool IsPlaying { get; private set; }

    public Vector2 Offset => _animaMaterial.Exists() ? _animaMaterial.Offset : startPos;

    public void ResetPos()
    {
        if (_animaMaterial.Exists())
        {
            _animaMaterial.Offset = startPos;
        }
    }

    /// <summary>What the highlight lies on.</summary>
    protected abstract Visual? FindPicture();

    protected override void OnEnabled()
    {
        if (!_animaMaterial.Exists() && FindPicture() is { } picture)
        {
            _animaMaterial = new ShineBand(picture);
        }

        ResetPos();
    }

    protected override void OnFrame()
    {
        if (!_animaMaterial.Exists() || !GamePauseSystem.CheckActTypeCanRun(actType))
        {
            return;
        }

        var at = _animaMaterial.Offset;
        bool movesX = runningSpeed_X < 0 ? at.X < endPos.X : at.X > endPos.X;
        bool movesY = runningSpeed_Y < 0 ? at.Y < endPos.Y : at.Y > endPos.Y;
        IsPlaying = movesX || movesY;
        if (IsPlaying)
        {
            _animaMaterial.Offset = at - new Vector2(movesX ? runningSpeed_X : 0, movesY ? runningSpeed_Y : 0);
        }
        else if (isYoyo)
        {
            (startPos, endPos) = (endPos, startPos);
            runningSpeed_X = -runningSpeed_X;
            runningSpeed_Y = -runningSpeed_Y;
        }
        else if (isLoop)
        {
            ResetPos();
        }
    }
}
