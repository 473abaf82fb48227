namespace Kavora.Client;

/// <summary>Puts the logic of the top bar on what the kit has drawn.</summary>
public static class TopBarBuilder
{
    public static BarTopGame TopBar(Node screen, SlotTheme theme, string title)
    {
        var view = TopBarKit.TopBar(screen, theme, title);
        var bar = new BarTopGame(view.Node)
        {
            m_unaUserCoinNum = new NumberAnimation_UGUI(view.Coins.Node),
            ecUserCoinNum = new EasingColor(view.Coins.Node),
            m_txtUserLevel = view.Level,
            Experience = view.Experience,
        };
        view.Menu.AddClick(bar.Btn_GameRule);
        return bar;
    }
}
