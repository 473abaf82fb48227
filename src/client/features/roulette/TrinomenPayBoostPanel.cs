/*
 * Builds the second-chance offer from GroundKit.LastChance and shows or hides it by the alpha of
 * the panel's own node. Init leaves it inactive, transparent and at zero scale, and Open undoes
 * all three. FadeOut is the slow way out and ends in Close, which is also the quick way. Both
 * fades run on m_CanvasGroup, so each kills the other before it starts.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The second chance, when the offer was closed.</summary>
public sealed class TrinomenPayBoostPanel : Component
{
    private const float ShowSeconds = .3f;

    public Node m_CanvasGroup;
    public Label m_CoinNumber;
    public Button m_Btn_Close;
    public Button m_Btn_Buy;
    public LocalizedText m_Btn_Buy_Text;

    public TrinomenPayBoostPanel(Node node, Action buy, Action close)
        : base(node)
    {
        m_CanvasGroup = node;
        (m_CoinNumber, m_Btn_Buy, m_Btn_Close) = GroundKit.LastChance(node, "kit/wheel", buy, close);
        m_Btn_Buy.Node.Name = "Btn_Buy";
        m_Btn_Buy_Text = new LocalizedText(m_Btn_Buy.Node) { text = ButtonKit.TextOf(m_Btn_Buy), strKey = "balls_buy_for" };
        m_Btn_Close.Node.Name = "Btn_YouDontWantMiss_Close";
    }

    public void Init()
    {
        Node.Scale = Vector2.Zero;
        Node.Active = false;
        m_CanvasGroup.Alpha = 0;
        m_Btn_Close.Interactable = true;
    }

    public void Open()
    {
        Node.Active = Node.Touchable = true;
        m_Btn_Close.Interactable = true;
        Node.Scale = Vector2.One;
        // Without this, a fade-out still running would pull the alpha down against the new fade
        // and then hide the reopened panel through Close.
        World.Tweens.Kill(m_CanvasGroup);
        World.Tweens.Fade(m_CanvasGroup, 1, ShowSeconds);
    }

    public void BounceIn() => Open();

    public void Close()
    {
        Node.Active = false;
        m_Btn_Close.Interactable = false;
    }

    /// <summary>Fades the panel: an offer that is turned down leaves with the game.</summary>
    public void FadeOut()
    {
        // Touch goes first, because the node stays active for the .3 seconds of the fade; Open
        // gives it back.
        m_Btn_Close.Interactable = Node.Touchable = false;
        World.Tweens.Kill(m_CanvasGroup);
        World.Tweens.Fade(m_CanvasGroup, 0, ShowSeconds).OnComplete(Close);
    }

    public void SetCoinNumber(string coinNumber) => m_CoinNumber.Says("free_coins_amount", coinNumber);

    public void SetBtnBuyText(string packageName) => m_Btn_Buy_Text.SetFormatText([IAPManager.GetLocalizedPriceString(packageName)]);
}
