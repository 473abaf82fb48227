/*
 * Plays the chosen sound once, on the popup's first frame, and stays silent without a sound
 * system.
 */
namespace Kavora.Client;

/// <summary>A popup's first sound.</summary>
public class PopupSoundController(Node node) : Component(node)
{
    public SoundSystemCommon.CommonAudioSource startSound;

    protected override void OnFirstFrame()
    {
        if (SoundSystemCommon.Current is { } sounds)
        {
            sounds.Play(startSound);
        }
    }
}
