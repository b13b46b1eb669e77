using Avalonia;
using Avalonia.Controls;
using Avalonia.OpenGL;
using Avalonia.OpenGL.Controls;
using Silk.NET.OpenGL;

namespace Zor.Desktop;

/// <summary>The one place of the window that the graphics card paints. It must stay attached: leaving the window would destroy its context.</summary>
sealed class CardView : OpenGlControlBase
{
    private readonly ScenePainter painter;

    public CardView(ScenePainter painter)
    {
        this.painter = painter;
        painter.FrameWanted += RequestNextFrameRendering;
    }

    protected override void OnOpenGlInit(GlInterface gl) =>
        painter.Begin(() => (GL.GetApi(gl.GetProcAddress), GlVersion.Type == GlProfileType.OpenGLES));

    protected override void OnOpenGlRender(GlInterface gl, int fb)
    {
        if (IsVisible)
            painter.Paint((uint)fb, PixelSize.FromSize(Bounds.Size, TopLevel.GetTopLevel(this)?.RenderScaling ?? 1));
    }

    protected override void OnOpenGlDeinit(GlInterface gl) => painter.End();

    protected override void OnOpenGlLost() => painter.Lose();
}
