namespace Kavora.Games.G001;

public sealed partial class G001_SuperFreeGameMgr
{
    public static G001_SuperFreeGameMgr Build(Node screen, SlotTheme theme)
    {
        var manager = new G001_SuperFreeGameMgr(new Node(screen, "super-free").Fill());
        manager.goScenery = new Node(manager.Node, "scenery").Fill();
        manager.imgSuperFreeBG = SceneryKit.Scenery(manager.goScenery, theme, G001_SlotMainGame.Rows);
        manager.imgSuperFreeBG.Picture = theme.World.Art[theme.Own("sky-free")];
        manager.goSuperFreePrefab3x5 = Reels(theme, 5, 3);
        manager.goSuperFreePrefab3x6 = Reels(theme, 6, 3);
        manager.goSuperFreePrefab4x5 = Reels(theme, 5, 4);
        manager.goSuperFreePrefab4x6 = Reels(theme, 6, 4);
        return manager;
    }

    private static Template<G001_SuperFreeGame> Reels(SlotTheme theme, int reels, int rows) =>
        new(node => new G001_SuperFreeGame(node, theme, reels, rows), FormattableString.Invariant($"reels-{rows}x{reels}"));
}
