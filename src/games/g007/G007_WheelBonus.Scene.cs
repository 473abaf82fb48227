/*
 * Builds what this wheel adds to the common one: three glows, a chest on the last segment, the
 * spin button and the sign. The glows start hidden, and the other half of the class switches them
 * as the spin goes on.
 */
namespace Kavora.Games.G007;

public sealed partial class G007_WheelBonus
{
    public G007_WheelBonus(Node node, SlotStage stage, G007_GameManager hub)
        : base(node, stage)
    {
        g007_gameManager = hub;
        goSpinWheelFx = Glow("turning", 300, 900, .5f);
        goSpinWheelFx.SiblingIndex = 0;
        // The segments must exist by now, as an empty list would make both this index and the next
        // line fail.
        AddFeature(vecWheelCoins.Count - 1, World.Art["kit/chest"]);
        vecWheelCoins[^1].Says("g007_wheel_all");
        goWaitSpinFx = Glow("waiting", 300, 300, .8f);
        goSpinFx = Glow("spin", 300, 240, .6f);
        AddSpinButton();
        var sign = stage.HouseOf(SlotStage.Wheel).Sign();
        sign.TextInside("", new TextLook(36, Face.Gold, 7), 20, .36f).Says("g007_wheel");
        sign.TextInside("", new TextLook(20, Edge: 4), 20, .66f).Says("g007_wheel_average");
    }

    private Node Glow(string name, float y, float size, float alpha)
    {
        var glow = rtWheelGroup.Box(name, 300, y, 0, 0);
        EffectKit.WinBeams(glow, 0, 0, size, alpha);
        glow.Active = false;
        return glow;
    }
}
