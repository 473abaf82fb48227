namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Features =
    [
        typeof(CoinCollectSystem),
        typeof(CollectMenuInfo),
        typeof(PlayerCoinNumText),
        typeof(StampSystem),
        typeof(TrinomenData),
    ];
}
