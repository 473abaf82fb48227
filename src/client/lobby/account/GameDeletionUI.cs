namespace Kavora.Client;

/// <summary>Names the game whose files go.</summary>
public partial class GameDeletionUI(Node node) : Component(node)
{
    [Scene] public Label gameName = null!;

    public void SetGameName(string name) => gameName.Text = name.ToLowerInvariant();
}
