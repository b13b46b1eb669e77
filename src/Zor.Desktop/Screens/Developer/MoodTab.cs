using System.Globalization;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Explains the players' mood: the figures behind each concern, and a log of every change while it is switched on.</summary>
public sealed class MoodTab : DeveloperTab
{
    public override string Name => "Moods";

    public override bool NeedsClub => true;

    public override Control Draw()
    {
        var shown = new Panel();
        var squad = UserSquad;
        var player = new ChoiceBox("Player", squad.Select(one => (ChoiceView)one.ShortName), 0, at => LookAt(squad[at])) { Width = 260 };
        var bar = new WrapPanel
        {
            ItemSpacing = 12,
            LineSpacing = 8,
            Margin = new Avalonia.Thickness(0, 0, 0, 12),
            Children =
            {
                player,
                new StepBar(
                    "Every change is",
                    ["forgotten", "noted"],
                    PlayerConcernsDebugger.IsOn ? 1 : 0,
                    on => PlayerConcernsDebugger.IsOn = on == 1
                )
                {
                    Width = 240,
                },
                Do("Show changes", () => Show("Changes, the latest first", PlayerConcernsDebugger.Changes, withDate: true)),
                Do("Tables of all clubs", WriteTables),
            },
        };
        DockPanel.SetDock(bar, Dock.Top);
        if (squad.Count > 0)
            LookAt(squad[0]);
        return new DockPanel { Children = { bar, shown } };

        void LookAt(PlayerData one) =>
            Show($"What moves {one.FullName}", PlayerConcernsDebugger.LookAt(one), withDate: false, [.. Memories(one)]);

        void Show(string heading, IEnumerable<PlayerConcernChangeDebug> lines, bool withDate, params Control[] more)
        {
            shown.Children.Clear();
            shown.Children.Add(
                new ScrollViewer
                {
                    Content = Pose.Column(
                        8,
                        [
                            Pose.Text(heading, "panelTitle"),
                            .. lines.Select(line => new RichText
                            {
                                Text =
                                    $"{(withDate ? line.Date.ToString("yyyy-MM-dd HH:mm ", CultureInfo.InvariantCulture) : "")}<b>{line.Type}</b> {line}",
                            }),
                            .. more,
                        ]
                    ),
                }
            );
        }
    }

    /// <summary>What earlier events have done to the player's morale, including broken promises.</summary>
    private static IEnumerable<Control> Memories(PlayerData player) =>
        (player.FindStatusInfo()?.Concerns.MoraleModifiers ?? []).Select(memory => new RichText
        {
            Text = string.Create(
                CultureInfo.InvariantCulture,
                $"<b>{memory.EventID}</b> <color={(memory.MoraleModifier < 0 ? "red" : "green")}>{memory.MoraleModifier}</color> until {memory.ExpiryDate:yyyy-MM-dd}: {memory.MoraleText}"
            ),
        });

    private static void WriteTables()
    {
        try
        {
            string folder = "";
            Hub.Look(() => folder = ConcernsSnapshot.Write());
            Say($"Written to {folder}", ToastKind.Good);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Say(fault.Message, ToastKind.Bad);
        }
    }
}
