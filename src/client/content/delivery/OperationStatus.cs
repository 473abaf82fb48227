/*
 * Tells success from failure; None, the default, is neither.
 */
namespace Kavora.Client;

public enum OperationStatus
{
    None = 0,
    Succeeded = 1,
    Failed = 2,
}
