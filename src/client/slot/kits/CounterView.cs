using System.Globalization;

namespace Kavora.Client;

/// <summary>An amount on drums, one for each digit. From a billion on they are smaller, so that they fit on an upright screen.</summary>
public sealed class CounterView : Component
{
    private const float Cell = 54;
    private const float Comma = 16;
    private const float Height = 84;
    private const float Border = 16;
    private const float MostWidth = 580;

    private readonly Node _cells;
    private readonly List<(Node Node, Label Digit)> _drums = [];
    private readonly List<Label> _commas = [];
    private string _shown = "";

    public CounterView(Node node)
        : base(node)
    {
        node.SizeDelta = new(200, Height + 2 * Border);
        new Image(new Node(node, "frame").Fill(), World.Art["slot-kit/counter"]).Hit = false;
        _cells = new Node(node, "cells");
    }

    public void Set(decimal amount)
    {
        string text = decimal.Floor(amount).ToString("N0", CultureInfo.InvariantCulture);
        if (text.Length != _shown.Length)
        {
            Lay(text);
        }

        _shown = text;
        int drum = 0;
        foreach (char letter in text)
        {
            if (char.IsAsciiDigit(letter))
            {
                _drums[drum++].Digit.Set([letter]);
            }
        }
    }

    private void Lay(string text)
    {
        float width = text.Sum(letter => char.IsAsciiDigit(letter) ? Cell : Comma);
        float x = -width / 2;
        int drums = 0;
        int commas = 0;
        Node.SizeDelta = new(width + 2 * Border, Height + 2 * Border);
        Node.Scale = new(Math.Min(1, MostWidth / Node.SizeDelta.X));
        foreach (char letter in text)
        {
            bool digit = char.IsAsciiDigit(letter);
            var node = digit ? Drum(drums++) : Mark(commas++);
            float room = digit ? Cell : Comma;
            node.Position = new(x + room / 2, digit ? 0 : -10);
            node.Active = true;
            x += room;
        }

        for (int i = drums; i < _drums.Count; i++)
        {
            _drums[i].Node.Active = false;
        }

        for (int i = commas; i < _commas.Count; i++)
        {
            _commas[i].Node.Active = false;
        }
    }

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
            _commas.Add(new Label(new Node(_cells, "comma") { SizeDelta = new(Comma, Height) }, new TextLook(60, Face.Gold, 5)) { Text = "," });
        }

        return _commas[index].Node;
    }
}
