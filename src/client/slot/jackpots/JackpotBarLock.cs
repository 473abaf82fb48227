/*
 * Puts a padlock beside a jackpot bar and shows whether the bar is locked by tinting the bar's own
 * pictures. The constructor gathers those pictures, makes the bar pressable and builds both hints.
 * ShowLockHint and ShowUnlockHint then change the looks and leave the flags, the hint and the
 * callback to the base.
 */
using System.Numerics;
using Kavora.Host;

namespace Kavora.Client;

/// <summary>The lock on a bar of <see cref="JackpotKit"/>, with the two hints that pop up below it.</summary>
public sealed class JackpotBarLock : JackpotLockBase
{
    private const float LockSize = 30;

    private static readonly Color Grey = Color.Hex(0x8A84A0);

    private readonly List<Visual> _tinted;
    private readonly Node _lock;
    private readonly Label _needs;
    private readonly OneShot _opens;

    /// <param name="amount">Stands on the bar.</param>
    /// <param name="pressed">A press on the bar.</param>
    public JackpotBarLock(NumberAnimation_GameJp_UGUI amount, Action pressed)
        : base(new Node(amount.Node.Parent!.Parent!, "lock"))
    {
        var bar = amount.Node.Parent!;
        naGameJp = amount;
        // The lock's node is a sibling of the bar, not its child, so the padlock and hints stay
        // out of this list and keep their colours.
        _tinted = bar.FindAll<Visual>();
        bar.Get<Image>()!.Hit = true;
        new Button(bar).AddClick(pressed);
        _lock = new FittedImage(new Node(Node, "icon") { AnchorMin = Vector2.One, AnchorMax = Vector2.One, SizeDelta = new(LockSize) }, World.Art["kit/lock"]).Node;
        _lock.Position = new Vector2(-10, -11);
        _opens = OneShotKit.Flash(new Node(Node, "middle"), 0, 0, 260, .6f);
        (esLockHint, _needs) = AddHint(Face.White);
        (esUnlockHint, var opened) = AddHint(Face.Gold);
        opened.Says("slot_unlocked");
        // Being a sibling, the node does not follow the bar by itself; it copies the bar's place
        // whenever it is laid out.
        Node.OnForm(_ => (Node.AnchorMin, Node.AnchorMax, Node.SizeDelta, Node.Position) = (bar.AnchorMin, bar.AnchorMax, bar.SizeDelta, bar.Position));
    }

    /// <param name="bet">None while the player's level does not offer the bet that opens it.</param>
    public void Needs(decimal? bet) => _needs.Text = bet is { } coins ? Wording.Of("slot_unlock_bet", CoinLabels.Short(coins)) : Wording.Of("slot_unlock_level");

    public override void ShowLockHint(bool bShowTextHint, float fScalingTime, float fDuration, Action? callback)
    {
        // Must be read before the base call, which sets the flag; a repeated call then neither
        // pops nor tints again.
        if (!bShowLockHint)
        {
            _lock.PopIn(fScalingTime);
            Tint(Grey, fScalingTime);
        }

        base.ShowLockHint(bShowTextHint, fScalingTime, fDuration, callback);
    }

    public override void ShowUnlockHint(bool bShowTextHint, float fScalingTime, float fDuration, Action? callback)
    {
        // Flashes only when a locked bar opens. After Init both flags are false, so a bar first
        // shown as open gets no flash, yet still loses its padlock.
        if (bShowLockHint)
        {
            _opens.Play();
        }

        _lock.Active = false;
        Tint(Color.White, fScalingTime);
        base.ShowUnlockHint(bShowTextHint, fScalingTime, fDuration, callback);
    }

    protected override void OnCreated() => Init();

    /// <summary>
    /// Stands in for the base's dark masks, as this class leaves ecaMaskList empty.
    /// </summary>
    private void Tint(Color colour, float seconds) => _tinted.ForEach(part => World.Tweens.Tint(part, colour, seconds));

    private (EasingScale Pop, Label Text) AddHint(Face face)
    {
        var hint = BarKit.Field(Node, 0, 0, 200, 38);
        hint.AnchorMin = hint.AnchorMax = new Vector2(.5f, 0);
        hint.Position = new Vector2(0, -17);
        return (new EasingScale(hint), hint.TextInside("", new TextLook(21, face, 4), 10));
    }
}
