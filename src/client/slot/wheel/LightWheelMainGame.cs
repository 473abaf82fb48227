using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The main game of a machine whose free games are won on a wheel, and whose every tenth wheel is the super wheel.</summary>
public abstract class LightWheelMainGame(Node node) : WheelMainGame(node)
{
    public const int Scatter = 1;

    protected const int AllLights = 10;

    protected abstract LampRow Lamps { get; }

    /// <summary>A wheel that has won free games is shown again until they begin.</summary>
    protected override bool IsAtWheel => base.IsAtWheel || IsFreeNext && Rounds.CurrRound == 0;

    /// <summary>The wheel has shown what won the free games.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (isMore)
        {
            yield return MusicFades();
            Play(SlotCommonAudioSource.SE_Slot_Alarm);
            yield return Seconds(2);
        }
    }
}
