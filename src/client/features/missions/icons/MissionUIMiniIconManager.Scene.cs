using System.Numerics;

namespace Kavora.Client;

public sealed partial class MissionUIMiniIconManager
{
    private const float Size = 104;
    private static readonly Color Dim = Color.Hex(0x7A6CA8);

    private static readonly ClipSet Motion = new(
        "mission-bar",
        new Clip("up", .6f, false, new Track("", Moves.Alpha, (0, 1), (.6f, 0)), new Track("", Moves.Scale, (0, .6f), (.6f, 1.5f))));

    /// <param name="node">Counts from the icon's middle.</param>
    public MissionUIMiniIconManager(Node node)
        : base(node)
    {
        node.SizeDelta = new Vector2(Size, Size);
        node.Picture("kit/disc", 8, 8, Size - 16).Color = Color.Hex(0x3B1C78);
        var disc = node.Picture("kit/disc", 8, 8, Size - 16);
        _ = new ShapeMask(disc.Node);
        m_BarObj = new Node(disc.Node, "bar");
        _ = new Image(new Node(m_BarObj, "fill") { SizeDelta = new Vector2(Size, 140), Position = new Vector2(0, -40) }, World.Art.White) { Color = Color.Hex(0xFFC93C) };
        m_BarUpObj = new Node(disc.Node, "bar-up");
        EffectKit.Sparkle(m_BarUpObj, 0, 0, 90);
        _ = new Animator(m_BarUpObj, Motion, "up");

        m_IconImage = Face(node, "kit/scroll", Color.White);
        m_IconDimImage = Face(node, "kit/scroll", Dim);
        m_MissionObject = new Node(node, "running").Fill();
        m_TextSpinLeft = m_MissionObject.Text("", Size / 2, 46, new TextLook(34, Edge: 7), fit: 70);
        m_CompleteShowObj = new Node(node, "glow").Fill();
        EffectKit.Rays(m_CompleteShowObj, Size / 2, Size / 2, 210, .9f);
        m_CompleteObject = new Node(node, "waiting").Fill();
        Face(m_CompleteObject, "kit/gift", Color.White);
        m_AllCompleteObj = new Node(node, "done").Fill();
        BadgeKit.Check(m_AllCompleteObj, 26, 24, 54);
        var frame = node.Picture("kit/round-frame", 0, 0, Size);
        m_LockImage = node.Picture("kit/disc", 8, 8, Size - 16);
        m_LockImage.Color = Color.Hex(0x12062E, .45f);
        m_Lock = BadgeKit.Lock(node, 34, 18, 38).Node;
        m_Unlock = new Node(node, "unlock") { Active = false }.Fill();
        EffectKit.Rays(m_Unlock, Size / 2, Size / 2, 260);
        EffectKit.Sparkle(m_Unlock, 20, 20, 60);
        var time = node.Text("", Size / 2, 88, new TextLook(19, Edge: 4), fit: Size + 10);
        m_DailyTimeText = new UICountDownController(time.Node) { text = time, timer = new Timer(time.Node) };
        ShowLocked(false);

        frame.Hit = true;
        new RoundButton(node, frame).AddClick(OnOpenMissionWindowClick);
        m_EasingScale = new EasingScale(node) { actType = GamePauseSystem.ActType.HighestLevel };
        m_EasingTimer = new EasingTimer(node);
        m_LevelLockHint = MissionHints.Bubble(node.Parent!, 390, 116, out _);
        m_FunctionlconLevelLock = MissionHints.Locked(node.Parent!);
    }

    private static Image Face(Node on, string picture, Color color) =>
        new FittedImage(on.Box("face", 24, 18, Size - 48, Size - 44), on.World.Art[picture]) { Color = color };
}
