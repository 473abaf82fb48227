/*
 * Numbers the symbols from 0; these values index the pictures and bound ranges, so the order
 * matters.
 */
namespace Kavora.Games.G009;

public enum G009_SymbolEnum
{
    LION,
    INGOT_LOW,
    FORTUNE_GOD,
    TREE,
    LANTERN,
    FIRECRACKER,
    DRUM,
    A,
    K,
    Q,
    J,
    TEN,
    INGOT_HIGH,
    INGOT_MINI,
    INGOT_MINOR,
    INGOT_MAJOR,
}
