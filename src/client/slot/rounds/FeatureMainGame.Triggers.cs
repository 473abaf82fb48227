using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The steps that <see cref="Leave"/> is usually made of.</summary>
public abstract partial class FeatureMainGame
{
    /// <summary>For a feature that shows by itself what has won it.</summary>
    protected static IEnumerator<Wait> Begin(SlotFeature feature)
    {
        feature.Begin();
        yield break;
    }

    /// <summary>The call before a feature. The greater what comes next, the greater the call; more of the same needs only the plain one.</summary>
    public void CallFeature()
    {
        Hub.Sounds.FadeOut();
        Play(Data.nextGameType switch
        {
            _ when Data.nextGameType == Data.currentGameType => SlotCommonAudioSource.SE_Slot_Alarm,
            Gs.EnumGameType.GameSuperfree or Gs.EnumGameType.GameSuper or Gs.EnumGameType.GameMega or Gs.EnumGameType.GameUltimate => SlotCommonAudioSource.SE_Slot_Alarm_Super,
            Gs.EnumGameType.GameFree or Gs.EnumGameType.GameClassic or Gs.EnumGameType.GameChoose or Gs.EnumGameType.GamePick => SlotCommonAudioSource.SE_Slot_Alarm,
            _ => SlotCommonAudioSource.SE_Slot_Alarm_Great,
        });
    }

    /// <summary>Shows what has won a feature; then the music ends, and the feature begins.</summary>
    protected IEnumerator<Wait> LeadTo(Action begin, IEnumerator<Wait> trigger)
    {
        yield return Wait.For(trigger);
        Hub.Sounds.StepBack();
        begin();
    }

    /// <summary>The symbols that have won a feature dance to the alarm for some seconds, after a pause in which the music fades.</summary>
    protected IEnumerator<Wait> CheerTrigger(Func<int, bool> symbols, float pause, float seconds)
    {
        ClearWins();
        Hub.Sounds.FadeOut(Music!);
        yield return pause;
        Window.Cheer(symbols);
        CallFeature();
        yield return seconds;
    }

    /// <summary>For a feature that no symbols have won: the wins go, and the music steps back for some seconds.</summary>
    protected IEnumerator<Wait> GrowQuiet(float seconds = 0)
    {
        ClearWins();
        Hub.Sounds.StepBack();
        yield return FadingSounds.FadeTime + seconds;
    }

    /// <summary>A feature was won: nothing can be pressed, and the wins make room.</summary>
    protected void ClearWins()
    {
        SetButton(SpinBtnState.Disable);
        Hub.winSymbolSystemBase.WinSymbolInit();
    }

    /// <summary>The same after the player has seen them.</summary>
    protected IEnumerator<Wait> EndWins()
    {
        SetButton(SpinBtnState.Disable);
        if (Data.winAllFacePos is not null)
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
