using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What a building does at its level, and what the next level adds.</summary>
public sealed class UpgradePanel : Border
{
    private const int Steps = 5;

    private readonly bool compact;

    public UpgradePanel(Facility facility, bool compact, Control foot)
    {
        this.compact = compact;
        Classes.Add("overScene");
        Padding = new Thickness(compact ? 16 : 24, compact ? 14 : 20);
        int level = Facilities.GetFacilityLevel(facility);
        var next = Facilities.GetNextLevel(facility);
        var title = Pose.Text(Facilities.GetFacilityName(facility), "title", "name");
        var pips = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            Children =
            {
                Pose.Text(Translation.GetText("level-number", ("Level", level.ToString(AppState.Culture))), "bold"),
                new LevelPips
                {
                    Reached = level,
                    MarksNext = next != null,
                    PipWidth = compact ? 18 : 24,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        var head = Pose.Column(compact ? 4 : 8, title, pips);
        head[DockPanel.DockProperty] = Dock.Top;
        foot[DockPanel.DockProperty] = Dock.Bottom;
        var table = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,Auto,Auto"),
            ColumnSpacing = 16,
            VerticalAlignment = VerticalAlignment.Top,
        };
        table.RowDefinitions.Add(new RowDefinition(compact ? 28 : 36, GridUnitType.Pixel));
        table.FillLine(
            0,
            1,
            null,
            Pose.Text(Translation.GetText("now"), "caption"),
            next == null
                ? null
                : Pose.Text(Translation.GetText("level-number", ("Level", next.Level.ToString(AppState.Culture))), "caption")
        );
        foreach (byte upgrade in FacilitiesConstants.UpgradeGroups[facility])
            Row(table, upgrade, level, next);
        Child = new DockPanel { VerticalSpacing = compact ? 10 : 16, Children = { head, foot, table } };
    }

    private void Row(Grid table, byte upgrade, int level, FacilityLevel? next)
    {
        int row = table.RowDefinitions.Count;
        table.RowDefinitions.Add(new RowDefinition(compact ? 33 : 44, GridUnitType.Pixel));
        var line = new Border
        {
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, 1, 0, 0),
            [Grid.RowProperty] = row,
            [Grid.ColumnSpanProperty] = 3,
        };
        table.Children.Add(line);
        bool grows = next?.Benefits.ContainsKey(upgrade) == true;
        table.FillLine(
            row,
            1,
            new Snug { Child = Pose.Text(Facilities.GetUpgradeName(upgrade), "t2", "name") },
            Now(upgrade, level, grows),
            grows ? Pose.Text(Gain(upgrade, level), "bold", "pos") : null
        );
    }

    private static Control Now(byte upgrade, int level, bool grows)
    {
        if (!Facilities.ShouldUpgradeShowStarRating(upgrade))
            return Pose.Text(Facilities.GetAmountText(upgrade, Facilities.GetValueForNonStarUpgrade(upgrade, level)), "bold");
        bool isFine = upgrade == FacilitiesConstants.YOUTH_RATING || FacilitiesConstants.UpgradeGroups[Facility.ClubZone].Contains(upgrade);
        return new LevelPips
        {
            Steps = isFine ? 2 * Steps : Steps,
            PipWidth = isFine ? 5 : 13,
            Reached = Facilities.GetUpgradeLevel(upgrade),
            MarksNext = grows,
        };
    }

    private static string Gain(byte upgrade, int level)
    {
        if (Facilities.ShowStarForUpgrade(upgrade))
            return "+1";
        if (Facilities.ShouldUpgradeShowStarRating(upgrade))
            return Facilities.GetUpgradeIncreaseString(upgrade);
        int more = Facilities.GetValueForNonStarUpgrade(upgrade, level + 1) - Facilities.GetValueForNonStarUpgrade(upgrade, level);
        return Cultures.Signed(more);
    }
}
