namespace Kavora.Client;

/// <summary>The rules of a machine whose pages are its pays and then pictures with a text each.</summary>
public static class KeyedRules
{
    /// <param name="pages">The key of each heading, to which "_text" adds the key of its text, and a picture of the machine's own.</param>
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme, params (string Key, string Picture)[] pages) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        [RulesKit.Pays(theme), .. pages.Select(page => RulesKit.Explains(Wording.Of(page.Key), theme.Own(page.Picture), Wording.Of(page.Key + "_text")))]);
}
