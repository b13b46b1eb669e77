using System.Globalization;
using ME;
using Zor.World;

namespace Zor.Tools;

/// <summary>A figure of a match that has to be realistic, for both sides together.</summary>
/// <param name="Least">The range in which the average of many matches should lie.</param>
/// <param name="Of">Reads the figure from a match.</param>
/// <param name="Per">What the figure is divided by; if not given, the number of matches.</param>
/// <param name="Scatter">
/// The standard deviation of a single one, where a few hundred matches have too few of them for a sure average.
/// </param>
public sealed record MatchFigure(
    string Name,
    double Least,
    double Most,
    Func<MatchReport, double> Of,
    Func<MatchReport, double>? Per = null,
    string Format = "0.0",
    double Scatter = 0
)
{
    private const int Men = 22;

    public static MatchFigure PenaltiesScored { get; } =
        new("scored %", 72, 82, match => 100 * match.penaltyGoals.Sum(), match => match.penalties.Sum(), "0", Scatter: 43);

    public static IReadOnlyList<MatchFigure> All { get; } =
    [
        new("goals", 2.5, 3, match => match.score.Sum(), Format: "0.00", Scatter: 1.65),
        new("by forwards %", 52, 60, match => ByLine(match, ePlayerPosition.Attacker), match => match.scorers.Count, "0", Scatter: 49),
        new("by defenders %", 9, 15, match => ByLine(match, ePlayerPosition.Defender), match => match.scorers.Count, "0", Scatter: 31),
        new("from afar %", 12, 20, match => 100 * match.play.goalsFromAfar.Sum(), match => match.score.Sum(), "0", Scatter: 36),
        new("own goals", 0, .12, match => match.ownGoals.Sum(), Format: "0.00", Scatter: .25),
        new("shots", 20, 28, match => match.shots.Sum()),
        new("on target", 7, 10, match => match.shotsOnTarget.Sum()),
        new("fouls", 18, 26, match => match.fouls.Sum()),
        new("yellow", 2, 3.5, match => match.yellowCards.Sum(), Format: "0.00"),
        new("red", .1, .25, match => match.redCards.Sum(), Format: "0.00", Scatter: .4),
        new("penalties", .2, .35, match => match.penalties.Sum(), Format: "0.00", Scatter: .5),
        PenaltiesScored,
        new("corners", 8, 12, match => match.corners),
        new("to the far post %", 12, 25, match => 100 * match.play.cornersToFarPost.Sum(), match => match.play.corners.Sum(), "0"),
        new("short goal kicks %", 25, 55, match => 100 * match.play.shortGoalKicks.Sum(), match => match.play.goalKicks.Sum(), "0"),
        new("wait for a cross", 2, 3.5, match => match.play.matesAtCrosses.Sum(), match => match.crosses.Sum()),
        new("keeper moves up m", 14, 25, match => match.play.keeperOut.Average()),
        new("offsides", 3, 6, match => match.offsides.Sum()),
        new("injuries", .3, .6, match => match.injuries.Sum(), Format: "0.00", Scatter: .7),
        new("tackles", 28, 45, match => match.analysed.GetValueOrDefault(MatchEventType.Tackle)),
        new("interceptions", 15, 30, match => match.analysed.GetValueOrDefault(MatchEventType.Intercept)),
        new("dribbles", 25, 45, match => match.analysed.GetValueOrDefault(MatchEventType.Dribble)),
        new("clearances", 25, 45, match => match.analysed.GetValueOrDefault(MatchEventType.Clearance)),
        new("in the air", 25, 45, match => match.analysed.GetValueOrDefault(MatchEventType.AerialChallenge)),
        new("throw-ins", 35, 50, match => match.throwIns),
        new("km a man", 10, 12.5, match => match.metres.Sum(side => side.Values.Sum()) / 1000 / Men),
        new("passes", 700, 1100, match => match.passes.Sum(), Format: "0"),
        new("arrive %", 75, 88, match => 100 * match.arrived.Sum(), match => match.passes.Sum(), "0"),
        new("back to the giver %", 4, 12, match => 100 * match.play.passesBack.Sum(), match => match.arrived.Sum(), "0"),
        new("ping-pongs", 0, .6, match => match.play.pingPongs.Sum(), Format: "0.00"),
        new("head tennis", 0, 1.5, match => match.play.headTennis.Sum(), Format: "0.00"),
        new("free kicks in %", 2, 6, match => 100 * match.play.freeKickGoals.Sum(), match => match.play.freeKicks.Sum(), Scatter: 18),
        new("long runs", 0, 2, match => match.play.longRuns.Sum()),
        new(
            "rating",
            6.5,
            7.2,
            match => match.ratings.Sum(side => side.Sum()),
            match => match.ratings.Sum(side => side.Count),
            Format: "0.00"
        ),
    ];

    private static double ByLine(MatchReport match, ePlayerPosition line) =>
        100 * match.scorers.Count(id => Game.playerData(id).PrimaryRole == line);

    /// <summary>The average over many matches; not a number when there is nothing to divide by.</summary>
    public double Mean(IReadOnlyCollection<MatchReport> matches) => matches.Sum(Of) / (Per == null ? matches.Count : matches.Sum(Per));

    /// <param name="tolerance">How many times as wide as the range what passes may lie.</param>
    /// <param name="count">How many the average is made of.</param>
    public bool IsInRange(double mean, double tolerance, double count)
    {
        double slack = (Most - Least) * (tolerance - 1) / 2 + Scatter / Math.Sqrt(count);
        return double.IsNaN(mean) || mean >= Least - slack && mean <= Most + slack;
    }

    public string Text(double value) => value.ToString(Format, CultureInfo.InvariantCulture);
}
