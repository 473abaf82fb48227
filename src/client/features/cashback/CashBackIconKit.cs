namespace Kavora.Client;

/// <summary>What both cash-back icons of a machine look like.</summary>
internal static class CashBackIconKit
{
    /// <summary>As high as the row that it hangs in.</summary>
    private const float Size = 46;

    /// <summary>The rate stands on the icon, the rest in its bubble.</summary>
    public static (Label Time, Label Reward, Label Rate, CashBackInGameHint Hint) Build(Node icon, string picture, string about, Action click)
    {
        icon.SizeDelta = new System.Numerics.Vector2(Size);
        var face = icon.Picture(picture, 0, 0, Size);
        new RoundButton(icon, face).AddClick(click);
        icon.Name = about;
        var rate = icon.Text("", Size / 2, 38, Looks.Small, fit: Size + 6);
        float aside = icon.World.Screen.Upright ? -100 : 0;
        var box = new Node(icon, "hint") { Order = 20, Touchable = false }.At(Size / 2 - 140 + aside, Size, 280, 146).TurnAbout(140 - aside, 0);
        TipKit.Bubble(box, "", 140, 0, 280, 130, true).Node.Parent!.Child("tip-point")!.X -= aside;
        var text = new TextLook(22, Face.Plain, 0);
        var line = box.Text("", 140, 40, text, fit: 250).Says(about);
        line.Color = Color.Hex(0x3B1560);
        var reward = RowKit.Coins(box, 48, 56, 32, 0, Looks.Amount with { Size = 27, Edge = 5 });
        reward.FitWidth = 180;
        var time = RowKit.Clock(box, 48, 94, "", 32);
        var hint = new CashBackInGameHint(box)
        {
            easingScale = new EasingScale(box) { actType = GamePauseSystem.ActType.HighestLevel },
            easingTimer = new EasingTimer(box) { actType = GamePauseSystem.ActType.HighestLevel },
        };
        return (time, reward, rate, hint);
    }
}
