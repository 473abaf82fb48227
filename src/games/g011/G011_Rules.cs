namespace Kavora.Games.G011;

/// <summary>The pages that explain the machine.</summary>
internal static class G011_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        Page("g011_wild", theme.Own("fox-wild")),
        Page("g011_respin", theme.Own("coin-paw")),
        Page("g011_map", theme.Own("dice")),
        Page("g011_houses", theme.Own("house-3-inn")),
        Page("g011_super", theme.Own("item-reels")));

    private static Action<Node> Page(string key, string picture) => RulesKit.Explains(Wording.Of(key), picture, Wording.Of(key + "_text"));
}
