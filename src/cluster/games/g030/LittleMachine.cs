namespace Kavora.Cluster.G030;

/// <summary>A classic machine on a cell. Once it is played it has its lines of symbols, from the top.</summary>
internal sealed record LittleMachine(int Reel, int Row, int Kind, int[][]? Lines = null, decimal Win = 0, bool IsJackpot = false);
