using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The match engine at work: a ball to kick and a man to send about.</summary>
public sealed class EnginePage : IGalleryPage
{
    private static readonly (string Name, Func<Control> Create)[] Contents =
    [
        ("Ball", () => new EngineBallTab()),
        ("Runs", () => new EngineRunsTab()),
    ];

    private Tabs? tabs;

    public string Name => "Match engine";

    public IReadOnlyList<GalleryScene> Scenes => [new("runs", () => tabs!.SelectedIndex = 1, .2)];

    public Control Wide()
    {
        var content = new Panel { Margin = new Thickness(0, 16, 0, 0) };
        tabs = new Tabs();
        foreach (var (name, _) in Contents)
            tabs.Items.Add(new Tab { Content = name });
        tabs.SelectionChanged += (_, _) => Fill();
        Fill();
        var head = Pose.Row(24, Pose.Text(Name, "title"), tabs);
        DockPanel.SetDock(head, Dock.Top);
        return new DockPanel { Margin = new Thickness(40, 24, 24, 24), Children = { head, content } };

        void Fill()
        {
            content.Children.Clear();
            content.Children.Add(Contents[Math.Max(0, tabs.SelectedIndex)].Create());
        }
    }
}
