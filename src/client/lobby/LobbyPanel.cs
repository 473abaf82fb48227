namespace Kavora.Client;

/// <summary>
/// What the lobby's panels share: buttons wait until the panel has opened, the back key closes it, and a running machine stands still
/// as long as it lives.
/// </summary>
public abstract class LobbyPanel : BaseUI
{
    private bool _isClosing;

    protected LobbyPanel(Node node)
        : base(node) => pauseBGInGame = true;

    /// <summary>The panel is neither opening nor closing.</summary>
    protected bool CanClick => !Zooming && !_isClosing;

    /// <summary>Closes the panel, as the back key does.</summary>
    public virtual void Btn_Close()
    {
        if (CanClick)
        {
            _isClosing = true;
            DisableButtons();
            OnClickClose();
        }
    }

    /// <summary>Keeps a panel that leaves from opening another one.</summary>
    protected void DisableButtons() => Node.FindAll<Button>(false).ForEach(static button => button.Enabled = false);

    protected static void PressSound()
    {
        if (SoundSystemCommon.Current is { Destroyed: false } sounds)
        {
            sounds.PlayCommonButtonPress();
        }
    }

    protected static void BackSound()
    {
        if (SoundSystemCommon.Current is { Destroyed: false } sounds)
        {
            sounds.PlayCommonButtonBack();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AndroidReturnKeyManager.Instance?.AddEvent(GoBack);
    }

    protected override void OnDestroyed()
    {
        AndroidReturnKeyManager.Instance?.RemoveEvent(GoBack);
        base.OnDestroyed();
    }

    /// <summary>
    /// What was opened on the panel goes first, and a board that waits for its own button stays. The key forgets whom it has told, and the
    /// panel wants to hear of it as long as it is there.
    /// </summary>
    private void GoBack()
    {
        AndroidReturnKeyManager.Instance?.AddEvent(GoBack);
        if (!AndroidReturnKeyManager.StepOut(Node) && AndroidReturnKeyManager.WaysOut(Node).Count == 0)
        {
            Btn_Close();
        }
    }
}
