using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Compares the teams of the next match: their players and, for clubs, their season so far.</summary>
public sealed class SideComparison : StackPanel
{
    private readonly ClubPaint hosts,
        guests;

    /// <param name="average">Returns the average rating of a team (0 for home, 1 for away), or of one of its lines.</param>
    public SideComparison(
        Fixture fixture,
        (ClubPaint Hosts, ClubPaint Guests) colours,
        Func<int, BasicPosition?, double> average,
        bool compact
    )
    {
        (hosts, guests) = colours;
        Spacing = compact ? 10 : 20;
        Margin = new Thickness(compact ? 14 : 20, 4);
        Add("average-rating", average(0, null), average(1, null));
        if (!fixture.IsClubMode || Standing(fixture.HomeTeamID) is not { } home || Standing(fixture.AwayTeamID) is not { } away)
        {
            // A team may play without a forward, and then this line cannot be compared.
            foreach (var (name, line) in LineStrengthPanel.Lines)
                if (average(0, line) is > 0 and var left && average(1, line) is > 0 and var right)
                    Add(name, left, right);
            return;
        }
        Add("points-per-match", PerMatch(home.Points, home), PerMatch(away.Points, away), "0.0");
        Add("goals-per-match", PerMatch(home.For, home), PerMatch(away.For, away), "0.0");
        Add("conceded-per-match", PerMatch(home.Against, home), PerMatch(away.Against, away), "0.0");
        var title = Pose.Text(Translation.GetText("table-form"), "t2");
        title.HorizontalAlignment = HorizontalAlignment.Center;
        Children.AddRange([
            title,
            new Panel { Children = { Form(home, HorizontalAlignment.Left), Form(away, HorizontalAlignment.Right) } },
        ]);

        FormStrip Form(StandingView side, HorizontalAlignment edge) =>
            new()
            {
                Form = side.Form,
                Size = compact ? 15 : 20,
                HorizontalAlignment = edge,
            };
    }

    /// <summary>What the starters are worth in the places of a formation, and in which line they stand there.</summary>
    /// <param name="lineup">The ids of the players in the order of the formation; 0 for a place without one.</param>
    public static IEnumerable<(int Rating, BasicPosition Line)> InTheirPlaces(
        IEnumerable<int> lineup,
        int formation,
        Func<PlayerData, int> rating
    ) =>
        lineup
            .Take(Team.Starters)
            .Index()
            .Where(man => man.Item > 0)
            .Select(man => (Player: Game.playerData(man.Item), Place: man.Index))
            .Select(man => (rating(man.Player) - Team.OutOfPosition(man.Player, formation, man.Place), Team.LineOf(formation, man.Place)));

    /// <summary>The average rating of all players, or of those in one line.</summary>
    public static double Average(IEnumerable<(int Rating, BasicPosition Line)> men, BasicPosition? line) =>
        men.Where(man => line == null || man.Line == line).Select(man => (double)man.Rating).DefaultIfEmpty().Average();

    private static StandingView? Standing(short club) =>
        Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(club)) is { } league
            ? Array.Find(StandingViews.Of(league), row => row.Club.Id == club && row.Played > 0)
            : null;

    private static double PerMatch(int count, StandingView row) => (double)count / row.Played;

    private void Add(TextKey name, double left, double right, string format = "0") =>
        Children.Add(ComparisonBar.Of(Translation.GetText(name), left, right, format, hosts, guests));
}
