using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// Looks into the open career and changes it at a press, so that a developer need not play for weeks to see what he has made.
/// </summary>
[Screen(Constants.DEBUG_TOOLS_PANEL)]
public sealed class DebugTools : GamePage
{
    private static readonly Func<DeveloperTab>[] Tabs =
    [
        () => new CareerTab(),
        () => new ClubTab(),
        () => new FinalTab(),
        () => new PeopleTab(),
        () => new LooksTab(),
        () => new MoodTab(),
        () => new EventsTab(),
        () => new MessagesTab(),
        () => new NationsTab(),
        () => new LeaguesTab(),
        () => new ChecksTab(),
        () => new TuningTab(),
        () => new ProgramTab(),
        () => new ConsoleTab(),
    ];

    /// <summary>
    /// The open tab. It is static, so that the developer finds it again after a look at other pages or a trial on a copy.
    /// </summary>
    private static int chosen;

    public static IEnumerable<string> TabNames => Tabs.Select(make => make().Name);

    protected override Control Draw(bool compact)
    {
        var tabs = Tabs.Select(make => make()).ToList();
        var strip = new Tabs().Id("Tabs");
        foreach (var tab in tabs)
            strip.Items.Add(new Tab { Content = tab.Name });
        var content = new Panel { Margin = new Thickness(0, 16, 0, 0) };
        strip.SelectedIndex = chosen;
        strip.SelectionChanged += (_, _) => Hub.Look(Fill);
        Fill();
        DockPanel.SetDock(strip, Dock.Top);
        return new DockPanel { Margin = new Thickness(32, 20), Children = { strip, content } };

        void Fill()
        {
            chosen = Math.Max(0, strip.SelectedIndex);
            content.Children.Clear();
            content.Children.Add(
                tabs[chosen].NeedsClub && Game.CurrentUserClub == null
                    ? Pose.Box("No club", Pose.Text("This comes back with the next job.", "t2", "wrap"))
                    : tabs[chosen].Draw()
            );
        }
    }
}
