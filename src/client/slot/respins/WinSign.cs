namespace Kavora.Client;

/// <summary>Tells what a feature has won so far, while its prizes are counted. It takes the place of the <see cref="SpinsLeftSign"/>.</summary>
public sealed record WinSign(Node Node, NumberAnimation_UGUI Amount)
{
    private const float Width = 520;
    private const float Height = 58;
    private const float Tip = 72;

    /// <param name="screen">The whole screen.</param>
    /// <param name="tip">A picture at each of its ends.</param>
    public static WinSign Build(Node screen, string tip)
    {
        var sign = screen.Box("win-sign", 0, 0, 1, 1).Stands(new Place(380, 110, Width, Height), new Place(100, 506, Width, Height));
        BarKit.Field(sign, 0, 0, Width, Height);
        sign.Text("", 112, Height / 2, new TextLook(26, Edge: 4.5f), fit: 130).Says("slot_you_win");
        var amount = sign.Text("", 330, Height / 2, new TextLook(44, Face.Gold, 8), fit: 280);
        sign.Picture(tip, -Tip / 2, Height - Tip + 4, Tip);
        sign.Picture(tip, Width - Tip / 2, Height - Tip + 4, Tip);
        sign.Active = false;
        return new WinSign(sign, new NumberAnimation_UGUI(amount.Node));
    }
}
