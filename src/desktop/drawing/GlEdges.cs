using Silk.NET.OpenGL;

namespace Kavora.Desktop;

/// <summary>
/// The colours along two edges of the picture, where the window goes on beside it: the left and the right one fill half of a texture each,
/// or the lower and the upper one.
/// </summary>
internal sealed unsafe class GlEdges
{
    /// <summary>The texture has so few pixels each way.</summary>
    public const int Side = 8;

    /// <summary>The texture is the last of so many halves of a larger copy, which the card makes by itself.</summary>
    private const int Halvings = 4;
    private const int Whole = Side << Halvings;

    /// <summary>In design pixels. What is farther in may bear letters.</summary>
    private const float Depth = 8;

    private readonly GL _gl;
    private readonly uint _texture;
    private readonly uint _frame;

    public GlEdges(GL gl)
    {
        _gl = gl;
        _texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, _texture);
        Set(TextureParameterName.TextureMaxLevel, Halvings);
        Set(TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        Set(TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        Set(TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, Whole, Whole, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        _frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, _frame);
        gl.FramebufferTexture2D(FramebufferTarget.DrawFramebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, _texture, 0);
    }

    /// <summary>Takes the edges out of the frame that is being drawn, and leaves them as the texture to draw with.</summary>
    /// <param name="target">What is drawn into; 0 is the window.</param>
    public void Take(in Letterbox place, uint target)
    {
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, target);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, _frame);
        int depth = Math.Max(1, (int)(Depth * place.Scale));
        int right = place.X + place.Width;
        int foot = place.WindowHeight - place.Y - place.Height;
        int top = foot + place.Height;
        if (place.X > 0)
        {
            Copy(place.X, foot, place.X + depth, top, 0, 0, Whole / 2, Whole);
            Copy(right - depth, foot, right, top, Whole / 2, 0, Whole, Whole);
        }
        else
        {
            Copy(place.X, foot, right, foot + depth, 0, 0, Whole, Whole / 2);
            Copy(place.X, top - depth, right, top, 0, Whole / 2, Whole, Whole);
        }

        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
        _gl.BindTexture(TextureTarget.Texture2D, _texture);
        Set(TextureParameterName.TextureBaseLevel, 0);
        _gl.GenerateMipmap(TextureTarget.Texture2D);
        Set(TextureParameterName.TextureBaseLevel, Halvings);
    }

    private void Copy(int fromX, int fromY, int fromEndX, int fromEndY, int x, int y, int endX, int endY) =>
        _gl.BlitFramebuffer(fromX, fromY, fromEndX, fromEndY, x, y, endX, endY, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);

    private void Set(TextureParameterName parameter, int value) => _gl.TexParameter(TextureTarget.Texture2D, parameter, value);
}
