/*
 * Lays out an advertisement for the stamp album, with its picture, a treasure and a line of rules,
 * and opens the album from its button.
 */
namespace Kavora.Client;

/// <summary>A promotion that leads to the album.</summary>
public sealed class StampPopupWindow : AdPopupWindow
{
    public StampPopupWindow(Node node)
        : base(node)
    {
        var face = AdKit.Framed(this, "stamps_title", Btn_Close);
        face.Picture("kit/album", 50, 40, 290).Node.Angle = 6;
        TreasureKit.Standing(face, TreasureKit.Greatest, 210, 430, 216);
        face.Paragraph("", 370, 80, 390, 270, Looks.Row with { Size = 32 }, Align.Middle).Says("stamps_rule_sets").AlignY = AlignY.Middle;
        AdKit.Go(face, "stamps_open", "Button_OpenStamp", Btn_OpenStamp);
        AdKit.Ready(this);
    }

    public void Btn_OpenStamp()
    {
        if (IgnoresClick())
        {
            return;
        }

        // The press has already made its sound, so the window closes silently, and it does so
        // before the album opens.
        InvokeOnEnterButtonClicked();
        PressSound();
        CloseWithoutSound();
        GameManager.Instance!.GetStampSystem().Open();
    }
}
