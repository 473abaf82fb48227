/*
 * Describes one stretch of a roll by its start, end and seconds.
 */
namespace Kavora.Client;

public readonly record struct NumberRollingPhase(decimal StartNumber, decimal EndNumber, float RollingTime);
