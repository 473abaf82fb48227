using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>One answer of a machine, and what it remembers of the player.</summary>
/// <param name="Game">What was played. A collect belongs to the game before it.</param>
/// <param name="Begins">The step before belonged to another game.</param>
internal readonly record struct Step(Gs.EnumGameType Game, bool Begins, object? Own, Gs.APISpinResponse Reply);
