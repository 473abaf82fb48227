using System.Numerics;

namespace Kavora.Client;

/// <summary>A step of the VIP ladder: what a level adds to free coins. The player's own step shines; an arrow leads to the next.</summary>
public sealed class CoinCollectPanelArrow : Component
{
    private const float Width = 150;
    private const float Apart = 210;

    public Image m_IconTextImage;
    public Image m_PercentageImage;
    public Image m_ArrowImage;
    public Picture m_IconTextWhiteSprite;
    public Picture m_IconTextYellowSprite;
    public Picture m_PercentageWhiteSprite;
    public Picture m_PercentageYellowSprite;
    public Picture m_BaseArrow;
    public Picture m_UpgradedArrow;
    public Particles m_ArrowFrameParticle;

    private readonly Label _share;

    public CoinCollectPanelArrow(Node on, uint level)
        : base(on.Box("step", 0, 0, Width, 64))
    {
        Node.AnchorMin = Node.AnchorMax = new Vector2(.5f);
        m_IconTextWhiteSprite = m_IconTextYellowSprite = World.Art[VipKit.Picture(level)];
        m_PercentageWhiteSprite = m_PercentageYellowSprite = World.Art["kit/progress-track"];
        m_BaseArrow = m_UpgradedArrow = World.Art["kit/rise-gold"];
        m_ArrowImage = Node.Picture("kit/rise-gold", -46, 14, 32);
        m_ArrowImage.Node.Angle = -90;
        m_PercentageImage = Node.Bar("kit/progress-track", 34, 14, Width - 34, 36);
        _share = m_PercentageImage.Node.TextInside(FormattableString.Invariant($"+{VipShare.Of(level)}%"), new TextLook(28, Edge: 5), 26, .47f);
        m_IconTextImage = Node.Picture(VipKit.Picture(level), 0, 0, 58);
        m_ArrowFrameParticle = EffectKit.Sparks(Node.Box("shine", 30, 32, 0, 0), 9, new Vector2(8, 20), new Vector2(4, 20), new Vector2(56, 50));
    }

    /// <param name="isUpgraded">The player's own.</param>
    public void Show(bool isUpgraded)
    {
        m_IconTextImage.Picture = isUpgraded ? m_IconTextYellowSprite : m_IconTextWhiteSprite;
        m_PercentageImage.Picture = isUpgraded ? m_PercentageYellowSprite : m_PercentageWhiteSprite;
        m_ArrowImage.Picture = isUpgraded ? m_UpgradedArrow : m_BaseArrow;
        _share.Look = new TextLook(28, isUpgraded ? Face.Gold : Face.White, 5);
        Node.Scale = new Vector2(isUpgraded ? 1.16f : 1);
        m_ArrowImage.Node.Active = !isUpgraded;
        m_ArrowFrameParticle.Node.Active = isUpgraded;
        Node.Position = new Vector2(isUpgraded ? -Apart / 2 - 6 : Apart / 2, 0);
    }
}
