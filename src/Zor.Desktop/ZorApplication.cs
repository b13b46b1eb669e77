using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Styling;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>The toolkit's application object; the game's own state lives elsewhere.</summary>
public sealed class ZorApplication : Application
{
    /// <summary>Why no file can be written; the window then shows this and nothing else.</summary>
    public DataFolderException? Refusal { get; init; }

    /// <summary>Another window works in the data folder; this one only says so.</summary>
    public bool IsOpenAlready { get; init; }

    public StartOptions Options { get; init; } = new();

    public bool IsShown { get; private set; }

    public override void Initialize()
    {
        RequestedThemeVariant = ThemeVariant.Dark;
        Styles.Add(new ZorTheme());
        DataTemplates.Add(Snug.Words);
    }

    public override void OnFrameworkInitializationCompleted()
    {
        if (IsOpenAlready && ApplicationLifetime is IClassicDesktopStyleApplicationLifetime second)
            second.MainWindow = new OpenAlreadyWindow();
        else if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
        {
            // Clicks, posted actions, frames and async void all end here when they fail; none may end the game.
            Dispatcher.UIThread.UnhandledException += (_, failure) =>
            {
                Debug.LogException(failure.Exception);
                failure.Handled = true;
                if (IsShown)
                    (desktop.MainWindow as GameWindow)?.Rescue.After(failure.Exception);
            };
            Shell.Current = new WindowShell();
            if (RuntimeErrorHandler.GetInstance() is { } errors)
                (errors.Panel, errors.Facts) = (new WindowErrorPanel(), BugReport.Career);
            if (Refusal == null)
            {
                PracticeMode.Start();
                // Without locks another game may be saving here at the moment.
                if (DataFolder.KnowsLocks)
                    Save.DeleteLeftovers();
            }
            SettingsToggles.Start();
            SlotLooks.Start();
            KeyboardTips.Listen();
            var sound = new GameSound();
            desktop.Exit += (_, _) =>
            {
                sound.Dispose();
                if (Refusal != null)
                    return;
                CustomerDataController.PayBackUnsaved(Save.saveUID);
                UserManagerProfileData.SaveOwed();
            };
            var window = new GameWindow(
                Refusal is { } refusal ? new RefusedPage(refusal) : (Options.Dev ? DevTools.Start(Options) : null) ?? new LandingPage(),
                DriverTrial.AnyHasFailed ? Translation.GetText("no-3d-card")
                    : Options.NoGl ? Translation.GetText("no-3d-wanted")
                    : null
            );
            if (Options.Dev)
                DevTools.Attach(window);
            window.Opened += (_, _) =>
            {
                IsShown = true;
                DriverTrial.Window?.Watch(window);
                // Behind the first frame, which needs the cores itself.
                window.RequestAnimationFrame(_ => Dispatcher.UIThread.Post(WarmUp.Start, DispatcherPriority.Background));
                // Only now can a message about a damaged profile be seen.
                if (Refusal == null)
                {
                    UserManagerProfileData.LoadUserManagerProfile();
                    (Stage.Current?.Page.Shown as LandingPage)?.DrawShowcase();
                }
                if (DriverTrial.AnyHasJustFailed)
                    Helpers.ShowToast(
                        Translation.GetText("matches-from-above", ("Reason", Translation.GetText("no-3d-card"))),
                        ToastKind.Bad
                    );
                if (window.Screens.ScreenFromWindow(window) is { Bounds: var screen })
                    AnalyticsController.LogEvent(
                        "aspectRatio",
                        ("aspectRatio", AspectRatioCalculator.GetAspectRatio(screen.Width, screen.Height))
                    );
            };
            desktop.MainWindow = window;
            if (Refusal == null)
                WindowCall.Answer(window);
        }
        base.OnFrameworkInitializationCompleted();
    }
}
