namespace Zor.World;

/// <remarks>No club plays on two days running. Between two matches a club has two free days wherever the week has room.</remarks>
public partial class Schedule
{
    internal const int DaysOfRest = 2;

    /// <summary>How many days a match may move so that its clubs get more rest, and how many when they would have none at all.</summary>
    private const int NearDays = 3,
        FarDays = 10;

    private readonly Dictionary<int, Fixture> lastMatches = [];
    private (DateTime Day, int Sets) lastMatchesOf;

    /// <summary>The match in which a player was on the pitch earlier today, for his club or his country.</summary>
    public Fixture? LastMatchOf(int player)
    {
        var now = Game.GetInstance().CurrentDate;
        int begun = schedule.FirstFrom(now, near: lastMatchesOf.Sets);
        if (lastMatchesOf != (now.Date, begun))
        {
            lastMatchesOf = (now.Date, begun);
            lastMatches.Clear();
            var matches = SetsBetween(now.Date, now.AddTicks(-1)).SelectMany(set => set.Fixtures).Where(match => match.IsPlayed).ToList();
            if (matches.FindAll(match => match.IsOnlyStored) is { Count: > 0 } stored)
                SQLiteService.Current.fixtureTableManager.Restore(stored);
            foreach (var match in matches)
            foreach (var side in match.fixtureClubs ?? [])
            foreach (var man in side.playerFixtureData)
                if (man.TimePlayed > 0)
                    lastMatches[man.Id] = match;
        }
        return lastMatches.GetValueOrDefault(player);
    }

    /// <summary>A club's matches on a day and on those around it.</summary>
    public IEnumerable<Fixture> MatchesAround(short club, DateTime day, int days) =>
        Index.OfTeamBetween(club, GameMode.Club, day.Date.AddDays(-days), day.Date.AddDays(days + 1).AddTicks(-1));

    /// <summary>
    /// Calls off the friendlies on the day of a competitive match and on the days beside it. The user decides himself how much rest his
    /// club needs, so his friendlies only make way for a match of the same day.
    /// </summary>
    private void CallOffFriendliesNear(Fixture fixture)
    {
        if (!Counts(fixture))
            return;
        foreach (short club in fixture.TeamIDs)
        foreach (var friendly in MatchesAround(club, fixture.Time, 1).Where(PreSeason.IsOpenFriendly).ToList())
            if (friendly.Time.Date == fixture.Time.Date || !friendly.IsUserTeamInvolved)
                CallOff(friendly);
    }

    /// <summary>
    /// Removes a friendly that has to make room for a match that counts, and tells the user if it was his. In the hour in which his country
    /// begins a season, its friendlies have only just been planned, and he knows none of them.
    /// </summary>
    internal void CallOff(Fixture friendly)
    {
        RemoveFixture(friendly, friendly.Time);
        if (
            friendly.IsUserTeamInvolved
            && !Game.GetInstance().UnfinishedRollOvers.Exists(begun => begun.Countries.Contains(Game.CurrentUserClubAssociationID))
        )
            Shell.Current.ShowToast(
                Translation.GetText(
                    "friendly-called-off",
                    ("Club Name", Club.GetName(friendly.OpponentId(friendly.UserTeamID), false, false))
                )
            );
    }

    /// <summary>When two matches are too close together, moves the less important one to another day.</summary>
    public void KeepRest(Fixture fixture)
    {
        if (!Counts(fixture))
            return;
        foreach (short club in fixture.TeamIDs)
        foreach (var other in MatchesAround(club, fixture.Time, DaysOfRest).ToList())
        {
            var lesser = !other.IsPlayed && Importance(other) <= Importance(fixture) ? other : fixture;
            if (other != fixture && Counts(other) && Importance(lesser) < Importance(CompetitionType.Continental))
                GiveRest(lesser);
        }
    }

    private static bool Counts(Fixture fixture) =>
        fixture is { IsClubMode: true, TeamsInitialised: true } && fixture.competitiontype != (int)CompetitionType.Friendly;

    private static int Importance(Fixture fixture) => Importance((CompetitionType)fixture.competitiontype);

    private static int Importance(CompetitionType type) =>
        type switch
        {
            CompetitionType.League => 0,
            CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff => 1,
            CompetitionType.Cup => 2,
            _ => 3,
        };

    /// <summary>Moves a match to the nearest day that gives its clubs more rest. Without such a day it stays.</summary>
    private void GiveRest(Fixture match)
    {
        var planned = match.Time.Date;
        int rest = RestAround(match, planned);
        // The final between two conferences has been announced with its day, so one free day must do.
        if (rest > 0 && match.HasGroundOfCompetition)
            return;
        // MaxBy takes the first of equally good days, which is the nearest.
        var day = DaysFor(match, rest == 0 ? FarDays : NearDays).Prepend(planned).MaxBy(day => RestAround(match, day));
        if (day == planned)
            return;
        RemoveFixture(match, match.Time);
        Place(match, day.AddHours(GetCountryKickOffTime(Club.GetAssociationID(match.HomeTeamID), day.DayOfWeek)));
    }

    /// <summary>
    /// How many free days the clubs have before and after a match on this day, up to the number that matters; -1 when one of them plays on
    /// the day itself.
    /// </summary>
    private int RestAround(Fixture match, DateTime day) =>
        match
            .TeamIDs.SelectMany(club => MatchesAround(club, day, DaysOfRest))
            .Where(other => other != match && Counts(other))
            .Select(other => Math.Abs((other.Time.Date - day.Date).Days) - 1)
            .Append(DaysOfRest)
            .Min();

    /// <summary>
    /// The days to which a match may move, the nearest first. It stays between the neighbouring matches of the same competition and avoids
    /// the days of national teams.
    /// </summary>
    private List<DateTime> DaysFor(Fixture match, int furthest)
    {
        var same = match
            .TeamIDs.SelectMany(club => MatchesAround(club, match.Time, furthest))
            .Where(other => other != match && other.competitiontype == match.competitiontype && other.CompetitionID == match.CompetitionID)
            .Select(other => other.Time)
            .ToList();
        var today = Game.GetInstance().CurrentDate.Date;
        var from = same.Where(time => time < match.Time).Append(today).Max().Date;
        var to = same.Where(time => time > match.Time).Append(LastDayFor(match)).Min().Date;
        return Enumerable
            .Range(1, furthest)
            .SelectMany(days => new[] { match.Time.Date.AddDays(days), match.Time.Date.AddDays(-days) })
            .Where(day => day > from && day < to && !IsDayOfCountries(day))
            .ToList();
    }

    /// <summary>The day before which a match must be played: the last day of its league, or the final of its play-offs.</summary>
    private DateTime LastDayFor(Fixture match) =>
        (CompetitionType)match.competitiontype switch
        {
            CompetitionType.League => FixturesOfLeague(match.CompetitionID)[^1].Time.AddDays(1),
            CompetitionType.PromotionPlayoff when !match.finalCompetitionFixture => Index
                .OfCompetition(CompetitionType.PromotionPlayoff, match.CompetitionID)[^1]
                .Time.AddDays(-1),
            _ => DateTime.MaxValue,
        };

    private bool IsDayOfCountries(DateTime day) =>
        SetsBetween(day.AddDays(-1), day.AddDays(2).AddTicks(-1)).Any(set => set.Fixtures.Exists(match => match.IsInternationalMode));
}
