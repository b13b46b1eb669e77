using System.Globalization;
using ME;
using Zor.World;

namespace Zor.Tools;

/// <summary>All league matches of one club, and whether they look like those of its league.</summary>
public sealed class SeasonTable
{
    private static readonly PairFigure shots = new("shots", 20, 30, 20, 30, "0.0", match => match.shots.Sum()),
        goals = new("goals", 2.3, 3.3, 2.3, 3.3, "0.00", match => match.score.Sum());

    private readonly Club own;
    private readonly List<(MatchReport Match, int Side)> played;

    /// <param name="play">Plays the matches of some seeds.</param>
    public SeasonTable(Meetings meetings, Func<IReadOnlyList<int>, MatchReport[]> play)
    {
        own = meetings.Pairs[0].One;
        var reports = play([.. meetings.Seeds]);
        Broken.AddRange(reports.SelectMany(report => report.findings));
        played =
        [
            .. reports.Where(report => report.states > 0).Select(report => (report, meetings.Clubs(report.seed).Home == own ? 0 : 1)),
        ];
    }

    /// <summary>What was wrong within single matches.</summary>
    public List<string> Broken { get; } = [];

    public IEnumerable<string> FindFaults()
    {
        MatchReport[] matches = [.. played.Select(one => one.Match)];
        foreach (var figure in (PairFigure[])[shots, goals])
            if (matches.Length > 0 && figure.IsOutside(matches))
                yield return $"{own.Name}: {figure.Text(figure.Mean(matches))} {figure.Name} a match in a season, wanted {figure.Text(figure.Least)} to {figure.Text(figure.Most)}";
    }

    public void Print()
    {
        if (played.Count == 0)
            return;
        Line(
            $"{own.Name}, {Meetings.Formation(own)}, rated {own.AverageRating}: {played.Count} league matches, {Times(1)} won, {Times(0)} drawn, {Times(-1)} lost, {played.Sum(one => one.Match.score[one.Side])}:{played.Sum(one => one.Match.score[1 - one.Side])}"
        );
        Line($"shots {Mean((match, _) => match.shots.Sum()):0.0} a match, own {Mean((match, side) => match.shots[side]):0.0}");
        Line($"goals {Mean((match, _) => match.score.Sum()):0.00}, own {Mean((match, side) => match.score[side]):0.00}");
        Line(
            $"men behind the ball {Mean((match, side) => match.play.behindBall[side]):0.0}, the opponents' {Mean((match, side) => match.play.behindBall[1 - side]):0.0}"
        );

        double Mean(Func<MatchReport, int, double> figure) => played.Average(one => figure(one.Match, one.Side));

        int Times(int outcome) => played.Count(one => Math.Sign(one.Match.score[one.Side] - one.Match.score[1 - one.Side]) == outcome);
    }

    private static void Line(FormattableString text) => Console.WriteLine(text.ToString(CultureInfo.InvariantCulture));
}
