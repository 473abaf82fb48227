using Silk.NET.OpenGL;

namespace Kavora.Desktop;

/// <summary>Textures by the numbers that draw states carry. Pages of pictures count up from 1, pages of letters down from -1.</summary>
public sealed unsafe class GlTextures
{
    private readonly GL _gl;
    private readonly Dictionary<int, uint> _names = [];
    private readonly Dictionary<int, uint> _shown = [];

    internal GlTextures(GL gl)
    {
        _gl = gl;
        uint white = 0xFFFFFFFF;
        Create(0, 1, 1, 1);
        Put(0, 0, 0, 0, 1, 1, (nint)(&white));
        Show(0);
    }

    /// <summary>The driver's own name; 0 until the texture is shown.</summary>
    internal uint this[int number] => _shown.GetValueOrDefault(number);

    internal void Create(int number, int width, int height, int levels)
    {
        if (_names.TryGetValue(number, out uint unfinished) && unfinished != this[number])
        {
            _gl.DeleteTexture(unfinished);
        }

        uint name = _gl.GenTexture();
        _names[number] = name;
        _gl.BindTexture(TextureTarget.Texture2D, name);

        // The driver is told first how many levels come, or it keeps memory for more.
        Set(TextureParameterName.TextureMaxLevel, levels - 1);
        Set(TextureParameterName.TextureMinFilter, (int)(levels > 1 ? GLEnum.LinearMipmapNearest : GLEnum.Linear));
        Set(TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        Set(TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        if (levels > 1)
        {
            // Pictures at half their baked size stay on the sharp first level.
            _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureLodBias, -.5f);
        }

        for (int level = 0; level < levels; level++)
        {
            _gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)Math.Max(1, width >> level), (uint)Math.Max(1, height >> level), 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        }
    }

    /// <summary>Replaces a part of one level with premultiplied pixels.</summary>
    internal void Put(int number, int level, int x, int y, int width, int height, nint pixels)
    {
        _gl.BindTexture(TextureTarget.Texture2D, _names[number]);
        _gl.TexSubImage2D(TextureTarget.Texture2D, level, x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)pixels);
    }

    /// <summary>A shown page without a single pixel set.</summary>
    internal void CreateBlank(int number, int side)
    {
        Create(number, side, side, 1);
        uint frame = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, _names[number], 0);
        _gl.ColorMask(true, true, true, true);
        _gl.ClearColor(0, 0, 0, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        _gl.DeleteFramebuffer(frame);
        Show(number);
    }

    /// <summary>From now on the texture is drawn: all its pixels are there. It replaces the one that was shown under this number.</summary>
    internal void Show(int number)
    {
        if (_shown.TryGetValue(number, out uint old))
        {
            _gl.DeleteTexture(old);
        }

        _shown[number] = _names[number];
    }

    internal void Delete(int number)
    {
        if (_names.Remove(number, out uint name))
        {
            _gl.DeleteTexture(name);
        }

        if (_shown.Remove(number, out uint shown) && shown != name)
        {
            _gl.DeleteTexture(shown);
        }
    }

    private void Set(TextureParameterName parameter, int value) => _gl.TexParameter(TextureTarget.Texture2D, parameter, value);
}
