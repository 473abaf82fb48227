namespace Kavora.Client;

/// <summary>
/// Sounds of a machine: its cues, and its tunes. One tune is heard at a time, and none ends in silence while something happens.
/// </summary>
public abstract class FadingSounds(Node node) : Slot_SoundSystemBase(node)
{
    public const float FadeTime = .8f;

    /// <summary>What is left of a tune behind prizes, wheels and counts: 10 dB less.</summary>
    public const float Behind = .316f;

    /// <summary>From the start of a passage until its house stands open, on the chord that the next tune begins with.</summary>
    public const float PassageOpens = 1.4f;

    /// <summary>
    /// Without other music, a tune that has made room for some comes back after this. Calls, and the ways from a board to the next place, are
    /// shorter.
    /// </summary>
    public const float Lull = 4.8f;

    protected const float GivesWayIn = .4f;

    private const string PassageMark = "-passage";

    private readonly Dictionary<string, AudioSourceCtrl> _byFile = [];
    private MachineCues? _cues;

    /// <summary>The tune that was called last. Others may still be on their way out.</summary>
    private AudioSourceCtrl? _kept;
    private AudioSourceCtrl? _steppedBack;
    private bool _hasMadeRoom;
    private float _comesBackIn;

    public MachineCues Cues => _cues ??= MakeCues();

    /// <summary>An overlay has music of its own: what has stepped back stays silent.</summary>
    public bool IsCovered { get; set; }

    /// <summary>The tune that is heard and has not stepped back.</summary>
    public AudioSourceCtrl? Leading => Heard is { } music && !ReferenceEquals(music, _steppedBack) ? music : null;

    private AudioSourceCtrl? Heard
    {
        get
        {
            var music = _kept is { bIsUsing: true } ? _kept : listAudioSourceCtrl_Music.Find(IsHeard);
            return music is not null && IsHeard(music) ? music : null;
        }
    }

    /// <summary>A sound that no enumeration names, by its file without the ending.</summary>
    public AudioSourceCtrl OfFile(string file)
    {
        if (!_byFile.TryGetValue(file, out var entry))
        {
            _byFile[file] = entry = MakeEntry(file);
            SetMute(entry, bGlobalMute);
        }

        return entry;
    }

    /// <summary>What is heard while a place shuts over the reels and opens on a feature. On the way home it ends in the dark, and the next tune opens.</summary>
    /// <param name="file">As in "music/g007-free-games-passage".</param>
    public void PlayPassage(string file, bool isIn)
    {
        var passage = OfFile(file);
        passage.StopFadeTween();
        passage.ResumeOriVolume();

        // One that has just been made is heard from the next frame on.
        Delay(0, passage.Play);
        if (!isIn)
        {
            passage.Delay(.6f, () => passage.FadeAway(.2f));
        }
    }

    /// <summary>
    /// Plays a tune unless it plays already, and lets it rise where it is low. A new one waits until the passage that is heard opens, and
    /// takes the place of any other.
    /// </summary>
    public void Keep(AudioSourceCtrl music, float time = mFadeDuration) => Keep(music, 1, time);

    /// <summary>The same 10 dB lower, while something is still counted.</summary>
    public void KeepBehind(AudioSourceCtrl music) => Keep(music, Behind, mFadeDuration);

    /// <summary>Comes in 10 dB lower if no other music is heard for some seconds.</summary>
    public void StandBy(AudioSourceCtrl music, float seconds = Lull)
    {
        Keep(music, 0, 0);
        (_steppedBack, _hasMadeRoom, _comesBackIn) = (music, true, seconds);
    }

    /// <summary>What a tune was played for is over. It goes on 10 dB lower until another follows, and makes room for jingles and passages.</summary>
    public void StepBack(AudioSourceCtrl music)
    {
        if (!music.bIsUsing)
        {
            music.Stop();
        }
        else if (!_hasMadeRoom || !ReferenceEquals(_steppedBack, music))
        {
            GoBehind(music);
        }
    }

    /// <summary>The same with whatever tune is heard.</summary>
    public void StepBack()
    {
        if (Heard is { } music)
        {
            StepBack(music);
        }
    }

    public void FadeIn(AudioSourceCtrl music, float time = FadeTime)
    {
        Move(music, 0, 0);
        Move(music, music.fAudioVolumeOri, time);
    }

    /// <summary>A tune makes room for the call before a feature, and for what follows that.</summary>
    public void FadeOut(AudioSourceCtrl music, float time = FadeTime)
    {
        FadeTo(music, 0, time);
        (_steppedBack, _hasMadeRoom, _comesBackIn) = (music, true, time + Lull);
    }

    /// <summary>The same with whatever tune is heard.</summary>
    public void FadeOut(float time = FadeTime)
    {
        if (Heard is { } music)
        {
            FadeOut(music, time);
        }
    }

    /// <summary>Takes a music from where it is to a part of its own volume; without a time at once.</summary>
    public void FadeTo(AudioSourceCtrl music, float part, float time = FadeTime)
    {
        if (_hasMadeRoom && ReferenceEquals(_steppedBack, music))
        {
            _steppedBack = null;
        }

        Move(music, part * (ReferenceEquals(_steppedBack, music) ? Behind : 1) * music.fAudioVolumeOri, time);
    }

    /// <summary>A tune is over, and does not come back by itself as one does that has made room.</summary>
    public void End(AudioSourceCtrl music, float time = GivesWayIn)
    {
        _steppedBack = ReferenceEquals(_steppedBack, music) ? null : _steppedBack;
        EndFade(music);
        if (music.bIsUsing && music.Source.Volume > 0)
        {
            music.FadeAway(time);
        }
        else
        {
            music.Stop();
        }
    }

    public override void SoundSystemUpdate()
    {
        base.SoundSystemUpdate();
        if (_steppedBack is { } music)
        {
            FollowOthers(music);
        }
    }

    protected abstract MachineCues MakeCues();

    protected virtual void EndFade(AudioSourceCtrl entry) => entry.StopFadeTween();

    private static bool IsHeard(AudioSourceCtrl music) => music.bIsUsing && music.Source.Volume > 0;

    private static bool IsMusicHeard(List<AudioSourceCtrl> entries, AudioSourceCtrl besides)
    {
        foreach (var entry in entries)
        {
            if (!ReferenceEquals(entry, besides) && entry.Source is { IsPlaying: true, Volume: > 0, Clip: { } clip } && clip.Name.StartsWith("music/", StringComparison.Ordinal))
            {
                return true;
            }
        }

        return false;
    }

    private void GoBehind(AudioSourceCtrl music)
    {
        (_steppedBack, _hasMadeRoom) = (music, false);
        FadeTo(music, 1);
    }

    /// <summary>Each source fades by itself. Without a time it is there at once.</summary>
    private void Move(AudioSourceCtrl entry, float volume, float time)
    {
        EndFade(entry);
        if (time > 0)
        {
            entry.FadeTo(volume, time).Eased(Ease.Linear);
        }
        else
        {
            entry.Source.Volume = volume;
        }
    }

    private void FollowOthers(AudioSourceCtrl music)
    {
        if (IsCovered || IsMusicHeard(listAudioSourceCtrl_Sound, music) || IsMusicHeard(listAudioSourceCtrl_Music, music))
        {
            _comesBackIn = Math.Max(_comesBackIn, Lull);
            if (!_hasMadeRoom)
            {
                _hasMadeRoom = true;
                Move(music, 0, GivesWayIn);
            }
        }
        else if (_hasMadeRoom && (_comesBackIn -= World.Delta) <= 0)
        {
            GoBehind(music);
        }
    }

    private void Keep(AudioSourceCtrl music, float part, float time)
    {
        (_kept, _steppedBack) = (music, null);
        foreach (var other in listAudioSourceCtrl_Music)
        {
            if (!ReferenceEquals(other, music))
            {
                End(other);
            }
        }

        EndFade(music);
        float volume = part * music.fAudioVolumeOri;
        if (music.Source is { IsPlaying: false, IsPaused: false })
        {
            music.Source.Volume = volume;
            Begin(music);
        }
        else if (music.Source.Volume < volume)
        {
            Move(music, volume, time);
        }
    }

    private void Begin(AudioSourceCtrl music)
    {
        float wait = 0;
        foreach (var entry in listAudioSourceCtrl_Sound)
        {
            if (entry.Source is { IsPlaying: true, Clip: { } clip } && clip.Name.EndsWith(PassageMark, StringComparison.Ordinal))
            {
                wait = Math.Max(wait, PassageOpens - entry.Source.Time);
            }
        }

        music.Stop();
        if (wait > 0)
        {
            music.PlayWithDelay(wait);
        }
        else
        {
            music.Play();
        }
    }
}
