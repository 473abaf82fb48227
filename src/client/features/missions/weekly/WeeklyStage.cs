using System.Numerics;

namespace Kavora.Client;

/// <summary>What both games of the week stand on: the night fair, a strip of flags, the title and the way out.</summary>
internal static class WeeklyStage
{
    private const int Pieces = 6;
    private const float PieceWidth = 320;

    public static void Ground(Node node, string title)
    {
        PanelKit.Night(node);
        PanelKit.Dim(node, .15f);
        var light = node.Box("light", 0, 0, 1280, 720).Stands(new Place(0, 0, 1280, 720), new Place(-280, 290, 1280, 720));
        EffectKit.Rays(light, 640, 360, 1700, .35f);
        Flags(node);
        PanelKit.Ribbon(node, "", 320, 46, 640, new Place(30, 130, 660, 146)).Says(title);
        var close = ButtonKit.Round(node, "kit/close", 0, 0, 70, () => node.Up<MissionUIManager>()?.OnCloseButtonPress());
        close.Node.Stands(new Place(1190, 70, 70, 70), new Place(630, 78, 70, 70)).Aside = 1;
    }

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
