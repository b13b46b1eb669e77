namespace Zor.World;

/// <summary>
/// Checks who scores in the leagues, whether a season repeats the last one, and whether clubs and players have enough rest between matches.
/// </summary>
public sealed class MatchesWatch(Game game, WorldFigures figures, Action<FormattableString> find)
{
    /// <summary>With fewer matches than this, the share that ends in penalties says nothing.</summary>
    private const int ExtraTimesTogether = 300;

    /// <summary>With fewer matches than this, rest is not judged: in some months only the best clubs play, and they play often.</summary>
    private const int MatchesTogether = 1000;

    /// <summary>The size of a season in a league of twenty clubs. Numbers from other seasons are converted to it.</summary>
    private const int Rounds = 38,
        Matches = 380;

    /// <summary>In seasons with fewer rounds, or already running when the career began, the goals of the best scorer say little.</summary>
    private const int FewRounds = 25;

    private const int HatTrick = 3;
    private const int UnheardOf = 35;

    /// <summary>
    /// The highest allowed share of results that repeat the year before, in percent. By chance it is one match in fifteen.
    /// </summary>
    private const int MostRepeated = 25;

    /// <summary>For each match with extra time, whether it ended in penalties.</summary>
    private readonly List<bool> extraTimes = [];

    private readonly Dictionary<int, Dictionary<(short Home, short Away), (byte, byte)>> lastScores = [];
    private DateTime seen = game.CurrentDate;

    /// <summary>
    /// How many matches the teams have played since the rests were last noted, and how many of those came soon after another match.
    /// </summary>
    private int played,
        soon;

    private Schedule Schedule => game.g_season.Schedule;

    public void EndSeason(ChosenLeague league)
    {
        var matches = Schedule.FixturesOfLeague(league.LeagueDataID).Where(match => match.IsPlayed).ToList();
        CheckRepeats(league, matches);
        double rounds = 2.0 * matches.Count / league.NumClubs;
        if (rounds < FewRounds)
            return;
        var goals = matches
            .SelectMany(
                match => match.goal.Where(goal => goal.type != Constants.CONST_GOALTYPE_OWNGOAL),
                (match, goal) => (match, goal.playerid)
            )
            .ToList();
        // In a career that has lost its history database, the scorers are unknown.
        if (goals.Count == 0)
            return;
        foreach (
            var (figure, role) in new[]
            {
                (WorldFigure.GoalsOfForwards, ePlayerPosition.Attacker),
                (WorldFigure.GoalsOfMidfielders, ePlayerPosition.Midfielder),
                (WorldFigure.GoalsOfDefenders, ePlayerPosition.Defender),
            }
        )
            Note(figure, 100.0 * goals.Count(goal => Game.playerData(goal.playerid).PrimaryRole == role) / goals.Count);
        double best = goals.CountBy(goal => goal.playerid).Max(scorer => scorer.Value) * Rounds / rounds;
        Note(WorldFigure.BestScorer, best);
        Note(WorldFigure.UnheardOfScorers, best >= UnheardOf ? 100 : 0);
        Note(
            WorldFigure.HatTricks,
            (double)goals.CountBy(goal => goal).Count(scorer => scorer.Value >= HatTrick) * Matches / matches.Count
        );
    }

    private void CheckRepeats(ChosenLeague league, List<Fixture> matches)
    {
        var scores = matches
            .GroupBy(match => (match.HomeTeamID, match.AwayTeamID))
            .ToDictionary(pair => pair.Key, pair => (pair.First().homeScore, pair.First().awayScore));
        if (lastScores.TryGetValue(league.LeagueDataID, out var last))
        {
            int again = scores.Keys.Count(last.ContainsKey),
                alike = scores.Count(match => last.TryGetValue(match.Key, out var score) && score == match.Value);
            if (100 * alike > MostRepeated * again)
                find(
                    $"{LeagueData.GetName(league.LeagueDataID)} repeats its last season: {alike} of {again} matches ended as they did then"
                );
        }
        lastScores[league.LeagueDataID] = scores;
    }

    /// <summary>Checks the matches since the last call: how long teams and players had rested, and how level ties were decided.</summary>
    public void CheckPlayed()
    {
        Dictionary<(int Mode, int Team), Fixture> lastOfTeam = [];
        Dictionary<int, Fixture> lastOfPlayer = [];
        foreach (
            var match in Schedule
                .schedule.SkipWhile(set => set.Date < seen.AddDays(-Schedule.DaysOfRest))
                .TakeWhile(set => set.Date < game.CurrentDate)
                .SelectMany(set => set.Fixtures)
                .Where(match => match is { IsPlayed: true, TeamsInitialised: true })
        )
        {
            List<Fixture> before = [];
            List<(PlayerData Player, Fixture Last)> tired = [];
            foreach (short team in match.TeamIDs)
            {
                if (lastOfTeam.TryGetValue((match.MatchType, team), out var last))
                    before.Add(last);
                lastOfTeam[(match.MatchType, team)] = match;
            }
            foreach (
                var player in (match.fixtureClubs ?? []).SelectMany(side => side.playerFixtureData).Where(player => player.TimePlayed > 0)
            )
            {
                if (lastOfPlayer.TryGetValue(player.Id, out var last) && !before.Contains(last))
                    tired.Add((Game.playerData(player.Id), last));
                lastOfPlayer[player.Id] = match;
            }
            if (match.Time < seen)
                continue;
            played += match.TeamIDs.Length;
            soon += before.Count(last => DaysBetween(last, match) <= Schedule.DaysOfRest);
            NoteExtraTime(match);
            foreach (
                var last in before
                    .Distinct()
                    .Where(last => DaysBetween(last, match) <= (IsUsersFriendly(last) || IsUsersFriendly(match) ? 0 : 1))
            )
                find($"{Text(match)} was played the day after {Text(last)}");
            foreach (var (player, last) in tired.Where(entry => DaysBetween(entry.Last, match) < 1).DistinctBy(entry => entry.Last))
                find($"{player.Name} played in {Text(match)} right after {Text(last)}");
        }
        if (played >= MatchesTogether)
        {
            Note(WorldFigure.ShortRests, 100.0 * soon / played);
            played = soon = 0;
        }
        seen = game.CurrentDate;
    }

    private void NoteExtraTime(Fixture match)
    {
        var tie = match.GetFixtureHelper();
        if (tie.WentToExtraTime)
            extraTimes.Add(tie.WentToPenalties);
        if (extraTimes.Count < ExtraTimesTogether)
            return;
        Note(WorldFigure.ShootOuts, 100.0 * extraTimes.Count(ended => ended) / extraTimes.Count);
        extraTimes.Clear();
    }

    /// <summary>The user may arrange one for the day before a match that counts.</summary>
    private static bool IsUsersFriendly(Fixture match) =>
        match is { competitiontype: (int)CompetitionType.Friendly, IsUserTeamInvolved: true };

    private static int DaysBetween(Fixture one, Fixture next) => (next.Time.Date - one.Time.Date).Days;

    private static string Text(Fixture match) =>
        $"{match.HomeClubName} v {match.AwayClubName} ({match.CompetitionName}, {match.Time.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)})";

    private void Note(WorldFigure figure, double value) => figures.Note(figure, game.CurrentDate.AddHours(-1).Year, value);
}
