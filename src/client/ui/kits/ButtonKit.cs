namespace Kavora.Client;

public static class ButtonKit
{
    private const uint GreenLine = 0x063A10;
    private const uint GoldLine = 0x5A2A00;
    private const uint RedLine = 0x3F0410;

    /// <summary>A long button with a word on it. One green one a view, where it can be helped.</summary>
    public static Button Long(
        Node on, Tone tone, string text, float x, float y, float width, float height, Action? click = null, float size = 0, bool carriesOn = false)
    {
        string picture = "kit/button-" + tone.ToString().ToLowerInvariant();
        var face = on.Bar(picture, x, y, width, height);
        var content = new Node(face.Node, "content").Fill();
        var look = Looks.MainButton with { Size = size > 0 ? size : height * .4f, Edge = -1, Line = Line(tone) };
        content.TextInside(text, look, height * .28f, .45f);
        var button = new Button(face.Node, face)
        {
            Faces = new ButtonFaces(on.World.Art[picture + "-pressed"]),
            Content = content,
            CarriesOn = carriesOn,
        };
        return button.Clicked(click);
    }

    /// <summary>A long button with an icon before its word.</summary>
    public static Button LongWithIcon(
        Node on, Tone tone, string icon, string text, float x, float y, float width, float height, Action? click = null, float size = 0)
    {
        var button = Long(on, tone, text, x, y, width, height, click, size > 0 ? size : height * .36f);
        var label = TextOf(button);
        float wide = height * .66f;
        var picture = button.Content!.Picture(icon, 0, 0, wide);
        float gap = height * .22f;
        picture.Node.AnchorMin = picture.Node.AnchorMax = new(.5f, .53f);
        picture.Node.Position = new(-(label.PreferredWidth + gap) / 2, 0);
        label.Node.Position = new((wide + gap) / 2, 0);
        return button;
    }

    /// <summary>A button that is a picture, with or without a word on it.</summary>
    public static Button Round(Node on, string picture, float x, float y, float width, Action? click = null, bool carriesOn = false)
    {
        var face = on.Picture(picture, x, y, width);
        return new RoundButton(face.Node, face) { CarriesOn = carriesOn }.Clicked(click);
    }

    /// <summary>The word on a button of this kit.</summary>
    public static Label TextOf(Button button) => button.Node.Find<Label>()!;

    public static Button Says(this Button button, string key, params string[] arguments)
    {
        TextOf(button).Says(key, arguments);
        return button;
    }

    /// <summary>The outline that letters on a button take.</summary>
    public static uint Line(Tone tone) => tone switch
    {
        Tone.Green => GreenLine,
        Tone.Gold => GoldLine,
        Tone.Red => RedLine,
        _ => TextLook.Plum,
    };

    private static Button Clicked(this Button button, Action? click)
    {
        if (click is not null)
        {
            button.AddClick(click);
        }

        return button;
    }
}
