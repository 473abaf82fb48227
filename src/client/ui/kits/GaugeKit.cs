/*
 * Builds each control from kit pictures on a given node, then hands the pieces to the view that
 * runs it. The track or face is the control's root, and fill, knob and text are its children, so
 * their positions count from its corner. Callers keep the returned view.
 */
namespace Kavora.Client;

/// <summary>Bars that fill, sliders, switches and choices.</summary>
public static class GaugeKit
{
    public static ProgressView Progress(Node on, float x, float y, float width, float height = 36, float size = 21, string fill = "kit/progress-fill")
    {
        var track = on.Bar("kit/progress-track", x, y, width, height);
        track.Node.Name = "progress";
        var bar = track.Node.Bar(fill, 0, 0, width, height);
        // The text keeps half the height free at both ends, 18 pixels at height 36.
        return new ProgressView(track.Node, bar, track.Node.TextInside("", new TextLook(size, Edge: 4.5f), height / 2, .47f));
    }

    public static SliderView Slider(Node on, float x, float y, float width, float height = 40)
    {
        var track = on.Bar("kit/progress-track", x, y, width, height);
        track.Node.Name = "slider";
        track.Hit = true;
        var fill = track.Node.Bar("kit/slider-fill", 0, 0, width, height);
        // Only the width is given, 64 at height 40; the height follows the picture's proportions.
        var knob = track.Node.Picture("kit/slider-knob", 0, 0, height * 1.6f);
        knob.Hit = true;
        return new SliderView(track.Node, fill, knob);
    }

    public static Toggle Switch(Node on, float x, float y, float width = 108)
    {
        var art = on.World.Art;
        var face = on.Picture("kit/switch-off", x, y, width);
        face.Node.Name = "switch";
        // The face starts with the off picture.
        return new Toggle(face.Node, face, art["kit/switch-on"], art["kit/switch-off"]);
    }

    /// <summary>A few words of which one is chosen.</summary>
    public static ChoiceView Choice(Node on, float x, float y, float width, float height, params string[] words)
    {
        var well = on.Bar("kit/progress-track", x, y, width, height);
        well.Node.Name = "choice";
        return new ChoiceView(well.Node, words);
    }
}
