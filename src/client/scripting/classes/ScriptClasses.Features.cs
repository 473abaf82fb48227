namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] Features =
    [
        typeof(CoinCollectSystem),
        typeof(CollectMenuInfo),
        typeof(MiniGameHitFly),
        typeof(MiniGameHitFlyObj),
        typeof(PlayerCoinNumText),
        typeof(TrinomenData),
    ];
}
