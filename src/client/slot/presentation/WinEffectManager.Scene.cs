/*
 * Builds the nodes of the win effect in code and hands them to the manager's fields. Build makes a
 * dark sheet, the tiers and a tap area, each filling the screen, while AddTier makes one tier and
 * lets its letters rain. Lists and named fields are both filled by tier index, so they must keep
 * the same order.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The four tiers as every machine shows them.</summary>
public partial class WinEffectManager
{
    /// <summary>The container is scaled by these, so its content is scaled back.</summary>
    private const float WideScale = 100;
    private const float UprightScale = 75;

    /// <summary>
    /// Index 0 feeds the Big fields and index 3 the Apocalyptic ones. Build reads four entries by
    /// index, so a shorter list would throw.
    /// </summary>
    private static readonly string[] Titles = ["BIG WIN!", "HUGE WIN!", "MASSIVE!", "COLOSSAL!"];

    public static WinEffectManager Build(Node screen, int rows, bool jackpotReel = false)
    {
        var node = new Node(screen, "win-effect").Fill();
        var manager = new WinEffectManager(node);
        manager.m_rimgDarkBg = new Image(new Node(node, "dark").Fill(), node.World.Art.White) { Color = Color.Hex(0x12062E, .6f) };
        manager.rtWinEffects = new Node(node, "tiers").Fill();
        var content = new Node(manager.rtWinEffects, "content").Fill();
        // Cancels the container's scale for the form in use: upright, 75 times 1/75 gives 1.
        content.OnForm(upright => content.Scale = new Vector2(1 / (upright ? UprightScale : WideScale)));
        // ToArray makes the tiers once. Left as a lazy query, each pass below would build new
        // nodes, and the lists would point at different tiers.
        var tiers = Titles.Select(title => manager.AddTier(content, title, rows, jackpotReel)).ToArray();
        manager.winPrefabs = [.. tiers.Select(tier => tier.Node)];
        // The node that holds the coins serves as the tier's light, so the coins must not be
        // without a parent.
        manager.lightPrefabs = [.. tiers.Select(tier => tier.Coins.Node.Parent!)];
        manager.winNumAnime = [.. tiers.Select(tier => new NumberAnimation_Drums(tier.Counter))];
        (manager.m_goWinEffect_Big, manager.m_goWinEffect_Huge, manager.m_goWinEffect_Massive, manager.m_goWinEffect_Apocalyptic) =
            (tiers[0].Node, tiers[1].Node, tiers[2].Node, tiers[3].Node);
        (manager.m_esSpritesGroup_Big, manager.m_esSpritesGroup_Huge, manager.m_esSpritesGroup_Massive, manager.m_esSpritesGroup_Apocalyptic) =
            (Group(tiers[0]), Group(tiers[1]), Group(tiers[2]), Group(tiers[3]));
        manager.m_vecParticle_Big = Showers(tiers[0]);
        manager.m_vecParticle_Huge = Showers(tiers[1]);
        manager.m_vecParticle_Massive = Showers(tiers[2]);
        manager.m_vecParticle_Apocalyptic = Showers(tiers[3]);
        var tap = new Node(node, "tap").Fill();
        // The image is transparent but fills the screen, so the button is not bound to any visible
        // part.
        manager.m_btnWinEffect = new Image(tap, node.World.Art.White) { Color = Color.Clear };
        new Button(tap, manager.m_btnWinEffect).AddClick(manager.Btn_RollingWinNumImmediately);
        manager.etWait = new EasingTimer(new Node(node, "wait"));
        return manager;
    }

    private static EasingScale Group(WinView tier) => new(tier.Node);

    private static List<ParticleSystemCtrl> Showers(WinView tier) => [new ParticleSystemCtrl(tier.Coins.Node) { particleSys = tier.Coins }];

    private WinView AddTier(Node content, string title, int rows, bool jackpotReel)
    {
        var tier = WinKit.BigWin(content, title, rows, jackpotReel);
        _ = new LetterRain(tier.Node, tier.Letters);
        return tier;
    }
}
