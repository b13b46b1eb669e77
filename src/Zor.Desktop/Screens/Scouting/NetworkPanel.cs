using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the scouting network can do at its present level.</summary>
public sealed class NetworkPanel : Border
{
    /// <summary>Half a star is one of ten parts of a row of stars; steps are counted in whole ones.</summary>
    private const int PartsOfStep = 2;

    public NetworkPanel(bool compact)
    {
        Classes.AddRange(["panel", "padded"]);
        int level = Facilities.GetFacilityLevel(Facility.Scouting);
        string title =
            $"{Facilities.GetFacilityName(Facility.Scouting)} · {Translation.GetText("level-number", ("Level", level.ToString(AppState.Culture)))}";
        var head = new TextBlock
        {
            Classes = { "panelTitle", "name" },
            Text = title,
            Margin = new Thickness(0, 0, 0, compact ? 2 : 4),
            [DockPanel.DockProperty] = Dock.Top,
        };
        var rows = new UniformGrid { Columns = 1 };
        foreach (byte effect in FacilitiesConstants.UpgradeGroups[Facility.Scouting])
            rows.Children.Add(Row(effect, level));
        Child = new DockPanel { VerticalSpacing = compact ? 2 : 8, Children = { head, rows } };
    }

    private static Border Row(byte effect, int level)
    {
        Control value = Facilities.ShouldUpgradeShowStarRating(effect)
            ? new StarRow { Stars = Facilities.GetUpgradeLevel(effect) * PartsOfStep }
            : new TextBlock { Classes = { "bold" }, Text = Amount(effect, Facilities.GetValueForNonStarUpgrade(effect, level)) };
        (value.VerticalAlignment, value[DockPanel.DockProperty]) = (VerticalAlignment.Center, Dock.Right);
        return new Border
        {
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, 1, 0, 0),
            Child = new DockPanel
            {
                HorizontalSpacing = 12,
                Children =
                {
                    value,
                    new Snug
                    {
                        Child = new TextBlock { Classes = { "t2", "name" }, Text = Facilities.GetUpgradeName(effect) },
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            },
        };
    }

    private static string Amount(byte effect, int amount) =>
        effect == FacilitiesConstants.SCOUTING_REPORT_RETURN_TIME ? Counted.Days(amount) : amount.ToString(AppState.Culture);
}
