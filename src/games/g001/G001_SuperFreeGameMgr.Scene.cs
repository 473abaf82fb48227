namespace Kavora.Games.G001;

public sealed partial class G001_SuperFreeGameMgr
{
    public G001_SuperFreeGameMgr(Node node, SlotTheme theme, G001_GameManager hub)
        : base(node)
    {
        g001GameMgr = hub;
        goScenery = new Node(Node, "scenery").Fill();
        _ = new Image(goScenery, theme.World.Art.White) { Color = theme.Colour("reelEnds", 0x140B3A), Hit = true };
        imgSuperFreeBG = goScenery.Picture(theme.Own("sky-super"), 0, 0);
        imgSuperFreeBG.Node.Stands(new Place(0, 0, 1280, 720), new Place(-208, 0, 1136, 639));
        EffectKit.Sparks(new Node(goScenery, "glitter"), 14, new(14, 40), new(10, 40), new(1280, 720));
        goSuperFreePrefab3x5 = Reels(theme, 5, 3);
        goSuperFreePrefab3x6 = Reels(theme, 6, 3);
        goSuperFreePrefab4x5 = Reels(theme, 5, 4);
        goSuperFreePrefab4x6 = Reels(theme, 6, 4);
    }

    private Template<G001_SuperFreeGame> Reels(SlotTheme theme, int reels, int rows) =>
        new(node => new G001_SuperFreeGame(node, theme, Hub, reels, rows), FormattableString.Invariant($"reels-{rows}x{reels}"));
}
