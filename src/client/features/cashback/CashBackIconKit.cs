namespace Kavora.Client;

/// <summary>What both cash-back icons of a machine look like.</summary>
internal static class CashBackIconKit
{
    /// <summary>As high as the row that it hangs in.</summary>
    private const float Size = 46;
    private const float Width = 340;
    private const float Height = 176;

    /// <summary>The rate stands on the icon, the rest in its bubble.</summary>
    public static (Label Time, Label Reward, Label Rate, Label Limit, CashBackInGameHint Hint) Build(Node icon, string picture, string about, Action click)
    {
        icon.SizeDelta = new System.Numerics.Vector2(Size);
        var face = icon.Picture(picture, 0, 0, Size);
        new RoundButton(icon, face).AddClick(click);
        icon.Name = about;
        var rate = icon.Text("", Size / 2, 38, Looks.Small, fit: Size + 6);
        float aside = icon.World.Screen.Upright ? -130 : 0;
        var box = new Node(icon, "hint") { Order = 20, Touchable = false }.At(Size / 2 - Width / 2 + aside, Size, Width, Height + 16)
            .TurnAbout(Width / 2 - aside, 0);
        TipKit.Bubble(box, "", Width / 2, 0, Width, Height, true).Node.Parent!.Child("tip-point")!.X -= aside;
        Line(box, 42, 24).Says(about);
        var reward = RowKit.Coins(box, 20, 64, 34, 0, Looks.Amount with { Size = 27, Edge = 5 });
        reward.FitWidth = 116;
        var time = RowKit.Clock(box, 188, 64, "", 34);
        Line(box, 126, 20).Says("cash_back_paid");
        var limit = Line(box, 158, 20);
        var hint = new CashBackInGameHint(box)
        {
            easingScale = new EasingScale(box) { actType = GamePauseSystem.ActType.HighestLevel },
            easingTimer = new EasingTimer(box) { actType = GamePauseSystem.ActType.HighestLevel },
        };
        return (time, reward, rate, limit, hint);
    }

    /// <summary>The limit comes with the player's record.</summary>
    public static void ShowLimit(Label line, string? limit) =>
        line.Says(string.IsNullOrEmpty(limit) ? "cash_back_start" : "cash_back_limit", CashBackText.Reward(limit));

    private static Label Line(Node box, float y, float size)
    {
        var line = box.Text("", Width / 2, y, new TextLook(size, Face.Plain, 0), fit: Width - 30);
        line.Color = Color.Hex(0x3B1560);
        return line;
    }
}
