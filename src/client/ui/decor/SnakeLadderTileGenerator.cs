/*
 * Rebuilds the whole board on each call of Tile: all children of the node are destroyed, then
 * AddTile makes every tile with its picture and number. Other children placed on this node are
 * lost too.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Lays out the numbered tiles of a board, to and fro from the lower right.</summary>
public class SnakeLadderTileGenerator(Node node) : Component(node)
{
    [Scene] public Picture tileA = null!;
    [Scene] public Picture tileB = null!;
    public TextLook tileFont = new(32);
    public int tileWidthNumber = 10;
    public int tileHeightNumber = 6;
    public float tileOffsetX = 2.5f;
    public float tileOffsetY = 2.5f;

    public void Tile()
    {
        // Loops over a copy, since destroying a child changes the list.
        foreach (var child in Node.Children.Reverse().ToArray())
        {
            child.DestroyNow();
        }

        for (int row = 0; row < tileHeightNumber; row++)
        {
            for (int column = 0; column < tileWidthNumber; column++)
            {
                AddTile(row, column);
            }
        }
    }

    private void AddTile(int row, int column)
    {
        int number = row * tileWidthNumber + column + 1;
        // At a width of 10, even rows run from -1 down to -10 and odd ones from -10 up to -1, so
        // 11 lies right above 10.
        int place = row % 2 == 1 ? column - 10 : tileWidthNumber - 11 - column;
        // The offsets are taken off the tile's size, so neighbours overlap by that much.
        var step = new Vector2(tileA.Width - tileOffsetX, tileA.Height - tileOffsetY);
        var tile = new Node(Node, $"Tile_{number}")
        {
            Position = step * new Vector2(place + tileWidthNumber / 2f + 0.5f, row + 0.5f - tileHeightNumber / 2f),
        };
        new Image(tile, number % 2 == 1 ? tileA : tileB).SetNativeSize();
        var text = new Node(tile, $"Text_{number}") { LocalPosition = new Vector2(-3, 10) };
        _ = new Label(text, tileFont) { Text = number.ToString(CultureInfo.InvariantCulture) };
    }
}
