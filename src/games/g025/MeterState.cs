namespace Kavora.Games.G025;

/// <summary>The meter of one reel.</summary>
/// <param name="Open">It is full, or counts the spins of its mine.</param>
/// <param name="Count">Its sticks while it is closed; else the spins that are left.</param>
/// <param name="IsMine">Its reel has blown up already.</param>
public readonly record struct MeterState(bool Open, int Count, bool IsMine)
{
    public const int Full = 3;

    public static MeterState Of(Gs.EnumBuffStateType state, int count, int runs) =>
        new(state == Gs.EnumBuffStateType.BuffStateEnable, Math.Clamp(count, 0, Full), runs > 0);
}
