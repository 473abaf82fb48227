namespace Kavora.Client;

/// <summary>Starts over from the first scene.</summary>
public sealed class LogoState : ISceneState
{
    /// <summary>The old scene stands for another frame, in which a press would open something over the new start.</summary>
    public void StateBegin()
    {
        var mask = GameTool.NewMask("LogoState, StateBegin()", true);
        App.World.Scenes.Load(App.FirstScene, () => GameTool.DestroyMask(mask), _ => GameTool.DestroyMask(mask));
    }
}
