/*
 * Contributes the classes for languages and localized texts, sprites and prefabs to
 * ScriptClasses.All.
 */
namespace Kavora.Client;

internal static partial class ScriptClasses
{
    private static readonly Type[] L10n =
    [
        typeof(Language),
        typeof(LanguageManager),
        typeof(LocalizedPrefab),
        typeof(LocalizedSpriteCurator),
        typeof(LocalizedText),
        typeof(LocalizedTextMeshProUGUI),
    ];
}
