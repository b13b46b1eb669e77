using Silk.NET.OpenGL;

namespace Zor.Desktop;

/// <summary>A picture that never appears in the window. Its colours are read or copied from it.</summary>
sealed class Plate : IDisposable
{
    private readonly GL gl;
    private readonly uint store;

    public Plate(GL gl, int width, int height)
    {
        this.gl = gl;
        Frame = gl.GenFramebuffer();
        store = gl.GenRenderbuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Frame);
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, store);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Rgba8, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(
            FramebufferTarget.Framebuffer,
            FramebufferAttachment.ColorAttachment0,
            RenderbufferTarget.Renderbuffer,
            store
        );
    }

    public uint Frame { get; }

    public void Dispose()
    {
        gl.DeleteFramebuffer(Frame);
        gl.DeleteRenderbuffer(store);
    }
}
