using System.Globalization;
using ME;
using Spectre.Console;

namespace Zor.Tools;

/// <summary>Compares the ready-made styles of play, and a team without one, by the points that they get against each other.</summary>
public sealed class WaysTable
{
    /// <summary>
    /// A style that gets fewer points than the first value against any other is a bad choice. Each should get more than the second value
    /// against several others.
    /// </summary>
    private const double LeastPoints = 0.9,
        GoodPoints = 1.4;

    /// <summary>The most points per match that a style should get against a team without one.</summary>
    private const double MostPoints = 1.65;
    private const int GoodAgainst = 2;

    /// <summary>How many of the most shots of any style a side that throws everybody forward should have at least.</summary>
    private const double NearlyMost = 0.9;

    private const string NoWay = "none";

    private readonly MatchReport[,][] matches;

    /// <param name="play">Plays matches after the given changes, which set the styles of both teams.</param>
    public WaysTable(Func<Action<MatchInput>, MatchReport[]> play)
    {
        matches = new MatchReport[Names.Count, Names.Count][];
        for (int home = 0; home < Names.Count; home++)
        {
            for (int away = 0; away < Names.Count; away++)
            {
                var (one, other) = (Names[home], Names[away]);
                matches[home, away] =
                    home == away
                        ? []
                        : play(input =>
                        {
                            Lead(input.fixture.home, one);
                            Lead(input.fixture.away, other);
                        });
            }
        }
    }

    private static IReadOnlyList<string> Names { get; } = [.. Strategies.Names, NoWay];

    /// <summary>Styles that are too weak or too strong, or belie their names. There are enough matches to rule out chance.</summary>
    public IEnumerable<string> FindFaults()
    {
        for (int way = 0; way < Names.Count; way++)
        {
            double[] points = [.. Enumerable.Range(0, Names.Count).Where(other => other != way).Select(other => Points(way, other))];
            if (points.Min() < LeastPoints)
                yield return string.Create(CultureInfo.InvariantCulture, $"{Names[way]} gets only {points.Min():0.00} points a match");
            if (Names[way] != NoWay && Points(way, Names.Count - 1) is > MostPoints and var gift)
                yield return string.Create(CultureInfo.InvariantCulture, $"{Names[way]} gets {gift:0.00} points a match against {NoWay}");
            int good = points.Count(got => got > GoodPoints);
            if (good < GoodAgainst && Names[way] != NoWay)
                yield return string.Create(
                    CultureInfo.InvariantCulture,
                    $"{Names[way]} gets more than {GoodPoints:0.0} points against {good}"
                );
        }
        var shots = Strategies.Names.ToDictionary(name => name, name => MatchesOf(name).Average(match => match.shots[0]));
        var (fewest, most) = (shots.MinBy(way => way.Value), shots.MaxBy(way => way.Value));
        if (fewest.Key != "Park Bus")
            yield return string.Create(CultureInfo.InvariantCulture, $"{fewest.Key} shoots less than Park Bus, {fewest.Value:0.0} times");
        string deepest = Strategies.Names.MinBy(name => MatchesOf(name).Average(match => match.shape[0].backLine))!;
        if (deepest != "Park Bus")
            yield return $"{deepest} stands deeper than Park Bus";
        if (shots["All out attack"] < NearlyMost * most.Value)
            yield return string.Create(CultureInfo.InvariantCulture, $"{most.Key} shoots more than All out attack, {most.Value:0.0} times");
    }

    public void Print()
    {
        var table = new Table { Border = TableBorder.Simple };
        table.AddColumn("points against");
        foreach (string name in Names)
            table.AddColumn(new TableColumn(name) { Alignment = Justify.Right });
        for (int way = 0; way < Names.Count; way++)
            table.AddRow([
                Names[way],
                .. Enumerable.Range(0, Names.Count).Select(other => other == way ? "" : SideFigure.Points.Text(Points(way, other))),
            ]);
        FootballTable.Print(table);
        var looks = new SideTable("plays");
        foreach (string name in Names)
            looks.Add(name, MatchesOf(name));
        looks.Print();
    }

    /// <summary>The home matches of a style.</summary>
    private List<MatchReport> MatchesOf(string name)
    {
        int way = Names.ToList().IndexOf(name);
        return [.. Enumerable.Range(0, Names.Count).SelectMany(other => matches[way, other])];
    }

    /// <summary>The points per match that one style gets against another, at home and away.</summary>
    private double Points(int way, int other) =>
        (
            matches[way, other].Average(match => SideFigure.PointsOf(match, 0))
            + matches[other, way].Average(match => SideFigure.PointsOf(match, 1))
        ) / 2;

    private static void Lead(SeFixtureInfoTeamData side, string way)
    {
        BoardChoice.Lead(side, null);
        Strategies.Find(way)!(side.inst);
    }
}
