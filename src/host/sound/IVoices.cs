namespace Kavora.Host;

/// <summary>The device's side of sound. A voice is a running sound; all calls are harmless without a device.</summary>
public interface IVoices
{
    int Start(Sound sound, float gain, bool loop, float fromSeconds);

    void SetGain(int voice, float gain);

    void SetPaused(int voice, bool paused);

    void Stop(int voice);
}
