using Avalonia;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Themes.Fluent;

namespace Zor.Desktop;

/// <summary>Starts the window.</summary>
public static class Program
{
    [STAThread]
    public static int Main(string[] args) =>
        AppBuilder.Configure<ZorApplication>().UsePlatformDetect().StartWithClassicDesktopLifetime(args);
}
