/*
 * Fades a dark curtain in and out for a feature's panels, and lends derived classes a jump to a
 * number's end and a press sound. DarkIn enables the curtain's image, and DarkOut disables it
 * again.
 */
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The panels of a machine's features over one dark curtain. The features own the way; the panels show numbers and take presses.</summary>
public abstract class FeaturePanels : Component
{
    private const float Dark = .5f;

    protected const float DarkTime = .3f;

    [Scene] public Image spDarkBG = null!;
    [Scene] public EasingColorAlpha ecaDarkBG = null!;

    public float fWinRollingTime = 3;

    protected FeaturePanels(Node node)
        : base(node) => (spDarkBG, ecaDarkBG) = FeatureKit.Curtain(node, "dark");

    protected abstract FeatureHub Hub { get; }

    public virtual void DarkIn()
    {
        spDarkBG.Enabled = true;
        ecaDarkBG.SetInformationWithCallback(0, DarkTime, 0, Dark, true, false, null);
    }

    /// <summary>
    /// The image is disabled only when the fade ends, as doing so earlier would cut the fade short;
    /// done runs after that, with the curtain gone.
    /// </summary>
    public void DarkOut(Action? done = null) => ecaDarkBG.SetInformationWithCallback(0, DarkTime, Dark, 0, true, false, () =>
    {
        spDarkBG.Enabled = false;
        done?.Invoke();
    });

    /// <summary>
    /// Reads the target from the number itself, so its end value must be set before this call.
    /// </summary>
    protected static void JumpToEnd(NumberAnimation_UGUI number) => number.SetNumberImmediately(number.m_decEndNum, false);

    protected void PressSound() => Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
}
