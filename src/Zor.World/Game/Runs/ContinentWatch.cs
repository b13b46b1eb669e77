namespace Zor.World;

/// <summary>Checks the continental competitions at the end of their season, and on which days their clubs have played.</summary>
/// <param name="find">Called for every fault.</param>
public sealed class ContinentWatch(Game game, Action<FormattableString> find)
{
    public List<TitleOutcome> Titles { get; } = [];

    public void EndSeason()
    {
        foreach (var competition in game.g_competitions.Values.Where(competition => competition.IsClubMode))
        {
            CheckGroups(competition);
            if (
                competition.Cup is { InCup: [var winner], Turn: [.., { Fixture: [{ IsPlayed: true } final] }] }
                && competition.Cup.Turn.Concat(competition.Qualifiers.Turn).All(turn => turn.Fixture.TrueForAll(match => match.IsPlayed))
                && Competition.GetLastWinnerClubID(competition.ID) == winner
            )
                Titles.Add(new TitleOutcome(competition.ID, competition.SeasonID, winner, final.OpponentId(winner)));
            else
                find(
                    $"{competition.Name} was not played to its end: it stands at {competition.Status} with {competition.Cup.InCup.Count} clubs in its knockout"
                );
        }
        CheckDays();
    }

    private void CheckGroups(Competition competition)
    {
        var clubs = competition.Groups.SelectMany(group => group.TeamIDs).ToList();
        if (competition.Groups.Count != competition.NumGroups || !GameHealthCheck.CheckClubsListForZerosAndDuplicates(clubs))
            find(
                $"{competition.Name} had {clubs.Distinct().Count()} clubs in {competition.Groups.Count} groups of {competition.NumGroups}"
            );
        foreach (var group in competition.Groups)
            if (
                group.GamesPlayed.Exists(played => played != group.GamesPlayed[0])
                || group.GamesPlayed.Sum(played => played) != 2 * group.Turns.Sum(turn => turn.NumFixtures)
            )
                find(
                    $"{competition.Name}, group {group.GroupNumber + 1}: its table counts {group.GamesPlayed.Sum(played => played) / 2} matches of {group.Turns.Sum(turn => turn.NumFixtures)}"
                );
    }

    private void CheckDays()
    {
        foreach (var day in game.g_season.Schedule.schedule.GroupBy(set => set.Date.Date))
        foreach (
            var club in day.SelectMany(set => set.Fixtures)
                .Where(IsFixed)
                .SelectMany(match => match.TeamIDs)
                .GroupBy(id => id)
                .Where(matches => matches.Count() > 1)
        )
            find(
                $"{Club.GetName(club.Key, appendClubID: true, nonPlayerRelated: true)} played {club.Count()} times on {day.Key:yyyy-MM-dd}"
            );

        static bool IsFixed(Fixture match) =>
            match is { IsClubMode: true, TeamsInitialised: true } && match.competitiontype != (int)CompetitionType.Friendly;
    }
}
