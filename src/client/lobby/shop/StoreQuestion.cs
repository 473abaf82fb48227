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
        var panel = QuestionPanels.Panel(node, "store_title", "store_question", "kit/coin-pile", Btn_Close);
        QuestionPanels.Buttons(panel, "store_cancel", Btn_Close, "store_pay", Btn_Pay, Tone.Green);
        panel.Text(_price, 156, 352, Looks.Amount with { Size = 40 }, fit: 210);
        antZoom = PanelKit.Zoom(node);
    }

    public static void Ask(string price, Action<bool> answered)
    {
        _price = price;
        _answered = answered;
        GameTool.NewPopup("Store", "StoreQuestion, Ask()", App.World.Scenes.Template(Key));
    }

    public void Btn_Pay()
    {
        if (CanClick)
        {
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

    private static void Answer(bool isPaid)
    {
        var answered = _answered;
        _answered = null;
        answered?.Invoke(isPaid);
    }
}
