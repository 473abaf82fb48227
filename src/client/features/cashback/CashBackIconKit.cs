namespace Kavora.Client;

/// <summary>What both cash-back icons of a machine look like.</summary>
internal static class CashBackIconKit
{
    /// <summary>As high as the row that it hangs in.</summary>
    public const float Size = 84;

    public static (Label Time, Label Reward, Label Rate, CashBackInGameHint Hint) Build(Node icon, string picture, string about, Action click)
    {
        icon.SizeDelta = new System.Numerics.Vector2(Size);
        var face = icon.Picture(picture, 8, 0, 68);
        new RoundButton(icon, face).AddClick(click);
        var rate = BadgeKit.Word(icon, "", 30, -6, 62);
        var time = icon.Text("", Size / 2, 74, Looks.Small, fit: Size + 8);
        var box = new Node(icon, "hint") { Order = 20, Touchable = false }.At(-98, 92, 280, 104).TurnAbout(140, 0);
        var tip = TipKit.Bubble(box, "", 140, 0, 280, 88, true);
        tip.Says(about);
        tip.AlignY = AlignY.Top;
        var reward = box.Text("", 140, 76, Looks.Amount with { Size = 28, Edge = 5 }, fit: 250);
        var hint = new CashBackInGameHint(box)
        {
            easingScale = new EasingScale(box) { actType = GamePauseSystem.ActType.HighestLevel },
            easingTimer = new EasingTimer(box) { actType = GamePauseSystem.ActType.HighestLevel },
        };
        return (time, reward, rate, hint);
    }
}
