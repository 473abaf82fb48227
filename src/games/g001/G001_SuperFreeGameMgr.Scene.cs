namespace Kavora.Games.G001;

public sealed partial class G001_SuperFreeGameMgr
{
    public G001_SuperFreeGameMgr(Node node, SlotTheme theme, G001_GameManager hub)
        : base(node)
    {
        g001GameMgr = hub;
        goScenery = new Node(Node, "scenery").Fill();
        imgSuperFreeBG = SceneryKit.Scenery(goScenery, theme, G001_SlotMainGame.Rows);
        imgSuperFreeBG.Picture = theme.World.Art[theme.Own("sky-free")];
        goSuperFreePrefab3x5 = Reels(theme, 5, 3);
        goSuperFreePrefab3x6 = Reels(theme, 6, 3);
        goSuperFreePrefab4x5 = Reels(theme, 5, 4);
        goSuperFreePrefab4x6 = Reels(theme, 6, 4);
    }

    private Template<G001_SuperFreeGame> Reels(SlotTheme theme, int reels, int rows) =>
        new(node => new G001_SuperFreeGame(node, theme, g001GameMgr, reels, rows), FormattableString.Invariant($"reels-{rows}x{reels}"));
}
