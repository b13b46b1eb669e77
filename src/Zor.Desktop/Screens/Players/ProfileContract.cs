using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player's contract, and what he thinks of a new one or of a transfer.</summary>
public sealed class ProfileContract : Grid
{
    private readonly PlayerData player;
    private readonly bool compact;

    /// <param name="changed">Called when the user has changed something.</param>
    public ProfileContract(PlayerData player, double gap, bool compact, Action changed)
    {
        (this.player, this.compact) = (player, compact);
        ColumnSpacing = gap;
        ColumnDefinitions = new ColumnDefinitions("*,*");
        var terms = new Grid();
        if (player.HasClub)
        {
            Add(
                "contract",
                KeyPoints.TimeLeft(player),
                Translation.GetText(
                    "contract-now",
                    ("Wage", Wages.Short(player.Contract.Wage)),
                    ("Date", TimeDateHelpers.FullDate(player.Contract.ExpiryDate))
                )
            );
            Add(
                "squad-status",
                PlayerSquadStatus.GetStatusString(player.SquadStatus),
                SquadWords.Of(player),
                player.IsAtUserClub ? StatusChoice(changed) : null
            );
            Add(
                "squad-number",
                player.SquadNo == 0 ? Columns.Missing : player.SquadNo.ToString(AppState.Culture),
                "",
                player.IsAtUserClub ? NumberChange(changed) : null
            );
        }
        else
            Add("contract", Translation.GetText("free-agent"), Translation.GetText("free-agent-note"));
        Children.Add(new Border { Classes = { "panel" }, Child = terms });
        Children.Add(
            new Border
            {
                Classes = { "panel" },
                Child = Pose.Headed("information", Points(), compact),
                [ColumnProperty] = 1,
            }
        );

        void Add(TextKey title, string fact, string note, Control? editor = null)
        {
            var row = Term(title, fact, note, editor);
            row.Background = terms.Children.Count % 2 == 1 ? Paint.Stripe : null;
            SetRow(row, terms.Children.Count);
            terms.RowDefinitions.Add(new RowDefinition(1, GridUnitType.Star));
            terms.Children.Add(row);
        }
    }

    /// <summary>The sentences about the player, which share the height equally.</summary>
    private UniformGrid Points()
    {
        var points = new UniformGrid { Columns = 1 };
        points.Children.AddRange(
            KeyPoints
                .Of(player)
                .Select(
                    (line, place) =>
                    {
                        var text = Pose.Text(line, compact ? "" : "sub", "wrap");
                        text.VerticalAlignment = VerticalAlignment.Center;
                        return new Border
                        {
                            Background = place % 2 == 0 ? Paint.Stripe : null,
                            Padding = new Thickness(compact ? 16 : 24, 4),
                            Child = text,
                        };
                    }
                )
        );
        return points;
    }

    private Border Term(TextKey title, string fact, string note, Control? editor)
    {
        var words = Pose.Column(
            compact ? 2 : 6,
            Pose.Text(Translation.GetText(title), "panelTitle"),
            Pose.Label(fact, compact ? "title" : "xl")
        );
        if (note != "")
            words.Children.Add(Pose.Text(note, "t2", "wrap"));
        words.VerticalAlignment = VerticalAlignment.Center;
        var row = new DockPanel { HorizontalSpacing = 24, Children = { words } };
        if (editor != null)
        {
            (editor.VerticalAlignment, editor[DockPanel.DockProperty]) = (VerticalAlignment.Center, Dock.Right);
            row.Children.Insert(0, editor);
        }
        return new Border { Padding = new Thickness(compact ? 16 : 24, compact ? 8 : 16), Child = row };
    }

    private SquadStatusDropdown StatusChoice(Action changed)
    {
        var statuses = PlayerSquadStatus.GetAvailableSquadStatuses(player, PlayerSquadStatus.Mode.OwnPlayer);
        if (!statuses.Contains(player.SquadStatus))
            statuses.Add(player.SquadStatus);
        var choice = new SquadStatusDropdown();
        ToolTip.SetTip(choice, Translation.GetText("change-squad-status"));
        choice.Init(
            statuses,
            player.SquadStatus,
            status =>
            {
                player.SetSquadStatus(status);
                changed();
            }
        );
        return choice;
    }

    private Button NumberChange(Action changed) =>
        Pose.Button(Translation.GetText("change"), () => SquadNumberModal.Open(player.SquadNo == 0 ? player.Id : 0, saved: changed))
            .Id("ChangeNumber");
}
