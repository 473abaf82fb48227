/*
 * Offers the sounds that screens share, reachable from anywhere through Current and Sound. The
 * constructor makes one entry for each CommonAudioSource name, and Play uses the enumeration value
 * as index into that list. OnCreated publishes the instance and, for this exact type, answers
 * quiet clicks with the button sound; OnDestroyed undoes both.
 */
namespace Kavora.Client;

/// <summary>Sounds that every screen uses.</summary>
public class SoundSystemCommon : SoundSystemBase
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

    public SoundSystemCommon(Node node)
        : base(node)
    {
        // Must come before MakeEntries, since each entry takes its pause level when it is made.
        pauseLevel = GamePauseSystem.ActType.HighestLevel;
        MakeEntries<CommonAudioSource>();
    }

    /// <summary>The common sounds of this run; none before the root objects exist.</summary>
    public static SoundSystemCommon? Current { get; private set; }

    /// <summary>
    /// True for this exact class; a subclass is silenced by GlobalFadePause like other systems and
    /// does not answer quiet clicks.
    /// </summary>
    protected override bool StaysAudible => GetType() == typeof(SoundSystemCommon);

    /// <summary>Plays a sound; quiet before the root objects exist.</summary>
    public static void Sound(CommonAudioSource audio)
    {
        if (Current is { Destroyed: false } sounds)
        {
            sounds.Play(audio);
        }
    }

    public void Play(CommonAudioSource audio, Action? OnComplete = null)
    {
        // Value and index agree because no name contains "BGM": SE_Common_PressButton is 3 and the
        // fourth entry.
        var entry = listAudioSourceCtrl_Sound[(int)audio];
        entry.Play();
        if (OnComplete is not null)
        {
            Run(CallAfter(entry, OnComplete));
        }
    }

    public void PlayCommonButtonPress() => Play(CommonAudioSource.SE_Common_PressButton);

    public void PlayCommonButtonBack() => Play(CommonAudioSource.SE_Common_BackButton);

    protected override void OnCreated()
    {
        Current = this;
        base.OnCreated();
        if (StaysAudible)
        {
            World.Input.QuietClick += PlayCommonButtonPress;
        }
    }

    protected override void OnDestroyed()
    {
        // If a newer instance has taken over Current, it stays in place.
        Current = Current.Is(this) ? null : Current;
        World.Input.QuietClick -= PlayCommonButtonPress;
        base.OnDestroyed();
    }

    private static IEnumerator<Wait> CallAfter(AudioSourceCtrl entry, Action OnComplete)
    {
        // Stopping the source early also ends this wait, so the callback then runs too.
        yield return Wait.While(() => entry.Source.IsPlaying);
        OnComplete();
    }
}
