namespace Kavora.Client;

/// <summary>Tells a player that his coins do not cover the bet, and leads him to the free coins or the shop.</summary>
public sealed class OutOfCoins : LobbyPanel
{
    public const string Key = "OutOfCoins";

    private static PopupInfo? _open;

    public OutOfCoins(Node node)
        : base(node)
    {
        var panel = QuestionPanels.Panel(
            node, "out_of_coins_title", CanLowerBet ? "out_of_coins_lower" : "out_of_coins", Btn_Close, "kit/coin-pile", isOverPanel: false);
        QuestionPanels.Buttons(panel, "lobby_free_coins", () => LeadTo(OpenFreeCoins), "shop_title", () => LeadTo(CoinShop.Open), Tone.Gold);
        antZoom = PanelKit.Zoom(node);
    }

    private static bool CanLowerBet =>
        BarTopGame.Instance?.barBottomGame is { m_btnNegative.Interactable: true, m_vecBetRange: [var least, ..] } && least <= PlayerData.Instance.MoneyNum;

    public static void Open()
    {
        if (!(_open?.SceneObject).Exists())
        {
            _open = GameTool.NewPopup(Key, "OutOfCoins, Open()", App.World.Scenes.Template(Key));
        }
    }

    /// <summary>Leads to the free coins, which have grown with the bets since the player left the lobby.</summary>
    private static void OpenFreeCoins()
    {
        PressSound();
        GameData.Instance.UpdateFreeCoinMap();
        UIControlSystem.Current?.CallUI(UIControl.FREE_COIN_COLLECTION);
    }

    private void LeadTo(Action open)
    {
        if (CanClick)
        {
            open();
            Btn_Close();
        }
    }
}
