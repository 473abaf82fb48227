/*
 * Builds what the pig rain needs: a dark layer, a parent for the pigs, a template they are copied
 * from and a sign with the reward. The constructor fills the fields that the show later animates,
 * and leaves the layer clear and the sign at scale zero, so nothing of them is seen until their
 * easings run.
 */
using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_AddPigMgr
{
    private const float PigSize = 150;

    public G001_AddPigMgr(Node node, SlotTheme theme, ReelsView view, G001_SoundSystem sounds)
        : base(node)
    {
        (goAddPigMgrGroup, _sounds) = (node, sounds);
        // One play has to last for the whole rain, whose length is random; the last pig stops it.
        sounds.Entry(G001_SoundSystem.Sound.SE_Pelloran_CutsceneB).Source.Loop = true;
        var dark = new Image(new Node(node, "dark").Fill(), theme.World.Art.White) { Color = Color.Clear };
        ecaDark = new EasingColorAlpha(dark.Node) { bAutoWhite = false };

        // Pigs drop in units of the world.
        tfPigParent = new Node(node, "pigs") { Scale = new Vector2(World.PixelsPerUnit) };
        // The columns depend on the form of the screen, so the list is replaced whenever this
        // callback runs. A reel whose middle lies at half the screen's width gets 0.
        node.OnForm(upright => vecPigMovePosX = ColumnsOf(upright ? view.Upright : view.Wide, view.Reels.Length));
        goPigOri = new Template<G001_AddPig_Pig>(pig => Pig(pig, theme), "pig");
        esAddPigPanel = new EasingScale(Panel(node, theme));
    }

    /// <summary>The middle of each reel, from that of the screen.</summary>
    private List<float> ColumnsOf(ReelForm form, int reels) =>
    [
        .. from reel in Enumerable.Range(0, reels)
           let middle = form.Reels.X + form.Cell(reel, 0).X + form.CellWidth / 2
           select (middle - World.Screen.Size.X / 2) / World.PixelsPerUnit,
    ];

    private static G001_AddPig_Pig Pig(Node node, SlotTheme theme)
    {
        // Above the upper edge of the screen.
        node.Position = new Vector2(0, node.World.Screen.Size.Y / 2 / World.PixelsPerUnit + 1);
        // Undoes the scale of the pigs' parent, so that the pictures below are sized in pixels
        // while the pig itself moves in world units.
        var pixels = new Node(node, "pixels") { Scale = new Vector2(1 / World.PixelsPerUnit) };
        var body = pixels.Picture(theme.Own("pig"), -PigSize / 2, -PigSize / 2, PigSize).Node;
        var star = pixels.Picture("kit/sparkle", -70, -70, 140).Node;
        // Hidden until the pig has burst.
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
        // One place for the wide screen and one for the upright, where the sign is a little
        // smaller.
        var place = on.Box("panel", 0, 0, 0, 0).Stands(new Place(640, 340, 0, 0), new Place(360, 700, 0, 0, .9f));
        var panel = new Node(place, "sign") { Scale = Vector2.Zero };
        EffectKit.WinBeams(panel, 0, 0, 900, .7f);
        panel.Bar("kit/panel-nineslice", -330, -130, 660, 260);
        panel.Picture(theme.Own("pig"), -320, -120, 230);
        panel.Text("+100", 110, -36, Looks.BigReward with { Size = 120 }, fit: 380);
        panel.Text("", 110, 56, Looks.Name with { Size = 36, Edge = -1 }, fit: 380).Says("g001_more_pigs");
        return panel;
    }
}
