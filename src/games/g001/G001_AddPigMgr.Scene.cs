using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_AddPigMgr
{
    private const float PigSize = 150;

    public G001_AddPigMgr(Node node, SlotTheme theme, ReelsView view, G001_SoundSystem sounds)
        : base(node)
    {
        (goAddPigMgrGroup, _sounds) = (node, sounds);
        var dark = new Image(new Node(node, "dark").Fill(), theme.World.Art.White) { Color = Color.Clear };
        ecaDark = new EasingColorAlpha(dark.Node) { bAutoWhite = false };

        // Pigs drop in units of the world.
        tfPigParent = new Node(node, "pigs") { Scale = new Vector2(World.PixelsPerUnit) };
        var wide = view.Wide;
        vecPigMovePosX = [.. view.Reels.Select((_, reel) => (wide.Reels.X + reel * (wide.CellWidth + wide.Gap) + wide.CellWidth / 2 - 640) / World.PixelsPerUnit)];
        goPigOri = new Template<G001_AddPig_Pig>(pig => Pig(pig, theme), "pig");
        esAddPigPanel = new EasingScale(Panel(node, theme));
        etWait = new EasingTimer(new Node(node, "timer"));
    }

    private static G001_AddPig_Pig Pig(Node node, SlotTheme theme)
    {
        node.Position = new Vector2(0, 4.6f);
        var pixels = new Node(node, "pixels") { Scale = new Vector2(1 / World.PixelsPerUnit) };
        var body = pixels.Picture(theme.Own("pig"), -PigSize / 2, -PigSize / 2, PigSize).Node;
        var star = pixels.Picture("kit/sparkle", -70, -70, 140).Node;
        star.Scale = Vector2.Zero;
        return new G001_AddPig_Pig(node)
        {
            etWait = new EasingTimer(node),
            emPigGroup = new EasingMove(node),
            esPig = new EasingScale(body),
            esStar = new EasingScale(star),
            erStar = new EasingRotate(star),
        };
    }

    private static Node Panel(Node on, SlotTheme theme)
    {
        var place = on.Box("panel", 0, 0, 0, 0).Stands(new Place(640, 340, 0, 0), new Place(360, 700, 0, 0, .9f));
        var panel = new Node(place, "sign") { Scale = Vector2.Zero };
        EffectKit.Rays(panel, 0, 0, 900, .7f);
        panel.Bar("kit/panel-nineslice", -330, -130, 660, 260);
        panel.Picture(theme.Own("pig"), -320, -120, 230);
        panel.Text("+100", 110, -36, Looks.BigReward with { Size = 120 }, fit: 380);
        panel.Text("", 110, 56, Looks.Name with { Size = 36, Edge = -1 }, fit: 380).Says("g001_more_pigs");
        return panel;
    }
}
