/*
 * Plays the lobby's music once the curtain allows it. OnFirstFrame starts BeginWithCurtain, which
 * silences the track, waits, and then either plays it or uses up a request for silence. That
 * request comes through the static MuteLobbyMusicWhenAwake, which may be called before a lobby
 * exists; _isAwaken and Instance tell whether one does.
 */
namespace Kavora.Client;

/// <summary>The lobby's music. It begins when the curtain shows, unless somebody has asked for silence before.</summary>
public class SoundSys_Lobby : SoundSystemBase
{
    public AudioSourceCtrl lobbyMusicAudioSourceCtrl;

    private static bool _isAwaken;
    private static bool _pendingMuteLobbySoundCommand;

    public SoundSys_Lobby(Node node)
        : base(node) => lobbyMusicAudioSourceCtrl = MakeEntry("BGM_Lobby_Main");

    public static SoundSys_Lobby? Instance { get; set; }

    public static void MuteLobbyMusicWhenAwake()
    {
        bool isThere = _isAwaken && Instance.Exists();
        // With a living lobby the mute happens at once and nothing stays pending; otherwise the
        // flag waits for BeginWithCurtain of the next lobby.
        _pendingMuteLobbySoundCommand = !isThere;
        if (isThere)
        {
            Instance!.MuteLobbyMusic();
        }
    }

    public void MuteLobbyMusic()
    {
        var source = lobbyMusicAudioSourceCtrl.Source;
        // A fade still running would write the volume again after it is set to 0.
        World.Tweens.Kill(source);
        source.Volume = 0;
        source.Stop();
    }

    public void UnmuteLobbyMusic(bool isFade)
    {
        var source = lobbyMusicAudioSourceCtrl.Source;
        float volume = lobbyMusicAudioSourceCtrl.fAudioVolumeOri;
        World.Tweens.Kill(source);
        source.Play();
        if (isFade)
        {
            // Fades from the present volume, which is 0 after MuteLobbyMusic. The source is passed
            // as the tween's target, by which Kill finds it.
            World.Tweens.To(() => source.Volume, value => source.Volume = value, volume, 1, source);
        }
        else
        {
            source.Volume = volume;
        }
    }

    protected override void OnCreated()
    {
        Instance = this;
        base.OnCreated();
        _isAwaken = true;
    }

    protected override void OnFirstFrame() => Run(BeginWithCurtain());

    protected override void OnDestroyed()
    {
        _isAwaken = false;
        Instance = null;
        base.OnDestroyed();
    }

    private IEnumerator<Wait> BeginWithCurtain()
    {
        MuteLobbyMusic();
        var curtain = GameManager.Instance is { Destroyed: false } manager ? manager.GetCurtainController() : null;
        // Without a manager or a curtain the wait ends at once.
        yield return Wait.Until(() => !curtain.Exists() || curtain.curtainControllerGO.Active);
        if (_pendingMuteLobbySoundCommand)
        {
            _pendingMuteLobbySoundCommand = false;
            yield break;
        }

        UnmuteLobbyMusic(false);
        // Playing and muting are separate: the track runs at its volume, but stays unheard if
        // bGlobalMute is set.
        SetSoundMute();
    }
}
