using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The match engine at work: a ball to kick, a man to send about, and a whole match.</summary>
public sealed class EnginePage : IGalleryPage
{
    private static readonly (string Name, Func<Control> Create)[] Contents =
    [
        ("Ball", () => new EngineBallTab()),
        ("Runs", () => new EngineRunsTab()),
        ("Match", () => new EngineMatchTab()),
    ];

    private Tabs? tabs;
    private Control? open;

    public string Name => "Match engine";

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new("runs", () => tabs!.SelectedIndex = 1, .2),
            new("kick-off", () => OpenMatch().ShowKickOff(), .2),
            new("attack", () => OpenMatch().ShowAttack(), .2),
            new("refused", () => OpenMatch().ShowRefusal(), .2),
        ];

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
            open = Contents[Math.Max(0, tabs.SelectedIndex)].Create();
            content.Children.Add(open);
        }
    }

    private EngineMatchTab OpenMatch()
    {
        tabs!.SelectedIndex = Contents.Length - 1;
        return (EngineMatchTab)open!;
    }
}
