namespace Kavora.Client;

/// <summary>Gives its screen's sounds the stage as long as the screen lives.</summary>
public class SoundSystemController(Node node) : Component(node)
{
    [Scene] public SoundSystemBase soundSystemBase = null!;

    protected override void OnCreated()
    {
        soundSystemBase.SetSoundMuteForTs();
        SoundSystemBase.GlobalFadePause(soundSystemBase);
    }

    protected override void OnDestroyed() => SoundSystemBase.GlobalFadeResume(soundSystemBase);
}
