/*
 * Compiles and links one vertex and one fragment shader, and sets their uniforms for the renderer.
 * The constructor runs both stages through Attach before it links, and a failure at either point
 * throws a DesktopException with the driver's log. Use has to come before SetLeastAlpha, because
 * GL writes a uniform to the program that is current.
 */
using Silk.NET.OpenGL;

namespace Kavora.Desktop;

/// <summary>The one program that draws everything: a texture times a colour. While a mask's shape is written, thin pixels are left out.</summary>
internal sealed class GlProgram
{
    /// <summary>
    /// Maps the rectangle of the given size that starts at corner to clip space, and turns y over
    /// because GL counts upwards. With corner 0 and size 100 by 50, the point (0, 0) becomes (-1,
    /// 1) and (100, 50) becomes (1, -1).
    /// </summary>
    private const string VertexSource = """
        #version 330 core
        in vec2 position;
        in vec2 place;
        in vec4 colour;
        uniform vec2 size;
        uniform vec2 corner;
        out vec2 texel;
        out vec4 tint;
        void main()
        {
            texel = place;
            tint = colour;
            gl_Position = vec4((position.x - corner.x) * 2 / size.x - 1, 1 - (position.y - corner.y) * 2 / size.y, 0, 1);
        }
        """;

    /// <summary>
    /// A discarded pixel changes neither colour nor stencil, so a texture's alpha can cut the
    /// outline of a mask. Alpha does not fall below 0, so a least of -1 keeps the pixel in any
    /// case.
    /// </summary>
    private const string FragmentSource = """
        #version 330 core
        in vec2 texel;
        in vec4 tint;
        uniform sampler2D image;
        uniform float least;
        out vec4 result;
        void main()
        {
            result = texture(image, texel) * tint;
            if (result.a < least) discard;
        }
        """;

    private readonly GL _gl;
    private readonly uint _program;
    private readonly int _size;
    private readonly int _corner;
    private readonly int _least;

    public GlProgram(GL gl)
    {
        _gl = gl;
        _program = gl.CreateProgram();
        Attach(ShaderType.VertexShader, VertexSource);
        Attach(ShaderType.FragmentShader, FragmentSource);
        gl.LinkProgram(_program);
        if (gl.GetProgram(_program, ProgramPropertyARB.LinkStatus) == 0)
        {
            throw new DesktopException($"the graphics driver refuses the program: {gl.GetProgramInfoLog(_program)}");
        }

        _size = gl.GetUniformLocation(_program, "size");
        _corner = gl.GetUniformLocation(_program, "corner");
        _least = gl.GetUniformLocation(_program, "least");
    }

    /// <summary>
    /// The name must be an input that the linked vertex shader really uses; for another one GL
    /// answers -1, which is no valid index.
    /// </summary>
    public uint Attribute(string name) => (uint)_gl.GetAttribLocation(_program, name);

    /// <summary>
    /// Width and height must not be 0, since the shader divides by them.
    /// </summary>
    public void Use(float width, float height, float x = 0, float y = 0)
    {
        _gl.UseProgram(_program);
        _gl.Uniform2(_size, width, height);
        _gl.Uniform2(_corner, x, y);
    }

    /// <summary>Pixels with less alpha are left out.</summary>
    public void SetLeastAlpha(float alpha) => _gl.Uniform1(_least, alpha);

    private void Attach(ShaderType type, string source)
    {
        uint shader = _gl.CreateShader(type);
        _gl.ShaderSource(shader, source);
        _gl.CompileShader(shader);
        if (_gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
        {
            throw new DesktopException($"the graphics driver refuses a shader: {_gl.GetShaderInfoLog(shader)}");
        }

        _gl.AttachShader(_program, shader);
        _gl.DeleteShader(shader);
    }
}
