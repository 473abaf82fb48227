namespace Kavora.Client;

public static class RulePages
{
    /// <summary>What the symbols pay, then a page for each key with one of the machine's pictures. Its text has the key with "_text" behind it.</summary>
    public static GameRuleManagerBase Explain(Node screen, SlotTheme theme, params (string Key, string Picture)[] pages) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        [RulesKit.Pays(theme), .. pages.Select(page => RulesKit.Explains(Wording.Of(page.Key), theme.Own(page.Picture), Wording.Of(page.Key + "_text")))]);
}
