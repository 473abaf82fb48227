namespace Kavora.Client;

/// <summary>How a <see cref="NumberReel"/> comes to rest, in seconds.</summary>
/// <param name="Passes">Of each number that still passes.</param>
/// <param name="Lands">Of the one that stays.</param>
/// <param name="Overshoot">The part of the window that it runs too far.</param>
/// <param name="Rebound">Of its way back.</param>
public sealed record ReelBrake(float[] Passes, float Lands, float Overshoot, float Rebound);
