/*
 * Puts the controls for choosing, setting ranges and dragging on one page, with sample entries.
 * Wide spreads the boxes over three columns, while Compact puts the lists in one column and the
 * rest in a second, inside a scroll viewer. Options, Picker and Status report the user's choice
 * through Say, which writes to the label that Lists made last. The scene builds one more status
 * control inside a dialog, and that one reports to the same label.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>All controls with which the user chooses one of several things, sets a range, or moves something by hand.</summary>
public sealed class ChoicesPage : IGalleryPage
{
    /// <summary>
    /// Each entry is a three-letter code, a space and a name. Country and the options bar cut it by
    /// position: "ITA Italy" gives "ITA" from the first three characters and "Italy" from the fifth
    /// on. A name must not contain a comma, since the text is split there.
    /// </summary>
    private static readonly string[] Countries =
        "ENG England,ESP Spain,ITA Italy,GER Germany,FRA France,NED Netherlands,POR Portugal,SCO Scotland,TUR Türkiye,GRE Greece,BEL Belgium,SUI Switzerland,AUT Austria,UKR Ukraine,CRO Croatia,POL Poland,CZE Czechia,DEN Denmark,SWE Sweden,NOR Norway,IRL Ireland,ROM Romania".Split(
            ','
        );

    /// <summary>
    /// KeyPlayer is left out on purpose for the second dropdown in Lists, which starts with a
    /// status that is not among those offered.
    /// </summary>
    private static readonly ePlayerSquadStatus[] Offered =
    [
        ePlayerSquadStatus.FirstTeam,
        ePlayerSquadStatus.Rotation,
        ePlayerSquadStatus.Backup,
    ];

    /// <summary>
    /// Lists replaces this label each time a layout is built. The callbacks read the field only
    /// when they run, so they write to the newest label, even though Options and Picker are built
    /// before it is assigned.
    /// </summary>
    private TextBlock said = new();

    public string Name => "Choices";

    public int Order => 37;

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new(
                "list above a dialog",
                () =>
                {
                    var status = Status(ePlayerSquadStatus.Rotation);
                    status.Margin = new Thickness(4);
                    ModalController
                        .Instance.ShowCustomDropdownGridModal("Promise him a role")
                        .Node<UniformGrid>("BottomPanel/Grid")
                        .Children.Add(status);
                    // The list opens after a delay and not in the call that adds the control, so
                    // that the dialog is there first and the list has to appear above it.
                    Routines.Current.After(.3, () => status.IsOpen = true);
                }
            ),
        ];

    public Control Wide() => Pose.Page(Lists(4), [Ranges(), Week()], [Values(), Nothing()]);

    public Control Compact() => new ScrollViewer { Content = Pose.Page(Lists(3), [Ranges(), Week(), Values(), Nothing()]) };

    private Control[] Lists(int columns) =>
        [
            Pose.Box("Options bar", Options()),
            Pose.Box("Picker", Picker(columns)),
            Pose.Box(
                "Squad status: offered, and one that he keeps",
                Pose.Row(12, Status(ePlayerSquadStatus.Rotation), Status(ePlayerSquadStatus.KeyPlayer)),
                said = Pose.Text("Nothing chosen yet", "t2")
            ),
        ];

    private Control Ranges() => Pose.Box("Steps and ranges", Steps());

    private Control Week() => Pose.Box("Drag the drills into the week", Drills());

    private static Control Values() => Pose.Box("Titles and values", new TitleValueList { RowHeight = 40, Facts = Facts });

    private static Control Nothing() =>
        Pose.Box(
            "Nothing to show",
            new EmptyNote { Title = "No players on loan", Advice = "Loan out young players to give them games." }.With(
                "Open the squad",
                () => { }
            ),
            new FaultNote()
        );

    private static IReadOnlyList<Fact> Facts =>
        [
            new("Squad status", "Key player"),
            new("Future", "Happy at the club", Paint.Pos),
            new("Interested clubs", "Wolferlow and Upper Sapeyhampton Wanderers, Kingsbourne and four more"),
            new("A title that goes on for longer than any other title in this list does", "Yes"),
        ];

    private StackPanel Options()
    {
        var bar = new OptionsBar();
        // The callback gets an index into the choices shown. It fits Countries because Take(8)
        // keeps the order from the start: index 2 says "Italy". The club choices below rely on the
        // same match with SampleClubs.League.
        bar.Add("Country", Countries.Take(8).Select(Country), index => Say(Countries[index][4..]));
        bar.Add(
            "Position",
            [new ChoiceView("All positions", Icon: "FilterOutline"), "Goalkeepers", "Defenders"],
            index => Say($"Position {index}")
        );
        bar.Add(
            "Club",
            SampleClubs.League.Take(10).Select(club => new ChoiceView(club.Name, new BadgeRecipe(club))),
            index => Say(SampleClubs.League[index].Name),
            3
        ).Width = 208;
        // Takes the second box added, which is "Position", so the order of the Add calls matters.
        // In the buttons below, 1 stands for "Goalkeepers" and 2 for "Defenders".
        var position = (ChoiceBox)bar.Children[1];
        return Pose.Column(
            12,
            bar,
            Pose.Row(
                8,
                Pose.Button("Set silently", () => position.SetSilently(1), "small"),
                Pose.Button("As if chosen", () => position.Choose(2), "small")
            )
        );
    }

    private PickerList Picker(int columns)
    {
        var picker = new PickerList(columns)
        {
            Choices = [.. Countries.Select(Country)],
            Margin = new Thickness(0),
            MaxHeight = 360,
        };
        // The first country is selected before the handler is attached, so this starting choice
        // cannot reach Say and the label keeps its opening text.
        picker.Selected = picker.Choices[0];
        picker.Chosen += choice => Say(choice.Text);
        return picker;
    }

    private SquadStatusDropdown Status(ePlayerSquadStatus now)
    {
        var status = new SquadStatusDropdown();
        status.Init(Offered, now, chosen => Say(PlayerSquadStatus.GetStatusString(chosen)));
        return status;
    }

    private static StackPanel Steps()
    {
        // The first pair is the outer limits and Set then picks a narrower range within them, so
        // both ends start away from the edges.
        var age = new RangeEditor("Age", 16, 40);
        age.Set(18, 24);
        var value = new RangeEditor("Value", 0, 60_000_000, 500_000, amount => MonetaryHelpers.GetValueText(amount, true));
        return Pose.Column(
            14,
            new StepBar("Mentality", ["Very defensive", "Defensive", "Balanced", "Attacking", "Very attacking"], 3),
            new StepBar("Width", ["Narrow", "Normal", "Wide"], 1).As(":focus-visible"),
            age,
            value
        );
    }

    /// <summary>
    /// Builds five slots in a row and three drills that can be dragged into them. Slots are 96 wide
    /// and 104 apart, which leaves gaps of 8. The first drill starts in the first slot and the
    /// others wait at a top of 80, below the slots, which end at 56.
    /// </summary>
    private static DragDropController Drills()
    {
        var area = new DragDropController { Height = 150 };
        string[] drills = ["Passing", "Finishing", "Strength"];
        for (int i = 0; i < 5; i++)
        {
            var slot = new Border
            {
                Width = 96,
                Height = 56,
                CornerRadius = new CornerRadius(4),
                BorderThickness = new Thickness(1),
                BorderBrush = Paint.Line,
                Tag = DragDropController.OpenSlot,
                [Canvas.LeftProperty] = i * 104,
                [Canvas.TopProperty] = 0,
            };
            // Slots go in before the drills because later children are drawn above earlier ones,
            // so a drill stays visible over a slot.
            area.Children.Add(slot);
        }
        foreach (var (i, drill) in drills.Index())
            area.Children.Add(
                new DragDropElement
                {
                    TrainingDrillID = i,
                    Child = new Border
                    {
                        Classes = { "raise" },
                        Width = 96,
                        Height = 56,
                        Child = new TextBlock
                        {
                            Text = drill,
                            FontWeight = FontWeight.SemiBold,
                            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center,
                            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
                        },
                    },
                    [Canvas.LeftProperty] = i * 104,
                    [Canvas.TopProperty] = i == 0 ? 0 : 80,
                }
            );
        area.Dropped += (drill, at) =>
        {
            // Looks for a child tagged as an open slot whose bounds contain the drop point, and
            // centres the drill on it. The tag check skips the drills themselves, which are
            // children of the same area. A drop outside the slots is not moved here.
            if (
                area.Children.FirstOrDefault(child => DragDropController.OpenSlot.Equals(child.Tag) && child.Bounds.Contains(at)) is
                { } slot
            )
                DragDropController.Centre(drill, slot.Bounds.Center);
        };
        return area;
    }

    private static ChoiceView Country(string entry) => new(entry[4..], new FlagRecipe(entry[..3]));

    private void Say(string text) => said.Text = text;
}
