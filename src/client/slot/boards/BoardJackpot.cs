using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The jackpot that a board tells, if it tells one: a voice may call it, and its bar stands on the prize until the board has gone.</summary>
internal sealed class BoardJackpot(ISlotGameManager hub)
{
    private int _bar = -1;

    public JackpotLevel? Level { get; set; }

    public void StandOn(decimal? prize)
    {
        _bar = -1;
        if (Level is not { } level || hub.gameJpManager is not { } bars || bars.TypeOf(level) is not (>= 0 and var bar))
        {
            return;
        }

        _bar = bars.Enabled ? bar : -1;
        if (prize is { } sum)
        {
            if (bars.Enabled)
            {
                bars.StandOn(bar, sum);
            }
            else
            {
                bars.ComeDownTo(bar, sum);
            }
        }
    }

    public IEnumerator<Wait> Call(BoardStyle style)
    {
        var call = Level switch
        {
            null => style.Call == JackpotCall.VoiceOrTune ? SlotCommonAudioSource.LSE_Slot_BigWin : (SlotCommonAudioSource?)null,
            { } level => JackpotNames.VoiceOf(level),
        };
        if (call is not { } voice || style.Call == JackpotCall.Nobody)
        {
            yield break;
        }

        if (style.CalledAfter > 0)
        {
            yield return style.CalledAfter;
        }

        hub.soundSystemCommon_Slot.Play(voice);
    }

    /// <summary>Ends the tune of a big win that was heard in place of a voice. It would go on for ever.</summary>
    public void Hush(BoardStyle style)
    {
        if (Level is null && style.Call == JackpotCall.VoiceOrTune)
        {
            hub.soundSystemCommon_Slot.Stop(SlotCommonAudioSource.LSE_Slot_BigWin);
        }
    }

    /// <summary>Starts the won jackpot's bar anew, unless it stood before the board came: then it is not the board's to start.</summary>
    public void StartBarAnew()
    {
        if (_bar >= 0)
        {
            hub.gameJpManager!.SetJpNumByType(_bar);
        }
    }
}
