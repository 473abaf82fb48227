using Gs = Pb.GsProtocol;

namespace Kavora.Benchmarks;

/// <summary>One answer of a machine, and what it remembers of the player.</summary>
/// <param name="Game">What was played. A collect belongs to the game before it.</param>
/// <param name="Begins">The step before belonged to another game.</param>
/// <param name="Opens">The step is the first of its round.</param>
/// <param name="IsSpin">The step is no collect.</param>
/// <param name="Odds">What the step has won, in bets.</param>
internal readonly record struct Step(Gs.EnumGameType Game, bool Begins, bool Opens, bool IsSpin, double Odds, object? Own, Gs.APISpinResponse Reply);
