namespace Zor.World;

/// <remarks>Whether he can play, which everybody asks here.</remarks>
public partial class PlayerData
{
    /// <summary>Why he misses a match, null when he can play. Without a match it is what keeps him from any of his club's.</summary>
    public Absence? AbsenceFrom(Fixture? match) => AbsenceFrom(match?.competitiontype ?? -1, match?.CompetitionID ?? -1);

    /// <summary>Whether he can play in a match that is still to come: whoever is back by then counts.</summary>
    public bool IsBackFor(Fixture? match) =>
        AbsenceFrom(match) is not { } absence || absence.ReturnDate <= (match?.Time ?? DateTime.MaxValue);

    /// <summary>The same for his country, which does not ask whether his club can do without him.</summary>
    public Absence? AbsenceFromCountry(Fixture? match) =>
        AbsenceFrom(match?.competitiontype ?? (int)CompetitionType.InternationalFriendly, match?.CompetitionID ?? -1);

    public Absence? AbsenceFromNextMatch(GameMode mode) =>
        mode == GameMode.Club
            ? AbsenceFrom(FixtureListHelpers.GetNextFixtureForTeam(ClubId, mode)?.fixture)
            : AbsenceFromCountry(FixtureListHelpers.GetNextFixtureForTeam(CountryDataID, mode)?.fixture);

    /// <param name="competitionType">-1 for any match of his club.</param>
    public Absence? AbsenceFrom(int competitionType, int competitionID)
    {
        bool isForCountry = competitionType is (int)CompetitionType.International or (int)CompetitionType.InternationalFriendly;
        if (IsInjured)
            return new(this, PlayerStatus.Injured, isForCountry) { ReturnDate = InjuryReturnDate };
        // Whoever only rests can play for his country.
        if (IsAbsentFromSquad && OnLeave(isForCountry) is var leave && (!isForCountry || leave.ReturnDate != null))
            return leave;
        if (!isForCountry && IsOnInternationalDuty)
            return new(this, PlayerStatus.International, isForCountry)
            {
                ReturnDate = Game.GetInternationalTeam(CountryDataID)!.InternationalDutyEnd,
            };
        if (IsSuspended(AssociationID, competitionType, competitionID))
            return new(this, PlayerStatus.Suspended, isForCountry)
            {
                Matches = SuspendedNumGames(AssociationID, competitionType, competitionID),
            };
        return isForCountry ? null : AfterMatchElsewhere();
    }

    public bool IsSuspendedFrom(Fixture? match) => match != null && IsSuspended(AssociationID, match.competitiontype, match.CompetitionID);

    /// <summary>Who has played since yesterday for the club that has sold him, or for his country, cannot help this club today.</summary>
    private Absence? AfterMatchElsewhere()
    {
        var (schedule, today) = (Game.GetInstance().g_season.Schedule, Game.GetInstance().CurrentDate.Date);
        return
            schedule.LastMatchOf(Id) is { } match
            && !(match.IsClubMode && match.IsForSpecificTeam(ClubId))
            && schedule.MatchesAround(ClubId, today, 0).Any(next => !next.IsPlayed)
            ? new Absence(this, PlayerStatus.Unavailable, IsForCountry: false) { ReturnDate = today.AddDays(1) }
            : null;
    }

    /// <summary>Whoever only rests has no day on which he comes back.</summary>
    private Absence OnLeave(bool isForCountry)
    {
        var journey = Game.GetInstance()
            .eventSystemController.PooledEvents.OfType<AbsenceEvent>()
            .FirstOrDefault(away => away.PlayerID == Id);
        return new(this, PlayerStatus.Unavailable, isForCountry) { ReturnDate = journey?.ReturnDate, Matches = journey == null ? 1 : 0 };
    }
}
