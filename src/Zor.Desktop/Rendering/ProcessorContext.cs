using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Zor.Desktop;

/// <summary>
/// The context in which the 3D driver of a Linux machine without a graphics card draws. It belongs to no window. Only one thread can use it
/// at a time, at first the one that made it.
/// </summary>
sealed class ProcessorContext : IDisposable
{
    private const int Surfaceless = 0x31DD,
        DesktopApi = 0x30A2;

    /// <summary>Settings as pairs of a name and a value. The last number marks the end.</summary>
    private static readonly int[] anyConfig = [0x3033, 0x0001, 0x3040, 0x0008, 0x3038],
        version = [0x3098, 3, 0x30FB, 3, 0x30FD, 0x0001, 0x3038];

    private readonly nint display,
        context;

    public ProcessorContext()
    {
        display = eglGetPlatformDisplay(Surfaceless, 0, 0);
        Check(display != 0 && eglInitialize(display, out _, out _) != 0);
        Check(eglBindAPI(DesktopApi) != 0);
        Check(eglChooseConfig(display, anyConfig, out nint config, 1, out int found) != 0 && found > 0);
        context = eglCreateContext(display, config, 0, version);
        Check(context != 0);
        Enter();
        Gl = GL.GetApi(eglGetProcAddress);
    }

    public GL Gl { get; }

    /// <summary>Hands the context to the calling thread.</summary>
    public void Enter() => Check(eglBindAPI(DesktopApi) != 0 && eglMakeCurrent(display, 0, 0, context) != 0);

    public void Leave() => Check(eglMakeCurrent(display, 0, 0, 0) != 0);

    public void Dispose()
    {
        Leave();
        eglDestroyContext(display, context);
        eglTerminate(display);
    }

    private static void Check(bool works)
    {
        if (!works)
            throw new InvalidOperationException($"The 3D driver gives no context: error 0x{eglGetError():X}");
    }

    [DllImport("libEGL.so.1")]
    private static extern nint eglGetPlatformDisplay(int platform, nint native, nint attributes);

    [DllImport("libEGL.so.1")]
    private static extern int eglInitialize(nint display, out int major, out int minor);

    [DllImport("libEGL.so.1")]
    private static extern int eglBindAPI(int api);

    [DllImport("libEGL.so.1")]
    private static extern int eglChooseConfig(nint display, int[] attributes, out nint config, int size, out int found);

    [DllImport("libEGL.so.1")]
    private static extern nint eglCreateContext(nint display, nint config, nint shared, int[] attributes);

    [DllImport("libEGL.so.1")]
    private static extern int eglMakeCurrent(nint display, nint draw, nint read, nint context);

    [DllImport("libEGL.so.1")]
    private static extern int eglDestroyContext(nint display, nint context);

    [DllImport("libEGL.so.1")]
    private static extern int eglTerminate(nint display);

    [DllImport("libEGL.so.1", CharSet = CharSet.Ansi)]
    private static extern nint eglGetProcAddress(string name);

    [DllImport("libEGL.so.1")]
    private static extern int eglGetError();
}
