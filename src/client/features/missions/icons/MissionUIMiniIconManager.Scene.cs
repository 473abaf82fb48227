/*
 * Builds the mini icon's nodes and hands them to the fields that the rest of the class switches
 * and moves. Inside the round face lie a masked bar, the signs for each state, the lock and the
 * unlock light; beside it stand the name and a second line. The constructor only builds and shows
 * the unlocked look; the state comes later, from OnCreated and OnFirstFrame.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class MissionUIMiniIconManager
{
    private const float Size = 104;
    private const float WordsX = 92;
    private static readonly Color Dim = Color.Hex(0xC9BCEB);

    /// <summary>
    /// The light fades from 1 to 0 while it grows from .6 to 1.5 of its size, within .6 seconds.
    /// </summary>
    private static readonly ClipSet Motion = new(
        "mission-bar",
        new Clip("up", .6f, false, new Track("", Moves.Alpha, (0, 1), (.6f, 0)), new Track("", Moves.Scale, (0, .6f), (.6f, 1.5f))));

    private readonly Label _name;

    /// <summary>A field with the round face at its left end and its name beside that.</summary>
    public MissionUIMiniIconManager(Node button)
        : base(button)
    {
        var field = BarKit.Field(button, 20, 3, MissionCorner.Width - 20, 40);
        field.Get<Image>()!.Hit = true;
        // The outer box carries the scale that brings 104 down to 48; the inner node is the one
        // that flips, so its scale can rest at 1.
        var node = new Node(button.Box("round", 0, 0, Size, Size).Put(new Place(0, -1, Size, Size, 48 / Size)), "flip").Fill();
        node.Picture("kit/disc", 8, 8, Size - 16).Color = Color.Hex(0x3B1C78);
        var disc = node.Picture("kit/disc", 8, 8, Size - 16);
        _ = new ShapeMask(disc.Node);
        m_BarObj = new Node(disc.Node, "bar");
        // The fill's top is 30 above the bar's centre and the disc reaches 44 each way. With the
        // bar at -75 the top is at -45, just out of sight; at 15 it is at 45 and the disc is full.
        // Changing these sizes means changing m_BarStartSeat and m_BarEndSeat too.
        _ = new Image(new Node(m_BarObj, "fill") { SizeDelta = new Vector2(Size, 140), Position = new Vector2(0, -40) }, World.Art.White) { Color = Color.Hex(0xFFC93C) };
        m_BarUpObj = new Node(disc.Node, "bar-up");
        EffectKit.Sparkle(m_BarUpObj, 0, 0, 90);
        _ = new Animator(m_BarUpObj, Motion, "up");

        m_IconImage = Sign(node, "kit/scroll", Color.White);
        m_IconDimImage = Sign(node, "kit/scroll", Dim);
        m_MissionObject = new Node(node, "running").Fill();
        m_TextSpinLeft = m_MissionObject.Text("", Size / 2, 46, new TextLook(52, Edge: 10), fit: 80);
        m_CompleteShowObj = new Node(node, "glow").Fill();
        EffectKit.Rays(m_CompleteShowObj, Size / 2, Size / 2, 170, .9f);
        m_CompleteObject = new Node(node, "waiting").Fill();
        Sign(m_CompleteObject, "kit/gift", Color.White);
        m_AllCompleteObj = new Node(node, "done").Fill();
        BadgeKit.Check(m_AllCompleteObj, 26, 24, 54);
        var frame = node.Picture("kit/round-frame", 0, 0, Size);
        m_LockImage = node.Picture("kit/disc", 8, 8, Size - 16);
        m_LockImage.Color = PanelKit.Dark.Fade(.15f);
        m_Lock = BadgeKit.Lock(node, 50, 42, 50).Node;
        m_Unlock = new Node(node, "unlock") { Active = false }.Fill();
        EffectKit.Rays(m_Unlock, Size / 2, Size / 2, 260);
        EffectKit.Sparkle(m_Unlock, 20, 20, 60);
        _name = button.Text("", WordsX, 23, new TextLook(18, Face.Gold, 3.5f), fit: 86).Says("lobby_missions");
        var time = button.Text("", WordsX, 34, new TextLook(18, Edge: 3), fit: 84);
        // The countdown writes into the same label that ShowSecondLine uses for its words.
        m_DailyTimeText = new UICountDownController(time.Node) { text = time, timer = new Timer(time.Node) };
        ShowLocked(false);

        frame.Hit = true;
        new RoundButton(button, frame).AddClick(OnOpenMissionWindowClick);
        m_EasingScale = new EasingScale(node) { actType = GamePauseSystem.ActType.HighestLevel };
        m_EasingTimer = new EasingTimer(node);
        // Both bubbles hang on the button's parent, outside the icon, so the flip does not touch
        // them.
        m_LevelLockHint = MissionHints.OnBar(button.Parent!, out _, 94);
        m_FunctionlconLevelLock = MissionHints.Locked(button.Parent!);
    }

    private static Image Sign(Node on, string picture, Color color) =>
        new FittedImage(on.Box("face", 24, 18, Size - 48, Size - 44), on.World.Art[picture]) { Color = color };
}
