using System.Numerics;
using Silk.NET.OpenGL;

namespace Zor.Desktop;

/// <summary>
/// The picture on which a scene is drawn before it goes to the window. It has depth and a stencil, and smooth edges where the card can
/// afford them.
/// </summary>
sealed class Film
{
    private readonly GL gl;
    private readonly uint width,
        height,
        samples;
    private readonly uint frame,
        plain,
        picture,
        corners;
    private readonly List<uint> stores = [];

    /// <param name="samples">How many samples each pixel gets; with 1, edges show steps.</param>
    public Film(GL gl, uint width, uint height, uint samples)
    {
        (this.gl, this.width, this.height, this.samples) = (gl, width, height, samples);
        frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        Attach(FramebufferAttachment.DepthStencilAttachment, InternalFormat.Depth24Stencil8, samples);
        if (samples == 1)
        {
            picture = MakePicture();
            corners = gl.GenVertexArray();
            return;
        }
        Attach(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, samples);
        // Samples can only be merged into a picture of the same format, and the window's format is not known. So they are merged here
        // first.
        plain = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, plain);
        Attach(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, 1);
    }

    /// <summary>Whether each pixel has only one sample, so that edges show steps.</summary>
    public bool IsPlain => samples == 1;

    public bool Fits(uint width, uint height, uint samples) => this.width == width && this.height == height && this.samples == samples;

    public void Begin()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.Viewport(0, 0, width, height);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
    }

    public void CopyTo(uint target)
    {
        if (plain != 0)
            Copy(frame, plain);
        Copy(plain != 0 ? plain : frame, target);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
    }

    /// <summary>
    /// Copies the picture and smooths its edges, which takes a processor a fraction of the time that several samples would take.
    /// </summary>
    public void SmoothTo(uint target, ShaderProgram smooth)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
        smooth.Use();
        smooth.Set("picture", 0);
        smooth.Set("size", new Vector2(width, height));
        gl.BindTexture(TextureTarget.Texture2D, picture);
        gl.BindVertexArray(corners);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        gl.BindVertexArray(0);
    }

    public void Delete()
    {
        gl.DeleteFramebuffer(frame);
        gl.DeleteTexture(picture);
        gl.DeleteVertexArray(corners);
        if (plain != 0)
            gl.DeleteFramebuffer(plain);
        foreach (uint store in stores)
            gl.DeleteRenderbuffer(store);
    }

    private unsafe uint MakePicture()
    {
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, width, height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);
        return texture;
    }

    private void Copy(uint from, uint to)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        gl.BlitFramebuffer(
            0,
            0,
            (int)width,
            (int)height,
            0,
            0,
            (int)width,
            (int)height,
            ClearBufferMask.ColorBufferBit,
            BlitFramebufferFilter.Nearest
        );
    }

    private void Attach(FramebufferAttachment place, InternalFormat format, uint samples)
    {
        uint store = gl.GenRenderbuffer();
        stores.Add(store);
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, store);
        if (samples > 1)
            gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, samples, format, width, height);
        else
            gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, format, width, height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, store);
    }
}
