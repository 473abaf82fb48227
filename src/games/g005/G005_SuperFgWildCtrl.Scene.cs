/*
 * Builds the tiger that covers the wild reel and defines how it moves. The constructor lays a
 * masked group over that reel, fits the figure to it in both screen forms, and gives the tiger and
 * the clouds an animator each. Both clip sets need a "start" and an "end", since Play sends the
 * same name to both; "win" is played on the tiger alone.
 */
using System.Numerics;

namespace Kavora.Games.G005;

public sealed partial class G005_SuperFgWildCtrl
{
    private const string Art = "tiger-reel";
    /// <summary>
    /// The figure's unscaled size, by which the form handler divides: a cell 150 wide gives a
    /// horizontal scale of .75.
    /// </summary>
    private const float DrawnWidth = 200;
    private const float DrawnHeight = 560;

    /// <summary>
    /// Kept apart from the set because listSFGTigerAniClip hands it to G005_SuperFreeGame, which
    /// waits its .9 seconds before wins show. The sign stays at scale 0 until .35, overshoots to
    /// 1.3 and settles at 1 as the clip ends.
    /// </summary>
    private static readonly Clip Starts = new(
        "start",
        .9f,
        false,
        new Track("tiger", Moves.Y, (0, -60), (.3f, 14, Ease.Out), (.6f, 0)),
        new Track("tiger", Moves.Scale, (0, .9f), (.3f, 1.06f), (.6f, 1)),
        new Track("sign", Moves.Scale, (0, 0), (.35f, 0), (.6f, 1.3f), (.9f, 1)));

    private static readonly ClipSet Tiger = new(
        "tiger",
        Starts,
        new Clip("end", .4f, false, new Track("sign", Moves.Scale, (0, 1), (.4f, 0)), new Track("tiger", Moves.Y, (0, 0), (.4f, -60))),
        new Clip("win", 1.2f, false,
            new Track("tiger", Moves.Angle, (0, 0), (.2f, 4), (.5f, -4), (.8f, 3), (1.2f, 0)),
            new Track("sign", Moves.Scale, (0, 1), (.3f, 1.25f), (.6f, 1), (.9f, 1.25f), (1.2f, 1))));

    private static readonly ClipSet Clouds = new(
        "clouds",
        new Clip("start", .9f, false, new Track("", Moves.Y, (0, 60), (.5f, 0))),
        new Clip("end", .4f, false, new Track("", Moves.Y, (0, 0), (.4f, 60))));

    /// <summary>Covers the whole middle reel.</summary>
    public G005_SuperFgWildCtrl(Node node, ReelsView view, SlotTheme theme)
        : base(node)
    {
        goSFG_WildGroup = new Node(node, "wild").Stands(Column(view.Wide), Column(view.Upright));
        // Tiger and clouds stand up to 60 units off their places when away, so the mask cuts off
        // what would stick out of the reel.
        _ = new RectMask(goSFG_WildGroup);
        var figure = goSFG_WildGroup.Figure(theme.Own(Art), 0, 0, DrawnWidth);
        figure.TurnAbout(0, 0);
        goSFG_WildGroup.OnForm(upright =>
        {
            var form = upright ? view.Upright : view.Wide;
            figure.Scale = new Vector2(form.CellWidth / DrawnWidth, form.Reels.H / DrawnHeight);
        });
        // Without a child of that name the label goes on the figure itself, so txtMulti is set
        // either way. The clouds fall back likewise.
        var sign = figure.Child("sign") ?? figure;
        txtMulti = sign.Text("", sign.SizeDelta.X / 2, sign.SizeDelta.Y / 2, new TextLook(58, Face.Gold, 10), fit: 120);
        spineTiger = new AnimatorCtrl(figure) { animator = new Animator(figure, Tiger) };
        var clouds = figure.Child("still") ?? figure;
        spineCloud = new AnimatorCtrl(clouds) { animator = new Animator(clouds, Clouds) };
        listSFGTigerAniClip = [Starts];
    }

    private static Place Column(ReelForm form)
    {
        // The top cell only lends its left edge and width; the height is that of the whole reel.
        var cell = form.Cell(G005_SuperFreeGame.WildReel, 0);
        return new Place(cell.X, 0, cell.Width, form.Reels.H);
    }
}
