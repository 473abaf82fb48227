namespace Kavora.Games.G005;

/// <summary>The pages that explain the machine.</summary>
internal static class G005_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        Page(theme, "g005_free_games", "sky-temple"),
        Page(theme, "g005_respin", "tiger-coin"),
        Page(theme, "g005_map", "map-ingot-on"),
        Page(theme, "g005_super_free", "cloud-tiger"));

    private static Action<Node> Page(SlotTheme theme, string key, string picture) =>
        RulesKit.Explains(Wording.Of(key), theme.Own(picture), Wording.Of(key + "_text"));
}
