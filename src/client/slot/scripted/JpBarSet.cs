/*
 * Bundles the animations of one jackpot bar with the image, label and nodes they sit on. The
 * creator must supply the required parts; the rest is derived from them at first use and then
 * kept.
 */
namespace Kavora.Client;

/// <summary>The parts of a jackpot bar that a game locks and unlocks by itself.</summary>
public class JpBarSet
{
    private Image? _imgJpTitle;
    private Label? _txtJpTitle;
    private Node? _rtLockIcon;
    private Node? _rtLockHint;
    private Node? _rtUnlockHint;

    public required EasingColor ecImgJpTitle { get; init; }

    public required EasingColor ecTxtJpTitle { get; init; }

    public required EasingScale esLockIcon { get; init; }

    public required EasingScale esLockHint { get; init; }

    public required EasingScale esUnlockHint { get; init; }

    public required Figure sgLock { get; init; }

    public required NumberAnimation_GameJp_UGUI m_naGameJp { get; init; }

    /// <summary>
    /// Both hint flags are merely stored here; setting one moves or hides nothing.
    /// </summary>
    public bool bShowLockHint { get; set; }

    public bool bShowUnlockHint { get; set; }

    /// <summary>
    /// Looked up on the animation's own node. A null result is not kept, so the next read searches
    /// again.
    /// </summary>
    public Image? m_imgJpTitle => _imgJpTitle ??= ecImgJpTitle.Node.Get<Image>();

    public Label? m_txtJpTitle => _txtJpTitle ??= ecTxtJpTitle.Node.Get<Label>();

    public Node m_rtLockIcon => _rtLockIcon ??= esLockIcon.Node;

    public Node m_rtLockHint => _rtLockHint ??= esLockHint.Node;

    public Node m_rtUnlockHint => _rtUnlockHint ??= esUnlockHint.Node;
}
