using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What binds a player to his club, and what he thinks of a new contract or a move.</summary>
public sealed class ProfileContract : Grid
{
    private const int HalfLine = 40;

    /// <param name="changed">The user has changed something.</param>
    public ProfileContract(PlayerData player, double gap, bool compact, Action changed)
    {
        bool isOwn = player.IsAtUserClub;
        ColumnSpacing = RowSpacing = gap;
        ColumnDefinitions = new ColumnDefinitions("*,*");
        RowDefinitions = new RowDefinitions("Auto,*");

        var points = new StackPanel { Spacing = compact ? 8 : 14 };
        foreach (string line in KeyPoints.Of(player))
            points.Children.Add(
                new DockPanel
                {
                    HorizontalSpacing = 12,
                    Children =
                    {
                        new GameIcon
                        {
                            Icon = "CircleSmall",
                            Size = 22,
                            Foreground = Paint.ClubLine,
                            VerticalAlignment = VerticalAlignment.Top,
                        },
                        new TextBlock
                        {
                            Classes = { "wrap" },
                            FontSize = compact ? 14 : 16,
                            Text = line,
                        },
                    },
                }
            );
        Put(0, 0, 2, "information", new ScrollViewer { Content = points });

        Put(
            1,
            0,
            1,
            "contract",
            new StackPanel
            {
                Spacing = 4,
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "xl", "name" },
                        FontSize = compact ? 28 : 36,
                        Text = player.HasClub ? KeyPoints.TimeLeft(player) : Translation.GetText("free-agent"),
                    },
                    new TextBlock
                    {
                        Classes = { "t2" },
                        Text = player.HasClub
                            ? Translation.GetText(
                                "contract-now",
                                ("Wage", MonetaryHelpers.GetValueText(Wages.Told(player.Contract.Wage), true)),
                                ("Date", TimeDateHelpers.FullDate(player.Contract.ExpiryDate))
                            )
                            : Translation.GetText("free-agent-note"),
                    },
                },
            }
        );

        var place = new StackPanel { Spacing = compact ? 12 : 20 };
        if (player.HasClub)
        {
            place.Children.Add(new TextBlock { Classes = { "heading" }, Text = PlayerSquadStatus.GetStatusString(player.SquadStatus) });
            place.Children.Add(new TextBlock { Classes = { "t2", "wrap" }, Text = SquadWords.Of(player) });
        }
        if (isOwn)
        {
            var statuses = PlayerSquadStatus.GetAvailableSquadStatuses(player, PlayerSquadStatus.Mode.OwnPlayer);
            if (!statuses.Contains(player.SquadStatus))
                statuses.Add(player.SquadStatus);
            var choice = new SquadStatusDropdown();
            choice.Init(
                statuses,
                player.SquadStatus,
                status =>
                {
                    player.SetSquadStatus(status);
                    changed();
                }
            );
            place.Children.Add(Line("change-squad-status", choice));
        }
        if (player.HasClub)
        {
            var number = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 16,
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "heading" },
                        Text = player.SquadNo == 0 ? Columns.Missing : player.SquadNo.ToString(AppState.Culture),
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            };
            if (isOwn)
            {
                var change = new Button { Content = Translation.GetText("change") }.Id("ChangeNumber");
                change.OnPress(() => SquadNumberModal.Open(player.SquadNo == 0 ? player.Id : 0, saved: changed));
                number.Children.Add(change);
            }
            place.Children.Add(Line("squad-number", number));
        }
        Put(1, 1, 1, "squad-status", place.Children.Count > 0 ? place : new EmptyNote { Title = Translation.GetText("no-squad-status") });
    }

    private static DockPanel Line(TextKey key, Control editor)
    {
        DockPanel.SetDock(editor, Dock.Right);
        return new DockPanel
        {
            MinHeight = HalfLine,
            Children =
            {
                editor,
                new TextBlock
                {
                    Classes = { "t2" },
                    Text = Translation.GetText(key),
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
    }

    private void Put(int column, int row, int rows, TextKey title, Control content)
    {
        var heading = new TextBlock
        {
            Classes = { "panelTitle" },
            Text = Translation.GetText(title),
            Margin = new Thickness(0, 0, 0, 12),
            [DockPanel.DockProperty] = Dock.Top,
        };
        Children.Add(
            new Border
            {
                Classes = { "panel", "padded" },
                Child = new DockPanel { Children = { heading, content } },
                [ColumnProperty] = column,
                [RowProperty] = row,
                [RowSpanProperty] = rows,
            }
        );
    }
}
