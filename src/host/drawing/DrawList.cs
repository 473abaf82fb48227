namespace Kavora.Host;

/// <summary>One frame as data. Quads only, four vertices each, so that one index buffer serves for ever.</summary>
public sealed class DrawList
{
    private readonly DrawBatcher _batcher = new();
    private Vertex[] _vertices = new Vertex[8192];
    private Vertex[] _spare = [];
    private DrawCommand[] _commands = new DrawCommand[256];

    public int VertexCount { get; private set; }

    public int CommandCount { get; private set; }

    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, VertexCount);

    public ReadOnlySpan<DrawCommand> Commands => _commands.AsSpan(0, CommandCount);

    public void Clear() => VertexCount = CommandCount = 0;

    /// <summary>Room for quads drawn with this state; they join the running command where they can.</summary>
    public Span<Vertex> Quads(in DrawState state, int count)
    {
        if (VertexCount + 4 * count > _vertices.Length)
        {
            Array.Resize(ref _vertices, Math.Max(_vertices.Length * 2, VertexCount + 4 * count));
        }

        if (CommandCount == 0 || _commands[CommandCount - 1].State != state)
        {
            if (CommandCount == _commands.Length)
            {
                Array.Resize(ref _commands, CommandCount * 2);
            }

            _commands[CommandCount++] = new DrawCommand(state, VertexCount / 4, 0);
        }

        _commands[CommandCount - 1].QuadCount += count;
        var room = _vertices.AsSpan(VertexCount, 4 * count);
        VertexCount += 4 * count;
        return room;
    }

    public void CopyTo(DrawList other)
    {
        other.Clear();
        foreach (ref readonly var command in Commands)
        {
            Vertices.Slice(4 * command.FirstQuad, 4 * command.QuadCount).CopyTo(other.Quads(command.State, command.QuadCount));
        }
    }

    /// <summary>The frame is complete: it is put into as few commands as give the same picture on a screen of this size.</summary>
    public void Close(in Rect screen)
    {
        if (_spare.Length < _vertices.Length)
        {
            _spare = new Vertex[_vertices.Length];
        }

        CommandCount = _batcher.Join(_commands.AsSpan(0, CommandCount), Vertices, _spare, screen);
        VertexCount = CommandCount == 0 ? 0 : 4 * (_commands[CommandCount - 1].FirstQuad + _commands[CommandCount - 1].QuadCount);
        (_vertices, _spare) = (_spare, _vertices);
    }
}
