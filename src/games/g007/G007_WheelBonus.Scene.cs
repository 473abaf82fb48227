namespace Kavora.Games.G007;

public sealed partial class G007_WheelBonus
{
    private const int Segments = 10;

    public G007_WheelBonus(Node node, G007_GameManager hub)
        : base(node, [.. Enumerable.Repeat("", Segments - 1), Wording.Of("g007_wheel_all")])
    {
        g007_gameManager = hub;
        goSpinWheelFx = Glow("turning", 300, 900, .5f);
        goSpinWheelFx.SiblingIndex = 0;
        AddFeature(Segments - 1, World.Art["kit/chest"]);
        goResultFrameFx = Glow("result", 96, 420, .5f);
        goWaitSpinFx = Glow("waiting", 300, 300, .8f);
        goSpinFx = Glow("spin", 300, 240, .6f);
        AddSpinButton();
    }

    private Node Glow(string name, float y, float size, float alpha)
    {
        var glow = rtWheelGroup.Box(name, 300, y, 0, 0);
        EffectKit.Rays(glow, 0, 0, size, alpha);
        glow.Active = false;
        return glow;
    }
}
