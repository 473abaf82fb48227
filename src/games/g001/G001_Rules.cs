namespace Kavora.Games.G001;

/// <summary>The pages that explain the machine.</summary>
internal static class G001_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        Page(theme, "g001_pig_coins", "pig-coin"),
        Page(theme, "g001_free_games", "pig"),
        Page(theme, "g001_map", "treasury-open"),
        Page(theme, "g001_super_free", "building-2"));

    private static Action<Node> Page(SlotTheme theme, string key, string picture) =>
        RulesKit.Explains(Wording.Of(key), theme.Own(picture), Wording.Of(key + "_text"));
}
