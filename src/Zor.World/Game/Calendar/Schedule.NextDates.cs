namespace Zor.World;

/// <remarks>The three dates by which an hour without a match is recognised at a glance.</remarks>
public partial class Schedule
{
    public bool UnplayedMatchExistsForDisplay() => IsDue(UnplayedScheduleDateForDisplay);

    /// <summary>Matches of national teams, of the user's country, of tournaments before the season, and most continental ones.</summary>
    public bool IsFixtureForDisplay(Fixture fixture)
    {
        if (fixture.IsInternationalMode || fixture.countryid == Game.CurrentUserClubAssociationID)
            return true;
        return (CompetitionType)fixture.competitiontype switch
        {
            CompetitionType.PreSeasonComp => true,
            CompetitionType.Continental => CompetitionRules.Of(fixture.CompetitionID).Concerns(Game.CurrentUserClubAssociationID),
            _ => false,
        };
    }

    /// <summary>After a fixture was placed that is still to be played.</summary>
    public void UpdateUnplayedFixtureDate(Fixture fixture)
    {
        Debug.Assert(!fixture.IsPlayed, "Schedule.UpdateUnplayedFixtureDate() - Adding a new fixture which is in the past");
        if (IsBefore(fixture, UnplayedScheduleDate))
            UnplayedScheduleDate = fixture.Time;
        if (IsBefore(fixture, UnplayedScheduleDateForDisplay) && IsFixtureForDisplay(fixture))
            UnplayedScheduleDateForDisplay = fixture.Time;
    }

    /// <summary>After a fixture was placed or got its teams.</summary>
    public void UpdateUnplayedFixtureDateForManagedClub(Fixture fixture)
    {
        if (IsBefore(fixture, UnplayedScheduleDateForCustomer) && fixture.IsUserTeamInvolved)
            UnplayedScheduleDateForCustomer = fixture.Time;
    }

    /// <summary>Looks for the next dates from one on, when matches were played or the user has moved.</summary>
    public void UpdateUnplayedFixtureDateForDisplayAndCustomer(DateTime startingAt)
    {
        UnplayedScheduleDateForDisplay = NextForDisplay(startingAt);
        UnplayedScheduleDateForCustomer = NextForCustomer(startingAt);
    }

    /// <summary>After fixtures were taken away: a date must not go on without them.</summary>
    private void UpdateNextDatesAfterRemoval(DateTime from, DateTime to)
    {
        if (UnplayedScheduleDate != DateTime.MinValue)
            UnplayedScheduleDate = schedule.List.ElementAtOrDefault(schedule.FirstFrom(UnplayedScheduleDate))?.Date ?? DateTime.MinValue;
        if (IsWithin(UnplayedScheduleDateForDisplay))
            UnplayedScheduleDateForDisplay = NextForDisplay(UnplayedScheduleDateForDisplay);
        if (IsWithin(UnplayedScheduleDateForCustomer))
            UnplayedScheduleDateForCustomer = NextForCustomer(UnplayedScheduleDateForCustomer);

        bool IsWithin(DateTime date) => date != DateTime.MinValue && date >= from && date <= to;
    }

    private DateTime NextForDisplay(DateTime from) =>
        new ScheduleIterator(schedule, from)
            .GetNextFixture()
            .FirstOrDefault(fixture => !fixture.IsPlayed && IsFixtureForDisplay(fixture))
            ?.Time
        ?? DateTime.MinValue;

    private DateTime NextForCustomer(DateTime from)
    {
        var game = Game.GetInstance();
        var club = NextOf(Game.GetCurrentUserClubID(), GameMode.Club);
        var country = game.ManagesInternationalTeam ? NextOf(game.CurrentManagedAssociationId, GameMode.International) : null;
        return club == null || country?.Time < club.Time ? country?.Time ?? DateTime.MinValue : club.Time;

        Fixture? NextOf(int team, GameMode mode) =>
            Index.OfTeamBetween(team, mode, from, DateTime.MaxValue).FirstOrDefault(fixture => !fixture.IsPlayed);
    }

    private static bool IsDue(DateTime date) => date != DateTime.MinValue && Game.GetInstance().CurrentDate >= date;

    private static bool IsBefore(Fixture fixture, DateTime date) => date == DateTime.MinValue || fixture.Time < date;
}
