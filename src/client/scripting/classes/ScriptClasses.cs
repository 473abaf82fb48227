namespace Kavora.Client;

/// <summary>
/// The closed list of classes that scripts see, under their own names; a file for each room. Scripts are downloaded code: nothing
/// belongs here, or in public on what these lead to, that opens files or other addresses.
/// </summary>
internal static partial class ScriptClasses
{
    public static IEnumerable<Type> All => [.. Host, .. App, .. Frame, .. Net, .. Ui, .. Presentation, .. L10n, .. Lobby, .. Player, .. Features, .. Slot];
}
