using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Headless;
using Avalonia.Threading;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Starts the game as a player does, and lets the bot play it.</summary>
public static class BotWindow
{
    private static readonly TimeSpan FirstLook = TimeSpan.FromSeconds(1);

    /// <returns>The exit code.</returns>
    public static int Run(BotPlan plan, bool isHeadless, bool hasGl)
    {
        SpareMemory.Limit();
        using var report = new BotReport(plan.Folder);
        using var lifetime = plan.Wild > TimeSpan.Zero || plan.Twice ? new StayingLifetime() : new ClassicDesktopStyleApplicationLifetime();
        using var signals = new EndSignals(lifetime);
        lifetime.ShutdownMode = ShutdownMode.OnMainWindowClose;
        Translation.DeviceLanguage = SystemLanguages.Of(CultureInfo.InstalledUICulture);
        Game.Rand.SetSeed(plan.Career.Seed);
        AppState.Clock = new BotClock();
        var application = new ZorApplication { Options = new StartOptions(NoGl: !hasGl) };
        var builder = AppBuilder.Configure(() => application).WithGameFonts();
        builder = isHeadless
            ? builder.UseSkia().UseHarfBuzz().UseHeadless(Headless.Options(fps: 60))
            : builder.UsePlatformDetect().WithGraphics(!hasGl);
        builder.SetupWithLifetime(lifetime);
        var window = (GameWindow)lifetime.MainWindow!;
        // From here on the bot controls how fast time passes in the window.
        Routines.Current = new Routines();
        bool isOver = false;
        window.Opened += (_, _) =>
            new Thread(() =>
            {
                Play(window, plan, report, isHeadless);
                isOver = true;
                Dispatcher.UIThread.Post(() => lifetime.Shutdown());
            })
            {
                IsBackground = true,
                Name = "Bot",
            }.Start();
        lifetime.Start([]);
        if (!isOver)
            report.Find("the game has ended while it was played");
        report.Tell(report.Count == 0 ? "No findings" : $"{report.Count} findings, with the steps before them in {plan.Folder}");
        return report.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static void Play(GameWindow window, BotPlan plan, BotReport report, bool isHeadless)
    {
        try
        {
            using IDisplay display = isHeadless
                ? new HeadlessDisplay(window)
                : new XDisplay { ToScreen = place => Dispatcher.UIThread.Invoke(() => window.PointToScreen(place)) };
            // Players look at the title page for a moment before they press anything, and so does the bot.
            Dispatcher.UIThread.Invoke(() => { }, DispatcherPriority.ContextIdle);
            Thread.Sleep(FirstLook);
            using var stalls = Dispatcher.UIThread.Invoke(() => new StallWatch(report, plan.MostStall));
            using var profiler = new ZorProfiler(report, stalls, Path.Combine(plan.Folder, "Profiling"));
            var twice = plan.Twice ? Dispatcher.UIThread.Invoke(() => new DoubleClicks(window, display, report, stalls)) : null;
            var bot = new ZorBot(new Driver(window, display, report, stalls) { Twice = twice }, report, plan, profiler);
            bot.Play();
            if (twice != null)
                report.Tell($"{twice.Count} second presses reached something");
            report.Tell($"{bot.MatchesPlayed} matches; the longest stand-stills:");
            foreach (string stall in stalls.Longest)
                report.Tell(stall);
        }
        catch (Exception fault)
        {
            report.Find("the bot gives up: " + fault.Message, fault.ToString());
        }
    }
}
