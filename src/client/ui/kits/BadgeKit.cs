namespace Kavora.Client;

/// <summary>Small marks on the corner of something.</summary>
public static class BadgeKit
{
    /// <summary>A badge that tells how many things wait.</summary>
    public static Label Count(Node on, float x, float y, int count, float size = 40)
    {
        var badge = on.Picture("kit/badge", x, y, size).Node;
        return badge.Text(
            count.ToString(System.Globalization.CultureInfo.InvariantCulture),
            size / 2,
            size * .49f,
            new TextLook(size * .5f, Edge: 3, Line: 0x73080F),
            fit: size * .7f);
    }

    /// <summary>A leaning word: HOT, NEW, +20%.</summary>
    public static Label Word(Node on, string text, float x, float y, float width = 78, bool green = false)
    {
        const float Height = 38;
        var badge = on.Bar(green ? "kit/tag-green" : "kit/tag-red", x, y, width, Height).Node;
        badge.Angle = 7;
        return badge.TextInside(text, new TextLook(23, Edge: 4, Line: green ? 0x0C5A12u : 0x73080Fu), 9, .48f);
    }

    /// <summary>The mark of what is won or reached.</summary>
    public static Image Check(Node on, float x, float y, float size = 44) => on.Picture("kit/check", x, y, size);

    public static Image Lock(Node on, float x, float y, float size = 60) => on.Picture("kit/lock", x, y, size);
}
