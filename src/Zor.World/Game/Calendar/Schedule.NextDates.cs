namespace Zor.World;

/// <remarks>Keeps the three dates of the next unplayed matches, so that the calendar can skip hours without a match quickly.</remarks>
public partial class Schedule
{
    public bool UnplayedMatchExistsForDisplay() => IsDue(UnplayedScheduleDateForDisplay);

    /// <summary>
    /// Whether the user is shown a match. He sees those of national teams, of his country, of tournaments before the season, and most
    /// continental ones.
    /// </summary>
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

    /// <summary>Called after an unplayed fixture was placed in the calendar.</summary>
    public void UpdateUnplayedFixtureDate(Fixture fixture)
    {
        Debug.Assert(!fixture.IsPlayed, "Schedule.UpdateUnplayedFixtureDate() - Adding a new fixture which is in the past");
        if (IsBefore(fixture, UnplayedScheduleDate))
            UnplayedScheduleDate = fixture.Time;
        if (IsBefore(fixture, UnplayedScheduleDateForDisplay) && IsFixtureForDisplay(fixture))
            UnplayedScheduleDateForDisplay = fixture.Time;
    }

    /// <summary>Called after a fixture was placed or got its teams.</summary>
    public void UpdateUnplayedFixtureDateForManagedClub(Fixture fixture)
    {
        if (IsBefore(fixture, UnplayedScheduleDateForCustomer) && fixture.IsUserTeamInvolved)
            UnplayedScheduleDateForCustomer = fixture.Time;
    }

    /// <summary>
    /// Finds the next two dates that concern the user, starting at a date. Needed after matches were played, or when he has changed clubs.
    /// </summary>
    public void UpdateUnplayedFixtureDateForDisplayAndCustomer(DateTime startingAt)
    {
        UnplayedScheduleDateForDisplay = NextForDisplay(startingAt);
        UnplayedScheduleDateForCustomer = NextForCustomer(startingAt);
    }

    /// <summary>Moves the next dates on if their fixtures were removed.</summary>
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
