namespace Zor.World;

/// <summary>Checks every month the tournaments of national teams that are over, and the squads of all countries.</summary>
/// <param name="find">Called for every fault.</param>
public sealed class NationsWatch(Game game, WorldFigures figures, Action<FormattableString> find)
{
    private const int GroupMatches = 3,
        MonthsToFindSomebody = 2,
        MonthAfterTournaments = 8;

    /// <summary>The manager of each country at the last check.</summary>
    private readonly Dictionary<short, int> managers = [];

    private readonly SortedDictionary<int, int> changes = [];

    public List<TournamentOutcome> Tournaments { get; } = [];

    /// <summary>How many countries changed their manager, by year.</summary>
    public IReadOnlyDictionary<int, int> ManagersChanged => changes;

    public void Check()
    {
        CheckManagers();
        CheckFriendlies();
        foreach (var competition in game.g_competitions.Values.Where(IsOver))
            End(competition);
        if (game.CurrentDate.Month == MonthAfterTournaments)
            figures.Note(
                WorldFigure.Tournaments,
                game.CurrentDate.Year,
                Tournaments.Count(tournament => tournament.Year == game.CurrentDate.Year)
            );
        foreach (var team in game.g_InternationalTeam.Values)
            if (
                !IsFull(team.Squad)
                || team.Squad.playerData.Exists(player => player.CountryDataID != team.AssociationID || player.IsRetired)
            )
                find(
                    $"{team.Name} has {team.Squad.Count} players in its squad, {team.Squad.playerData.Count(player => player.IsRetired)} of them retired"
                );
    }

    /// <summary>
    /// Whether nobody is missing but keepers. A country may have too few of them until new ones grow up, and nobody else takes their places.
    /// </summary>
    private static bool IsFull(PlayerSquad squad) =>
        squad.Count == InternationalTeam.MaxSquadSize
        || squad.GoalkeeperCount < InternationalTeam.MinKeeperCount
            && squad.Count - squad.GoalkeeperCount == InternationalTeam.MaxSquadSize - InternationalTeam.MinKeeperCount;

    /// <summary>Checks that a vacant post is filled within weeks, and that no manager leads two countries.</summary>
    private void CheckManagers()
    {
        int year = game.CurrentDate.Year;
        changes.TryAdd(year, 0);
        foreach (var team in game.g_InternationalTeam.Values)
        {
            if (team.ManagerID == ManagerList.Vacant)
            {
                var search = game.InternationalController.ManagerController.HiringScheduler.GetCountryHiring(team.AssociationID);
                if (search == null || search.StartDate.AddMonths(MonthsToFindSomebody) < game.CurrentDate)
                    find($"{team.Name} has been without a manager since {search?.StartDate:yyyy-MM-dd}");
                continue;
            }
            if (managers.GetValueOrDefault(team.AssociationID, team.ManagerID) != team.ManagerID)
                changes[year]++;
            managers[team.AssociationID] = team.ManagerID;
            if (team.Manager?.TeamID != team.AssociationID)
                find($"Manager {team.ManagerID} of {team.Name} believes to lead country {team.Manager?.TeamID}");
        }
    }

    /// <summary>Checks that friendlies of national teams take no players out of club matches.</summary>
    private void CheckFriendlies()
    {
        var schedule = game.g_season.Schedule;
        foreach (var day in schedule.Index.OfType(CompetitionType.InternationalFriendly).Select(match => match.Time.Date).Distinct())
        {
            int touched = new[] { -1, 0, 1 }
                .SelectMany(days => schedule.getFixtureSetsForDateDay(day.AddDays(days)))
                .SelectMany(set => set.Fixtures)
                .Count(match => !match.IsInternationalMode && !match.IsPlayed);
            if (touched > 0)
                find($"The friendlies of national teams on {day:yyyy-MM-dd} take players out of {touched} matches of clubs");
        }
    }

    private bool IsOver(Competition competition) =>
        competition.IsInternationalMode
        && competition.Status != ContinentalCompStatus.NotInitialised
        && competition.EndDate.Date < game.CurrentDate.Date
        && !Tournaments.Exists(known => known.Competition == competition.ID && known.Year == competition.EndDate.Year);

    private void End(Competition competition)
    {
        int year = competition.EndDate.Year;
        var final = competition.Cup.Turn[^1].Fixture[0];
        if (
            competition.Groups.SelectMany(group => group.GamesPlayed).All(played => played == GroupMatches)
            && competition.Cup.Turn.TrueForAll(turn => turn.Fixture.TrueForAll(match => match.IsPlayed))
            && competition.Honours.TryGetValue((short)year, out short winner)
            && final.IsForSpecificTeam(winner)
        )
            Tournaments.Add(new TournamentOutcome(competition.ID, competition.Name, year, winner, final.OpponentId(winner)));
        else
            find(
                $"{competition.Name} {year} was not played to its end: it stands at {competition.Status} with {competition.Cup.InCup.Count} teams in its knockout"
            );
    }
}
