using System.Numerics;

namespace Kavora.Client;

/// <summary>What both games of the week stand on: the night fair, a strip of flags, the title and the way out.</summary>
internal static class WeeklyStage
{
    /// <summary>What was not won.</summary>
    public static readonly Color Shade = Color.Hex(0x5C4C8C);

    private const int Pieces = 6;
    private const float PieceWidth = 320;

    public static void Ground(Node node, string title)
    {
        PanelKit.Night(node);
        PanelKit.Dim(node, .15f);
        Flags(node);
        PanelKit.Ribbon(node, "", 320, 46, 640, new Place(30, 130, 660, 146)).Says(title);
        var close = ButtonKit.Round(node, "kit/close", 0, 0, 70, () => node.Up<MissionUIManager>()?.OnCloseButtonPress());
        close.Node.Stands(new Place(1190, 70, 70, 70), new Place(630, 78, 70, 70)).Aside = 1;
    }

    /// <summary>The warm middle of the ground, as long as nothing is won.</summary>
    public static Node Lamp(Node node)
    {
        var lamp = new Node(node, "lamp") { SiblingIndex = node.Child("flags")!.SiblingIndex }.Stands(new Place(640, 380, 0, 0), new Place(360, 640, 0, 0));
        EffectKit.WinLight(lamp, 0, 0, 1500, 860, .4f);
        return lamp;
    }

    /// <summary>Gold light behind what has been won, before the night and behind all else; off until then.</summary>
    public static Node Light(Node node, Place wide, Place upright, float size)
    {
        var light = new Node(node, "won") { Active = false, SiblingIndex = node.Child("flags")!.SiblingIndex }.Stands(wide, upright);
        EffectKit.WinLight(light, 0, 0, .9f * size, .66f * size);
        EffectKit.WinBeams(light, 0, 0, size, .9f);
        return light;
    }

    /// <summary>A drum with something on it. Its place is the middle of the drum's top.</summary>
    public static Image Plinth(Node on, float x, float y, float width) => on.Picture("weekly/plinth", x - width / 2, y - width * .12f, width);

    public static Label Line(Node node, string key, float wide, float upright)
    {
        var line = node.Text("", 640, wide, Looks.Row with { Size = 34 }, fit: 700).Says(key);
        node.OnForm(isUpright => line.MoveTo(isUpright ? 360 : 640, isUpright ? upright : wide));
        return line;
    }

    private static void Flags(Node node)
    {
        var strip = new Node(node, "flags")
        {
            AnchorMin = new Vector2(.5f, 1),
            AnchorMax = new Vector2(.5f, 1),
            Position = new Vector2(0, -30),
            Window = WindowFit.Top,
        };
        _ = new WeeklyMissionMoveBar(strip)
        {
            m_EndPos = (int)(PieceWidth * Pieces / 2),
            m_Speed = 24,
            m_MoveList =
            [
                .. Enumerable.Range(0, Pieces).Select(i => new Image(
                    new Node(strip, "flag") { SizeDelta = new Vector2(PieceWidth, 60), Position = new Vector2((i - (Pieces - 1) / 2f) * PieceWidth, 0) },
                    node.World.Art["kit/garland"])),
            ],
        };
    }
}
