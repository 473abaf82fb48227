namespace Kavora.Client;

/// <summary>The sounds of the one-time offer.</summary>
public sealed class OneTimeOfferSounds : SoundSystemBase
{
    public OneTimeOfferSounds(Node node)
        : base(node) => MakeEntry("GiftOpen");

    public void PLay(OneTimeOfferPopupWindow.Sound sound) => listAudioSourceCtrl_Sound[(int)sound].Play();
}
