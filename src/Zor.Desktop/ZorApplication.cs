using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Themes.Fluent;

namespace Zor.Desktop;

/// <summary>The toolkit's application object; the game's own state lives elsewhere.</summary>
public sealed class ZorApplication : Application
{
    public override void Initialize() => Styles.Add(new FluentTheme());

    public override void OnFrameworkInitializationCompleted()
    {
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
            desktop.MainWindow = new Window { Title = "Pitchvane" };
        base.OnFrameworkInitializationCompleted();
    }
}
