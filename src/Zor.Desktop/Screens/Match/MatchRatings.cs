using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>How well men played in a match, from 1 to 10.</summary>
public static class MatchRatings
{
    private const int Starters = 11,
        Good = 8,
        Poor = 4;

    /// <summary>Whether a player took part. Players on the bench only did if they came on.</summary>
    /// <param name="place">In the line-up, from 0.</param>
    public static bool HasPlayed(Fixture fixture, FixturePlayer player, int place) =>
        player.performance > 0 && (place < Starters || fixture.sub.Exists(change => change.playeronid == player.Id));

    /// <summary>The best players of a team in a match.</summary>
    public static List<FixturePlayer> Best(Fixture fixture, FixtureClub side, int count) =>
        side
            .playerFixtureData.Where((player, place) => HasPlayed(fixture, player, place))
            .OrderByDescending(player => player.Id == fixture.manofmatch)
            .ThenByDescending(player => player.performance)
            .ThenByDescending(player => fixture.goalsForPlayer(player.Id))
            .Take(count)
            .ToList();

    /// <summary>A player's rating so far and his remaining fitness, for a match that is being played.</summary>
    /// <param name="number">His index in the match.</param>
    public static Control Live(cTeamStats team, int number)
    {
        float fitness = team.playerStats[number].fitness;
        float? rating = team.RatingOf(number);
        var figure = new TextBlock
        {
            Classes = { "bold" },
            Text = rating?.ToString("0.0", AppState.Culture) ?? Columns.Missing,
            Foreground = Bands.MatchRating(rating),
            HorizontalAlignment = HorizontalAlignment.Center,
        };
        return new Border
        {
            Background = Paint.Panel,
            CornerRadius = new CornerRadius(4),
            // The negative margin moves the figures, so that they don't cover his face.
            Margin = new Thickness(-8, 0, 0, 0),
            Padding = new Thickness(4, 1, 4, 3),
            Child = new StackPanel
            {
                Spacing = 1,
                Children =
                {
                    figure,
                    new FillBar
                    {
                        Width = 24,
                        Height = 3,
                        FillAmount = fitness / 100,
                        Fill = Bands.Fitness(fitness),
                    },
                },
            },
        };
    }

    public static TextBlock Figure(int rating)
    {
        var figure = new TextBlock { Classes = { "bold" }, Text = rating > 0 ? rating.ToString(AppState.Culture) : Columns.Missing };
        figure.Classes.Add(
            rating == 0 ? "t3"
            : rating >= Good ? "pos"
            : rating <= Poor ? "neg"
            : "bold"
        );
        return figure;
    }
}
