/*
 * Builds a one-shot clip of a landscape with a train and hands it to SceneCover together with its
 * sound. The clip's tracks find their nodes by path, so the names "land" and "train" have to match
 * those in Build. The covers value of 2 lies between .4 and 2.2 seconds, while the passage is
 * fully opaque.
 */
namespace Kavora.Games.G014;

/// <summary>The gold train crosses the whole screen, on the way into the express and out of it.</summary>
public sealed class G014_BullionexTransition(Node screen, SlotTheme theme, G014_SoundSystem sounds)
    : SceneCover(Build(screen, theme), sounds.Entry(G014_SoundSystem.Sound.G014_LSE_BullionexCutSence), covers: 2)
{
    private const float TRANSITION_TIME = 2.7f;

    private static OneShot Build(Node screen, SlotTheme theme)
    {
        var node = new Node(screen, "passage").Fill();
        // Upright, the land is scaled by 1280 / 720 to fill the height; it is then about 2276
        // wide, and (720 - 2276) / 2 = -778 centres it.
        var land = node.Box("land", 0, 0, 1280, 720).Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 1280, 720, 1280 / 720f));
        land.Picture(theme.Own("sky-respin"), 0, 0, 1280).Hit = true;
        land.Picture(theme.Own("far"), 0, 0, 1280);
        land.Picture(theme.Own("respin-ground"), 0, 0, 1280);
        land.Figure(theme.Own("gold-train"), 280, 232, 720).Name = "train";
        return new OneShot(node, new Clip(
            "passage",
            TRANSITION_TIME,
            false,
            new Track("", Moves.Alpha, (0, 0), (.4f, 1), (2.2f, 1), (TRANSITION_TIME, 0)),
            new Track("land/train", Moves.X, (0, -1000), (1.1f, -80, Ease.Out), (1.6f, 40, Ease.Linear), (TRANSITION_TIME, 1100, Ease.In))));
    }
}
