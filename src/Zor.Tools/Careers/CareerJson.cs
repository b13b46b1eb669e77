using System.Globalization;
using System.Text.Json;
using Zor.World;

namespace Zor.Tools;

/// <summary>Writes the results of a run as JSON, with clubs and players as ids.</summary>
public static class CareerJson
{
    private static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    public static void Write(string file, CareerOptions options, CareerRun run, DateTime from, double daysPerSecond, string fingerprint) =>
        File.WriteAllText(
            file,
            JsonSerializer.Serialize(
                new
                {
                    country = options.Country,
                    club = run.Game.CurrentManagedClubId,
                    seed = options.Seed,
                    from = Text(from),
                    to = Text(run.Game.CurrentDate),
                    daysPerSecond,
                    fingerprint,
                    findings = run.Findings.Select(finding => new { date = Text(finding.Date), text = finding.Text }),
                    seasons = run.Seasons.Select(season => new
                    {
                        association = season.Association,
                        season = season.Season,
                        leagues = season.Leagues.Select(league => new
                        {
                            league = league.League,
                            table = league.Table,
                            promoted = league.Promoted,
                            relegated = league.Relegated,
                        }),
                        cups = season.Cups.Select(cup => new
                        {
                            cup = cup.Cup,
                            winner = cup.Winner,
                            runnerUp = cup.RunnerUp,
                        }),
                    }),
                    tournaments = run.Tournaments.Select(tournament => new
                    {
                        competition = tournament.Competition,
                        year = tournament.Year,
                        winner = tournament.Winner,
                        runnerUp = tournament.RunnerUp,
                    }),
                    titles = run.Titles.Select(title => new
                    {
                        competition = title.Competition,
                        season = title.Season,
                        winner = title.Winner,
                        runnerUp = title.RunnerUp,
                    }),
                    fixtures = run.Game.g_season.Schedule.schedule.SelectMany(set => set.Fixtures).Select(Entry),
                },
                Indented
            )
        );

    private static object Entry(Fixture fixture) =>
        new
        {
            time = Text(fixture.Time),
            type = fixture.competitiontype,
            competition = fixture.CompetitionID,
            home = fixture.HomeTeamID,
            away = fixture.AwayTeamID,
            score = fixture.IsPlayed ? new int[] { fixture.homeScore, fixture.awayScore } : null,
            leg1Score = Pair(fixture.leg1Score),
            penalty = Pair(fixture.penalty),
            fixture.attendance,
            fixture.manofmatch,
            sides = fixture.fixtureClubs?.Select(side => new
            {
                club = side.clubId,
                formation = side.formationId,
                side.possession,
                shots = side.shotsongoal,
                onTarget = side.shotsontarget,
                side.corners,
                players = side
                    .playerFixtureData.Where(player => player.Id != 0)
                    .Select(player => new
                    {
                        id = player.Id,
                        from = player.timeStarted,
                        to = player.timeFinished,
                        rating = player.performance,
                    }),
            }),
            goals = fixture.goal.Select(goal => new
            {
                player = goal.playerid,
                minute = goal.time,
                kind = goal.type,
            }),
            assists = fixture.assist.Select(Moment),
            yellow = fixture.yellow.Select(Moment),
            red = fixture.red.Select(Moment),
            injuries = fixture.injury.Select(injury => new
            {
                player = injury.playerid,
                minute = injury.time,
                days = injury.length,
                kind = injury.type,
            }),
            subs = fixture.sub.Select(change => new
            {
                off = change.playeroffid,
                on = change.playeronid,
                minute = change.time,
            }),
        };

    private static object Moment(GameEvent happened) => new { player = happened.playerid, minute = happened.time };

    private static int[]? Pair(sbyte[] score) => score[0] < 0 ? null : [score[0], score[1]];

    private static string Text(DateTime date) => date.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
