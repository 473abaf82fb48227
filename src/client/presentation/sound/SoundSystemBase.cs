/*
 * Holds the sounds and music of one screen as two lists and plays, stops and fades them by index.
 * The lists are filled either by a subclass that makes entries in its constructor, or by OnCreated
 * from the child nodes. OnCreated also enters the system in mAudioAll, through which the static
 * mute and pause methods reach it until OnDestroyed takes it out. Fades are handed out as tasks
 * that do nothing until started.
 */
namespace Kavora.Client;

/// <summary>
/// The sounds of one screen or game. Subclasses name them by an enumeration in the order of the children; those with "BGM" in their
/// name are music.
/// </summary>
public partial class SoundSystemBase(Node node) : Component(node)
{
    public List<AudioSourceCtrl> listAudioSourceCtrl_Sound = [];
    public List<AudioSourceCtrl> listAudioSourceCtrl_Music = [];
    /// <summary>
    /// Copied into an entry when Make builds it, so a subclass must set it before it makes entries;
    /// a later change reaches new fade tasks but not those entries.
    /// </summary>
    public GamePauseSystem.ActType pauseLevel;

    private TimedTaskReturnTaskCs? _fadeTweenTaskCs;

    private IEnumerable<AudioSourceCtrl> All => listAudioSourceCtrl_Music.Concat(listAudioSourceCtrl_Sound);

    public void FindAllReference()
    {
        // Children without an AudioSourceCtrl are dropped, and the rest keep their order within
        // each group. Children A_BGM, SE_1, B_BGM, SE_2 give music [A_BGM, B_BGM] and sound [SE_1,
        // SE_2], so SE_2 is sound 1 although it is the fourth child.
        var found = Node.Children.Select(static child => child.Get<AudioSourceCtrl>())
            .OfType<AudioSourceCtrl>().ToLookup(static entry => entry.Name.Contains("BGM"));
        listAudioSourceCtrl_Music = [.. found[true]];
        listAudioSourceCtrl_Sound = [.. found[false]];
    }

    public void PlaySound(int sound) => listAudioSourceCtrl_Sound[sound].Play();

    public void StopSound(int sound) => listAudioSourceCtrl_Sound[sound].Stop();

    public void PlayMusic(int music) => listAudioSourceCtrl_Music[music].FadePlay(mFadeDuration);

    public void FadeStop(int music, bool detach) => listAudioSourceCtrl_Music[music].FadeStop(mFadeDuration, detach);

    public bool IsPlayingMusic(int music) => listAudioSourceCtrl_Music[music].bIsUsing;

    /// <summary>
    /// A source without a clip counts as 0 seconds, so PlayInTurn does not hold the next sound back
    /// for it.
    /// </summary>
    public float GetSoundDuration(int sound) => listAudioSourceCtrl_Sound[sound].Source.Clip?.Seconds ?? 0;

    public PlaySoundTaskCs GetPlaySoundTask(int sound) => new(listAudioSourceCtrl_Sound[sound]);

    public void PlayConsecutiveSound(int[] soundList) => Run(PlayInTurn(soundList));

    public TimedTaskReturnTaskCs GetFadeInBGMTask(int bgmIndex, float fadeDuration) => GetFadeBGMTask(bgmIndex, fadeDuration, 1);

    public TimedTaskReturnTaskCs GetFadeOutBGMTask(int bgmIndex, float fadeDuration) => GetFadeBGMTask(bgmIndex, fadeDuration, 0);

    /// <summary>A task that fades music. Started, it plays the music if that does not play yet.</summary>
    public TimedTaskReturnTaskCs GetFadeBGMTask(int bgmIndex, float fadeDuration, float endVolume)
    {
        var entry = listAudioSourceCtrl_Music[bgmIndex];
        // The body runs at the task's start, not here, so the fade begins from the volume of that
        // moment. The field keeps the latest task for OnDestroyed to abort.
        return _fadeTweenTaskCs = new TimedTaskReturnTaskCs(() =>
        {
            if (!entry.Source.IsPlaying)
            {
                entry.Play();
            }

            var tween = World.Tweens.To(() => entry.Source.Volume, volume => entry.Source.Volume = volume, endVolume, fadeDuration, entry);
            // TweenTaskCs expects a tween that stands still; its Start registers for the pause
            // levels and then plays it.
            tween.Pause();
            return new TweenTaskCs(tween, pauseLevel);
        });
    }

    public ActionTaskCs GetMuteAllMusicTask() => new(MuteAllMusic);

    public ActionTaskCs GetUnMuteAllMusicTask() => new(UnMuteAllMusic);

    /// <summary>
    /// Works on the volume and leaves Source.Mute alone, so UnMuteAllMusic does not make music
    /// audible that the player has muted.
    /// </summary>
    public void MuteAllMusic() => listAudioSourceCtrl_Music.ForEach(static entry => entry.Source.Volume = 0);

    public void UnMuteAllMusic() => listAudioSourceCtrl_Music.ForEach(static entry => entry.ResumeOriVolume());

    /// <summary>Makes a child for each name of an enumeration, in its order.</summary>
    protected void MakeEntries<T>()
        where T : struct, Enum
    {
        foreach (string name in Enum.GetNames<T>())
        {
            MakeEntry(name);
        }
    }

    /// <summary>Makes a child for each name of an enumeration, for a list of their own: these names do not tell what is music.</summary>
    protected void MakeEntries<T>(List<AudioSourceCtrl> into)
        where T : struct, Enum => into.AddRange(Enum.GetNames<T>().Select(Make));

    /// <summary>
    /// Appends to the list that the name selects, so the order of calls decides the index.
    /// Subclasses that use an enumeration value as index into the sounds depend on this: a name
    /// with "BGM" goes to the music list and moves the sounds after it down by one.
    /// </summary>
    protected AudioSourceCtrl MakeEntry(string name)
    {
        var entry = Make(name);
        (name.Contains("BGM") ? listAudioSourceCtrl_Music : listAudioSourceCtrl_Sound).Add(entry);
        return entry;
    }

    protected override void OnCreated()
    {
        // FindAllReference replaces both lists, so it must not run when the constructor has
        // already made entries.
        if (listAudioSourceCtrl_Sound.Count + listAudioSourceCtrl_Music.Count == 0)
        {
            FindAllReference();
        }

        mAudioAll.Add(this);
    }

    protected override void OnFirstFrame() => SetSoundMute();

    protected override void OnDestroyed()
    {
        // Stops a running fade, which would otherwise go on writing the volume of a source whose
        // screen is gone.
        _fadeTweenTaskCs?.Abort();
        mAudioAll.Remove(this);
    }

    private IEnumerator<Wait> PlayInTurn(int[] soundList)
    {
        foreach (int sound in soundList)
        {
            PlaySound(sound);
            // The next sound starts when the clip's length has passed: with clips of 0.5 and 1.2
            // seconds, the third sound begins about 1.7 seconds after the first.
            yield return GetSoundDuration(sound);
        }
    }

    private AudioSourceCtrl Make(string name)
    {
        var child = new Node(Node, name);
        return new AudioSourceCtrl(child) { audioSource = new SoundSource(child, World.Sounds[name]), actType = pauseLevel };
    }
}
