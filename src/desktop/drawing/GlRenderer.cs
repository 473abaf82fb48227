/*
 * Draws a list of quads with OpenGL, either into the window or into an off-screen target whose
 * pixels are read back. A draw uploads the vertices once, then walks the commands in order and
 * changes texture, blending or mask only where a command differs from the one drawn before. Masks
 * are counted in the stencil buffer. Where the picture leaves part of the window free, FillMargins
 * ends the frame with quads coloured from the picture's edges. The draw calls rely on one vertex
 * array, which holds the attribute layout and the index buffer.
 */
using Kavora.Host;
using Silk.NET.OpenGL;

namespace Kavora.Desktop;

/// <summary>Executes a draw list: quads over one shared index buffer, shape masks in the stencil.</summary>
public sealed unsafe class GlRenderer
{
    private const int IndicesPerQuad = 6;
    /// <summary>
    /// Pixels of a mask's shape with less alpha do not count in the stencil, so a soft outline is
    /// cut where it is half transparent.
    /// </summary>
    private const float ShapeEdge = .5f;

    private readonly GL _gl;
    private readonly GlTextures _textures;
    private readonly GlProgram _program;
    private readonly uint _layout;
    private readonly uint _vertices;
    private GlEdges? _edges;
    /// <summary>
    /// How many quads the index buffer covers by now; it only grows.
    /// </summary>
    private int _indexedQuads;

    internal GlRenderer(GL gl, GlTextures textures)
    {
        _gl = gl;
        _textures = textures;
        _program = new GlProgram(gl);
        _layout = gl.GenVertexArray();
        _vertices = gl.GenBuffer();
        gl.BindVertexArray(_layout);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        // The vertex array remembers this binding, so the buffer's name need not be kept: Index
        // fills it through the bound vertex array.
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        // Offsets are in bytes: each pair of floats takes 8, so the colour's four bytes start at
        // 16. The pointers stay tied to the buffer that is bound as ArrayBuffer at this moment.
        Lay("position", 2, VertexAttribPointerType.Float, 0);
        Lay("place", 2, VertexAttribPointerType.Float, 8);
        Lay("colour", 4, VertexAttribPointerType.UnsignedByte, 16);
    }

    public void Draw(DrawList list, in Letterbox place) => Draw(list, place, target: 0);

    /// <summary>The whole window as pixels, from the top down.</summary>
    public byte[] Picture(DrawList list, in Letterbox place)
    {
        // The constructor leaves its frame bound, so both the drawing and the reading below reach
        // it. Disposal binds the window again, after the pixels are out.
        using var target = new GlTarget(_gl, place.WindowWidth, place.WindowHeight);
        Draw(list, place, target.Frame);
        return Read(place.WindowWidth, place.WindowHeight);
    }

    public void Finish() => _gl.Finish();

    /// <summary>
    /// The target must be bound already. Its number is only passed on for the margins, where other
    /// framebuffers are bound in between.
    /// </summary>
    private void Draw(DrawList list, in Letterbox place, uint target)
    {
        // GL counts rows from the bottom, the letterbox from the top: in a window 1000 high, a
        // picture 800 high with Y 50 starts at 1000 - 50 - 800 = 150.
        _gl.Viewport(place.X, place.WindowHeight - place.Y - place.Height, (uint)place.Width, (uint)place.Height);
        // Clearing obeys the colour mask, which the last command of an earlier frame may have left
        // off. It ignores the viewport, so the margins turn black too.
        _gl.ColorMask(true, true, true, true);
        _gl.ClearColor(0, 0, 0, 1);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.StencilBufferBit);
        _gl.Enable(EnableCap.Blend);
        _gl.BindVertexArray(_layout);
        _program.Use(place.Seen.W, place.Seen.H, place.Seen.X, place.Seen.Y);
        Upload(list.Vertices);

        // Holds values that no command is expected to carry, so the first one drawn sets texture,
        // blending and mask, whatever was set before.
        var last = new DrawState(int.MinValue, (Blend)byte.MaxValue, byte.MaxValue);
        foreach (ref readonly var command in list.Commands)
        {
            var state = command.State;
            uint texture = _textures[state.Texture];
            // A texture that is not shown yet has the name 0. Its quads are skipped and last is
            // left alone, so the next command is still compared with what GL really has set.
            if (texture == 0)
            {
                continue;
            }

            if (state.Texture != last.Texture)
            {
                _gl.BindTexture(TextureTarget.Texture2D, texture);
            }

            if (state.Blend != last.Blend)
            {
                // Colours are premultiplied, so the source counts in full either way. Add keeps
                // the destination in full as well; otherwise it loses the share that the source
                // covers.
                _gl.BlendFunc(BlendingFactor.One, state.Blend == Blend.Add ? BlendingFactor.One : BlendingFactor.OneMinusSrcAlpha);
            }

            if (state.Depth != last.Depth || state.Step != last.Step)
            {
                SetMask(state.Depth, state.Step);
            }

            last = state;
            // With an index buffer bound, the last argument is an offset in bytes: quad 10 starts
            // at 10 * 6 * 4 = 240.
            _gl.DrawElements(
                PrimitiveType.Triangles,
                (uint)(command.QuadCount * IndicesPerQuad),
                DrawElementsType.UnsignedInt,
                (void*)(command.FirstQuad * IndicesPerQuad * sizeof(int)));
        }

        // A last command inside a mask leaves the test on, and it would cut the margins too.
        _gl.Disable(EnableCap.StencilTest);
        if (place.X > 0 || place.Y > 0)
        {
            FillMargins(place, target);
        }
    }

    /// <summary>
    /// Take comes first, while the vertices and viewport of the picture are done with, and it
    /// leaves the target and the edges' texture bound for the quads here.
    /// </summary>
    private void FillMargins(in Letterbox place, uint target)
    {
        (_edges ??= new GlEdges(_gl)).Take(place, target);
        Span<Vertex> corners = stackalloc Vertex[Margins.Quads * 4];
        Margins.Lay(corners, place);
        Upload(corners);
        _gl.Viewport(0, 0, (uint)place.WindowWidth, (uint)place.WindowHeight);
        _gl.ColorMask(true, true, true, true);
        _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        _program.Use(place.WindowWidth, place.WindowHeight);
        // The threshold of a mask may still be set. At .5 it would drop the upper layers, whose
        // alpha goes down to 255 / 4 = 63.
        _program.SetLeastAlpha(-1);
        _gl.DrawElements(PrimitiveType.Triangles, Margins.Quads * IndicesPerQuad, DrawElementsType.UnsignedInt, null);
    }

    /// <summary>
    /// Reads the frame that is bound for reading. GL gives the lowest row first, so rows are copied
    /// in reverse: of three, row 0 of the image comes from raw row 2.
    /// </summary>
    private byte[] Read(int width, int height)
    {
        int line = width * 4;
        byte[] raw = new byte[line * height];
        fixed (byte* pixels = raw)
        {
            _gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        }

        byte[] image = new byte[raw.Length];
        for (int y = 0; y < height; y++)
        {
            raw.AsSpan((height - 1 - y) * line, line).CopyTo(image.AsSpan(y * line));
        }

        return image;
    }

    /// <summary>
    /// Bytes are scaled from 0..255 to 0..1 for the shader, floats go in as they are.
    /// </summary>
    private void Lay(string attribute, int count, VertexAttribPointerType type, int offset)
    {
        uint place = _program.Attribute(attribute);
        _gl.EnableVertexAttribArray(place);
        _gl.VertexAttribPointer(place, count, type, type == VertexAttribPointerType.UnsignedByte, (uint)sizeof(Vertex), (void*)offset);
    }

    /// <summary>
    /// Expects four vertices for each quad and the vertex array bound. The indices grow first, so
    /// the draws that follow find one set for each uploaded quad.
    /// </summary>
    private void Upload(ReadOnlySpan<Vertex> vertices)
    {
        Index(vertices.Length / 4);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        fixed (Vertex* first = vertices)
        {
            _gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(vertices.Length * sizeof(Vertex)), first, BufferUsageARB.StreamDraw);
        }
    }

    /// <summary>Two triangles for each quad; made anew only when a frame has more quads than any before.</summary>
    private void Index(int quads)
    {
        if (quads <= _indexedQuads)
        {
            return;
        }

        // At least doubling keeps growth rare: after 8192, a frame of 10000 quads makes room for
        // 16384 and one of 20000 for exactly 20000.
        _indexedQuads = Math.Max(quads, Math.Max(8192, _indexedQuads * 2));
        int[] indices = new int[_indexedQuads * IndicesPerQuad];
        for (int quad = 0; quad < _indexedQuads; quad++)
        {
            // Both triangles share the diagonal from the first to the third corner, so corners
            // must go round the quad: quad 1 gives 4, 5, 6 and 4, 6, 7.
            int v = quad * 4;
            ReadOnlySpan<int> corners = [v, v + 1, v + 2, v, v + 2, v + 3];
            corners.CopyTo(indices.AsSpan(quad * IndicesPerQuad));
        }

        fixed (int* first = indices)
        {
            _gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(indices.Length * sizeof(int)), first, BufferUsageARB.StaticDraw);
        }
    }

    /// <summary>
    /// A pixel's stencil value counts the masks it lies in. A push at depth 0 raises 0 to 1 inside
    /// the shape, content at depth 1 is drawn only where the value is 1, and the pop at depth 0
    /// looks for 1 and lowers it to 0 again. Shapes write no colour.
    /// </summary>
    private void SetMask(byte depth, MaskStep step)
    {
        bool shape = step != MaskStep.None;
        _gl.ColorMask(!shape, !shape, !shape, !shape);
        _program.SetLeastAlpha(shape ? ShapeEdge : -1);
        if (!shape && depth == 0)
        {
            _gl.Disable(EnableCap.StencilTest);
            return;
        }

        var change = step switch
        {
            MaskStep.Push => StencilOp.Incr,
            MaskStep.Pop => StencilOp.Decr,
            _ => StencilOp.Keep,
        };
        _gl.Enable(EnableCap.StencilTest);
        _gl.StencilFunc(StencilFunction.Equal, step == MaskStep.Pop ? depth + 1 : depth, byte.MaxValue);
        // Only pixels that pass the test change their count, so a nested shape cannot reach
        // outside the mask around it.
        _gl.StencilOp(StencilOp.Keep, StencilOp.Keep, change);
    }
}
