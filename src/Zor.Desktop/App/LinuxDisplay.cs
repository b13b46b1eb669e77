using System.Runtime.InteropServices;

namespace Zor.Desktop;

/// <summary>The screen that a Linux machine would show a window on.</summary>
static class LinuxDisplay
{
    private const string QueryExtension = "GLX_MESA_query_renderer";

    /// <summary>The number under which the driver says whether a graphics card does the drawing.</summary>
    private const int IsAccelerated = 0x8186;

    private static readonly Lazy<bool> drawsInSoftware = new(LacksCard);

    public static bool Exists => Ask(_ => true);

    /// <summary>Whether the processor draws in 3D, for want of a graphics card. The first call loads the card's driver.</summary>
    public static bool DrawsInSoftware => OperatingSystem.IsLinux() && drawsInSoftware.Value;

    private static bool LacksCard()
    {
        try
        {
            return Ask(display =>
                Marshal.PtrToStringAnsi(glXQueryExtensionsString(display, 0))?.Contains(QueryExtension) == true
                && glXQueryRendererIntegerMESA(display, 0, 0, IsAccelerated, out uint accelerated) != 0
                && accelerated == 0
            );
        }
        catch (Exception lacking) when (lacking is DllNotFoundException or EntryPointNotFoundException)
        {
            return false;
        }
    }

    private static bool Ask(Func<nint, bool> question)
    {
        nint display = XOpenDisplay(null);
        if (display == 0)
            return false;
        try
        {
            return question(display);
        }
        finally
        {
            XCloseDisplay(display);
        }
    }

    [DllImport("libX11.so.6", CharSet = CharSet.Ansi)]
    private static extern nint XOpenDisplay(string? name);

    [DllImport("libX11.so.6")]
    private static extern int XCloseDisplay(nint display);

    [DllImport("libGL.so.1")]
    private static extern nint glXQueryExtensionsString(nint display, int screen);

    [DllImport("libGL.so.1")]
    private static extern int glXQueryRendererIntegerMESA(nint display, int screen, int renderer, int attribute, out uint value);
}
