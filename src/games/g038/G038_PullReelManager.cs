/*
 * Plays the scoring of the cash boxes in two stages. ShowAllPullReel first lets the symbol system
 * pull the stacks and waits for them to rest, then plays a prepared opening on each cell that
 * holds a box. The animations are built once per cell in the constructor, so winSymbolSystem must
 * be on the hub before this object is made.
 */
using System.Numerics;
using static Kavora.Games.G038.G038_GameManager;
using Sound = Kavora.Games.G038.G038_SoundSystem.Sound;

namespace Kavora.Games.G038;

/// <summary>Stacks of cash boxes are pulled over their reels. Then their wheels turn, and their doors open on the symbol that was scored.</summary>
public sealed class G038_PullReelManager
{
    private const float MoveTime = .7f;
    /// <summary>
    /// Seconds on the clock of one opening: the door starts to move at .7, is edge-on at 1, and the
    /// faded box is done at 1.5. The clip and the waits in ShowAllPullReel share these values and
    /// must stay in step.
    /// </summary>
    private const float OpensAt = .7f;
    private const float IsOpenAt = 1;
    private const float GoneAt = 1.5f;

    /// <summary>From the wheel to the hinge, in widths of the box.</summary>
    private const float ToHinge = .33f;

    private readonly G038_GameManager _hub;
    private readonly Dictionary<(int Reel, int Row), OneShot> _boxes;

    public G038_PullReelManager(SlotStage stage, G038_GameManager hub)
    {
        _hub = hub;
        var layer = stage.View.NewLayer("pull-reels");
        float width = stage.View.Symbols.Pictures[SYMBOL_ID_S1].Width;
        _boxes = hub.winSymbolSystem.Cells.ToDictionary(cell => cell, cell => Box(stage.View.OnCell(layer, cell.Reel, cell.Row), stage.Theme, width));
    }

    public IEnumerator<Wait> ShowAllPullReel()
    {
        var symbols = _hub.winSymbolSystem;
        // Pull tells whether there is anything to wait for; if not, boxes already in view still
        // open below.
        if (symbols.Pull(SYMBOL_ID_S1, MoveTime))
        {
            _hub.soundSystem.Play(Sound.G038_G034_SE_JP_Statistic);
            yield return Wait.While(() => symbols.IsPulling);
            symbols.LoopScatters();
        }

        // The cells are read after the pull, since it can change which of them show a box. With
        // none, the pattern fails and the routine ends.
        if (symbols.CellsOf(SYMBOL_ID_S1) is [_, ..] cells)
        {
            cells.ForEach(cell => _boxes[cell].Play());
            yield return IsOpenAt;
            _hub.soundSystem.Play(Sound.G038_G034_SE_C1_Statistic_Score);
            // The symbol is changed at second 1, when wheel and door have shrunk to no width and
            // the light is at full size.
            symbols.Reveal(cells);
            // The remaining .5 s brings the wait to 1.5 s, the whole length of the clip.
            yield return GoneAt - IsOpenAt;
        }
    }

    private static OneShot Box(Node cell, SlotTheme theme, float width)
    {
        var node = new Node(cell, "opening");
        var box = node.Figure(theme.Own("cash-box-opening"), 0, 0, width);
        box.Name = "box";
        box.AnchorMin = box.AnchorMax = new Vector2(.5f);
        box.Position = Vector2.Zero;
        EffectKit.WinBeams(new Node(node, "light"), 0, 0, 1.8f * width, .55f);
        // Keys are pairs of time and value. The wheel turns back to 30, then round to -360 by .65
        // s, and slides a third of the width to the hinge while it narrows. The door passes
        // through 0 to -.35, which mirrors it as if it had swung past its edge. The track with the
        // empty path fades the root, light included.
        return new OneShot(node, new Clip(
            "open",
            GoneAt,
            false,
            new Track("box/wheel", Moves.Angle, (0, 0), (.15f, 30), (OpensAt - .05f, -360)),
            new Track("box/wheel", Moves.X, (OpensAt, 0), (IsOpenAt, -ToHinge * width)),
            new Track("box/wheel", Moves.ScaleX, (OpensAt, 1), (IsOpenAt, 0)),
            new Track("box/door", Moves.ScaleX, (OpensAt, 1), (IsOpenAt, 0), (IsOpenAt + .15f, -.35f, Ease.Out)),
            new Track("box", Moves.Scale, (IsOpenAt, 1), (GoneAt, 1.35f, Ease.Out)),
            new Track("light", Moves.Scale, (OpensAt, 0), (IsOpenAt, 1, Ease.Out)),
            new Track("", Moves.Alpha, (IsOpenAt + .1f, 1), (GoneAt, 0))));
    }
}
