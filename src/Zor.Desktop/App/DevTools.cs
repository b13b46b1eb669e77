using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media.Imaging;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// What a developer gets with --dev: F12 for a picture of the window, F11 for a page that changes the open career and from the title page
/// for the gallery, a chosen culture, diagnostic lines over the game, G held with 1, 2 or 3 to try the levels of the graphics, and a
/// question about every error.
/// </summary>
public static class DevTools
{
    public static bool AreOn { get; private set; }

    /// <summary>Switches the tools on and makes the first page of the window; null for the usual one.</summary>
    public static Control? Start(StartOptions options)
    {
        AreOn = DebugLines.AreSeen = true;
        ApplyCulture();
        ErrorOverlay.Start();
        if (RuntimeErrorHandler.GetInstance() is { } errors)
            errors.ShoutAboutAllErrors = true;
        return options.Career is { } plan ? new CareerStart(plan, options.Club)
            : options.Page is { } page ? new LiveGallery(page)
            : null;
    }

    public static void Attach(Window window)
    {
        bool isGHeld = false;
        window.AddHandler(InputElement.KeyUpEvent, (_, e) => isGHeld &= e.Key != Key.G, handledEventsToo: true);
        window.AddHandler(
            InputElement.KeyDownEvent,
            (_, e) =>
            {
                if (e.Key == Key.F12)
                    TakePicture(window);
                else if (e.Key == Key.F11)
                    Turn(Stage.Current?.Page);
                else if (isGHeld && e.Key is >= Key.D1 and <= Key.D3)
                    SceneController.TryQualityLevel((QualityLevel)(e.Key - Key.D1));
                else if (e.Key == Key.Escape && App.DEBUG_TOOLS_PROCESSING)
                    ContinueRun.HaltAutoSimContinue();
                else
                {
                    isGHeld |= e.Key == Key.G && !e.IsTyping();
                    return;
                }
                e.Handled = true;
            },
            handledEventsToo: true
        );
    }

    private static void Turn(PageHost? page)
    {
        if (page?.Shown is LandingPage)
        {
            ModalController.Instance.CloseAllModals();
            page.Show(new LiveGallery(), from: 1);
        }
        else if (page?.Shown is LiveGallery { IsPlaying: false })
            LeaveCareer.ExitGame();
        // In a match, F11 opens a panel over the match: a developer who left the page could neither come back to the match nor go on
        // without it.
        else if (page?.FindDescendantOfType<MatchPage>() is { } match)
            match.TurnDeveloperPanel();
        else if (page?.Shown is GameFrame && UI.Current is { } hub)
            hub.ChangeScreen(Constants.DEBUG_TOOLS_PANEL, forceRedraw: true);
    }

    private static void TakePicture(Window window)
    {
        string file = DataFolder.PathOf(
            $"screenshot_time_{AppState.Clock.GetLocalNow().ToString("HH_mm_ss", CultureInfo.InvariantCulture)}.png"
        );
        using var picture = new RenderTargetBitmap(
            PixelSize.FromSize(window.ClientSize, window.RenderScaling),
            new Vector(96, 96) * window.RenderScaling
        );
        picture.Render(window);
        picture.Save(file, PngBitmapEncoderOptions.Default);
        ToastController.Instance.ShowToast(file, ToastKind.Good);
    }

    private static void ApplyCulture()
    {
        if (Settings.GetString(Constants.PREF_CULTUREINFO_DEBUG) is not { Length: > 0 } name)
            return;
        try
        {
            AppState.UseCulture(CultureInfo.GetCultureInfo(name));
        }
        catch (CultureNotFoundException)
        {
            Debug.LogWarning($"The stored culture {name} is not known here");
        }
    }
}
