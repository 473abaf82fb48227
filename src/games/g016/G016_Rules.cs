namespace Kavora.Games.G016;

/// <summary>The pages that explain the machine.</summary>
internal static class G016_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        Page("g016_fast", theme.Own("fast-lantern")),
        Page("g016_free_games", theme.Own("clay-cat")),
        Page("g016_map", theme.Own("treasury")),
        Page("g016_pick", theme.Own("oban")));

    private static Action<Node> Page(string key, string picture) => RulesKit.Explains(Wording.Of(key), picture, Wording.Of(key + "_text"));
}
