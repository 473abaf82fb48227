namespace Kavora.Client;

/// <summary>The lobby's music is still while a game of its own plays over it.</summary>
internal static class LobbyMusic
{
    private static AudioSourceCtrl? Music => SoundSys_Lobby.Instance is { Destroyed: false } lobby ? lobby.lobbyMusicAudioSourceCtrl : null;

    public static void Silence()
    {
        if (Music is { Destroyed: false } music)
        {
            music.Source.Volume = 0;
        }
    }

    public static void Resume()
    {
        if (Music is { Destroyed: false } music)
        {
            music.ResumeOriVolume();
        }
    }
}
