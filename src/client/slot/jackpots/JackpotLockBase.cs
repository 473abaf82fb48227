using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Shows whether a jackpot can be won with the selected bet: a locked bar lies in half-dark. A hint pops up when that changes, and only then.
/// </summary>
public abstract partial class JackpotLockBase(Node node) : Component(node)
{
    protected const float ScalingTime = .2f;
    protected const float HintTime = 1;

    private const float Dark = .5f;
    private const float HintMargin = 6;
    private const float HintHeight = 43;

    [Scene] public NumberAnimation_GameJp_UGUI naGameJp = null!;
    [Scene] public EasingScale esLockHint = null!;
    [Scene] public EasingScale esUnlockHint = null!;

    /// <summary>Fades of the dark pictures over the bar.</summary>
    public List<EasingColorAlpha> ecaMaskList = [];

    public bool bShowLockHint;
    public bool bShowUnlockHint;

    /// <summary>Shows the bar neither locked nor unlocked.</summary>
    public virtual void Init()
    {
        esLockHint.Cancel();
        esUnlockHint.Cancel();
        esLockHint.Node.Scale = esUnlockHint.Node.Scale = Vector2.Zero;
        foreach (var mask in ecaMaskList)
        {
            mask.Cancel();
            mask.Node.Get<Image>()?.Color = Color.Clear;
        }

        bShowLockHint = bShowUnlockHint = false;
    }

    public void ShowLockHint(bool bShowTextHint, float fScalingTime, float fDuration, Action? callback)
    {
        if (!bShowLockHint)
        {
            bShowLockHint = true;
            bShowUnlockHint = false;
            Change(esLockHint, esUnlockHint, bShowTextHint, 0, Dark, fScalingTime, fDuration);
            callback?.Invoke();
        }
    }

    public void ShowUnlockHint(bool bShowTextHint, float fScalingTime, float fDuration, Action? callback)
    {
        if (!bShowUnlockHint)
        {
            bShowUnlockHint = true;
            bShowLockHint = false;
            Change(esUnlockHint, esLockHint, bShowTextHint, Dark, 0, fScalingTime, fDuration);
            callback?.Invoke();
        }
    }

    /// <summary>Locks or opens the bar; <paramref name="changed"/> is called if it was not so before.</summary>
    public abstract void Show(bool isLocked, bool withHint, bool isAtOnce, Action changed);

    /// <summary>Lays the dark picture over the bar.</summary>
    protected Node AddShade()
    {
        var bar = Node.Get<Image>()!;
        var shade = new Image(new Node(Node, "shade").Fill(), bar.Picture) { Color = Color.Clear, Hit = true };
        shade.Node.OnForm(_ => shade.CutScale = bar.CutScale);
        ecaMaskList = [new EasingColorAlpha(shade.Node) { bAutoWhite = false, colorTemp = new Color(0, 0, 0) }];
        return shade.Node;
    }

    protected void AddHints() => (esLockHint, esUnlockHint) = (AddHint("slot_jackpot_locked"), AddHint("slot_jackpot_unlocked"));

    /// <summary>Adds a hint that covers the amount for a moment, and leaves the bar's name free.</summary>
    private EasingScale AddHint(string key)
    {
        var hint = BarKit.Field(Node, 0, 0, 1, 40).Fill();
        hint.Scale = Vector2.Zero;
        new GrowingLabel(hint.Band(8, .5f), new TextLook(22, Face.Gold, 4), HintHeight) { FitWidth = -1 }.Says(key);
        hint.OnForm(_ =>
        {
            var amount = naGameJp.m_txtNum;
            float middle = Node.ToLocal(amount.Node.WorldPosition).X - Node.Box.X;
            float half = amount.FitWidth / 2 + HintMargin;
            hint.AnchorMin = new Vector2((middle - half) / Node.Box.W, .1f);
            hint.AnchorMax = new Vector2((middle + half) / Node.Box.W, .9f);
        });
        return new EasingScale(hint);
    }

    private void Change(EasingScale shown, EasingScale hidden, bool withHint, float from, float to, float scaling, float duration)
    {
        hidden.Cancel();
        hidden.Node.Scale = Vector2.Zero;
        if (withHint)
        {
            shown.From(0).To(1, scaling).Stay(duration).To(0, scaling);
        }

        foreach (var mask in ecaMaskList)
        {
            mask.From(from).To(to, scaling);
        }
    }
}
