namespace Kavora.Client;

/// <summary>Waits, plays a sound and is complete when the sound is over, counted in the time in which its pause level may run.</summary>
public class PlaySoundTaskCs(AudioSourceCtrl audioSourceCtrl) : BaseListenableCs, ITimedTaskCs
{
    private readonly AudioSourceCtrl _audioSourceCtrl = audioSourceCtrl;
    private float _delay;
    private StepTask? _waitAudioCompleteCoroutine;

    public PlaySoundTaskCs SetDelay(float delay)
    {
        _delay = delay;
        return this;
    }

    /// <summary>The length of the sound, without the delay.</summary>
    public float GetTime() => _audioSourceCtrl.Source.Clip?.Seconds ?? 0;

    public void Start()
    {
        SetIncomplete();
        _waitAudioCompleteCoroutine = _audioSourceCtrl.Run(WaitAudioComplete());
    }

    public void Abort()
    {
        if (_audioSourceCtrl.Exists())
        {
            _audioSourceCtrl.Stop();
            _waitAudioCompleteCoroutine?.Stop();
        }
    }

    private IEnumerator<Wait> WaitAudioComplete()
    {
        var wait = new WaitSeconds(_audioSourceCtrl.actType);
        yield return Wait.For(wait.WaitWithStaticSeconds(_delay));
        _audioSourceCtrl.Play();
        yield return Wait.For(wait.WaitWithStaticSeconds(GetTime()));
        InvokeOnComplete();
    }
}
