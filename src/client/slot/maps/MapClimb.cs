using System.Numerics;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>
/// Upright the long land of a map is folded into terraces, which lie one behind the other like hills. Every second one is mirrored, so that
/// the road leaves one at the side at which it comes into the next.
/// </summary>
public sealed class MapClimb
{
    public const float Width = 720;

    /// <summary>The sky over the highest terrace.</summary>
    private const float Sky = 190;

    private readonly (int First, float From)[] _rows;
    private readonly float _pitch;
    private readonly float _height;

    internal MapClimb(JsonElement list, float height)
    {
        _rows = [.. list.GetProperty("rows").EnumerateArray().Select(row => (row[0].GetInt32(), row[1].GetSingle()))];
        (_pitch, _height) = (list.GetProperty("pitch").GetSingle(), height);
        Foot = HouseList.ColourOf(list.GetProperty("foot"));
    }

    /// <summary>What lies between two terraces.</summary>
    public Color Foot { get; }

    /// <summary>How many terraces there are; they count from the lowest.</summary>
    public int Rows => _rows.Length;

    public Vector2 Size => new(Width, Sky + _pitch * (Rows - 1) + _height);

    public static bool IsMirrored(int row) => row % 2 == 1;

    public int RowOf(int point)
    {
        int row = Rows - 1;
        while (_rows[row].First > point)
        {
            row--;
        }

        return row;
    }

    /// <summary>The part of the land that a terrace shows.</summary>
    public (float From, float To) PartOf(int row) => (_rows[row].From, _rows[row].From + Width);

    public float TopOf(int row) => Sky + _pitch * (Rows - 1 - row);

    /// <summary>Where a place of the long land lies on a terrace.</summary>
    public Vector2 Fold(int row, Vector2 place)
    {
        float along = place.X - _rows[row].From;
        return new Vector2(IsMirrored(row) ? Width - along : along, TopOf(row) + place.Y);
    }
}
