using System.Numerics;

namespace Kavora.Games.G009;

/// <summary>A fortune god in a frame that grows down over the gods below him.</summary>
internal sealed class FortuneGodFrame
{
    /// <summary>Seconds for each row of the frame.</summary>
    private const float extendinterval = .5f;
    private const float GrowsPerRow = .14f;

    private readonly ReelsView _view;
    private readonly Node _node;
    private readonly SymbolFigure _god;
    private readonly int _reel;
    private readonly int _top;
    private float _rows = 1;

    public FortuneGodFrame(Node layer, ReelsView view, int reel, int top)
    {
        (_view, _reel, _top) = (view, reel, top);
        _node = new Node(layer, "god") { Active = false };
        var back = new Node(_node, "back").Fill();
        _ = new RectMask(back);
        _ = new GradientBox(new Node(back, "silk").Fill(), Color.Hex(0xFF7A3C), Color.Hex(0x9A0E2C));
        EffectKit.Rays(new Node(back, "light"), 0, 0, 560, .8f);
        EffectKit.Sparks(new Node(back, "sparks"), 10, new Vector2(16, 40), new Vector2(20, 60), new Vector2(150, 380));
        new Image(new Node(_node, "frame").Fill(), layer.World.Art["slot-kit/win-frame"]).Node.SizeDelta = new Vector2(24);
        _god = new SymbolFigure(new Node(_node, "figure"));
        _node.OnForm(_ => Lay(_rows));
    }

    public void ExtendFortuneGod(int height)
    {
        var picture = _view.Symbols.Pictures[(int)G009_SymbolEnum.FORTUNE_GOD];
        _node.Active = true;
        _god.Take(picture, _view.Symbols.MotionsOf(picture));
        _god.Play(SymbolMotions.Win);
        Lay(1);
        _node.World.Tweens.To(() => _rows, Lay, height, height * extendinterval, _node);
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
        var cell = (upright ? _view.Upright : _view.Wide).Cell(_reel, _top);
        _node.Put(cell with { Height = cell.Height * rows });
        _god.Node.Scale = new Vector2((upright ? _view.SymbolScale : 1) * (1 + (rows - 1) * GrowsPerRow));
    }
}
