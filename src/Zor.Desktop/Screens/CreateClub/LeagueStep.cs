using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The choice of the league that the new club joins.</summary>
public sealed class LeagueStep : StackPanel
{
    public LeagueStep(ClubDesign design, bool compact)
    {
        Spacing = compact ? 6 : 10;
        var note = Pose.Text(Translation.GetText("create-club-league-text"), "t2", "wrap");
        note.Margin = new Thickness(0, 0, 0, compact ? 4 : 8);
        Children.Add(note);
        foreach (int league in CreateClub.SelectableLeagues)
        {
            var data = LeagueData.GetLeague(league)!;
            var country = Game.countryData(data.AssociationID)!;
            var row = new Button
            {
                Classes = { "choice" },
                Height = compact ? 40 : 56,
                Padding = new Thickness(16, 0),
                HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
                HorizontalContentAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
                Tag = league,
                Content = new DockPanel
                {
                    HorizontalSpacing = 14,
                    Children =
                    {
                        new Picture(new FlagRecipe(country.Code), 30, 20) { VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center },
                        new TextBlock
                        {
                            Text = CountryData.GetName(data.AssociationID),
                            Opacity = .75,
                            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
                            [DockPanel.DockProperty] = Dock.Right,
                        },
                        new TextBlock
                        {
                            Classes = { "name" },
                            Text = data.Name,
                            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
                        },
                    },
                },
            }.Id($"League{league}");
            row.OnPress(() =>
            {
                design.Choose(league);
                Draw(design);
            });
            Children.Add(row);
        }
        Draw(design);
    }

    private void Draw(ClubDesign design)
    {
        foreach (var row in Children.OfType<Button>())
            row.Classes.Set("chosen", (int)row.Tag! == design.League);
    }
}
