/*
 * Opens and closes an icon's bubble with a small bounce. Each bubble registers with
 * CashBackInGameHintManager when created, and ShowHint goes through that list to close the others.
 * isOpen guards both directions, so repeated calls do nothing.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A bubble that explains an icon, for three seconds or until another one opens.</summary>
public class CashBackInGameHint(Node node) : Component(node)
{
    [Scene] public EasingScale easingScale = null!;
    [Scene] public EasingTimer easingTimer = null!;
    public Vector3 SHOW_SCALE = Vector3.One;
    public Vector3 HIDE_SCALE = Vector3.Zero;
    public Vector3 BIG_SCALE = new(1.2f);
    public float SHOW_SECONDS_01 = .2f;
    public float SHOW_SECONDS_02 = .1f;
    public float STAY_SECONDS = 3;
    public bool isOpen;

    public void ToggleHint()
    {
        if (isOpen)
        {
            HideHint();
        }
        else
        {
            ShowHint();
        }
    }

    public void ShowHint()
    {
        if (isOpen)
        {
            return;
        }

        // Shrunk before it is activated, so that it doesn't appear at full size for a moment.
        Scale(HIDE_SCALE);
        Node.Active = true;
        // Grows to 1.2 in .2 s and settles at 1 in .1 s; HideHint plays the same steps backwards.
        easingScale.From(HIDE_SCALE).To(BIG_SCALE, SHOW_SECONDS_01).To(SHOW_SCALE, SHOW_SECONDS_02);
        isOpen = true;
        easingTimer.After(STAY_SECONDS, HideHint);
        foreach (var other in CashBackInGameHintManager.Instance().GetCashBackInGameHintList().Where(other => !ReferenceEquals(other, this) && other.Exists()))
        {
            other.HideHint();
        }
    }

    public void HideHint()
    {
        if (isOpen)
        {
            easingScale.From(SHOW_SCALE).To(BIG_SCALE, SHOW_SECONDS_02).To(HIDE_SCALE, SHOW_SECONDS_01);
            // The node stays active at scale zero.
            isOpen = false;
        }
    }

    protected override void OnCreated()
    {
        Scale(HIDE_SCALE);
        CashBackInGameHintManager.Instance().SetToGameHintManager(this);
    }

    protected override void OnDestroyed() => CashBackInGameHintManager.Instance().ClearCashBackInGameHintList();

    /// <summary>
    /// Nodes scale in two dimensions, so Z is dropped.
    /// </summary>
    private void Scale(Vector3 scale) => Node.Scale = new Vector2(scale.X, scale.Y);
}
