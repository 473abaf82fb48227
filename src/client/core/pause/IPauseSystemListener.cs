namespace Kavora.Client;

/// <summary>Told whenever the pause level changes. Both calls may come again without a change in between.</summary>
public interface IPauseSystemListener
{
    GamePauseSystem.ActType GetPauseLevel();

    void Pause();

    void Resume();
}
