namespace Kavora.Client;

/// <summary>The house's owl, who receives the player at its stalls.</summary>
public static class OwlKit
{
    private const float Reach = 160;
    private const float Breath = 2;
    private const float SecondsApart = 2.3f;
    private const float Aside = 12;

    /// <summary>The owl where she has no stall: in warm light, on a small stage of her own.</summary>
    /// <param name="middle">The stage's middle.</param>
    /// <param name="foot">The stage's lower edge.</param>
    /// <param name="shows">What the owl holds before her, a picture of the kit.</param>
    public static Node OwlOnStage(this Node on, float middle, float foot, float width, string? shows = null)
    {
        const float Stage = 1.06f;
        const float StageShape = 104f / 240;
        const float OwlShape = 350f / 340;
        const float Floor = .36f;
        var group = on.Box("stage", middle, foot, 0, 0);
        float stage = width * Stage;
        float floor = -stage * StageShape * (1 - Floor);
        EffectKit.WinLight(group, 0, floor - width * .45f, width * 1.8f, width * 1.7f, .55f);
        group.Picture("kit/podium", -stage / 2, -stage * StageShape, stage);
        group.Owl(-width / 2, floor - width * OwlShape * .98f, width);
        if (shows is not null)
        {
            var picture = on.World.Art[shows];
            float held = width * Math.Min(.94f, .42f * picture.Width / picture.Height);
            group.Picture(shows, -held / 2, floor - held * picture.Height / picture.Width + width * .07f, held);
        }

        return group;
    }

    /// <summary>The owl, who breathes, blinks and looks about.</summary>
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
