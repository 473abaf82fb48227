using System.Numerics;

namespace Kavora.Client;

/// <summary>Groups that swell before they come to rest or go.</summary>
public static class EasingPop
{
    /// <summary>Two steps of the same length, with two fresh segments.</summary>
    public static void Pop(this EasingScale scale, float seconds, Vector2 from, Vector2 over, Vector2 to, Action? done = null)
    {
        scale.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        scale.SetInformation(0, seconds, new Vector3(from, 1), new Vector3(over, 1), bAutoStart: false, bLoop: false);
        scale.SetInformationWithCallback(1, seconds, new Vector3(over, 1), new Vector3(to, 1), bAutoStart: true, bLoop: false, done);
    }
}
