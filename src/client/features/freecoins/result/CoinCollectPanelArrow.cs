/*
 * Draws one step of the VIP ladder: the level's picture, its share in percent and an arrow from
 * the step before. The constructor places the step by its level, and Show then marks it as the
 * player's own or as a plain one. Show sets every property that differs between the two states, so
 * it can be called again whenever the level changes.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A step of the VIP ladder: what a level adds to free coins. The player's own step shines; arrows lead on from one to the next.</summary>
public sealed class CoinCollectPanelArrow : Component
{
    internal const float Width = 66;
    internal const float Height = 78;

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

    /// <summary>
    /// Levels start at 1: level 1 stands at 0 and level 3 at 132. The subtraction is unsigned, so 0
    /// would wrap to a huge offset.
    /// </summary>
    public CoinCollectPanelArrow(Node on, uint level)
        : base(on.Box("step", Width * (level - 1), 0, Width, Height))
    {
        // Both states share one picture here, so the player's step stands out by its size, gold
        // text and sparks.
        m_IconTextWhiteSprite = m_IconTextYellowSprite = World.Art[VipKit.Picture(level)];
        m_PercentageWhiteSprite = m_PercentageYellowSprite = World.Art["kit/progress-track"];
        m_BaseArrow = m_UpgradedArrow = World.Art["kit/rise-gold"];
        m_ArrowImage = Node.Picture("kit/rise-gold", -10, 16, 20);
        m_ArrowImage.Node.Angle = -90;
        // The first step has none before it, so no arrow leads to it.
        m_ArrowImage.Node.Active = level > 1;
        m_PercentageImage = Node.Bar("kit/progress-track", 1, 50, Width - 2, 28);
        _share = m_PercentageImage.Node.TextInside(FormattableString.Invariant($"+{VipShare.Of(level)}%"), new TextLook(20, Edge: 4), 5, .47f);
        m_IconTextImage = Node.Picture(VipKit.Picture(level), (Width - 48) / 2, 0, 48);
        m_ArrowFrameParticle = EffectKit.Sparks(Node.Box("shine", Width / 2, 32, 0, 0), 9, new Vector2(8, 20), new Vector2(4, 20), new Vector2(56, 50));
    }

    /// <param name="isUpgraded">The step is the player's own.</param>
    public void Show(bool isUpgraded)
    {
        m_IconTextImage.Picture = isUpgraded ? m_IconTextYellowSprite : m_IconTextWhiteSprite;
        m_PercentageImage.Picture = isUpgraded ? m_PercentageYellowSprite : m_PercentageWhiteSprite;
        m_ArrowImage.Picture = isUpgraded ? m_UpgradedArrow : m_BaseArrow;
        // Replaces the whole look, so size and edge repeat the constructor's values.
        _share.Look = new TextLook(20, isUpgraded ? Face.Gold : Face.White, 4);
        Node.Scale = new Vector2(isUpgraded ? 1.25f : 1);
        m_ArrowFrameParticle.Node.Active = isUpgraded;
        // The player's step goes last among its siblings and the others go first, so it ends up
        // last in whatever order the steps are shown. Places come from the level, so this moves
        // nothing sideways.
        Node.SiblingIndex = isUpgraded ? Node.Parent!.Children.Count - 1 : 0;
    }
}
