namespace Kavora.Games.G030;

/// <summary>The free games of the last lantern: they begin on four sets of reels, and the row of lanterns starts anew after them.</summary>
public sealed class G030_SuperFreeGame : G030_SlotFreeGame
{
    internal G030_SuperFreeGame(Node screen, G030_GameManager hub, SlotTheme theme, PotCounter counter)
        : base(screen, hub, theme, counter, new FreeKind(Gs.EnumGameType.GameSuperfree, BoardDress.Super, "g030_super", "super-free", theme, "super") { Sky = Color.Hex(0xBEB0FF) })
    {
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        g030gm.collectManager.SetLightMap(false);
    }
}
