namespace Kavora.Client;

/// <summary>Starts over from the first scene.</summary>
public sealed class LogoState : ISceneState
{
    public void StateBegin() => App.World.Scenes.Load(GodScene.Key);
}
