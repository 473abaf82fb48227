/*
 * Plays soundType on a click, unless isBlockSound is set or there is no current SoundSystemCommon.
 */
namespace Kavora.Client;

public class ButtonSoundController(Node node) : Component(node)
{
    public bool isBlockSound;
    public SoundSystemCommon.CommonAudioSource soundType;

    public void OnBtnClicked()
    {
        if (!isBlockSound && SoundSystemCommon.Current is { } sounds)
        {
            sounds.Play(soundType);
        }
    }
}
