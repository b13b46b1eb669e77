using System.Runtime.InteropServices;

namespace Zor.Desktop;

/// <summary>Tells what a Linux machine lacks for a window.</summary>
public static class LinuxNeeds
{
    private static readonly (string Library, string Package)[] Libraries =
    [
        ("libX11.so.6", "libx11-6"),
        ("libICE.so.6", "libice6"),
        ("libSM.so.6", "libsm6"),
        ("libfontconfig.so.1", "libfontconfig1"),
    ];

    /// <summary>One line that names what is missing and how to get it, or null when nothing known is.</summary>
    public static string? Missing()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        var missing = Libraries.Where(need => !NativeLibrary.TryLoad(need.Library, out _)).ToList();
        if (missing.Count > 0)
        {
            return Translation.GetText(
                "start-missing-packages",
                ("Libraries", string.Join(", ", missing.Select(need => need.Library))),
                ("Packages", string.Join(' ', missing.Select(need => need.Package)))
            );
        }
        string? display = Environment.GetEnvironmentVariable("DISPLAY");
        if (string.IsNullOrEmpty(display))
            return Translation.GetText("start-no-display");
        nint connection = XOpenDisplay(null);
        if (connection == 0)
            return Translation.GetText("start-dead-display", ("Display", display));
        XCloseDisplay(connection);
        return null;
    }

    [DllImport("libX11.so.6", CharSet = CharSet.Ansi)]
    private static extern nint XOpenDisplay(string? name);

    [DllImport("libX11.so.6")]
    private static extern int XCloseDisplay(nint display);
}
