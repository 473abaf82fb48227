namespace Kavora.Client;

/// <summary>
/// The closed list of classes that scripts see, under their own names; a file for each room. Scripts are downloaded code: nothing
/// belongs here that opens files, other addresses or the world itself.
/// </summary>
internal static partial class ScriptClasses
{
    public static IEnumerable<Type> All => [.. Host, .. App, .. Frame, .. Net, .. Ui, .. Presentation, .. L10n, .. Lobby, .. Player, .. Features, .. Slot];

    /// <summary>What scripts are handed and may use, but neither name nor make.</summary>
    public static IEnumerable<Type> Held =>
    [
        typeof(AssetOperation<>),
        typeof(CanvasGroupFadeController),
        typeof(ClipSet),
        typeof(GameData.GAME_JP_RUN_DATA),
        typeof(JackpotBetLocks),
        typeof(Material),
        typeof(Picture),
        typeof(PointerEvent),
        typeof(ReelGrid<>.ReelGroup),
        typeof(Sound),
        typeof(Template<>),
    ];
}
