using System.Numerics;

namespace Kavora.Client;

/// <summary>What lies on a meter while the bet is too low for it.</summary>
public static class LowBetSign
{
    private const float TurnTime = .25f;

    /// <summary>Stands in front of a meter, with a padlock on its edge, and takes presses.</summary>
    public static Node Sign(Node on, string name, Place wide, Place upright)
    {
        var sign = Field(on, wide.Width, wide.Height, 52).Stands(wide, upright);
        sign.Name = name;
        sign.Picture("kit/lock", 8, -4, 42);
        sign.Get<Image>()!.Hit = true;
        return sign;
    }

    /// <summary>Hides the whole of a meter.</summary>
    public static Node Cover(Node meter, float width, float height)
    {
        var cover = Field(meter, width, height, 60);
        BadgeKit.Lock(cover, 16, 2, 32);
        cover.Active = false;
        return cover;
    }

    /// <summary>Turns a sign or a cover into sight or out of it.</summary>
    public static void Turn(Node sign, bool isLocked, float seconds = TurnTime)
    {
        var tweens = sign.World.Tweens;
        tweens.Kill(sign);
        (sign.Active, sign.Stretch) = (true, new Vector2(1, isLocked ? 0 : 1));
        tweens.Stretch(sign, new Vector2(1, isLocked ? 1 : 0), seconds).OnComplete(() => sign.Active = isLocked);
    }

    private static Node Field(Node on, float width, float height, float margin)
    {
        var field = BarKit.Field(on, 0, 0, width, height);
        field.TextInside("", new TextLook(22, Face.Gold, 4), margin).Says("slot_meter_low");
        return field;
    }
}
