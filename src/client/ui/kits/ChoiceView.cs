/*
 * Splits a node into equal columns, one per word, each with a clear click area and a label. A
 * click sets Chosen, which stores the index, moves the golden mark and recolours the words through
 * Show, then raises Changed. SetSilently does the same without the event.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Words side by side; the chosen one lies on a golden button.</summary>
public sealed class ChoiceView : Component
{
    private const float Margin = 5;

    private readonly Image _mark;
    private readonly Label[] _labels;
    private int _chosen;

    public ChoiceView(Node node, string[] words)
        : base(node)
    {
        float height = node.SizeDelta.Y - 2 * Margin;
        _mark = node.Bar("kit/button-gold", 0, 0, height, height);
        _labels = new Label[words.Length];
        for (int i = 0; i < words.Length; i++)
        {
            // The lambda needs its own copy: the loop shares one i, which would equal words.Length
            // by the time of a click.
            int index = i;
            var part = Span(new Node(node, words[i]), i, words.Length);
            _ = new Image(part, World.Art.White) { Color = Color.Clear, Hit = true };
            new Button(part).AddClick(() => Chosen = index);
            _labels[i] = part.TextInside(words[i], Looks.Row with { Size = height * .4f }, 14, .47f);
        }

        Show();
    }

    public event Action<int>? Changed;

    public int Chosen
    {
        get => _chosen;
        set
        {
            if (value != _chosen)
            {
                SetSilently(value);
                Changed?.Invoke(value);
            }
        }
    }

    public void SetSilently(int chosen)
    {
        _chosen = chosen;
        Show();
    }

    private static Node Span(Node part, int index, int count)
    {
        // Index 1 of 3 spans one third to two thirds of the width.
        part.AnchorMin = new Vector2((float)index / count, 0);
        part.AnchorMax = new Vector2((index + 1f) / count, 1);
        part.Position = part.SizeDelta = Vector2.Zero;
        return part;
    }

    private void Show()
    {
        // Span zeroes the size, so the inset must follow it: -10 leaves 5 pixels free on each
        // side.
        Span(_mark.Node, _chosen, _labels.Length).SizeDelta = new Vector2(-2 * Margin);
        for (int i = 0; i < _labels.Length; i++)
        {
            _labels[i].Color = i == _chosen ? Color.White : Color.Hex(0xC9A8FF);
        }
    }
}
