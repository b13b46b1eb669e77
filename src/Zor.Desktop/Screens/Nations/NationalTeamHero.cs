using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A national team in its colours: badge, name, strength, and the tournament that it plays or waits for.</summary>
public sealed class NationalTeamHero : Border
{
    public NationalTeamHero(InternationalTeam team, bool compact)
    {
        var colours = ClubPaint.Of(Looks.Nation(team.AssociationID));
        Height = compact ? 116 : 190;
        CornerRadius = new CornerRadius(6);
        ClipToBounds = true;
        var words = new StackPanel
        {
            Spacing = compact ? 8 : 18,
            Children =
            {
                new TextBlock
                {
                    Classes = { compact ? "xl" : "display", "name" },
                    Text = InternationalTeam.GetName(team.AssociationID),
                    Foreground = colours.On,
                },
                Pose.Row(
                    16,
                    new StarTag("team-strength", stars => Helpers.CalculateStarRating(stars, team.Squad.Top15DisplayRating)),
                    new ManagerLine(ManagerLine.Of(-team.AssociationID), colours.On, compact)
                    {
                        VerticalAlignment = VerticalAlignment.Center,
                    }
                ),
            },
        };
        double badge = compact ? 84 : 140;
        var line = new DockPanel
        {
            HorizontalSpacing = compact ? 20 : 36,
            Margin = new Thickness(compact ? 20 : 36, 0),
            Children = { new Picture(Looks.Nation(team.AssociationID).Badge, badge) { VerticalAlignment = VerticalAlignment.Center } },
        };
        if (team.TournamentAhead is { } tournament)
            line.Children.Add(Tournament(team, tournament, colours, compact));
        line.Children.Add(new SnugBlock { Child = words, VerticalAlignment = VerticalAlignment.Center });
        Child = new Panel
        {
            Children =
            {
                new PitchLines
                {
                    Ground = colours.Fill,
                    Stripes = 14,
                    StripeStrength = .05,
                    LineStrength = .26,
                    Box = 0,
                },
                line,
            },
        };
    }

    private static Button Tournament(InternationalTeam team, Competition tournament, ClubPaint colours, bool compact)
    {
        double size = compact ? 84 : 140;
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Spacing = 4,
            Children =
            {
                new TextBlock
                {
                    Classes = { compact ? "bold" : "sub", "name" },
                    Text = tournament.Name,
                    Foreground = colours.On,
                },
                new TextBlock
                {
                    Classes = { "small", "name" },
                    Text = NationTexts.ExpectationOf(team),
                    Foreground = colours.On,
                },
                new TextBlock
                {
                    Classes = { "small", "name" },
                    Text = NationTexts.HostAndStart(tournament),
                    Foreground = colours.On,
                },
            },
        };
        var button = new Button
        {
            Classes = { "bare" },
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 16,
                Children = { words, new Picture(TrophyImageController.GetInternationalTrophyImage(tournament.ID), size) },
            },
        };
        UI.GetInstance().Link(button, Constants.INTERNATIONALCUP_TABLE_SCREEN, tournament.ID);
        return button;
    }
}
