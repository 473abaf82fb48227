namespace Kavora.Client;

/// <summary>Sounds that every screen uses.</summary>
public partial class SoundSystemCommon(Node node) : SoundSystemBase(node)
{
    public enum CommonAudioSource
    {
        SE_Slot_PressButton,
        LSE_Lobby_Loading,
        LSE_Login_Logo_SE,
        SE_Common_PressButton,
        SE_Common_BackButton,
        SE_Common_CollectCoinsA,
        SE_Common_CollectCoinsB,
        Common_SE_RewardUI,
        Common_SE_Hooray,
        Common_LSE_LevelUp,
        SE_Lobby_Curtain,
    }

    public void Play(CommonAudioSource audio, Action? OnComplete = null) => OnComplete?.Invoke();
}
