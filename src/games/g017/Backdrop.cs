namespace Kavora.Games.G017;

/// <summary>The mountains behind a feature that takes the whole screen.</summary>
internal static class Backdrop
{
    /// <summary>Off at first. Nothing behind it can be touched.</summary>
    public static Node Add(Node screen, SlotTheme theme, string name, string sky)
    {
        var stage = new Node(screen, name) { Active = false }.Fill();
        new Image(new Node(stage, "sky"), theme.World.Art[theme.Own(sky)]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-600, 0, 1920, 1080));
        foreach (string layer in (string[])["far", "near"])
        {
            stage.Picture(theme.Own(layer), 0, 0).Node.Stands(new Place(0, 0, 1280, 720), new Place(-50, 580, 820, 461));
        }

        return stage;
    }
}
