namespace Kavora.Client;

/// <summary>What stands round the reels takes part in what happens there.</summary>
internal sealed class Audience(SlotMainGame game) : Component(game.Node)
{
    private const float SecondsOfTurn = 2.4f;

    private Scenery _scenery = null!;

    /// <summary>A symbol has landed with a motion of its own.</summary>
    public void Feel() => _scenery.Feel();

    protected override void OnFirstFrame()
    {
        _scenery = game.slotGameManager.Stage.Scenery;
        new Turns(Node, SecondsOfTurn, () => game.IsAtRest).Add(_scenery.Blow).Add(_scenery.Pass).Add(_scenery.LightUp).Add(_scenery.Shine);
    }
}
