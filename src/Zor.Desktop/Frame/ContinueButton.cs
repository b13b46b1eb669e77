using System.Diagnostics;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The button that lets time pass. It is always in the same place.</summary>
public sealed class ContinueButton : CornerButton
{
    private readonly LoadSpinner spinner = new()
    {
        Width = 24,
        Height = 24,
        IsVisible = false,
        VerticalAlignment = VerticalAlignment.Center,
    };

    private readonly UI hub;
    private int shown;

    /// <summary>When the button was pressed last, or when the page has come, if that was later.</summary>
    private long last;

    public ContinueButton(UI hub)
    {
        this.hub = hub;
        Node.SetId(this, "ContinueBtn");
        End.Children.Add(spinner);
        // A tutorial would cover what comes next, so it closes.
        AddHandler(PointerPressedEvent, (_, _) => TutorialHolderPanel.Leave(), Avalonia.Interactivity.RoutingStrategies.Tunnel);
        this.OnPress(() =>
        {
            bool isInOneGo = Stopwatch.GetElapsedTime(last) < Stage.Current!.SecondPress.DoubleClickOf(PointerType.Mouse);
            last = Stopwatch.GetTimestamp();
            // Whoever presses on and on to let time pass, by mouse or by key, stops at the preview, from which the match begins.
            if (!isInOneGo || hub.g_currentscreen != Constants.MATCH_PREVIEW_SCREEEN)
                _ = Core.Background.Watch(hub.ContinueButtonClick());
        });
    }

    public bool IsBusy
    {
        get => spinner.IsVisible;
        set
        {
            spinner.IsVisible = value;
            End.Children[0].IsVisible = !value;
            Classes.Set("primary", !value);
        }
    }

    public void Refresh()
    {
        (Word, Next) = hub.ContinueState;
        if (shown == hub.g_currentscreen)
            return;
        shown = hub.g_currentscreen;
        last = Stopwatch.GetTimestamp();
    }
}
