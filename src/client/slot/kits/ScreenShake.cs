using System.Numerics;

namespace Kavora.Client;

/// <summary>Shakes an object for a while and puts it back.</summary>
public class ScreenShake : Component
{
    public Node camTransform;

    /// <summary>Seconds for which the object is still shaken.</summary>
    public float shakeDuration;

    /// <summary>How far the object is moved at the most.</summary>
    public float shakeAmount = .7f;
    public float decreaseFactor = 1;

    public ScreenShake(Node node, Node shaken)
        : base(node)
    {
        camTransform = shaken;
        Enabled = false;
    }

    public void Shake(float seconds, float amount)
    {
        (shakeDuration, shakeAmount) = (seconds, amount);
        Enabled = true;
    }

    protected override void OnFrame()
    {
        if (shakeDuration > 0)
        {
            camTransform.Shift = new Vector2(World.Random.Range(-shakeAmount, shakeAmount), World.Random.Range(-shakeAmount, shakeAmount));
            shakeDuration -= World.Delta * decreaseFactor;
            return;
        }

        shakeDuration = 0;
        camTransform.Shift = Vector2.Zero;
        Enabled = false;
    }
}
