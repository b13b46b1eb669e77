using Silk.NET.OpenGL;

namespace Zor.Desktop;

/// <summary>What a scene is exposed on before it goes to the window: with depth and a stencil, and with smooth edges where the card can afford them.</summary>
sealed class Film
{
    private readonly GL gl;
    private readonly uint width,
        height,
        samples;
    private readonly uint frame,
        plain;
    private readonly List<uint> stores = [];

    /// <param name="samples">For each pixel; 1 leaves edges as they are.</param>
    public Film(GL gl, uint width, uint height, uint samples)
    {
        (this.gl, this.width, this.height, this.samples) = (gl, width, height, samples);
        frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        Attach(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, samples);
        Attach(FramebufferAttachment.DepthStencilAttachment, InternalFormat.Depth24Stencil8, samples);
        if (samples == 1)
            return;
        // Samples can only be gathered into the same format, and the window's is not known.
        plain = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, plain);
        Attach(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, 1);
    }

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

    public void Delete()
    {
        gl.DeleteFramebuffer(frame);
        if (plain != 0)
            gl.DeleteFramebuffer(plain);
        foreach (uint store in stores)
            gl.DeleteRenderbuffer(store);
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
