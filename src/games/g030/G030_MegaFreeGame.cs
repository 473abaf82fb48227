namespace Kavora.Games.G030;

/// <summary>The free games of the fourth lantern: they begin on two sets of reels.</summary>
public sealed class G030_MegaFreeGame : G030_SlotFreeGame
{
    internal G030_MegaFreeGame(Node screen, G030_GameManager hub, SlotTheme theme, PotCounter counter)
        : base(screen, hub, theme, counter, new FreeKind(Gs.EnumGameType.GameMega, BoardDress.Mega, "g030_mega", "mega-free", theme, "mega") { Sky = Color.Hex(0xFFB8DC) })
    {
    }
}
