namespace Kavora.Client;

/// <summary>The jackpot that a board tells, if it tells one: a voice calls it, and its bar stands on the prize until the board has gone.</summary>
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
        if (Level is not { } level)
        {
            yield break;
        }

        if (style.VoiceAfter > 0)
        {
            yield return style.VoiceAfter;
        }

        hub.soundSystemCommon_Slot.Play(level == JackpotLevel.Mini ? style.MiniVoice : JackpotNames.VoiceOf(level));
    }

    /// <summary>Bars that stood before the board came are not its own to start.</summary>
    public void StartBarAnew()
    {
        if (_bar >= 0)
        {
            hub.gameJpManager!.SetJpNumByType(_bar);
        }
    }
}
