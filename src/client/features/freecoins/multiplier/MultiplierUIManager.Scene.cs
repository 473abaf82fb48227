/*
 * Builds the badge with its progress bar and shine, the bubble and the level-up banner, and fills
 * the fields that Show, LevelUpCheck and OnMessageOpenClick work with. Both picture arrays hold
 * one badge per factor, and their order has to agree with MultiplierCheck and
 * MultiplierLevelCheck.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class MultiplierUIManager : Component
{
    /// <summary>The badge is 110 wide and 62 high; bubble and banner stand above it.</summary>
    public MultiplierUIManager(Node node)
        : base(node)
    {
        var badge = node.Box("badge", 0, 0, 110, 62);
        _ = new Image(badge, World.Art.White) { Color = Color.Clear, Hit = true };
        new Button(badge).AddClick(OnMessageOpenClick);
        m_MultiplierImage = [.. new[] { 1, 2, 3, 4, 5, 10 }.Select(factor => Badge(badge, factor))];
        var track = badge.Bar("kit/progress-track", 4, 42, 102, 18).Node;
        m_Progress = track.Picture("kit/slider-fill", 2, 2, 98, 13);
        m_Shiny = new Particles(badge.Box("shine", 55, 24, 0, 0), new ParticleLook
        {
            Picture = "kit/sparkle",
            Burst = 12,
            PerSecond = 20,
            Seconds = .6f,
            Life = .6f,
            Size = new Vector2(10, 26),
            Speed = new Vector2(30, 120),
            Blend = Blend.Add,
        }, false);
        // One timer serves both bubble and banner, so only one of them can be waiting to close.
        m_EasingTimer = new EasingTimer(new Node(node, "timer")) { actType = GamePauseSystem.ActType.HighestLevel };
        m_MessageObj = new Node(node, "message").Fill();
        TipKit.Bubble(m_MessageObj, "", -60, -6, 380, 120).Says("multiplier_explained");
        m_LevelUpObj = node.Box("level-up", -190, -104, 300, 96);
        RowKit.Plate(m_LevelUpObj, 0, 0, 300, 96);
        m_LevelUpObj.Text("", 112, 46, Looks.Row, fit: 190).Says("multiplier_rises");
        // Starts at 2, so each index is one lower than in m_MultiplierImage: X10 is 4 here and 5
        // there.
        m_MultiplierLVUpImage = [.. new[] { 2, 3, 4, 5, 10 }.Select(factor => Badge(m_LevelUpObj, factor, 206, 26))];
    }

    /// <summary>
    /// Returns the image on the label's parent, so that switching its node hides plate and word
    /// together.
    /// </summary>
    private static Image Badge(Node on, int factor, float x = 14, float y = 0)
    {
        var label = BadgeKit.Word(on, FormattableString.Invariant($"X{factor}"), x, y, 82, factor > 1);
        label.Node.Parent!.Angle = 0;
        return label.Node.Parent!.Get<Image>()!;
    }
}
