namespace Kavora.Games.G008;

/// <summary>The pages that explain the machine.</summary>
internal static class G008_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        Page("g008_wild", theme.Own("wisp")),
        Page("g008_free_games", theme.Own("moon-lily")),
        Page("g008_respin", theme.Own("frog-coin")),
        Page("g008_jackpots", theme.Own("major-coin")));

    private static Action<Node> Page(string key, string picture) => RulesKit.Explains(Wording.Of(key), picture, Wording.Of(key + "_text"));
}
