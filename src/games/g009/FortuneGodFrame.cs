/*
 * Shows the fortune god as a picture over the reels that covers one or more rows. ExtendFortuneGod
 * opens the frame at the height of one cell and starts a tween that calls Lay with a growing
 * number of rows until the wanted height is reached. Lay is the one place that sets the frame's
 * size and the god's scale, and it keeps the rows in _rows so that a change of the screen's form
 * can lay the same height again. The god meanwhile plays an opening clip, and the Ended handler
 * sends him on to the matching second one. Hide ends the tween and puts the frame away for the
 * next use.
 */
using System.Numerics;

namespace Kavora.Games.G009;

/// <summary>A fortune god in a frame that grows down over the gods below him.</summary>
internal sealed class FortuneGodFrame
{
    /// <summary>Seconds for each row of the frame.</summary>
    private const float ExtendInterval = .5f;
    /// <summary>
    /// Added to the god's scale for each row beyond the first: at three rows he stands at 1 + 2 *
    /// .14 = 1.28 times his size.
    /// </summary>
    private const float GrowsPerRow = .14f;
    private const string Alone = "win_01";
    private const string AloneOn = "win_02";
    private const string Stacked = "win_s01";
    private const string StackedOn = "win_s02";

    /// <summary>Alone he bows and then offers his gold; in a stack he leaps down his frame and then rocks with laughter.</summary>
    private static readonly ClipSet Motions = new(
        "fortune-god",
        new Clip(
            Alone,
            .8f,
            false,
            new Track("hat", Moves.Y, (0, 0), (.3f, -14), (.55f, 14, Ease.Out), (.8f, 0, Ease.In)),
            new Track("face", Moves.Y, (0, 0), (.3f, -14), (.55f, 4), (.8f, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.3f, .9f), (.55f, 1.08f), (.8f, 1))),
        new Clip(
            AloneOn,
            1.4f,
            true,
            new Track("hands", Moves.Y, (0, 0), (.35f, 12), (.7f, 0), (1.05f, 12), (1.4f, 0)),
            new Track("hands", Moves.Scale, (0, 1), (.35f, 1.14f), (.7f, 1), (1.05f, 1.14f), (1.4f, 1)),
            new Track("hat", Moves.Angle, (0, 0), (.35f, 4), (1.05f, -4), (1.4f, 0))),
        new Clip(
            Stacked,
            1.2f,
            false,
            new Track("", Moves.Y, (0, 0), (.15f, -10), (.5f, 50, Ease.Out), (.85f, 0, Ease.In)),
            new Track("", Moves.ScaleY, (0, 1), (.15f, .85f), (.4f, 1.12f), (.85f, 1), (.97f, .88f), (1.2f, 1)),
            new Track("hat", Moves.Y, (.3f, 0), (.7f, 26, Ease.Out), (1, 0, Ease.In)),
            new Track("hands", Moves.Scale, (.15f, 1), (.5f, 1.3f), (1.2f, 1))),
        new Clip(
            StackedOn,
            1.2f,
            true,
            new Track("", Moves.Angle, (0, 0), (.3f, 7), (.9f, -7), (1.2f, 0)),
            new Track("", Moves.Y, (0, 0), (.3f, 16, Ease.Out), (.6f, 0, Ease.In), (.9f, 16, Ease.Out), (1.2f, 0, Ease.In)),
            new Track("face", Moves.Y, (0, 0), (.15f, 4), (.3f, 0), (.45f, 4), (.6f, 0), (.75f, 4), (.9f, 0)),
            new Track("hands", Moves.Angle, (0, 0), (.3f, -12), (.9f, 12), (1.2f, 0))));

    private readonly ReelsView _view;
    private readonly Node _node;
    private readonly SymbolFigure _god;
    private readonly int _reel;
    private readonly int _top;
    /// <summary>
    /// Rows covered at present, with fractions while the frame grows. The tween reads its start
    /// from here, and a change of form lays the frame anew from it.
    /// </summary>
    private float _rows = 1;

    public FortuneGodFrame(Node layer, ReelsView view, int reel, int top)
    {
        (_view, _reel, _top) = (view, reel, top);
        _node = new Node(layer, "god") { Active = false };
        var back = new Node(_node, "back").Fill();
        _ = new RectMask(back);
        _ = new GradientBox(new Node(back, "silk").Fill(), Color.Hex(0xFF7A3C), Color.Hex(0x9A0E2C));
        EffectKit.WinBeams(new Node(back, "light"), 0, 0, 560, .8f);
        EffectKit.Sparks(new Node(back, "sparks"), 10, new Vector2(16, 40), new Vector2(20, 60), new Vector2(150, 380));
        new Image(new Node(_node, "frame").Fill(), layer.World.Art["slot-kit/win-frame"]).Node.SizeDelta = new Vector2(24);
        _god = new SymbolFigure(new Node(_node, "figure"));
        // Only the clip Alone leads to AloneOn; whatever else ends leads to StackedOn, so a new
        // opening clip would need a case of its own here.
        _god.Animator.Ended += _ => _god.Play(_god.Animator.IsState(Alone) ? AloneOn : StackedOn);
        _node.OnForm(_ => Lay(_rows));
    }

    public void ExtendFortuneGod(int height)
    {
        _node.Active = true;
        _god.Take(_view.Symbols.Pictures[(int)G009_SymbolEnum.FORTUNE_GOD], Motions);
        _god.Play(height == 1 ? Alone : Stacked);
        // Back to one row first, since the tween starts from _rows and would otherwise begin at
        // the height of the last showing.
        Lay(1);
        // The time goes by the full height, not by the rows that are added: three rows take 1.5
        // seconds though the frame grows by two. Naming _node as owner is what lets Hide kill the
        // tween.
        _node.World.Tweens.To(() => _rows, Lay, height, height * ExtendInterval, _node);
    }

    public void Hide()
    {
        _node.World.Tweens.Kill(_node);
        _node.Active = false;
    }

    private void Lay(float rows)
    {
        _rows = rows;
        bool upright = _node.World.Screen.Upright;
        // The cell is looked up on each call, because the upright and the wide layout place the
        // reels differently.
        var cell = (upright ? _view.Upright : _view.Wide).Cell(_reel, _top);
        // Only the height changes, so the frame keeps the place and width of its top cell and
        // spreads over the rows below.
        _node.Put(cell with { Height = cell.Height * rows });
        _god.Node.Scale = new Vector2((upright ? _view.SymbolScale : 1) * (1 + (rows - 1) * GrowsPerRow));
    }
}
