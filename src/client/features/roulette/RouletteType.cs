/*
 * Numbers the wheels in playing order; the value is also the wheel's index in a result.
 */
namespace Kavora.Client;

public enum RouletteType
{
    SMALL = 0,
    MEDIUM = 1,
    BIG = 2,
}
