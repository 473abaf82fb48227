/*
 * Builds a wheel's spin button with its glow, its lock and a key that can fly to the next button.
 * Lock and Unlock switch the cover and the button together, while BtnSetInteractable leaves the
 * cover as it is. ShootKey only shows the flight: it does not unlock Next, which the caller has to
 * do.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The button that turns a wheel. A lock lies over it until a key from the wheel before has come.</summary>
public sealed class Btn_RouletteSpin : Component
{
    public Node m_KeyLock;
    public Button m_BtnSpin;
    public Node m_BtnSpinFX;
    public Particles m_KeyFlyingFX;
    public EasingTimer m_EasingTimer;
    /// <summary>
    /// Seconds until the key is hidden. The flight to the next button needs 2.4 of them, so a
    /// smaller value would break it off.
    /// </summary>
    public float m_KeyFlyingSecond = 3;

    private readonly Vector2 _keyStart;

    /// <param name="on">The wheel; its middle is the origin.</param>
    /// <param name="size">The wheel's diameter.</param>
    public Btn_RouletteSpin(Node on, float size, Action press)
        : base(new Node(on, "spin") { Position = new Vector2(0, -size / 2 - 44), SizeDelta = new Vector2(190, 80) })
    {
        m_BtnSpinFX = new Node(Node, "glow").Fill();
        EffectKit.Rays(m_BtnSpinFX, 95, 40, 250, .6f);
        m_BtnSpin = ButtonKit.Long(Node, Tone.Green, "", 0, 0, 190, 80, press, 38, true).Says("wheels_spin");
        m_KeyLock = BadgeKit.Lock(Node, 69, 6, 52).Node;
        // The key starts at the edge of the wheel opposite the button: for a size of 300 the
        // button lies at y = -194 and the key at y = 150.
        _keyStart = new Vector2(0, size / 2);
        var key = new Node(on, "key") { SizeDelta = new Vector2(72), Position = _keyStart, Active = false };
        m_KeyFlyingFX = EffectKit.Sparks(key, 40, new Vector2(10, 26), new Vector2(20, 90), playsAtOnce: false);
        _ = new Image(new Node(key, "picture").Fill(), World.Art["kit/key"]);
        m_EasingTimer = new EasingTimer(new Node(Node, "timer")) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    /// <summary>The button that the key opens.</summary>
    public Btn_RouletteSpin? Next { get; set; }

    public void BtnSpinClicked() => BtnSetInteractable(false);

    public void BtnSetInteractable(bool isInteractable)
    {
        m_BtnSpin.Interactable = isInteractable;
        m_BtnSpinFX.Active = isInteractable;
    }

    public void Unlock()
    {
        ShowLock(false);
        BtnSetInteractable(true);
    }

    public void Lock()
    {
        ShowLock(true);
        BtnSetInteractable(false);
    }

    public void ShootKey()
    {
        var key = m_KeyFlyingFX.Node;
        // An earlier flight leaves the key at the next button with no size, so place and scale are
        // set back before each flight.
        key.Position = _keyStart;
        key.Scale = Vector2.Zero;
        key.Active = true;
        m_KeyFlyingFX.Play();
        World.Tweens.Scale(key, 1.4f, .5f).Eased(Ease.OutBack);
        // The key grows for .5 seconds, travels from .9 to 2.0 and shrinks from 2.0 to 2.4.
        // Without a next button it stays where it grew until WaitForKeyFLy hides it.
        if (Next is { Destroyed: false } next)
        {
            World.Tweens.MoveWorld(key, next.Node.WorldPosition, 1.1f).After(.9f).Eased(Ease.InOut);
            World.Tweens.Scale(key, 0, .4f).After(2);
        }

        Run(WaitForKeyFLy());
    }

    public IEnumerator<Wait> WaitForKeyFLy()
    {
        m_EasingTimer.SetInformation(m_KeyFlyingSecond);
        yield return Wait.Until(() => m_EasingTimer.bIsFinish);
        m_KeyFlyingFX.Node.Active = false;
    }

    private void ShowLock(bool isLocked)
    {
        m_KeyLock.Active = isLocked;
        // The lock lies over the middle of the button, so the word is hidden as long as the lock
        // is shown.
        ButtonKit.TextOf(m_BtnSpin).Enabled = !isLocked;
    }
}
