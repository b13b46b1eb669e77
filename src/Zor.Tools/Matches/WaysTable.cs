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

    /// <summary>How far chance moves the points that one style gets against another in a few hundred matches.</summary>
    private const double Chance = 0.15;

    /// <summary>
    /// Pairs whose points look wrong play so many times as many matches more. Only those count then: the first ones were picked out because
    /// they look wrong, which some always do by chance.
    /// </summary>
    private const int MoreMatches = 7;

    private const string NoWay = "none";

    private readonly List<MatchReport>[,] matches = new List<MatchReport>[Names.Count, Names.Count];
    private readonly int usual;

    /// <param name="number">How many matches each style plays at home against each other, before those that look wrong go on.</param>
    /// <param name="play">Plays so many matches from the given one on, after changes that set the styles of both teams.</param>
    public WaysTable(int number, Func<Action<MatchInput>, int, int, MatchReport[]> play)
    {
        usual = number;
        for (int home = 0; home < Names.Count; home++)
        {
            for (int away = 0; away < Names.Count; away++)
            {
                matches[home, away] = [];
                if (home != away)
                    PlayOn(home, away, number);
            }
        }
        while (FindDoubtful().Cast<(int Way, int Other)?>().FirstOrDefault() is { } pair)
        {
            PlayOn(pair.Way, pair.Other, MoreMatches * number);
            PlayOn(pair.Other, pair.Way, MoreMatches * number);
        }

        void PlayOn(int home, int away, int count)
        {
            var played = matches[home, away];
            played.AddRange(
                play(
                    input =>
                    {
                        Lead(input.fixture.home, Names[home]);
                        Lead(input.fixture.away, Names[away]);
                    },
                    played.Count,
                    count
                )
            );
        }
    }

    private static IReadOnlyList<string> Names { get; } = [.. Strategies.Names, NoWay];

    /// <summary>Styles that are too weak or too strong, or belie their names.</summary>
    public IEnumerable<string> FindFaults()
    {
        for (int way = 0; way < Names.Count; way++)
        {
            double least = Others(way).Min(other => Points(way, other));
            if (least < LeastPoints)
                yield return string.Create(CultureInfo.InvariantCulture, $"{Names[way]} gets only {least:0.00} points a match");
            if (Others(way).Any(other => IsGift(way, other)))
                yield return string.Create(
                    CultureInfo.InvariantCulture,
                    $"{Names[way]} gets {Points(way, Names.Count - 1):0.00} points a match against {NoWay}"
                );
            if (BeatsFew(way))
                yield return string.Create(
                    CultureInfo.InvariantCulture,
                    $"{Names[way]} gets more than {GoodPoints:0.0} points against {GoodOnes(way)}"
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

    /// <summary>The pairs that have not gone on yet and whose points make a fault, or may take it away.</summary>
    private IEnumerable<(int Way, int Other)> FindDoubtful() =>
        from way in Enumerable.Range(0, Names.Count)
        from other in Others(way)
        where !HasGoneOn(way, other)
        let points = Points(way, other)
        where points < LeastPoints || IsGift(way, other) || (BeatsFew(way) && Math.Abs(points - GoodPoints) < Chance)
        select (way, other);

    private static IEnumerable<int> Others(int way) => Enumerable.Range(0, Names.Count).Where(other => other != way);

    /// <summary>Whether a style gets so much against a team without one that everybody should choose it.</summary>
    private bool IsGift(int way, int other) => Names[other] == NoWay && Points(way, other) > MostPoints;

    private bool BeatsFew(int way) => Names[way] != NoWay && GoodOnes(way) < GoodAgainst;

    private int GoodOnes(int way) => Others(way).Count(other => Points(way, other) > GoodPoints);

    /// <summary>The home matches of a style, as many against each other.</summary>
    private List<MatchReport> MatchesOf(string name)
    {
        int way = Names.ToList().IndexOf(name);
        return [.. Others(way).SelectMany(other => matches[way, other].Take(usual))];
    }

    /// <summary>The points per match that one style gets against another, at home and away.</summary>
    private double Points(int way, int other)
    {
        int first = HasGoneOn(way, other) ? usual : 0;
        return (
                matches[way, other].Skip(first).Average(match => SideFigure.PointsOf(match, 0))
                + matches[other, way].Skip(first).Average(match => SideFigure.PointsOf(match, 1))
            ) / 2;
    }

    private bool HasGoneOn(int way, int other) => matches[way, other].Count > usual;

    private static void Lead(SeFixtureInfoTeamData side, string way)
    {
        BoardChoice.Lead(side, null);
        Strategies.Find(way)!(side.inst);
    }
}
