using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// What won a feature, left and right of its number: the two fly in from outside, meet in the middle and jump back as the number springs out
/// of them. What the games bring can take the right one's place.
/// </summary>
public sealed class BoardSymbols
{
    /// <summary>Seconds from the board's opening until the two symbols meet.</summary>
    public const float Meets = .2f;

    /// <summary>Seconds from the board's opening until the symbols stand at their places, and the number at its own.</summary>
    public const float Stands = .55f;

    private const float Size = 196;
    private const float Height = 246;
    private const float Left = 186;
    private const float Right = 658;
    private const float Middle = 420;
    private const float Apart = 46;
    private const float CoinSize = 272;
    private const float Outside = 300;
    private const float Lean = 9;
    private const float SealAlone = 1.7f;
    private const float LeaveTime = .15f;

    /// <summary>How far a symbol that stands alone is lifted off the words below it.</summary>
    private const float Lifted = 9;

    private static readonly Vector2 Alone = new(340, 214);

    private readonly Node _node;
    private readonly FittedImage _left;
    private readonly FittedImage _right;
    private readonly Node _seal;
    private readonly Label _sealed;
    private FaceView? _coin;
    private bool _isAlone;

    public BoardSymbols(Node board)
    {
        _node = board.Box("symbols", 0, 0, 0, 0);
        _left = Symbol(Left, Lean);
        _right = Symbol(Right, -Lean);
        _seal = _right.Node.Picture("slot-kit/seal", 0, 0).Node;
        _seal.AnchorMin = _seal.AnchorMax = new Vector2(.5f);
        _sealed = _seal.Text("", 56, 58, new TextLook(44, Edge: 7), fit: 76);
        Hide();
    }

    public void Hide() => _node.Active = false;

    /// <summary>Takes away the symbol that stands alone, to make room for a number.</summary>
    public void Leave() => _node.World.Tweens.Scale(_left.Node, 0, LeaveTime).OnComplete(Hide);

    /// <param name="won">Has won the feature.</param>
    /// <param name="brought">Is in its games, if it is not the same.</param>
    /// <param name="seal">What the games do, in a few letters; without a thing that they bring it stands for itself.</param>
    /// <param name="isAlone">In the place of a number.</param>
    public void Show(Picture won, Picture? brought, string seal, bool isAlone)
    {
        (_node.Active, _isAlone) = (true, isAlone);
        (_left.Picture, _right.Picture) = (won, brought ?? won);
        (_left.Node.SizeDelta, _left.Node.Angle) = isAlone ? (Alone, 0) : (new Vector2(Size), Lean);
        _node.World.Tweens.Kill(_left.Node);
        _left.Node.Scale = Vector2.One;
        _left.Enabled = true;
        _coin?.Node.Active = false;
        _right.Node.Active = !isAlone;
        _seal.Active = seal.Length > 0;
        _right.Enabled = brought is not null || !_seal.Active;
        _sealed.Text = seal;
        var corner = _right.Enabled ? new Vector2(.3f, -.3f) : Vector2.Zero;
        (_seal.Position, _seal.Scale) = (corner * Size, new Vector2(_right.Enabled ? 1 : SealAlone));
        Move(0);
    }

    /// <summary>Shows a coin alone, as it has landed.</summary>
    /// <param name="worth">What stands on it.</param>
    public void Show(SymbolSet faces, int coin, string worth)
    {
        var picture = faces.Pictures[coin];
        Show(picture, null, "", isAlone: true);
        _coin ??= new FaceView(new Node(_left.Node, "coin"), faces);
        _coin.Show(coin, worth);
        _coin.Node.Scale = new Vector2(World.PixelsPerUnit * CoinSize / picture.Width);
        (_coin.Node.Active, _left.Enabled) = (true, false);
    }

    /// <param name="time">Since the board's opening.</param>
    public void Move(float time)
    {
        float comes = Math.Min(1, time / Meets);
        float jumps = Ease.OutBack.At(Math.Clamp((time - Meets) / (Stands - Meets), 0, 1));
        float size = 1.5f - .5f * comes;
        Put(_left.Node, Left, -1);
        Put(_right.Node, Right, 1);

        void Put(Node symbol, float place, int side)
        {
            float meeting = Middle + side * (_isAlone ? 0 : Apart);
            float goal = _isAlone ? Middle : place;
            float start = _isAlone ? Middle : place + side * Outside;
            float x = time < Meets ? start + (meeting - start) * comes : meeting + (goal - meeting) * jumps;
            symbol.Shift = new Vector2(x - place, _isAlone ? Lifted : 0);
            symbol.Stretch = new Vector2(size);
        }
    }

    private FittedImage Symbol(float x, float angle)
    {
        var box = _node.Box("symbol", x - Size / 2, Height - Size / 2, Size, Size);
        box.Angle = angle;
        return new FittedImage(box, box.World.Art.White);
    }
}
