using System.Numerics;

namespace Kavora.Client;

/// <summary>The overlay of big wins, one banner for each tier.</summary>
public static class WinEffectBuilder
{
    private const float WideUnits = 100;
    private const float UprightUnits = 75;

    /// <summary>The clock by which the overlay moves: the machine's, and the world's while it leaves. Nothing else stops it.</summary>
    private const GamePauseSystem.ActType OwnClock = GamePauseSystem.ActType.HighestLevel;

    public static WinEffectManager WinEffects(Node screen, SlotTheme theme, int rows)
    {
        var group = new Node(screen, "win-effects").Fill();
        var night = new WinNight(new Node(group, "night").Fill()) { Enabled = false };

        // The games go on as soon as this is off. So the night, which fades, is a picture of its own.
        var dark = new Image(new Node(group, "dark").Fill(), group.World.Art.White) { Color = Color.Clear, Hit = true, Enabled = false };
        var art = new Node(group, "art");

        // The effect scales its art to units of the world; what stands in it counts in design pixels.
        var pixels = new Node(art, "pixels");
        pixels.OnForm(upright =>
        {
            pixels.SizeDelta = upright ? new Vector2(720, 1280) : new Vector2(1280, 720);
            pixels.Scale = new Vector2(1 / (upright ? UprightUnits : WideUnits));
        });
        var tap = new Image(new Node(group, "tap").Fill(), group.World.Art.White) { Color = Color.Clear, Hit = true, Enabled = false };
        var effect = new WinEffectManager(group)
        {
            rtWinEffects = art,
            m_rimgDarkBg = dark,
            m_btnWinEffect = tap,
            etWait = new EasingTimer(new Node(group, "wait")),
            actType = OwnClock,
        };
        new Button(tap.Node).AddClick(effect.Btn_RollingWinNumImmediately);

        var tiers = WinGrade.All.Select(grade => WinKit.BigWin(pixels, theme, grade, rows)).ToArray();
        effect.Feasts = [.. tiers.Zip(WinGrade.All, (tier, grade) => new WinFeast(tier.Node, tier, grade, night, screen))];
        effect.winPrefabs = [.. tiers.Select(tier => tier.Node)];
        effect.lightPrefabs = [.. tiers.Select(tier => tier.Flash)];
        effect.winNumAnime = [.. tiers.Select(tier => new NumberAnimation_UGUI(tier.Number.Node))];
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
        return (tier.Node, new EasingScale(tier.Words) { actType = OwnClock }, [.. tier.Coins.Select(coins => new ParticleSystemCtrl(coins.Node) { particleSys = coins })]);
    }
}
