/*
 * Plays the same input under each highlight mode and compares the fingerprints, then steers one
 * match to a goal and checks the report made for it. The second test depends on its order: the
 * goal must be scored before the report is read, and the clock is asked three times because the
 * second answer changes the third.
 */
using Xunit;

namespace ME.Tests;

/// <summary>Highlights are found before they are shown, and the search does not change the match.</summary>
public class HighlightTests
{
    [Fact]
    public void How_much_is_shown_does_not_change_the_match()
    {
        // Each mode has a runner of its own, so the matches can run side by side. The query is
        // lazy and runs only when the assertion reads it.
        var prints = Enum.GetValues<highlightModes>()
            .AsParallel()
            .Select(mode =>
            {
                var runner = new MatchRunner();
                runner.picture.highlightMode = mode;
                return runner.Play(WatchedMatch.CreateInput(7, 300f)).fingerprint;
            });
        Assert.Single(prints.Distinct());
    }

    [Fact]
    public void A_goal_is_announced_and_a_clock_in_a_hurry_stops_for_it()
    {
        var watched = new WatchedMatch();
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL, match => match.nextEngineState == engineStates.PLAYER_IN_CONTROL);
        // Aims at the goal that the team next on the ball attacks, 1 m beside its middle.
        watched.debug.orderedKick = new v3d(52.5f * match.teams[(int)match.nextTeamInPlay].goalDirection, 1f);
        match = watched.PlayUntil(engineStates.GOAL);
        var report = match.minorityReport.Reports[^1];
        Assert.Equal(
            (MatchEventType.Goal, match.time - 15f, match.time + 10f),
            (report.minorityReportType, report.startTime, report.endTime)
        );

        // With all earlier reports marked as shown, only the goal can hold up the clock.
        foreach (var earlier in match.minorityReport.Reports.SkipLast(1))
            earlier.shownReport = true;
        Assert.Equal(report.startTime - 1f, match.checkHighlightTime(report.startTime - 1f, true));
        // A jump to 5 s past the start is pulled back to just after the start. Once announced, the
        // report lets the same jump through.
        Assert.Equal(report.startTime + 0.01f, match.checkHighlightTime(report.startTime + 5f, true));
        Assert.Equal(report.startTime + 5f, match.checkHighlightTime(report.startTime + 5f, true));

        // The report ends 10 s after the goal, beyond the cut, so it has to go.
        match.minorityReport.ChopEnd(match.time);
        Assert.DoesNotContain(report, match.minorityReport.Reports);
    }
}
