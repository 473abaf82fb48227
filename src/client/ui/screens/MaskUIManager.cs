namespace Kavora.Client;

/// <summary>
/// Keeps the pointer from everything below; hollow it is not seen, else it darkens and shows an icon. A wait that grows long is told in any
/// case, and can be left.
/// </summary>
public class MaskUIManager(Node node) : BaseUI(node)
{
    private const float Unseen = .4f;
    private const float Patience = 1;

    private static readonly Color Dark = Color.Black.Fade(191 / 255f);

    [Scene] public Image background = null!;
    public Node? icon;
    public FillScreen? fillScreen;

    /// <summary>Comes with the patience's end.</summary>
    public Button? wayBack;

    private bool _hollow;
    private bool _isWait = true;

    /// <summary>How whoever waits is called off. Without it a new sign-in leads out, which brings everything in order.</summary>
    public Action? GiveUp { get; set; }

    /// <summary>The view of a mask from <see cref="GameTool.NewMask"/>.</summary>
    public static MaskUIManager? Of(PopupInfo? mask) => mask?.SceneObject is { Destroyed: false } node ? node.Get<MaskUIManager>() : null;

    /// <summary>Makes the mask hollow, or dark a moment later: nothing blinks where the wait is short, and the panel on which it was begun has gone.</summary>
    public void SetHollow(bool isHollow)
    {
        _hollow = isHollow;
        Show(false);
        if (!isHollow)
        {
            Delay(Unseen, () => Show(_isWait && !_hollow));
        }
    }

    /// <summary>Nobody waits behind the mask, or no longer: how it looks is its owner's matter.</summary>
    public void EndWait()
    {
        _isWait = false;
        Show(false);
        wayBack?.Node.Active = false;
        AndroidReturnKeyManager.Instance?.RemoveEvent(OnReturnKey);
    }

    public void Btn_Back()
    {
        App.World.Log.Info($"{Node.Name} was left by the player");
        (GiveUp ?? StartOver)();
        Node.Destroy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AndroidReturnKeyManager.Instance?.AddEvent(OnReturnKey);
        Delay(Patience, OfferWayBack);
    }

    protected override void OnDestroyed()
    {
        AndroidReturnKeyManager.Instance?.RemoveEvent(OnReturnKey);
        base.OnDestroyed();
    }

    private static void StartOver() => GameManager.Instance?.Reconnect();

    private void OfferWayBack()
    {
        if (_isWait)
        {
            Show(true);
            wayBack?.Node.Active = true;
        }
    }

    /// <summary>Leaves what lies below as it is; each press of the key uses its action up.</summary>
    private void OnReturnKey()
    {
        if (wayBack is { Node.Active: true })
        {
            Btn_Back();
        }
        else
        {
            AndroidReturnKeyManager.Instance?.AddEvent(OnReturnKey);
        }
    }

    private void Show(bool isDark)
    {
        background.Color = isDark ? Dark : Color.Black.Fade(0);
        if (icon.Exists())
        {
            icon.Active = isDark;
        }
    }
}
