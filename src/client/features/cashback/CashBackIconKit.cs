namespace Kavora.Client;

/// <summary>What both cash-back icons of a machine look like.</summary>
internal static class CashBackIconKit
{
    /// <summary>The rate stands on the icon, the rest in its bubble.</summary>
    public static (Label Time, Label Reward, Label Rate, CashBackInGameHint Hint) Build(Node icon, string picture, string about, Action click)
    {
        var (box, rate, hint) = EventIconKit.Build(icon, picture, about, 146, click);
        var reward = RowKit.Coins(box, 20, 64, 34, 0, Looks.Amount with { Size = 27, Edge = 5 });
        reward.FitWidth = 116;
        var time = RowKit.Clock(box, 188, 64, "", 34);
        EventIconKit.Line(box, 126, 20).Says("cash_back_paid");
        return (time, reward, rate, hint);
    }
}
