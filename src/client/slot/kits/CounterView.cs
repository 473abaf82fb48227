/*
 * Shows an amount as a row of digits and commas, each on its own node, inside a frame that fits
 * their width. Setting an amount formats it, lays the row out anew only if the number of letters
 * has changed, and then writes the digits. Drums and commas are created when first needed and
 * afterwards hidden and reused, so the lists only grow.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>An amount on drums, one for each digit.</summary>
public sealed class CounterView : Component
{
    private const float Cell = 54;
    private const float Comma = 16;
    private const float Height = 84;
    private const float Border = 16;
    /// <summary>
    /// The largest decimal has 29 digits and 9 commas, 39 letters with a sign, so formatting always
    /// finds room.
    /// </summary>
    private const int MostLetters = 40;

    private readonly Node _cells;
    private readonly List<(Node Node, Label Digit)> _drums = [];
    private readonly List<Node> _commas = [];
    private int _letters;

    public CounterView(Node node)
        : base(node)
    {
        node.SizeDelta = new(200, Height + 2 * Border);
        new Image(new Node(node, "frame").Fill(), World.Art["slot-kit/counter"]).Hit = false;
        _cells = new Node(node, "cells");
    }

    public void Set(decimal amount)
    {
        Span<char> room = stackalloc char[MostLetters];
        // Rounds down first, since the format alone would round 1999.99 up to 2,000.
        _ = decimal.Floor(amount).TryFormat(room, out int length, "N0", CultureInfo.InvariantCulture);
        var text = room[..length];
        // From zero up, equal length means commas in the same places, as in 1,234 and 9,876. The
        // count starts at 0, so the first amount is always laid out, which creates the drums
        // written to below.
        if (length != _letters)
        {
            _letters = length;
            Lay(text);
        }

        int drum = 0;
        for (int i = 0; i < length; i++)
        {
            if (char.IsAsciiDigit(text[i]))
            {
                _drums[drum++].Digit.Set(text.Slice(i, 1));
            }
        }
    }

    private void Lay(ReadOnlySpan<char> text)
    {
        int drums = 0;
        int commas = 0;
        float width = 0;
        foreach (char letter in text)
        {
            bool digit = char.IsAsciiDigit(letter);
            var node = digit ? Drum(drums++) : Mark(commas++);
            float room = digit ? Cell : Comma;
            // Positions are centres, hence half the room. For 1,234 the width comes to 4 * 54 + 16
            // = 232, and the frame to 264.
            node.Position = new(width + room / 2, digit ? 0 : -10);
            node.Active = true;
            width += room;
        }

        _cells.Position = new(-width / 2, 0);
        Node.SizeDelta = new(width + 2 * Border, Height + 2 * Border);
        // Going from 1,000 to 999 leaves the fourth drum and the comma over; they are hidden, not
        // removed.
        for (int i = drums; i < _drums.Count; i++)
        {
            _drums[i].Node.Active = false;
        }

        for (int i = commas; i < _commas.Count; i++)
        {
            _commas[i].Active = false;
        }
    }

    /// <summary>
    /// Indexes must be asked for in rising order without gaps, because a missing drum is added at
    /// the end of the list.
    /// </summary>
    private Node Drum(int index)
    {
        if (index == _drums.Count)
        {
            var drum = new Image(new Node(_cells, "drum") { SizeDelta = new(Cell - 3, Height) }, World.Art["slot-kit/drum"]).Node;
            _drums.Add((drum, new Label(new Node(drum, "digit") { SizeDelta = new(Cell, Height) }, new TextLook(66, Face.Plain, 0)) { Color = Color.Hex(TextLook.Plum) }));
        }

        return _drums[index].Node;
    }

    private Node Mark(int index)
    {
        if (index == _commas.Count)
        {
            var comma = new Node(_cells, "comma") { SizeDelta = new(Comma, Height) };
            _ = new Label(comma, new TextLook(60, Face.Gold, 5)) { Text = "," };
            _commas.Add(comma);
        }

        return _commas[index];
    }
}
