using System.Numerics;

namespace Kavora.Games.G006;

/// <summary>Totems that stand on one another, drawn as one figure of any height. It hangs from the middle of its top cell.</summary>
internal sealed class TotemPole
{
    private const int Feet = 5;
    private const int Trunks = 4;

    private readonly G006_SpriteStore _store;
    private readonly Node _body;
    private readonly Image[] _blocks;

    public TotemPole(Node cell, G006_SpriteStore store, int mostRows)
    {
        _store = store;
        _body = new Node(cell, "totem") { Active = false };
        var size = new Vector2(G006_SpriteStore.TallWidth, store.RowHeight);
        _blocks = [.. Enumerable.Range(0, mostRows).Select(_ => new Image(new Node(_body, "block") { SizeDelta = size }, store.TotemRows[0][0]))];
    }

    /// <summary>Turns and swells about the figure's middle.</summary>
    public Node Node => _body;

    public void Show(int level, int rows)
    {
        float middle = (rows - 1) / 2f;
        _body.Position = new Vector2(0, -middle * _store.RowHeight);
        for (int row = 0; row < _blocks.Length; row++)
        {
            _blocks[row].Node.Active = row < rows;
            _blocks[row].Node.Position = new Vector2(0, (middle - row) * _store.RowHeight);
            _blocks[row].Picture = _store.TotemRows[level][row == 0 ? 0 : row == rows - 1 && rows > 2 ? Feet : (row - 1) % Trunks + 1];
        }

        _body.Active = true;
    }

    public void Hide()
    {
        _body.Calm();
        _body.Active = false;
    }
}
