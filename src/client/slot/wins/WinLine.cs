/*
 * Draws a line through the cells of a win as two strips with the same points, a wide edge and a
 * narrow core. Show reads the cells' positions once and lets a tween grow the line from the first
 * cell to the last; Hide stops that tween and empties both strips.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The line through a win, drawn from the left.</summary>
public sealed class WinLine
{
    private const float DrawTime = .3f;
    private const float Wide = 14;
    private const float Narrow = 6;

    private readonly LineStrip _edge;
    private readonly LineStrip _core;
    private Vector2[] _points = [];

    public WinLine(Node node)
    {
        _edge = new LineStrip(new Node(node, "edge")) { Width = Wide, Color = Color.Hex(TextLook.Plum) };
        _core = new LineStrip(new Node(node, "core")) { Width = Narrow, Color = Color.Hex(0xFFF3B0) };
        Hide();
    }

    public void Show(Node[] cells)
    {
        _points = Array.ConvertAll(cells, cell => cell.WorldPosition);
        _edge.Node.Active = _core.Node.Active = true;
        float part = 0;
        var tweens = _edge.World.Tweens;
        tweens.Kill(_edge);
        tweens.To(() => part, value => Draw(part = value), 1, DrawTime, _edge).Eased(Ease.Linear);
    }

    public void Hide()
    {
        _edge.World.Tweens.Kill(_edge);
        _edge.Node.Active = _core.Node.Active = false;
        _edge.Points = _core.Points = [];
    }

    /// <summary>
    /// With five points and a part of .6, end is 2.4: three whole points are drawn, then one 40% of
    /// the way from the third to the fourth.
    /// </summary>
    private void Draw(float part)
    {
        float end = part * (_points.Length - 1);
        int whole = (int)end;
        Vector2[] drawn = [.. _points.Take(whole + 1)];
        if (whole + 1 < _points.Length)
        {
            drawn = [.. drawn, Vector2.Lerp(_points[whole], _points[whole + 1], end - whole)];
        }

        _edge.Points = _core.Points = drawn;
    }
}
