namespace Kavora.Client;

/// <summary>Switches all buttons of a popup.</summary>
public class PopupButtonController(Node node) : Component(node)
{
    public List<Button> buttonList = [];

    public void FindAllButton() => buttonList = Node.FindAll<Button>();

    public void EnableAllButton() => buttonList.ForEach(static button => button.Enabled = true);

    /// <summary>Locks the popup's buttons. Those that cannot be pressed anyway stay as they are.</summary>
    public void DisableAllButton()
    {
        foreach (var button in buttonList.Where(static button => button.Interactable))
        {
            button.Enabled = false;
        }
    }
}
