/*
 * Runs upward, since Component.IsOn compares with >=.
 */
namespace Kavora.Host;

internal enum LifePhase : byte
{
    Dormant,
    Created,
    On,
}
