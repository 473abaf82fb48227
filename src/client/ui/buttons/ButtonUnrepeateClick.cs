namespace Kavora.Client;

/// <summary>Locks a button for a moment after each click.</summary>
public class ButtonUnrepeateClick(Node node) : Component(node)
{
    /// <summary>The button of the same object where none is set.</summary>
    public Button? attachButton;

    /// <summary>The image of the same object where none is set.</summary>
    public Image? attachButtonImage;

    /// <summary>Locks by the interactable flag, which shows; else by switching the button off, which does not.</summary>
    public bool showInteractableAction;

    public float activeTime = 0.5f;

    private Action? _lock;

    public void SetButtonUnrepeateClick()
    {
        bool shows = showInteractableAction;
        _lock = () => Run(Lock(shows));
        if (attachButton.Exists())
        {
            attachButton.AddClick(_lock);
        }
    }

    protected override void OnCreated()
    {
        attachButton ??= Node.Get<Button>();
        if (!attachButton.Exists())
        {
            World.Log.Error("[ButtonUnrepeateClick] attachButton hasn't been assigned", this);
        }

        attachButtonImage ??= Node.Get<Image>();
        if (!attachButtonImage.Exists())
        {
            World.Log.Error("[ButtonUnrepeateClick] attachButtonImage hasn't been assigned", this);
        }

        SetButtonUnrepeateClick();
    }

    protected override void OnDisabled() => Set(showInteractableAction, true);

    protected override void OnDestroyed()
    {
        if (_lock is not null && attachButton.Exists())
        {
            attachButton.RemoveClick(_lock);
        }
    }

    private IEnumerator<Wait> Lock(bool shows)
    {
        Set(shows, false);
        yield return activeTime;
        Set(shows, true);
    }

    private void Set(bool shows, bool open)
    {
        if (attachButton.Exists() && shows)
        {
            attachButton.Interactable = open;
        }
        else if (attachButton.Exists())
        {
            attachButton.Enabled = open;
        }

        if (attachButtonImage.Exists())
        {
            attachButtonImage.Hit = open;
        }
    }
}
