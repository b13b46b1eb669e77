using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A club without a manager in the list.</summary>
public sealed class VacancyRow : Button
{
    private readonly Border ground;

    public VacancyRow(Club club, bool hasApplied, bool compact)
    {
        Classes.AddRange(["bare", "row"]);
        HorizontalAlignment = HorizontalAlignment.Stretch;
        AutomationProperties.SetName(this, club.Name);
        var stars = new StarRow
        {
            Size = 14,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        Helpers.calculateStarRating(stars, club);
        var league = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Children =
            {
                new Picture(new FlagRecipe(CountryData.GetCode(club.AssociationID)), 18, 12)
                {
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new TextBlock
                {
                    Classes = { "small", "name" },
                    Opacity = .85,
                    Text = LeagueData.GetName(club.LeagueID),
                },
            },
        };
        var row = new DockPanel
        {
            HorizontalSpacing = 12,
            Children =
            {
                stars,
                new Picture(new BadgeRecipe(Looks.Club(club.ID)), compact ? 32 : 40) { VerticalAlignment = VerticalAlignment.Center },
                new StackPanel
                {
                    VerticalAlignment = VerticalAlignment.Center,
                    Children =
                    {
                        new TextBlock { Classes = { "panelTitle", "name" }, Text = club.Name },
                        league,
                    },
                },
            },
        };
        if (hasApplied)
            row.Children.Insert(
                1,
                new Border
                {
                    Classes = { "chip" },
                    VerticalAlignment = VerticalAlignment.Center,
                    Child = new TextBlock { Text = Translation.GetText("applied") },
                    [DockPanel.DockProperty] = Dock.Right,
                }
            );
        Content = ground = new Border
        {
            Height = compact ? 52 : 64,
            Padding = new Thickness(16, 0),
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, 0, 0, 1),
            Child = row,
        };
    }

    public bool IsChosen
    {
        get => ground.Classes.Contains("wash");
        set => ground.Classes.Set("wash", value);
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
