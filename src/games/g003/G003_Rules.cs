namespace Kavora.Games.G003;

/// <summary>The pages that explain the machine.</summary>
internal static class G003_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        Page("g003_wild", theme.Own("snare-drum")),
        Page("g003_rapid", theme.Own("thunder-drum")),
        Page("g003_retrogem", theme.Own("classic-machine")),
        Page("g003_free_games", theme.Own("star-diamond")),
        Page("g003_super", theme.Own("meter-icon-on")));

    private static Action<Node> Page(string key, string picture) => RulesKit.Explains(Wording.Of(key), picture, Wording.Of(key + "_text"));
}
