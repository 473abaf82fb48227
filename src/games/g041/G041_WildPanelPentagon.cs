/*
 * Adds the signs of being chosen and the glow of free games to the counting panel. The ring and
 * the "full" words hang on Body and swell with it, while glow, shine and flash hang on the node
 * and keep their own size. A choice raises the panel and starts its motions; HideTemporarySelected
 * or Init lowers it again and clears the ring and the shine.
 */
using System.Numerics;

namespace Kavora.Games.G041;

/// <summary>A coloured panel, or the gold one. It can be chosen, and glows while free games use up its wilds.</summary>
public sealed class G041_WildPanelPentagon : G041_WildPanelBase
{
    private const float SCALE_TIME = .5f;
    private const float SWELL_VALUE = 1.2f;
    private const float EXPAND_VALUE = 1.4f;
    /// <summary>
    /// Ring and shine share this length, so both fade over the same last .3 seconds, from 2.3 to
    /// 2.6.
    /// </summary>
    private const float Stays = 2.6f;

    private static readonly ClipSet Choosing = new(
        "ring",
        new Clip("pass", .5f, false,
            new Track("", Moves.Scale, (0, .9f), (.12f, 1.08f, Ease.Out), (.5f, 1.3f)),
            new Track("", Moves.Alpha, (0, 1), (.2f, 1), (.5f, 0))),
        new Clip("stay", Stays, false,
            new Track("", Moves.Scale, (0, 1), (.6f, 1.1f), (1.2f, 1), (1.8f, 1.1f), (Stays, 1)),
            new Track("", Moves.Angle, (0, 0), (.3f, 4), (.9f, -4), (1.5f, 4), (2.1f, -4), (Stays, 0)),
            new Track("", Moves.Alpha, (Stays - .3f, 1), (Stays, 0))));

    private static readonly Clip Shining = new("chosen", Stays, false, new Track("", Moves.Alpha, (0, 0), (.2f, 1), (Stays - .3f, 1), (Stays, 0)));

    /// <summary>
    /// At 3.4 seconds the words outlast the ring and the shine by .8.
    /// </summary>
    private static readonly Clip Stamping = new("full", 3.4f, false,
        new Track("", Moves.Scale, (0, 2.4f), (.25f, .9f, Ease.In), (.4f, 1)),
        new Track("", Moves.Alpha, (0, 0), (.15f, 1), (3.1f, 1), (3.4f, 0)));

    private readonly Node _rectLoopFx;
    private readonly Animator _gobjSelectedFx;
    private readonly OneShot _chosenShine;
    private readonly OneShot _panelFlash;
    private readonly OneShot _full;

    public G041_WildPanelPentagon(Node node, G041_GameManager hub, int colour)
        : base(node, hub, colour)
    {
        const float RingSize = 1.45f * Size;
        var light = G041_GameManager.LightOf(colour);
        _rectLoopFx = new Node(node, "glow") { Active = false, SiblingIndex = 0 };
        EffectKit.Rays(_rectLoopFx, 0, 0, 2.3f * Size, .9f).Color = light;
        EffectKit.Sparks(new Node(_rectLoopFx, "sparks"), 10, new Vector2(14, 34), new Vector2(60, 150));
        var chosen = new Node(node, "chosen") { SiblingIndex = 0 };
        EffectKit.Rays(chosen, 0, 0, 3 * Size).Color = light;
        EffectKit.Sparks(new Node(chosen, "sparks"), 36, new Vector2(20, 50), new Vector2(120, 360));
        _chosenShine = new OneShot(chosen, Shining);
        var ring = Body.Picture(hub.Stage.Theme.Own("panel-ring"), -RingSize / 2, -RingSize / 2, RingSize);
        (ring.Color, ring.Blend, ring.Node.Active) = (light, Blend.Add, false);
        _gobjSelectedFx = new Animator(ring.Node, Choosing);
        _panelFlash = OneShotKit.Flash(node, 0, 0, 2.4f * Size, .4f);
        // Glow, shine and flash each took index 0 in turn, so the latest comes first: flash,
        // shine, glow, and the body after them, which keeps the lights behind the picture.
        _panelFlash.Node.SiblingIndex = 0;
        var full = new Node(Body, "full") { Position = new Vector2(0, 56) };
        full.Text("", 0, 0, new TextLook(48, Face.Gold, 10), fit: 150).Says("g041_full");
        _full = new OneShot(full, Stamping);
    }

    protected override float TXT_EXPAND_VALUE => 1.5f;

    public override void Init()
    {
        // The base lowers the panel and calms the body, but knows nothing of the effects put out
        // below. Alpha is left alone: the manager sets it after this call, 0 for the gold panel
        // and 1 for the others.
        base.Init();
        _gobjSelectedFx.Node.Active = _rectLoopFx.Active = false;
        _chosenShine.Stop();
        _full.Stop();
    }

    public void SetCanvasGroupAlpha(float alpha) => Node.Alpha = alpha;

    /// <summary>The choice passes over the panel.</summary>
    public void ShowTemporarySelected(float rSwellTime)
    {
        SetCanvasPanel(true);
        Choose("pass");
        // Swell takes the time of one way, so the swell and its return fill rSwellTime: .6 gives
        // .3 out and .3 back.
        Swell(SWELL_VALUE, rSwellTime / 2);
    }

    /// <summary>
    /// The manager calls this on each coloured panel that is not the chosen one, so it must also
    /// suit a panel that was never chosen.
    /// </summary>
    public void HideTemporarySelected()
    {
        SetCanvasPanel(false);
        Body.Calm();
        _gobjSelectedFx.Node.Active = false;
        _chosenShine.Stop();
    }

    public void ShowFinalSelected(bool isFull)
    {
        SetCanvasPanel(true);
        Choose("stay");
        _chosenShine.Play();
        if (isFull)
        {
            _full.Play();
        }

        // Half a second out to 1.4 and half a second back, so the body is at rest well before the
        // ring fades.
        Swell(EXPAND_VALUE, SCALE_TIME);
    }

    public void ShowLoopFx()
    {
        // The scale goes to zero before the node is switched on, or the glow could appear at full
        // size before it grows.
        _rectLoopFx.Scale = Vector2.Zero;
        _rectLoopFx.Active = true;
        Node.World.Tweens.Scale(_rectLoopFx, 1, SCALE_TIME).Eased(Ease.Linear);
    }

    /// <summary>The glow swells with each wild that leaves.</summary>
    public override void ConsumeResult()
    {
        // The count must drop within this call, as the manager reads it right afterwards to tell
        // the lanterns how many wilds are left.
        base.ConsumeResult();
        _panelFlash.Play();
        _rectLoopFx.Bump(SWELL_VALUE, .4f);
    }

    private void Choose(string motion)
    {
        // Both motions end at alpha 0, but the ring stays active until HideTemporarySelected or
        // Init switches it off.
        _gobjSelectedFx.Node.Active = true;
        _gobjSelectedFx.Play(motion, 0);
    }

    private void Swell(float size, float seconds)
    {
        // Calming comes first so that a swell cut short by the next one does not pass on its size.
        Body.Calm();
        Node.World.Tweens.Stretch(Body, new Vector2(size), seconds).Eased(Ease.Linear).Loops(2, true);
    }
}
