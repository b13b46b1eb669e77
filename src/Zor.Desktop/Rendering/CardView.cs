using Avalonia.Controls;
using Avalonia.OpenGL;
using Avalonia.OpenGL.Controls;
using Silk.NET.OpenGL;

namespace Zor.Desktop;

/// <summary>
/// The one place of the window that the graphics card paints. It must stay attached: leaving the window would destroy its context.
/// </summary>
sealed class CardView : OpenGlControlBase
{
    private readonly ScenePainter painter;

    public CardView(ScenePainter painter)
    {
        this.painter = painter;
        painter.FrameWanted += RequestNextFrameRendering;
    }

    // The toolkit swallows errors that are thrown here, so they are reported on the spot.
    protected override void OnOpenGlInit(GlInterface gl)
    {
        try
        {
            painter.Begin(new Renderer(GL.GetApi(gl.GetProcAddress), GlVersion.Type == GlProfileType.OpenGLES));
        }
        catch (Exception fault)
        {
            painter.GiveUp(fault);
        }
    }

    protected override void OnOpenGlRender(GlInterface gl, int fb)
    {
        if (!IsVisible)
            return;
        double scaling = TopLevel.GetTopLevel(this)?.RenderScaling ?? 1;
        painter.Paint((uint)fb, new(Math.Max(1, (int)(Bounds.Width * scaling)), Math.Max(1, (int)(Bounds.Height * scaling))));
    }

    protected override void OnOpenGlDeinit(GlInterface gl) => painter.End();

    protected override void OnOpenGlLost() => painter.Lose();
}
