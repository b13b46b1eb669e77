using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The button that moves time. It never moves itself.</summary>
public sealed class ContinueButton : Button
{
    private readonly TextBlock word = new TextBlock { FontWeight = FontWeight.ExtraBold, LetterSpacing = -.4 }.Id("Continue");
    private readonly TextBlock next = new TextBlock
    {
        Classes = { "name" },
        FontSize = 12,
        LineHeight = 16,
        FontWeight = FontWeight.SemiBold,
        Opacity = .78,
    }.Id("Next");
    private readonly GameIcon arrow = new()
    {
        Icon = "ChevronRight",
        Size = 24,
        VerticalAlignment = VerticalAlignment.Center,
    };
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
        Classes.Add("primary");
        CornerRadius = default;
        BorderThickness = default;
        HorizontalAlignment = HorizontalAlignment.Right;
        VerticalAlignment = VerticalAlignment.Top;
        HorizontalContentAlignment = HorizontalAlignment.Stretch;
        var end = new Panel { Width = 24, Children = { arrow, spinner } };
        DockPanel.SetDock(end, Dock.Right);
        Content = new DockPanel
        {
            Children =
            {
                end,
                new StackPanel { VerticalAlignment = VerticalAlignment.Center, Children = { word, next } },
            },
        };
        this.OnPress(() => _ = Core.Background.Watch(hub.ContinueButtonClick()));
    }

    public bool IsBusy
    {
        get => spinner.IsVisible;
        set
        {
            (spinner.IsVisible, arrow.IsVisible) = (value, !value);
            Classes.Set("primary", !value);
        }
    }

    public bool IsCompact
    {
        set
        {
            word.FontSize = value ? 18 : 20;
            Padding = value ? new Thickness(18, 0, 14, 0) : new Thickness(24, 0, 20, 0);
        }
    }

    protected override Type StyleKeyOverride => typeof(Button);

    public void Refresh() => (word.Text, next.Text) = hub.ContinueState;
}
