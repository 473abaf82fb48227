/*
 * Writes a friend's name into the row's label, which must be set before SetName runs.
 */
namespace Kavora.Client;

/// <summary>One friend in a list.</summary>
public partial class FriendBar(Node node) : Component(node)
{
    [Scene] public Label m_NameText = null!;
    [Scene] public Button m_BtnSelect = null!;

    public void SetName(string name) => m_NameText.Text = name;
}
