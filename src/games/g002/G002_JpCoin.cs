/*
 * Draws and moves a single coin of the pick game. Init lays it face down, JpCoinFly brings it in,
 * and the end of that flight opens its button. ShowResult then puts the jackpot on the face and
 * turns the coin, after which Ended may report it through m_actOpenedCB. SetCoinRecoverPosition
 * and ShowResultImmediately reach the waiting and the opened state without motion, and SetCoinHide
 * takes the coin away. The jackpot number, 1 for GRAND to 4 for MINI, is kept in m_iObjResult.
 */
using System.Numerics;

namespace Kavora.Games.G002;

/// <summary>One of the coins that hide a jackpot. It flies in face down, waits with a shine for the player's touch and turns over.</summary>
public sealed class G002_JpCoin : ISelectObjBase_UGUI
{
    private const float Size = 160;
    private const float TokenSize = 150;
    private const float Tops = 1.1f;
    /// <summary>
    /// Shared by the spinning clip and the path of the flight, so the clip ends, and the button
    /// opens, as the coin arrives.
    /// </summary>
    private const float FlyTime = .8f;
    private const float Bow = 260;
    private const float Lost = .45f;
    private const float TurnTime = .5f;
    private const float PulseTime = .8f;
    private const float GlowTime = 1.5f;
    private const string Turning = "turn";
    private const string Spinning = "spin";

    /// <summary>
    /// The index is the jackpot number, and WinColours follows the same order one place lower.
    /// </summary>
    private static readonly string[] Kinds = ["", "GRAND", "MAJOR", "MINOR", "MINI"];

    /// <summary>The colours of coins that have won, by jackpot, the greatest first.</summary>
    private static readonly Color[] WinColours = [Color.Hex(0xCF9410), Color.Hex(0xA9367E), Color.Hex(0x04ACEB), Color.Hex(0x39B644)];

    /// <summary>
    /// Negative widths mirror the back, which makes it look as if it spins. In the turn the back
    /// narrows to nothing by .2 seconds, and only then does the face widen, so the two sides are
    /// never seen together.
    /// </summary>
    private static readonly ClipSet Motions = new(
        "pick-coin",
        new Clip(
            Spinning,
            FlyTime,
            false,
            new Track("back", Moves.ScaleX, (0, .2f), (.15f, -.5f), (.3f, .8f), (.5f, -Tops), (.7f, Tops), (FlyTime, 1)),
            new Track("back", Moves.ScaleY, (0, .2f), (.5f, Tops), (.7f, Tops), (FlyTime, 1)),
            new Track("back", Moves.Angle, (0, -200), (FlyTime, 0))),
        new Clip(Turning, TurnTime, false, new Track("back", Moves.ScaleX, (0, 1), (.2f, 0), (TurnTime, 0)), new Track("face", Moves.ScaleX, (0, 0), (.2f, 0), (.4f, Tops), (TurnTime, 1))));

    /// <summary>
    /// The empty path means the ring's own node. "won" has faded after 1 second and stays dark
    /// until 1.5, which leaves a pause between glows.
    /// </summary>
    private static readonly ClipSet Pulse = new(
        "pulse",
        new Clip(
            "two",
            PulseTime,
            true,
            new Track("", Moves.Alpha, (0, 0), (.3f, 1), (.5f, 1), (PulseTime, 0)),
            new Track("", Moves.Scale, (0, 0), (.3f, .8f), (PulseTime, 1))),
        new Clip("won", GlowTime, true, new Track("", Moves.Alpha, (0, 0), (.3f, 1), (.5f, 1), (1, 0), (GlowTime, 0)), new Track("", Moves.Scale, (0, 0), (.3f, .9f), (.5f, 1), (GlowTime, 1))));

    private readonly AnimatorCtrl _motion;
    private readonly Node _back;
    private readonly Node _face;
    private readonly Node _shine;
    private readonly Image _two;
    private readonly Image _won;
    private readonly OneShot _burst;
    private readonly SlotTheme _theme;
    /// <summary>
    /// Set by ShowResult and read when the turn ends.
    /// </summary>
    private bool _callsOnOpen;

    public G002_JpCoin(Node node, SlotTheme theme)
        : base(node)
    {
        _theme = theme;
        _won = Ring("kit/rays", "won", Size * 2);
        _won.Blend = Blend.Add;
        _two = Ring(theme.Own("ring-mini"), "two", Size * 1.6f);
        _back = node.Figure(theme.Own("pick-coin"), -Size / 2, -Size / 2, Size);
        // The tracks of Motions look for this name.
        _back.Name = "back";
        _shine = new Node(node, "waiting");
        EffectKit.Sparkle(_shine, -38, -38, 54);
        EffectKit.Sparkle(_shine, 42, 26, 40);
        _face = new Node(node, "face");
        _burst = OneShotKit.Flash(node, 0, 0, Size * 1.6f, .6f);
        // The touch area is a node of its own, so it keeps its size while the back spins and
        // narrows.
        var touch = node.Box("touch", -Size / 2, -Size / 2, Size, Size);
        _ = new Image(touch, World.Art.White) { Color = Color.Clear, Hit = true };
        m_btnObj = new Button(touch) { CarriesOn = true };
        var animator = new Animator(node, Motions);
        animator.Ended += Ended;
        _motion = new AnimatorCtrl(node) { animator = animator };
    }

    public Action<int>? m_actOpenedCB { get; set; }

    /// <summary>1 for GRAND to 4 for MINI; 0 for a name that no jackpot has.</summary>
    public int JpNameChangeNum(string name)
    {
        // An unknown name gives -1; the test also turns away place 0, which is kept for no
        // jackpot.
        int kind = Array.IndexOf(Kinds, name);
        if (kind > 0)
        {
            return kind;
        }

        World.Log.Error("沒有配對的字串，請檢查字串sResult：" + name, this);
        return 0;
    }

    /// <summary>Lays the coin face down, without any effect.</summary>
    public override void Init()
    {
        // Undoes PutFace, Lose and the effects, but leaves Shift as it is; the button stays shut
        // until the coin has arrived.
        m_iObjResult = 0;
        Node.Active = _back.Active = true;
        Node.Alpha = 1;
        _face.Active = _shine.Active = false;
        CloseTwoEffect();
        _won.Node.Active = false;
        m_btnObj.Interactable = false;
    }

    /// <summary>Flies in a bow from a place in the world to its own.</summary>
    public void JpCoinFly(Vector2 from)
    {
        // Shift counts from the coin's own place, so the flight runs from this offset to zero.
        var start = Node.Shift = Node.Parent!.ToLocal(from) - Node.LocalPosition;
        float height = Bow * World.Random.Range(.6f, 1);
        // A straight line plus a parabola that is zero at both ends and highest halfway: with a
        // height of 200 it adds 150 at a quarter of the way and 200 at half. The tween belongs to
        // Node, so SetCoinHide can end it.
        World.Tweens.To(() => 0, part => Node.Shift = start * (1 - part) + new Vector2(0, 4 * height * part * (1 - part)), 1, FlyTime, Node).Eased(Ease.Linear);
        _motion.Play(Spinning, 0, 0);
    }

    public void ShowCoinShineAndCoinBtnOpen() => _shine.Active = m_btnObj.Interactable = true;

    public void SetCoinHide()
    {
        // Comes first, as a flight still running would go on writing Shift after it is set to
        // zero.
        World.Tweens.Kill(Node);
        Node.Shift = Vector2.Zero;
        Node.Active = m_btnObj.Interactable = false;
    }

    /// <summary>The coin waits at its place without having flown there.</summary>
    public void SetCoinRecoverPosition()
    {
        Init();
        ShowCoinShineAndCoinBtnOpen();
    }

    /// <param name="name">The jackpot that it shows.</param>
    /// <param name="bUseCb">Tells about it when it has turned.</param>
    public void ShowResult(string name, bool bUseCb)
    {
        _callsOnOpen = bUseCb;
        // The face becomes active before the turn, but its track holds its width at zero until the
        // back has narrowed.
        PutFace(name);
        _motion.Play(Turning, 0, 0);
        _burst.Play();
    }

    public void ShowResultImmediately(string name)
    {
        // No clip plays here, so Ended does not run: the back is hidden by hand and nobody is
        // called.
        PutFace(name);
        _back.Active = false;
    }

    /// <summary>A ring while two of a kind are seen, or a glow in the colour of the jackpot that is won.</summary>
    public void ShowEffect(bool bTwo, int kind)
    {
        if (bTwo)
        {
            // Kind must be 1 to 4. TokenKit counts the other way round, so GRAND, 1, takes name 4
            // and MINI, 4, takes name 1.
            _two.Picture = World.Art[_theme.Own("ring-" + TokenKit.Names[Kinds.Length - kind])];
            _two.Node.Active = true;
            return;
        }

        _won.Color = WinColours[kind - 1];
        _won.Node.Active = true;
    }

    /// <summary>Steps back behind the coins that have won.</summary>
    public void Lose() => Node.Alpha = Lost;

    public void CloseTwoEffect() => _two.Node.Active = false;

    protected override void OnCreated() => SetCoinHide();

    private void PutFace(string name)
    {
        m_iObjResult = JpNameChangeNum(name);
        // Shut before the coin turns, so that a second touch cannot open it again.
        m_btnObj.Interactable = _shine.Active = false;
        _face.DestroyChildren();
        // Turned round as in ShowEffect, with 0 kept for no jackpot.
        TokenKit.Token(_face, m_iObjResult == 0 ? 0 : Kinds.Length - m_iObjResult, -TokenSize / 2, -TokenSize / 2, TokenSize);
        _face.Active = true;
    }

    private void Ended(string motion)
    {
        if (motion == Spinning)
        {
            ShowCoinShineAndCoinBtnOpen();
            return;
        }

        // Motions has two clips, so this is the end of the turn. The listener gets the coin's
        // number, not its jackpot.
        _back.Active = false;
        if (_callsOnOpen)
        {
            m_actOpenedCB?.Invoke(m_iObjNum);
        }
    }

    private Image Ring(string picture, string motion, float size)
    {
        // The motion must name a clip of Pulse; it loops on an animator of its own and so never
        // reaches Ended.
        var ring = Node.Picture(picture, -size / 2, -size / 2, size);
        ring.Node.Active = false;
        _ = new Animator(ring.Node, Pulse, motion);
        return ring;
    }
}
