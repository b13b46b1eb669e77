namespace Zor.World;

/// <summary>Remembers which steps of the competitions have succeeded, and reports each day those that have not.</summary>
public static partial class GameHealthCheck
{
    private const int EuropeanGroupClubs = 32;
    private const int GroupClubs = 4;

    private static GameHealth Health => Game.GetInstance().Health;

    public static bool SeasonCreatedSuccessfully
    {
        get => Health.IsSeasonCreated;
        set => Health.IsSeasonCreated = value;
    }

    public static void SetPlayoffSuccessState(int compid, bool success) => Health.Playoffs[compid] = success;

    public static void SetGroupStageSuccessState(int compid, bool success) => Health.GroupStages[compid] = success;

    public static void SetLeaguePlayoffSuccessState(int associationId, bool isDone) => Health.LeaguePlayoffs[associationId] = isDone;

    /// <summary>Tells the user once of each step that has failed.</summary>
    public static void DailyHealthCheck()
    {
        PlayForgottenMatches();
        Report(Health.Playoffs, Competition.GetName, "play-offs");
        Report(Health.GroupStages, Competition.GetName, "group stage");
        Report(Health.LeaguePlayoffs, CountryData.GetName, "play-offs");
        Report(SeasonCreatedSuccessfully, "The season that began last is not complete.");
    }

    /// <summary>Whether every league has its full number of clubs, each of them once.</summary>
    public static bool CheckLeaguesInSeason(Season season) =>
        season.Leagues.Count > 0
        && season.Leagues.TrueForAll(league =>
        {
            var clubs = league.ClubID.TakeWhile(club => club != 0).ToList();
            return Check(
                clubs.Count == league.LeagueData.NumTeams && CheckClubsListForZerosAndDuplicates(clubs),
                $"{LeagueData.GetName(league.LeagueDataID)} does not have its clubs, but {clubs.Count}."
            );
        });

    public static bool RunContinentalPlayoffChecks(Competition comp)
    {
        var clubs = comp.Qualifiers.InCup;
        return Check(
            clubs.Count == comp.QualifiersConfig[1].NumTeams && CheckClubsListForZerosAndDuplicates(clubs),
            $"{comp.Name} has {clubs.Count} clubs in its play-offs."
        );
    }

    /// <summary>Checks a competition before its groups are drawn.</summary>
    public static bool RunContinentalGroupStageChecks(Competition comp) =>
        Check(
            comp.ClubIDs.Count == EuropeanGroupClubs && CheckClubsListForZerosAndDuplicates(comp.ClubIDs),
            $"{comp.Name} cannot draw its groups from {comp.ClubIDs.Count} clubs."
        );

    public static bool CheckGroupStageCreatedFully(Competition comp)
    {
        int size = comp.Rules.Domestic?.GroupSize ?? GroupClubs;
        return Check(
            comp.Groups.TrueForAll(group => group.TeamIDs.Count == size && CheckClubsListForZerosAndDuplicates(group.TeamIDs)),
            $"{comp.Name} has a group that is not full."
        );
    }

    /// <summary>Whether the number of clubs in the knockout is a power of two.</summary>
    public static bool IsCopaSudamericanaValid(Competition competition) =>
        Check(int.PopCount(competition.ClubIDs.Count) <= 1, $"{competition.Name} cannot begin with {competition.ClubIDs.Count} clubs.");

    public static bool CheckClubsListForZerosAndDuplicates(List<short> clubs) =>
        !clubs.Contains(0) && clubs.Distinct().Count() == clubs.Count;

    /// <summary>Plays the matches of yesterday that were left unplayed.</summary>
    private static void PlayForgottenMatches()
    {
        foreach (var set in Game.GetInstance().g_season.Schedule.getFixtureSetsForDateDay(Game.GetInstance().CurrentDate.AddDays(-1)))
        foreach (var match in set.Fixtures.FindAll(match => match is { IsPlayed: false, TeamsInitialised: true }))
            Schedule.Play(match, set.Date);
    }

    private static void Report(Dictionary<int, bool> steps, Func<int, string> nameOf, string what)
    {
        foreach (var (id, isDone) in steps.ToList())
        {
            Report(isDone, $"{nameOf(id)} has no {what}.");
            if (isDone)
                steps.Remove(id);
        }
    }

    private static void Report(bool isDone, string otherwise)
    {
        if (isDone)
            Health.Told.Remove(otherwise);
        else if (Health.Told.Add(otherwise))
            Game.GetInstance().Report("health check", new InvalidOperationException(otherwise));
    }

    private static bool Check(bool isRight, string otherwise)
    {
        if (!isRight)
            Debug.LogError(otherwise);
        return isRight;
    }
}
