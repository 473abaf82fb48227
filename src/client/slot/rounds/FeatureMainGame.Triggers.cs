using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The steps that <see cref="LeadTo(Gs.EnumGameType)"/> is usually made of.</summary>
public abstract partial class FeatureMainGame
{
    /// <summary>Begins a feature that shows by itself what has won it.</summary>
    protected static IEnumerator<Wait> Begin(SlotFeature feature)
    {
        feature.Begin();
        yield break;
    }

    /// <summary>The spin has wins that are to be seen before its feature begins.</summary>
    protected virtual bool HasWins => Data.vecWinFacePos.Count > 0;

    /// <summary>Sounds the alarm that announces a feature.</summary>
    public virtual void SoundAlarm() => Play(SlotCommonAudioSource.SE_Slot_Alarm);

    /// <summary>Shows what has won a feature; then the music ends, and the feature begins.</summary>
    protected IEnumerator<Wait> LeadTo(Action begin, IEnumerator<Wait> trigger)
    {
        yield return Wait.For(trigger);
        Hub.Sounds.StopMusic();
        begin();
    }

    /// <summary>The symbols that have won a feature dance to the alarm for some seconds, after a pause in which the music fades.</summary>
    protected IEnumerator<Wait> CheerTrigger(Func<int, bool> symbols, float pause, float seconds)
    {
        ClearWins();
        Hub.Sounds.FadeOut(Music!);
        yield return pause;
        WinSymbols.Cheer(symbols);
        SoundAlarm();
        yield return seconds;
    }

    /// <summary>Leads to a feature that no symbols have won: wins and music go, and it is still for some seconds.</summary>
    protected IEnumerator<Wait> FallSilent(float seconds = 0)
    {
        ClearWins();
        yield return MusicFades();
        yield return seconds;
    }

    /// <summary>Lets the wins make room for a feature that they have led to; nothing can be pressed any more.</summary>
    protected void ClearWins()
    {
        SetButton(SpinBtnState.Disable);
        Hub.winSymbolSystemBase.WinSymbolInit();
    }

    /// <summary>Lets the player see the wins for a moment, then they make room for a feature.</summary>
    protected IEnumerator<Wait> PauseAndClearWins()
    {
        SetButton(SpinBtnState.Disable);
        if (HasWins)
        {
            yield return 1;
        }

        Hub.winSymbolSystemBase.WinSymbolInit();
    }

    protected Wait MusicFades()
    {
        var music = Music!;
        Hub.Sounds.FadeOut(music);
        return Wait.While(() => music.IsFading);
    }
}
