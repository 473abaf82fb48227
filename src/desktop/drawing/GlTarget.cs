/*
 * Makes an off-screen framebuffer of a given size, with a stencil besides the colour because the
 * renderer's masks need one. The constructor leaves it bound, so drawing and reading go there
 * until Dispose, which binds the window's framebuffer again and then frees the frame and its
 * buffers.
 */
using Silk.NET.OpenGL;

namespace Kavora.Desktop;

/// <summary>A picture of any size to draw into, whatever of the window is in sight.</summary>
internal sealed class GlTarget : IDisposable
{
    private readonly GL _gl;
    private readonly uint _colour;
    private readonly uint _stencil;

    public GlTarget(GL gl, int width, int height)
    {
        _gl = gl;
        Frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Frame);
        _colour = Attach(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, width, height);
        _stencil = Attach(FramebufferAttachment.DepthStencilAttachment, InternalFormat.Depth24Stencil8, width, height);
    }

    public uint Frame { get; }

    public void Dispose()
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        _gl.DeleteFramebuffer(Frame);
        _gl.DeleteRenderbuffer(_colour);
        _gl.DeleteRenderbuffer(_stencil);
    }

    /// <summary>
    /// Frame must be bound, since the new buffer is hooked to whichever framebuffer is bound at
    /// that moment.
    /// </summary>
    private uint Attach(FramebufferAttachment place, InternalFormat format, int width, int height)
    {
        uint buffer = _gl.GenRenderbuffer();
        _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        _gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, format, (uint)width, (uint)height);
        _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }
}
