namespace Kavora.Games.G021;

/// <summary>The pages that explain the machine.</summary>
internal static class G021_Rules
{
    public static GameRuleManagerBase Build(Node screen, SlotTheme theme) => RulesBuilder.Rules(
        screen,
        Wording.Of("menu_rules"),
        RulesKit.Pays(theme),
        RulesKit.Topic("g021_free_games", theme.Own("glass-slipper")),
        RulesKit.Topic("g021_respin", theme.Own("midnight-clock")),
        RulesKit.Topic("g021_map", theme.Own("building-4-palace")),
        RulesKit.Topic("g021_super_free", theme.Own("prince")));
}
