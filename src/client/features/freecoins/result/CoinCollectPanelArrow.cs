using System.Numerics;

namespace Kavora.Client;

/// <summary>A step of the VIP ladder: what a level adds to free coins. The player's own step shines.</summary>
public sealed class CoinCollectPanelArrow : Component
{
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

    public CoinCollectPanelArrow(Node on, uint level, float x, float y)
        : base(on.Box("step", x, y, 56, 100))
    {
        m_BaseArrow = World.Art["kit/rise"];
        m_UpgradedArrow = World.Art["kit/rise-gold"];
        m_IconTextWhiteSprite = m_IconTextYellowSprite = World.Art[VipKit.Picture(level)];
        m_PercentageWhiteSprite = World.Art["kit/progress-track"];
        m_PercentageYellowSprite = World.Art["kit/progress-fill"];
        m_ArrowImage = Node.Picture("kit/rise", 4, 26, 48);
        m_IconTextImage = Node.Picture(VipKit.Picture(level), 8, 0, 40);
        m_PercentageImage = Node.Bar("kit/progress-track", -3, 74, 62, 26);
        m_PercentageImage.Node.TextInside(FormattableString.Invariant($"+{VipShare.Of(level)}%"), new TextLook(18, Edge: 3), 4, .47f);
        m_ArrowFrameParticle = EffectKit.Sparks(Node.Box("shine", 28, 26, 0, 0), 9, new Vector2(8, 20), new Vector2(4, 20), new Vector2(56, 50));
    }

    public void Show(bool isUpgraded)
    {
        m_IconTextImage.Picture = isUpgraded ? m_IconTextYellowSprite : m_IconTextWhiteSprite;
        m_PercentageImage.Picture = isUpgraded ? m_PercentageYellowSprite : m_PercentageWhiteSprite;
        m_ArrowImage.Picture = isUpgraded ? m_UpgradedArrow : m_BaseArrow;
        m_ArrowFrameParticle.Node.Active = isUpgraded;
        Node.Scale = new Vector2(isUpgraded ? 1.16f : 1);
        Node.SiblingIndex = isUpgraded ? Node.Parent!.Children.Count : 0;
    }
}
