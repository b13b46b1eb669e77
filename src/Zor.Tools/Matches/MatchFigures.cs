using System.Globalization;
using System.Text.Json;
using ME;

namespace Zor.Tools;

/// <summary>Prints the figures of matches, or writes them as JSON.</summary>
public static class MatchFigures
{
    private static readonly string[] periodNames = ["first half", "second half", "extra time, first half", "extra time, second half"];

    public static void Print(MatchReport report, double ms, double kilobytes)
    {
        if (report.states == 0)
        {
            report.findings.ForEach(Console.WriteLine);
            return;
        }
        Line($"seed {report.seed}: {report.score[0]}:{report.score[1]}");
        for (int i = 0; i < report.periods.Count; i++)
        {
            var period = report.periods[i];
            Line(
                $"{periodNames[i]}: {period.start:0.0} to {period.end:0.0} s, whistle at {Clock(period.clockEnd)}, {period.kickOff} kicked off, HOME attacked {(period.homeDirection > 0 ? "+x" : "-x")}"
            );
        }
        if (report.shootout is { } shootout)
            Line($"penalties {shootout[0]}:{shootout[1]}");
        Line($"passes {report.passes[0]} and {report.passes[1]}, arrived {report.arrived[0]} and {report.arrived[1]}");
        Line(
            $"shots {report.shots[0]} and {report.shots[1]}, on target {report.shotsOnTarget[0]} and {report.shotsOnTarget[1]}, saves {report.saves[0]} and {report.saves[1]}"
        );
        Line(
            $"fouls {report.fouls[0]} and {report.fouls[1]}, yellow cards {report.yellowCards[0]} and {report.yellowCards[1]}, red cards {report.redCards[0]} and {report.redCards[1]}, offsides {report.offsides[0]} and {report.offsides[1]}"
        );
        Line($"possession {report.possession[0]:0} % and {report.possession[1]:0} %");
        Line(
            $"out of play: {report.throwIns} throw-ins, {report.goalKicks} goal kicks, {report.corners} corners, ball dead for {report.deadBall:0} s"
        );
        foreach (var side in KEY.teams)
        {
            var shape = report.shape[(int)side];
            Line($"{side}: back line {shape.backLine:0.0} m, front line {shape.frontLine:0.0} m, width {shape.width:0.0} m");
            if (report.subs[(int)side].Count > 0)
                Line(
                    $"{side} substitutions: {string.Join(", ", report.subs[(int)side].Select(sub => $"{Clock(sub.time)} {sub.playerOn} for {sub.playerOff}"))}"
                );
            Line(
                $"{side} metres run: {string.Join(", ", report.metres[(int)side].Select(run => string.Create(CultureInfo.InvariantCulture, $"{run.Key}: {run.Value:0}")))}"
            );
        }
        Line($"{report.states} states, {ms / report.states:0.000} ms and {kilobytes / report.states:0.0} KB each, {ms:0} ms in all");
        report.findings.ForEach(Console.WriteLine);
        Line($"{(report.findings.Count == 0 ? "no findings" : $"{report.findings.Count} findings")}");
        Line($"fingerprint {report.fingerprint}");
    }

    /// <summary>Prints the averages of many matches.</summary>
    /// <param name="sides">What the home and the away side are called.</param>
    public static void PrintMeans(MatchReport[] reports, string[] sides)
    {
        var played = reports.Where(report => report.states > 0).ToArray();
        if (played.Length == 0)
            return;
        Line($"on average {Mean(report => report.states):0} states, ball dead for {Mean(report => report.deadBall):0} s");
        Line(
            $"out of play: {Mean(report => report.throwIns):0.0} throw-ins, {Mean(report => report.goalKicks):0.0} goal kicks, {Mean(report => report.corners):0.0} corners"
        );
        foreach (var (i, side) in sides.Index())
        {
            Line(
                $"{side}: {Mean(report => report.score[i]):0.00} goals, {Mean(report => report.passes[i]):0} passes of which {Mean(report => report.arrived[i]):0} arrived, possession {Mean(report => report.possession[i]):0} %, back line {Mean(report => report.shape[i].backLine):0.0} m, {Mean(report => report.metres[i].Values.Sum()) / 1000:0} km run"
            );
            Line(
                $"{side}: {Mean(report => report.shots[i]):0.0} shots, {Mean(report => report.shotsOnTarget[i]):0.0} on target, {Mean(report => report.saves[i]):0.0} saves, {Mean(report => report.fouls[i]):0.0} fouls, {Mean(report => report.yellowCards[i] + report.redCards[i]):0.0} cards, {Mean(report => report.offsides[i]):0.0} offsides, {Mean(report => report.subs[i].Count):0.0} substitutions"
            );
            Line(
                $"{side}: {Mean(report => report.shotsBlocked[i]):0.0} shots blocked, {Mean(report => report.woodwork[i]):0.00} against the woodwork, {Mean(report => report.ownGoals[i]):0.00} own goals, {Mean(report => report.interceptions[i]):0.0} interceptions, {Mean(report => report.catches[i]):0.0} balls caught"
            );
            Line(
                $"{side}: {Mean(report => report.injuries[i]):0.00} injuries, {Mean(report => report.penalties[i]):0.00} penalties of which {Mean(report => report.penaltyGoals[i]):0.00} went in, {Mean(report => report.crosses[i]):0.0} crosses, {Mean(report => report.shootout?[i] ?? 0):0.00} goals in shoot-outs"
            );
            Line(
                $"{side}: play by thirds {Means(report => report.thirds[i], "0")} %, form by place {Means(report => report.form[i], "0.0")}"
            );
        }

        double Mean(Func<MatchReport, double> figure) => played.Average(figure);

        string Means(Func<MatchReport, float[]> figures, string format) =>
            string.Join(
                ' ',
                figures(played[0]).Select((_, at) => Mean(report => figures(report)[at]).ToString(format, CultureInfo.InvariantCulture))
            );
    }

    public static void Write(MatchReport[] reports, string path)
    {
        using var stream = File.Create(path);
        using var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true });
        if (reports.Length > 1)
            json.WriteStartArray();
        foreach (var report in reports)
            Write(json, report);
        if (reports.Length > 1)
            json.WriteEndArray();
    }

    private static void Write(Utf8JsonWriter json, MatchReport report)
    {
        json.WriteStartObject();
        json.WriteNumber("seed", report.seed);
        WriteNumbers(json, "score", report.score);
        json.WriteStartArray("periods");
        foreach (var period in report.periods)
        {
            json.WriteStartObject();
            json.WriteNumber("start", period.start);
            json.WriteNumber("end", period.end);
            json.WriteNumber("clockEnd", period.clockEnd);
            json.WriteString("kickOff", Name(period.kickOff));
            json.WriteNumber("homeDirection", period.homeDirection);
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteNumber("states", report.states);
        json.WriteNumber("passes", report.passes.Sum());
        json.WriteNumber("arrived", report.arrived.Sum());
        WriteNumbers(json, "shots", report.shots);
        WriteNumbers(json, "shotsOnTarget", report.shotsOnTarget);
        WriteNumbers(json, "saves", report.saves);
        WriteNumbers(json, "catches", report.catches);
        WriteNumbers(json, "woodwork", report.woodwork);
        WriteNumbers(json, "shotsBlocked", report.shotsBlocked);
        WriteNumbers(json, "ownGoals", report.ownGoals);
        WriteNumbers(json, "interceptions", report.interceptions);
        WriteNumbers(json, "fouls", report.fouls);
        WriteNumbers(json, "yellowCards", report.yellowCards);
        WriteNumbers(json, "redCards", report.redCards);
        WriteNumbers(json, "offsides", report.offsides);
        WriteNumbers(json, "substitutions", [.. report.subs.Select(subs => subs.Count)]);
        json.WriteStartArray("possession");
        foreach (float share in report.possession)
            json.WriteNumberValue(share);
        json.WriteEndArray();
        json.WriteStartObject("out");
        json.WriteNumber("throwIn", report.throwIns);
        json.WriteNumber("goalKick", report.goalKicks);
        json.WriteNumber("corner", report.corners);
        json.WriteEndObject();
        json.WriteStartObject("shape");
        foreach (var side in KEY.teams)
        {
            json.WriteStartObject(Name(side));
            json.WriteNumber("backLine", report.shape[(int)side].backLine);
            json.WriteNumber("frontLine", report.shape[(int)side].frontLine);
            json.WriteNumber("width", report.shape[(int)side].width);
            json.WriteEndObject();
        }
        json.WriteEndObject();
        json.WriteStartObject("metres");
        foreach (var side in KEY.teams)
        {
            json.WriteStartObject(Name(side));
            foreach (var (number, metres) in report.metres[(int)side])
                json.WriteNumber(number.ToString(CultureInfo.InvariantCulture), metres);
            json.WriteEndObject();
        }
        json.WriteEndObject();
        json.WriteStartArray("findings");
        report.findings.ForEach(json.WriteStringValue);
        json.WriteEndArray();
        json.WriteString("fingerprint", report.fingerprint);
        json.WriteEndObject();
    }

    private static void WriteNumbers(Utf8JsonWriter json, string name, int[] numbers)
    {
        json.WriteStartArray(name);
        foreach (int number in numbers)
            json.WriteNumberValue(number);
        json.WriteEndArray();
    }

    private static string Name(TeamID side) => side == TeamID.HOME ? "home" : "away";

    private static string Clock(float seconds) => $"{(int)seconds / 60}:{(int)seconds % 60:00}";

    private static void Line(FormattableString text) => Console.WriteLine(text.ToString(CultureInfo.InvariantCulture));
}
