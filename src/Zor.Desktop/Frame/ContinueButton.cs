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

    public ContinueButton(UI hub)
    {
        this.hub = hub;
        Node.SetId(this, "ContinueBtn");
        End.Children.Add(spinner);
        // A tutorial would cover what comes next, so it closes.
        AddHandler(PointerPressedEvent, (_, _) => TutorialHolderPanel.Leave(), Avalonia.Interactivity.RoutingStrategies.Tunnel);
        this.OnPress(() => _ = Core.Background.Watch(hub.ContinueButtonClick()));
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
        // Who pressed twice to let time pass has not seen the preview yet, from which the match begins.
        Tag = hub.g_currentscreen == Constants.MATCH_PREVIEW_SCREEEN;
    }
}
