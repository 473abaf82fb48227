namespace Kavora.Client;

/// <summary>What stands round a feature that has the place of the reels.</summary>
public static class FeatureStageKit
{
    private const float GuestSize = 230;

    /// <summary>Light from the middle and, where there is room, a figure of the machine on either side. It is off until the feature begins.</summary>
    public static Node Stage(Node on, SlotTheme theme, string? left, string? right, Func<bool>? cheers = null)
    {
        var stage = new Node(on, "stage") { Active = false }.Fill();
        var light = new Node(stage, "light").Stands(new Place(640, 390, 0, 0), new Place(360, 700, 0, 0));
        EffectKit.Rays(light, 0, 0, 1400, .4f);
        AddGuest(stage, theme, left, 20, cheers);
        AddGuest(stage, theme, right, 1260 - GuestSize, cheers);
        return stage;
    }

    private static void AddGuest(Node stage, SlotTheme theme, string? picture, float x, Func<bool>? cheers)
    {
        if (picture is null)
        {
            return;
        }

        var art = theme.World.Art[theme.Own(picture)];
        float height = GuestSize * art.Height / art.Width;
        var figure = stage.Figure(art.Name, x, 580 - height, GuestSize);
        figure.TurnAbout(GuestSize / 2, height);
        _ = new Mascot(figure, art, cheers);
        stage.OnForm(upright => figure.Active = !upright);
    }
}
