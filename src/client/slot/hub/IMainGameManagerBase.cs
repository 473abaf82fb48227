namespace Kavora.Client;

/// <summary>The hub of a running game's screen.</summary>
public abstract class IMainGameManagerBase(Node node) : Component(node)
{
    [Scene] public LevelUp levelup = null!;

    /// <summary>The rule pages, where the game has any.</summary>
    public GameRuleManagerBase? gameRule;
}
