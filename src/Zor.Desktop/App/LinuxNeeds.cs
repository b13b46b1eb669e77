using System.Runtime.InteropServices;

namespace Zor.Desktop;

/// <summary>Tells what a Linux machine lacks for a window and for 3D.</summary>
public static class LinuxNeeds
{
    private const string PackageList = "linux-packages.txt";

    /// <summary>
    /// One line that names the missing libraries or display and how to get them, or null when nothing is known to be missing.
    /// </summary>
    public static string? Missing()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        if (Lacking("window", "start-missing-packages") is { } lacking)
            return lacking;
        string? display = Environment.GetEnvironmentVariable("DISPLAY");
        if (string.IsNullOrEmpty(display))
            return Translation.GetText("start-no-display");
        return LinuxDisplay.Exists ? null : Translation.GetText("start-dead-display", ("Display", display));
    }

    /// <summary>One line that names what is missing for matches in 3D, or null.</summary>
    public static string? MissingFor3D() => OperatingSystem.IsLinux() ? Lacking("3D", "no-3d-packages") : null;

    /// <summary>
    /// Whether a library is installed. Looks for its file as well, since an installed library can't be loaded while memory is short.
    /// </summary>
    private static bool IsThere(string library) =>
        NativeLibrary.TryLoad(library, out _)
        || new[] { "/usr/lib64", "/usr/lib" }
            .Where(Directory.Exists)
            .SelectMany(folder => Directory.GetDirectories(folder, "*-linux-gnu*").Prepend(folder))
            .Any(folder => File.Exists(Path.Combine(folder, library)));

    private static string? Lacking(string purpose, TextKey text)
    {
        var missing = ArtFile.Lines(PackageList).Where(need => need[^1] == purpose && !IsThere(need[0])).ToList();
        return missing.Count == 0
            ? null
            : Translation.GetText(
                text,
                ("Libraries", Written.List(missing.Select(need => need[0]))),
                ("Packages", string.Join(' ', missing.Select(need => need[1])))
            );
    }
}
