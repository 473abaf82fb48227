/*
 * Plays the popup's sounds, using the Sound value as an index into the entries.
 */
namespace Kavora.Client;

public sealed class OneTimeOfferSounds : SoundSystemBase
{
    public OneTimeOfferSounds(Node node)
        : base(node) => MakeEntry("GiftOpen");

    public void PLay(OneTimeOfferPopupWindow.Sound sound) => listAudioSourceCtrl_Sound[(int)sound].Play();
}
