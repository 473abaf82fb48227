/*
 * Builds a full-screen scene below the given node in the constructor and binds it to a one-shot
 * clip. ShowSpine_BigWin starts the clip and returns at once; bAnimationFinish, which is true
 * while the scene's node is inactive, is how scripts learn that it is over. Node names and clip
 * tracks belong together, because a track finds its target by its path below the BigWin node.
 */
namespace Kavora.Games.G035;

/// <summary>Tells that something great is about to land: the screen darkens, and a winged purse shakes until its treasure springs out.</summary>
public sealed partial class G035_TransitionSpineCtrl
{
    public const float BigWinTime = 2;

    private readonly OneShot _bigWin;

    public G035_TransitionSpineCtrl(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "BigWin").Fill();
        _ = new Image(new Node(node, "mask").Fill(), screen.World.Art.White) { Color = Color.Black };
        var stage = new Node(node, "stage").Stands(new Place(640, 390, 0, 0), new Place(360, 720, 0, 0));
        EffectKit.WinBeams(new Node(stage, "light"), 0, -40, 1100);
        var treasure = new Node(stage, "treasure");
        string[] purses = ["pouch", "satchel", "clasp-purse", "heart-purse", "pouch"];
        foreach (var (i, purse) in purses.Index())
        {
            // x runs -360, -210, -60, 90, 240 and y runs -70, -110, -150, -110, -70, so the five
            // purses form an arc whose middle is at x = 0.
            treasure.Picture(theme.Own(purse), -60 + (i - 2) * 150, -70 - 40 * (2 - Math.Abs(i - 2)), 120);
        }

        EffectKit.Sparks(new Node(treasure, "stars"), 60, new(24, 70), new(300, 700));
        // The track path "stage/purse" refers to this name, so the two have to change together.
        stage.Picture(theme.Own("purse-fly"), -150, -50, 300).Node.Name = "purse";
        var text = new Node(stage, "text");
        text.Text("", 0, 250, new TextLook(76, Face.Gold, 14), fit: 680).Says("g035_forecast");
        // The purse stops shaking at .95 s, just when the treasure starts to grow from nothing;
        // move one of these times and the other has to follow.
        _bigWin = new OneShot(node, new Clip(
            "BigWin",
            BigWinTime,
            false,
            new Track("mask", Moves.Alpha, (0, 0), (.2f, .8f, Ease.Linear), (1.8f, .8f), (BigWinTime, 0, Ease.Linear)),
            new Track("stage", Moves.Scale, (0, .3f), (.25f, 1, Ease.OutBack), (1.8f, 1.06f), (BigWinTime, 1.5f, Ease.In)),
            new Track("stage", Moves.Alpha, (0, 0), (.15f, 1), (1.8f, 1), (BigWinTime, 0)),
            new Track("stage/purse", Moves.Angle, (.25f, 0), (.35f, -15), (.45f, 15), (.55f, -18), (.65f, 18), (.75f, -20), (.85f, 20), (.95f, 0)),
            new Track("stage/purse", Moves.ScaleY, (.85f, 1), (.95f, .8f), (1.05f, 1.15f), (1.25f, 1)),
            new Track("stage/treasure", Moves.Scale, (.95f, 0), (1.3f, 1, Ease.OutBack)),
            new Track("stage/treasure", Moves.Y, (.95f, 0), (1.3f, 150, Ease.Out), (1.8f, 130)),
            new Track("stage/text", Moves.Scale, (.4f, 0), (.65f, 1, Ease.OutBack))));
    }

    public void ShowSpine_BigWin() => _bigWin.Play();
}
