/*
 * Builds the layers of the big win overlay, from back to front a dark sheet, the banners and a
 * sheet that takes taps, and hands them to one WinEffectManager. Both sheets start disabled and
 * the banners inactive, so nothing shows until the manager is put to work. A tap calls its
 * Btn_RollingWinNumImmediately.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The overlay of big wins, one banner for each tier.</summary>
public static class WinEffectBuilder
{
    private const float WideUnits = 100;
    private const float UprightUnits = 75;

    /// <summary>
    /// Ordered from the lowest tier to the highest. The arrays and the named fields of the manager
    /// are filled by this index, so a moved title moves its banner to another tier, and a fifth
    /// would need fields of its own.
    /// </summary>
    private static readonly string[] Titles = ["slot_win_big", "slot_win_huge", "slot_win_massive", "slot_win_apocalyptic"];

    public static WinEffectManager WinEffects(Node screen, int rows, bool jackpotReel = false)
    {
        var group = new Node(screen, "win-effects").Fill();
        var dark = new Image(new Node(group, "dark").Fill(), group.World.Art.White) { Color = Color.Hex(0x12062E, .3f), Hit = true, Enabled = false };
        var art = new Node(group, "art");

        // The effect scales its art to units of the world; what stands in it counts in design pixels.
        var pixels = new Node(art, "pixels");
        pixels.OnForm(upright =>
        {
            pixels.SizeDelta = upright ? new Vector2(720, 1280) : new Vector2(1280, 720);
            // Turns design pixels into units: 1280 by 720 becomes 12.8 by 7.2, and upright 720 by
            // 1280 becomes 9.6 by about 17.
            pixels.Scale = new Vector2(1 / (upright ? UprightUnits : WideUnits));
        });
        var tap = new Image(new Node(group, "tap").Fill(), group.World.Art.White) { Color = Color.Clear, Hit = true, Enabled = false };
        var effect = new WinEffectManager(group) { rtWinEffects = art, m_rimgDarkBg = dark, m_btnWinEffect = tap, etWait = new EasingTimer(new Node(group, "wait")) };
        new Button(tap.Node).AddClick(effect.Btn_RollingWinNumImmediately);

        var tiers = Titles.Select(title => WinKit.BigWin(pixels, title, rows, jackpotReel)).ToArray();
        effect.winPrefabs = [.. tiers.Select(tier => tier.Node)];
        // Relies on a direct or named child "light" in each banner; without it a null would enter
        // the list unnoticed.
        effect.lightPrefabs = [.. tiers.Select(tier => tier.Node.Child("light")!)];
        effect.winNumAnime = [.. tiers.Select(tier => new CounterNumber(tier.Counter.Node, tier.Counter))];
        (effect.m_goWinEffect_Big, effect.m_esSpritesGroup_Big, effect.m_vecParticle_Big) = Tier(tiers[0]);
        (effect.m_goWinEffect_Huge, effect.m_esSpritesGroup_Huge, effect.m_vecParticle_Huge) = Tier(tiers[1]);
        (effect.m_goWinEffect_Massive, effect.m_esSpritesGroup_Massive, effect.m_vecParticle_Massive) = Tier(tiers[2]);
        (effect.m_goWinEffect_Apocalyptic, effect.m_esSpritesGroup_Apocalyptic, effect.m_vecParticle_Apocalyptic) = Tier(tiers[3]);
        return effect;
    }

    private static (Node Root, EasingScale Group, List<ParticleSystemCtrl> Particles) Tier(WinView tier)
    {
        _ = new LetterDrop(tier.Node, tier.Letters);
        tier.Node.Active = false;
        return (tier.Node, new EasingScale(tier.Node), [new ParticleSystemCtrl(tier.Coins.Node) { particleSys = tier.Coins }]);
    }
}
