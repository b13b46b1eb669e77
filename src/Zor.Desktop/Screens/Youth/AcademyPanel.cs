using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The academy's building, its level, and the effects of that level.</summary>
public sealed class AcademyPanel : Border
{
    private AcademyPanel(Control facts, bool compact)
    {
        Classes.Add("panel");
        Padding = compact ? new Thickness(14, 10) : new Thickness(16);
        int level = Facilities.GetFacilityLevel(Facility.YouthAcademy);
        var title = new TextBlock { Classes = { "panelTitle", "name" }, Text = Translation.GetText("facility-effects") };
        var note = new TextBlock
        {
            Classes = { "small", "t2" },
            Text = Translation.GetText("level-number", ("Level", level.ToString(AppState.Culture))),
            [DockPanel.DockProperty] = Dock.Right,
        };
        var head = new DockPanel
        {
            Margin = new Thickness(0, 0, 0, compact ? 4 : 8),
            Children = { note, title },
            [DockPanel.DockProperty] = Dock.Top,
        };
        facts[DockPanel.DockProperty] = Dock.Bottom;
        var content = new DockPanel { Children = { head, facts } };
        if (!compact)
            content.Children.Add(
                new Picture
                {
                    Recipe = new BuildingRecipe(BuildingKind.Youth, level, Looks.Club(Game.GetCurrentUserClubID())),
                    MinHeight = 0,
                }
            );
        Child = content;
    }

    /// <summary>How many boys come and how often, and how many the academy has room for.</summary>
    public static AcademyPanel OfIntakes(bool compact)
    {
        int level = Facilities.GetFacilityLevel(Facility.YouthAcademy);
        string places = $"{YouthAcademy.ReviewYouthPlayers().Count} / {YouthAcademy.GetCapacity(level)}";
        return new AcademyPanel(
            new TitleValueList
            {
                RowHeight = compact ? 34 : 36,
                Facts =
                [
                    Amount(FacilitiesConstants.YOUTH_INTAKE_SIZE, YouthAcademy.GetIntakeSize(level)),
                    Amount(FacilitiesConstants.YOUTH_INTAKE_FREQ, YouthAcademy.GetYouthIntakeWeeks(level)),
                    Amount(FacilitiesConstants.YOUTH_PER_INTAKE, YouthAcademy.GetPerIntakeAmount(level)),
                    new(Facilities.GetUpgradeName(FacilitiesConstants.YOUTH_CAPACITY), places),
                ],
            },
            compact
        );

        static Fact Amount(byte upgrade, int amount) => new(Facilities.GetUpgradeName(upgrade), Facilities.GetAmountText(upgrade, amount));
    }

    /// <summary>How good the boys, their coaches and the reports about them are.</summary>
    public static AcademyPanel OfQuality(bool compact)
    {
        var rows = new StackPanel();
        // The quality has ten steps, all else five.
        Add(FacilitiesConstants.YOUTH_RATING, 1);
        Add(FacilitiesConstants.YOUTH_TRAINING, 2);
        Add(FacilitiesConstants.YOUTH_COMPATIBILITY, 2);
        Add(FacilitiesConstants.YOUTH_ABILITY_REPORT, 2);
        Add(FacilitiesConstants.YOUTH_POTENTIAL_REPORT, 2);
        return new AcademyPanel(rows, compact);

        void Add(byte upgrade, int halves) =>
            rows.Children.Add(
                new DockPanel
                {
                    Height = compact ? 34 : 36,
                    Children =
                    {
                        new StarRow
                        {
                            Stars = Facilities.GetUpgradeLevel(upgrade) * halves,
                            VerticalAlignment = VerticalAlignment.Center,
                            [DockPanel.DockProperty] = Dock.Right,
                        },
                        new TextBlock
                        {
                            Classes = { "t2", "name" },
                            Text = Facilities.GetUpgradeName(upgrade),
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                    },
                }
            );
    }
}
