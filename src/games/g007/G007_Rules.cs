namespace Kavora.Games.G007;

/// <summary>The pages that explain the machine.</summary>
internal static class G007_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme, ReelsView view) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        Page("g007_free_games", view.Symbols.Pictures[G007_SlotMainGame.Bubble].Name),
        Page("g007_respin", view.Symbols.Pictures[G007_SlotMainGame.HighCoin].Name),
        Page("g007_map", theme.Own("treasury-open")),
        Page("g007_super_free", view.Symbols.Pictures[G007_SlotMainGame.Wild].Name));

    private static Action<Node> Page(string key, string picture) => RulesKit.Explains(Wording.Of(key), picture, Wording.Of(key + "_text"));
}
