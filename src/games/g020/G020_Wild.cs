using System.Numerics;
using static Kavora.Games.G020.G020_SlotMainGame;

namespace Kavora.Games.G020;

/// <summary>A wild of mega and ultra games in its frame of ice. It hides the reel while that turns, and is the cell's symbol once it rests.</summary>
public sealed class G020_Wild
{
    public const float FallTime = .5f;

    private readonly FaceView _face;
    private readonly Node _cell;
    private readonly Image _ground;
    private readonly SymbolFigure _star;

    public G020_Wild(Node layer, ReelsView view, SlotTheme theme, int reel, int row)
    {
        _face = view.FaceAt(reel, row);
        _ground = CellKit.Ground(view, theme, view.OnCell(layer, reel, row));
        _cell = _ground.Node;
        _cell.Picture(theme.Own("wild-frame"), 0, 0).Node.Fill().SizeDelta = new Vector2(16);
        _star = new SymbolFigure(new Node(_cell, "star"));
        Hide();
    }

    public bool IsShown => _cell.Active;

    public void Fall()
    {
        Hold();
        (_cell.Stretch, _cell.Fade) = (new Vector2(2.4f), 0);
        _cell.World.Tweens.Stretch(_cell, Vector2.One, FallTime).Eased(Ease.OutBounce);
        _cell.World.Tweens.To(() => _cell.Fade, value => _cell.Fade = value, 1, FallTime / 3, _cell);
    }

    public void Hold()
    {
        var picture = _face.Symbols.Pictures[Wild];
        _cell.Active = _ground.Enabled = true;
        _cell.Fade = 1;
        _star.Take(picture, _face.Symbols.MotionsOf(picture));
        _star.Idle();
    }

    public void Settle()
    {
        (_cell.Active, _cell.Fade, _ground.Enabled) = (true, 1, false);
        _star.Hide();
        _face.Show(Wild);
    }

    /// <summary>What has landed beneath the wild is seen, until that holds its cell again.</summary>
    public void Lift()
    {
        _cell.Fade = 0;
        _face.Show(_face.Node.Get<ReelFace>()!.m_iReelFaceSymbol);
    }

    public void Hide() => _cell.Active = false;
}
