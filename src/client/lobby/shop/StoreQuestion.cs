/*
 * Shows the store's payment window and passes the player's yes or no back to whoever asked. Ask
 * puts the price and the callback into static fields and then opens the popup, whose constructor
 * reads the price and Purchases.Buying to draw itself. Paying answers true; destruction of the
 * window answers false, which reaches the caller only if no answer was given before.
 */
namespace Kavora.Client;

/// <summary>The store's own window: it names the price and waits for a yes.</summary>
public sealed class StoreQuestion : LobbyPanel
{
    public const string Key = "Store_Question";

    private static string _price = "";
    private static Action<bool>? _answered;

    public StoreQuestion(Node node)
        : base(node)
    {
        var panel = QuestionPanels.Frame(node, "store_title", Btn_Close);
        Goods(panel);
        panel.Text(_price, 612, 138, Looks.MainButton with { Size = 76, Edge = 12 }, fit: 360);
        panel.Paragraph("", 404, 196, 416, 150, Looks.Row with { Size = 30 }, Align.Middle).Says("store_question").AlignY = AlignY.Middle;
        QuestionPanels.Buttons(panel, "store_cancel", Btn_Close, "store_pay", Btn_Pay, Tone.Green);
        antZoom = PanelKit.Zoom(node);
    }

    public static void Ask(string price, Action<bool> answered)
    {
        // Both fields must be set before the popup is made, because the constructor reads the
        // price while it builds the panel.
        _price = price;
        _answered = answered;
        GameTool.NewPopup("Store", "StoreQuestion, Ask()", App.World.Scenes.Template(Key));
    }

    public void Btn_Pay()
    {
        if (CanClick)
        {
            // The yes has to come before the close: once the window is destroyed, OnDestroyed
            // answers false, and the first answer is the one that counts.
            Answer(true);
            Btn_Close();
        }
    }

    /// <summary>However it goes away, the store gets an answer.</summary>
    protected override void OnDestroyed()
    {
        Answer(false);
        base.OnDestroyed();
    }

    /// <summary>What the player pays for, in the light, and below it its sum or its name.</summary>
    private static void Goods(Node panel)
    {
        const float Middle = 222;
        const float Foot = 304;
        EffectKit.WinLight(panel, Middle, 208, 380, 290, .6f);
        EffectKit.WinBeams(panel, Middle, 208, 364, .5f);
        var info = Purchases.Buying;
        // A coin package is found by its package name and shows its own picture and sum; other
        // goods are told apart by shop type below.
        if (Purchases.Coins.FirstOrDefault(package => package.PackageName == info?.PackageName) is { } coins)
        {
            TreasureKit.Standing(panel, CoinShop.GoodsOf(coins), Middle, Foot, 204);
            panel.Text("", Middle, 332, Looks.Amount with { Size = 48, Edge = 9 }, fit: 350).Set(CoinShop.CoinsOf(coins));
            return;
        }

        var (picture, name) = (Ts.EnumIAPShopType)(info?.IapShopType ?? 0) switch
        {
            Ts.EnumIAPShopType.IapShopOnetimeoffer => ("kit/chest", "offer_title"),
            Ts.EnumIAPShopType.IapShopJackpotBall => ("kit/ball-machine-premium", "balls_premium_title"),
            Ts.EnumIAPShopType.IapShopTrinomen => ("kit/wheel", "wheels_premium_title"),
            _ => ("kit/coin-pile", ""),
        };
        TreasureKit.Standing(panel, picture, Middle, Foot, 204);
        // A type without its own case shows the coin pile and has no name, so no line is written
        // under it.
        if (name.Length > 0)
        {
            panel.Text("", Middle, 332, Looks.Amount with { Size = 40, Edge = 8 }, fit: 350).Says(name);
        }
    }

    private static void Answer(bool isPaid)
    {
        var answered = _answered;
        // Emptied before the call, so each callback runs at most once, and a callback that calls
        // Ask again does not lose its new question.
        _answered = null;
        answered?.Invoke(isPaid);
    }
}
