using System.Numerics;

namespace Kavora.Host;

/// <summary>
/// Joins commands of the same state wherever nothing that is drawn between them lies over the later one. The picture stays the same, and
/// no scene has to order its pictures and texts for the graphics card. What lies wholly outside the screen, such as a panel that waits below
/// it, is left out.
/// </summary>
internal sealed class DrawBatcher
{
    private const int None = -1;

    private Run[] _runs = [];
    private Batch[] _batches = [];

    /// <summary>Writes the joined commands over the given ones and their vertices to <paramref name="sorted"/>; tells how many there are.</summary>
    public int Join(Span<DrawCommand> commands, ReadOnlySpan<Vertex> vertices, Span<Vertex> sorted, in Rect screen)
    {
        if (_runs.Length < commands.Length)
        {
            _runs = new Run[commands.Length * 2];
            _batches = new Batch[commands.Length * 2];
        }

        int count = 0;
        for (int i = 0; i < commands.Length; i++)
        {
            var (state, first, quads) = commands[i];
            _runs[i] = new Run(first * 4, quads * 4, Bounds(vertices.Slice(first * 4, quads * 4)), None);
            if (state.Step == MaskStep.None && !IsOn(screen, _runs[i].Bounds))
            {
                continue;
            }

            int batch = FindBatch(state, _runs[i].Bounds, count);
            if (batch == None)
            {
                _batches[count++] = new Batch(state, i, i);
                continue;
            }

            _runs[_batches[batch].Last].Next = i;
            _batches[batch].Last = i;
        }

        int written = 0;
        for (int batch = 0; batch < count; batch++)
        {
            int first = written;
            for (int run = _batches[batch].First; run != None; run = _runs[run].Next)
            {
                vertices.Slice(_runs[run].Start, _runs[run].Length).CopyTo(sorted[written..]);
                written += _runs[run].Length;
            }

            commands[batch] = new DrawCommand(_batches[batch].State, first / 4, (written - first) / 4);
        }

        return count;
    }

    /// <summary>Left, top, right and foot.</summary>
    private static Vector4 Bounds(ReadOnlySpan<Vertex> vertices)
    {
        var least = new Vector4(float.MaxValue);
        foreach (ref readonly var vertex in vertices)
        {
            least = Vector4.MinNative(least, new Vector4(vertex.X, vertex.Y, -vertex.X, -vertex.Y));
        }

        return least * new Vector4(1, 1, -1, -1);
    }

    private static bool IsOn(in Rect screen, Vector4 bounds) =>
        bounds.X < screen.Right && bounds.Y < screen.Top && bounds.Z > screen.X && bounds.W > screen.Y;

    /// <summary>Nothing moves into or out of a shape mask.</summary>
    private int FindBatch(in DrawState state, Vector4 bounds, int count)
    {
        for (int batch = count - 1; batch >= 0 && state.Step == MaskStep.None && _batches[batch].State.Step == MaskStep.None; batch--)
        {
            if (_batches[batch].State == state)
            {
                return batch;
            }

            for (int run = _batches[batch].First; run != None; run = _runs[run].Next)
            {
                var other = _runs[run].Bounds;
                if (other.X < bounds.Z && bounds.X < other.Z && other.Y < bounds.W && bounds.Y < other.W)
                {
                    return None;
                }
            }
        }

        return None;
    }

    private record struct Run(int Start, int Length, Vector4 Bounds, int Next);

    private record struct Batch(DrawState State, int First, int Last);
}
