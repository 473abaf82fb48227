namespace Kavora.Games.G012;

/// <summary>The pages that explain the machine.</summary>
internal static class G012_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        Page("g012_wild", theme.Own("macaw")),
        Page("g012_choice", theme.Own("star-pinata")),
        Page("g012_respin", theme.Own("chilli")),
        Page("g012_prizes", theme.Own("prize-grand")));

    private static Action<Node> Page(string key, string picture) => RulesKit.Explains(Wording.Of(key), picture, Wording.Of(key + "_text"));
}
