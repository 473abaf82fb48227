namespace Kavora.Client;

/// <summary>The house's owl, who receives the player at its stalls.</summary>
public static class OwlKit
{
    private const float Reach = 160;
    private const float Breath = 2;
    private const float SecondsApart = 2.3f;
    private const float Aside = 12;

    /// <summary>She breathes, blinks and looks about.</summary>
    public static Image Owl(this Node on, float x, float y, float width)
    {
        var owl = on.Picture("kit/owl", x, y, width);
        var head = new Head(owl.Node, Reach) { Breath = Breath };
        new Turns(owl.Node, SecondsApart).Add(() => Blink(1)).Add(() => Look(Aside)).Add(() => Blink(2)).Add(() => Look(-Aside));
        return owl;

        bool Blink(int times)
        {
            head.Blink(times);
            return true;
        }

        bool Look(float aside)
        {
            head.Look(aside, 0, seconds: 1.2f);
            head.Blink(after: 1.3f);
            return true;
        }
    }
}
