namespace Zor.World;

/// <remarks>Finds a day for a fixture, and moves other matches out of its way.</remarks>
public partial class Schedule
{
    public void AddFixture(Fixture fixture) => AddFixture(fixture, DateTime.MinValue);

    /// <summary>
    /// Adds a fixture near the desired time. A cup match moves a day earlier when one of its clubs has another match at that hour. If a
    /// club would play twice on a day, the match moves to the next day on which both sides are free. Friendlies and matches of national
    /// teams are never moved.
    /// </summary>
    public void AddFixture(Fixture fixture, DateTime desiredTime)
    {
        Place(fixture, desiredTime);
        // League fixtures are planned with enough days of rest already.
        if (fixture.competitiontype != (int)CompetitionType.League)
            KeepRest(fixture);
    }

    private void Place(Fixture fixture, DateTime desiredTime)
    {
        if (desiredTime.Hour == 0)
            DebugZor.LogError(
                $"ERROR: Schedule::AddFixture() - adding fixture {fixture.HomeClubName} v {fixture.AwayClubName} at midnight ({desiredTime})"
            );
        var time = AvoidClash(fixture, desiredTime);
        while (IsDoubleBooking(fixture, time))
        {
            desiredTime = desiredTime.AddDays(1);
            time = AvoidClash(fixture, desiredTime);
        }
        ReportNationalTeamsTwice(fixture, time);
        fixture.Time = time;
        // The index must exist before the fixture enters its set. An index built afterwards would count the fixture twice.
        Index.Add(fixture);
        getFixtureSetForDate(time, true)!.Fixtures.Add(fixture);
        if (fixture.IsPlayed)
            return;
        CallOffFriendliesNear(fixture);
        UpdateUnplayedFixtureDate(fixture);
        UpdateUnplayedFixtureDateForManagedClub(fixture);
    }

    public void RemoveFixture(Fixture fixture) => RemoveFixture(fixture, DateTime.MinValue);

    /// <summary>Removes a fixture. If it is not found at the given time, the whole calendar is searched.</summary>
    public void RemoveFixture(Fixture fixture, DateTime dateTime)
    {
        if (dateTime != DateTime.MinValue)
        {
            if (getFixtureSetForDate(dateTime, false) is { } expected && TakeOut(expected, fixture))
                return;
            DebugZor.LogWarning(
                $"WARN: Schedule::RemoveFixture - could not remove {fixture.HomeTeamID} V {fixture.AwayTeamID} from {dateTime}"
            );
        }
        if (getFixtureSetForDate(fixture.Time, false) is not { } own || !TakeOut(own, fixture))
            _ = schedule.Any(set => TakeOut(set, fixture));
    }

    public void RemoveFixturesForCountry(int countryId)
    {
        if (Index.OfCountry(countryId).Count > 0)
            RemoveWhere(fixture => fixture.countryid == countryId);
    }

    public void RemoveFixturesForCompetition(int competitionID) =>
        RemoveWhere(fixture => fixture.CompetitionID == competitionID && fixture.competitiontype == (int)CompetitionType.International);

    public void RemovePlayedFriendliesOfNationalTeams() =>
        RemoveWhere(fixture => fixture.IsPlayed && fixture.competitiontype == (int)CompetitionType.InternationalFriendly);

    /// <summary>
    /// Removes the fixtures of the clubs of some countries, and all continental ones, whose competitions have ended by then.
    /// </summary>
    public void RemoveFixturesForClubs(IReadOnlyCollection<int> countries) =>
        RemoveWhere(fixture =>
            fixture.IsClubMode && (fixture.competitiontype == (int)CompetitionType.Continental || countries.Contains(fixture.countryid))
        );

    /// <summary>
    /// Lets competitions and the calendar share the same match objects. After loading each has its own copy, and a result would reach only
    /// one.
    /// </summary>
    public void JoinWithCalendar(IEnumerable<Turn> turns)
    {
        foreach (var turn in turns)
        foreach (var (place, match) in turn.Fixture.Index().ToList())
        {
            if (match.IsClubMode && !match.HomeTeamInitialised)
                continue;
            // Matches at the same hour whose teams are not known yet differ only in their ground.
            if (SameAs(match).FirstOrDefault(other => match.Equals(other) && match.stadiumid == other.stadiumid) is { } same)
                turn.Fixture[place] = same;
            else if (!match.IsPlayed)
                AddFixture(match, match.Time);
        }
    }

    /// <summary>
    /// Moves the friendlies that the user's new club had arranged before the season to its country, so that the user is shown them.
    /// </summary>
    public void UpdateAssociationForArrangedFriendlies(int managedClubID, int countryID)
    {
        var arranged = Index
            .OfTeam(managedClubID, GameMode.Club)
            .TakeWhile(fixture => fixture.competitiontype != (int)CompetitionType.League)
            .Where(fixture => !fixture.IsPlayed && fixture.competitiontype == (int)CompetitionType.Friendly)
            .ToList();
        foreach (var old in arranged)
        {
            var fixture = new Fixture
            {
                countryid = countryID,
                competitiontype = (int)CompetitionType.Friendly,
                Time = old.Time,
            };
            fixture.SetTeamsAndStadium(old.HomeTeamID, old.AwayTeamID);
            RemoveFixture(old, old.Time);
            AddFixture(fixture, fixture.Time);
        }
    }

    /// <summary>Describes for the log which matches clash with another.</summary>
    public static string GetFixtureClashDetails(Fixture fixture, List<Fixture> fixtures) =>
        $"{fixture.HomeClubName}({fixture.HomeTeamID}) v {fixture.AwayClubName}({fixture.AwayTeamID}). Fixture Clash, Date: {fixture.Time:d}, "
        + $"competitionType:{fixture.competitiontype}, competitionID:{fixture.CompetitionID}"
        + string.Concat(
            fixtures.Select(other =>
                $"\nClashed with {other.Time:d}, competitionType: {other.competitiontype}, "
                + $"competitionID: {other.CompetitionID}, teams: {other.HomeClubName} v {other.AwayClubName}"
            )
        );

    /// <summary>
    /// The time of a fixture, a day earlier if a cup or continental match clashes with another match. Leagues and friendlies keep their
    /// time.
    /// </summary>
    private DateTime AvoidClash(Fixture fixture, DateTime time)
    {
        if (
            (CompetitionType)fixture.competitiontype is not (CompetitionType.Cup or CompetitionType.Continental)
            || getFixtureSetForDate(time, false)?.Fixtures.Find(other => IsClash(fixture, other)) is not { } clash
        )
            return time;
        DebugZor.Log($"Adding {Describe(fixture)} on date {time:D}, but found clashing {Describe(clash)}");
        return time.AddDays(-1);
    }

    private static bool IsClash(Fixture fixture, Fixture other) =>
        other.competitiontype != fixture.competitiontype
        && (other.competitiontype == (int)CompetitionType.Continental || other.countryid == fixture.countryid)
        && (other.IsForSpecificTeam(fixture.HomeTeamID) || other.IsForSpecificTeam(fixture.AwayTeamID));

    private bool IsDoubleBooking(Fixture fixture, DateTime time) =>
        fixture.TeamsInitialised
        && fixture.IsClubMode
        && fixture.competitiontype != (int)CompetitionType.Friendly
        && (Plays(fixture.HomeTeamID, time) || Plays(fixture.AwayTeamID, time));

    /// <summary>Writes to the log when a national team plays twice on a day. Its matches are not moved.</summary>
    private void ReportNationalTeamsTwice(Fixture fixture, DateTime day)
    {
        if (!fixture.IsInternationalMode || !fixture.TeamsInitialised)
            return;
        var others = fixture
            .TeamIDs.SelectMany(team => Index.OfTeamBetween(team, GameMode.International, day.Date, day.Date.AddDays(1)))
            .ToList();
        if (others.Count > 0)
            Debug.LogWarning(GetFixtureClashDetails(fixture, others));
    }

    private IReadOnlyList<Fixture> SameAs(Fixture match) =>
        match.HomeTeamInitialised
            ? Index.OfTeam(match.HomeTeamID, (GameMode)match.MatchType)
            : Index.OfCompetition((CompetitionType)match.competitiontype, match.CompetitionID);

    /// <summary>
    /// Whether a club has another match on a day, the midnight at its end included. Friendlies that would be called off don't count.
    /// </summary>
    private bool Plays(short club, DateTime day) =>
        Index.OfTeamBetween(club, GameMode.Club, day.Date, day.Date.AddDays(1)).Any(match => !PreSeason.IsOpenFriendly(match));

    /// <summary>
    /// Removes a fixture from its set. Matches whose clubs are not known yet may be equal, so the very object is looked for first.
    /// </summary>
    private bool TakeOut(FixtureSet set, Fixture fixture)
    {
        int place = set.Fixtures.FindIndex(held => ReferenceEquals(held, fixture));
        if (place < 0)
            place = set.Fixtures.IndexOf(fixture);
        if (place < 0)
            return false;
        Index.Remove(set.Fixtures[place]);
        set.Fixtures.RemoveAt(place);
        UpdateNextDatesAfterRemoval(set.Date, set.Date);
        return true;
    }

    private void RemoveWhere(Predicate<Fixture> isUnwanted)
    {
        foreach (var set in schedule)
            RemoveWhere(set, isUnwanted);
        schedule.List.RemoveAll(set => set.Fixtures.Count == 0);
        UpdateNextDatesAfterRemoval(DateTime.MinValue, DateTime.MaxValue);
    }

    private void RemoveWhere(FixtureSet set, Predicate<Fixture> isUnwanted)
    {
        foreach (var fixture in set.Fixtures.FindAll(isUnwanted))
        {
            Index.Remove(fixture);
            set.Fixtures.RemoveAt(set.Fixtures.FindIndex(held => ReferenceEquals(held, fixture)));
        }
    }

    private static string Describe(Fixture fixture) =>
        $"{Helpers.GetCompetitionTypeName(fixture.competitiontype)} ({fixture.CompetitionID}) fixture between {fixture.HomeClubName} and {fixture.AwayClubName}";
}
