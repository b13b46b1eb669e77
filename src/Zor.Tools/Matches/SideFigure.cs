using System.Globalization;
using ME;

namespace Zor.Tools;

/// <summary>A figure of the home team's play that instructions may change.</summary>
public sealed record SideFigure(string Name, string Format, Func<MatchReport, double> Of)
{
    public static SideFigure Points { get; } = new("points", "0.00", match => PointsOf(match, 0));

    // csharpier-ignore
    public static IReadOnlyList<SideFigure> All { get; } =
    [
        Points,
        new("goals", "0.00", match => match.score[0]),
        new("against", "0.00", match => match.score[1]),
        new("attacks", "0.0", match => match.play.attacks[0]),
        new("shots", "0.0", match => match.shots[0]),
        new("shots against", "0.0", match => match.shots[1]),
        new("shot from m", "0.0", match => match.shotMetres[0] / Math.Max(match.shots[0], 1)),
        new("ball %", "0.0", match => match.possession[0]),
        new("passes", "0", match => match.passes[0]),
        new("arrive %", "0.0", match => 100.0 * match.arrived[0] / Math.Max(match.passes[0], 1)),
        new("long balls", "0.0", match => match.longBalls[0]),
        new("crosses", "0.0", match => match.crosses[0]),
        new("cross from m", "0.0", match => match.crossMetres[0] / Math.Max(match.crosses[0], 1)),
        new("by backs", "0.0", match => match.crossesByBacks[0]),
        new("steps with ball", "0", match => match.dribbles[0]),
        new("ball wide m", "0.0", match => match.ballWide[0]),
        new("ball left m", "0.0", match => match.ballLeft[0]),
        new("own half %", "0.0", match => match.ownHalf[0]),
        new("duels won", "0.0", match => match.duelsWon[0]),
        new("fouls", "0.0", match => match.fouls[0]),
        new("cards", "0.00", match => match.yellowCards[0] + match.redCards[0]),
        new("offsides", "0.0", match => match.offsides[0]),
        new("back line m", "0.0", match => match.shape[0].backLine),
        new("front line m", "0.0", match => match.shape[0].frontLine),
        new("width m", "0.0", match => match.shape[0].width),
        new("keeper m", "0.0", match => match.shape[0].keeper),
        new("restarts s", "0", match => match.restartTime[0]),
        new("km", "0.0", match => match.metres[0].Values.Sum() / 1000),
        new("fit at the end %", "0.0", match => match.play.condition[0]),
        new("won high %", "0.0", match => 100.0 * match.play.ballsWonHigh[0] / Math.Max(match.play.ballsWon[0], 1)),
        new("won low, long %", "0.0", match => 100.0 * match.play.longOutlets[0] / Math.Max(match.play.outlets[0], 1)),
        new("behind the ball", "0.00", match => match.play.behindBall[0]),
        new("block m", "0.0", match => match.play.blockHeight[0]),
        new("block wide m", "0.0", match => match.play.blockWidth[0]),
        new("passes a spell", "0.00", match => (double)match.arrived[0] / Math.Max(match.play.spells[0], 1)),
        new("pass m", "0.0", match => match.play.passMetres[0] / Math.Max(match.play.playedPasses[0], 1)),
        new("quick shots", "0.0", match => match.play.quickShots[0]),
        new("long runs", "0.0", match => match.play.longRuns[0]),
        new("into space", "0.0", match => match.play.spaceBalls[0]),
        new("of it out", "0.0", match => match.play.spaceBallsOut[0]),
        new("keeper rolls", "0.00", match => match.play.keeperRolls[0]),
        new("rolled", "0.00", match => match.play.keeperRolled[0]),
    ];

    /// <summary>The average figures of each player in some places of the home team.</summary>
    // csharpier-ignore
    public static IReadOnlyList<SideFigure> OfMen(IReadOnlyList<int> places)
    {
        return
        [
            OfMan("his balls", "0.0", man => man.received),
            OfMan("high ones", "0.0", man => man.receivedHigh),
            OfMan("in the area", "0.00", man => man.receivedInArea),
            OfMan("his height m", "0.0", man => man.height),
            OfMan("without ball m", "0.0", man => man.heightWithout),
            OfMan("from middle m", "0.0", man => man.wide),
            OfMan("he wins", "0.0", man => man.ballsWon),
            OfMan("of it upfield", "0.0", man => man.ballsWonUpfield),
            OfMan("tackles", "0.00", man => man.tackles),
            OfMan("carries it m", "0", man => man.carried),
            OfMan("beats", "0.0", man => man.beaten),
            OfMan("his long balls", "0.0", man => man.longBalls),
            OfMan("his crosses", "0.00", man => man.crosses),
            OfMan("sets up shots", "0.00", man => man.shotsSetUp),
            OfMan("his shots", "0.00", man => man.shots),
        ];

        SideFigure OfMan(string name, string format, Func<ManReport, double> of) =>
            new(name, format, match => places.Average(place => of(match.men[0][place])));
    }

    /// <summary>The points for a match: three for a win, one for a draw.</summary>
    public static int PointsOf(MatchReport match, int side) =>
        match.score[side] > match.score[1 - side] ? 3
        : match.score[0] == match.score[1] ? 1
        : 0;

    public string Text(double value) => value.ToString(Format, CultureInfo.InvariantCulture);

    /// <summary>
    /// How clearly a figure changes between two ways to play the same matches: the average change, divided by its standard error.
    /// </summary>
    public double Clarity(IReadOnlyList<MatchReport> before, IReadOnlyList<MatchReport> after)
    {
        double[] changes = [.. before.Zip(after, (one, other) => Of(other) - Of(one))];
        double mean = changes.Average(),
            squares = changes.Sum(change => (change - mean) * (change - mean));
        return mean == 0 ? 0 : mean / Math.Sqrt(Math.Max(squares, 1e-9) / changes.Length / Math.Max(changes.Length - 1, 1));
    }
}
