/*
 * Builds the parts a pig needs to burst: its figure, a timer, and an "info" badge that starts at
 * scale zero, so its coin plate and extra-games word stay unseen until esInfo scales it up.
 */
using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_PigAni
{
    public G001_PigAni(Node node)
        : base(node)
    {
        animPig = new SymbolFigure(new Node(node, "pig"));
        esAnimPigTimer = new EasingTimer(new Node(node, "timer"));
        var info = new Node(node, "info") { Scale = Vector2.Zero };
        var plate = BarKit.Field(info, -62, 22, 124, 42);
        txtCoinNum = plate.TextInside("", new TextLook(32, Face.Gold, 5), 8);
        txtFreeExtraRound = BadgeKit.Word(info, "", 14, -66);
        goFreeExtra = txtFreeExtraRound.Node.Parent!;
        esInfo = new EasingScale(info);
    }
}
