using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>The gallery as a developer uses it: a list of pages slides in from the left, Control with Page Up and Page Down turns them, and the club's colours can be tried.</summary>
public class LiveGallery : Panel
{
    private static readonly (string First, string Second)[] Colours =
    [
        ("#1D4FD8", "#F4F7F5"),
        ("#F0A01E", "#15171A"),
        ("#C8102E", "#FFFFFF"),
        ("#0A6B3B", "#FFFFFF"),
        ("#FFFFFF", "#FFFFFF"),
        ("#000000", "#FFFFFF"),
        ("#FFEE00", "#0A7A3B"),
    ];

    private readonly GalleryView view = new();
    private TopLevel? window;

    // The list waits outside the window, where a virtualizing panel would create no rows.
    private readonly ListBox pages = new()
    {
        ItemsSource = GalleryPages.All.Select(page => page.Name).ToArray(),
        ItemsPanel = new FuncTemplate<Panel?>(() => new StackPanel()),
    };

    /// <param name="first">The page to begin with.</param>
    public LiveGallery(string? first = null)
    {
        pages.SelectionChanged += (_, _) =>
        {
            if (pages.SelectedIndex >= 0)
                _ = Core.Background.Watch(Open(GalleryPages.All[pages.SelectedIndex]));
        };
        var tab = new PopoutTab
        {
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(0, 8, -32, 0),
        };
        var list = new Border
        {
            Classes = { "chrome" },
            Child = new DockPanel { Children = { Below(ClubColours()), pages } },
        };
        Children.Add(view);
        Children.Add(
            new Panel
            {
                Width = 240,
                Margin = new Thickness(-240, 0, 0, 0),
                HorizontalAlignment = HorizontalAlignment.Left,
                Children = { list, tab },
            }
        );
        pages.SelectedIndex = Math.Max(0, GalleryPages.All.Index().FirstOrDefault(page => page.Item.Name == first).Index);
    }

    /// <summary>While the sample career is being played, no page may be left or opened.</summary>
    public bool IsPlaying => !pages.IsEnabled;

    private async Task Open(IGalleryPage page)
    {
        if (page.ShowsCareer && !SampleCareer.IsOpenAt(page.Day))
        {
            // The career is played on another thread, and no page may read it meanwhile.
            pages.IsEnabled = false;
            view.Show(new LoadingCover("The sample career is being played"));
            await Core.Background.Run(() => Play(page.Day));
            // The last day played has requested a page of its own. That request runs first, so that it does not replace the page opened
            // here.
            await Dispatcher.UIThread.InvokeAsync(static () => { }, DispatcherPriority.Default);
            pages.IsEnabled = true;
        }
        view.Open(page);
    }

    private static void Play(DateTime day)
    {
        try
        {
            SampleCareer.Open(day);
        }
        catch (WorldDataException fault)
        {
            // The page runs into the same fault and shows it, so it is only logged here.
            Debug.LogWarning(fault.Message);
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        window = TopLevel.GetTopLevel(this);
        window?.AddHandler(KeyDownEvent, OnWindowKey, RoutingStrategies.Tunnel);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        window?.RemoveHandler(KeyDownEvent, OnWindowKey);
    }

    private void OnWindowKey(object? sender, KeyEventArgs e)
    {
        int step = e.Key switch
        {
            Key.PageUp => -1,
            Key.PageDown => 1,
            _ => 0,
        };
        if (step == 0 || !pages.IsEnabled || e.KeyModifiers != KeyModifiers.Control || ModalController.Instance.IsModalDisplayed)
            return;
        e.Handled = true;
        pages.SelectedIndex = Math.Clamp(pages.SelectedIndex + step, 0, GalleryPages.All.Count - 1);
    }

    private static WrapPanel ClubColours()
    {
        var row = new WrapPanel
        {
            Margin = new Thickness(12),
            ItemSpacing = 4,
            LineSpacing = 4,
        };
        foreach (var (first, second) in Colours)
        {
            var theme = ClubTheme.Of(Shade.Of(first), Shade.Of(second));
            var button = new Button { Classes = { "icon", "small" }, Background = Pose.Brush(theme.Fill) };
            button.OnPress(() => ZorTheme.Current.Club = theme);
            row.Children.Add(button);
        }
        return row;
    }

    private static Control Below(Control control)
    {
        DockPanel.SetDock(control, Dock.Bottom);
        return control;
    }
}
