namespace Kavora.Games.G002;

/// <summary>The pages that explain the machine.</summary>
internal static class G002_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        Page("g002_wild", theme.Own("sun-coin")),
        Page("g002_free_games", theme.Own("lantern")),
        Page("g002_bowl", theme.Own("bowl-4")));

    private static Action<Node> Page(string key, string picture) => RulesKit.Explains(Wording.Of(key), picture, Wording.Of(key + "_text"));
}
