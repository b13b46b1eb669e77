namespace Zor.World;

/// <remarks>Whether he can play. All code that needs to know this uses these methods.</remarks>
public partial class PlayerData
{
    /// <summary>
    /// Why he misses a match; null when he can play. Without a match given, the reason is one that applies to every match of his club.
    /// </summary>
    public Absence? AbsenceFrom(Fixture? match) => AbsenceFrom(match?.competitiontype ?? -1, match?.CompetitionID ?? -1);

    /// <summary>Whether he can play in a coming match, because he is fit or will be back by then.</summary>
    public bool IsBackFor(Fixture? match) =>
        AbsenceFrom(match) is not { } absence || absence.ReturnDate <= (match?.Time ?? DateTime.MaxValue);

    /// <summary>Why he misses a match of his national team. A player whom his club only rests can play there.</summary>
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
        // A player whom his club only rests can play for his country.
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

    /// <summary>One reason for his absence is gone. He can be picked again unless he is away for another.</summary>
    internal void EndLeave() => StatusInfo!.AbsentFromSquad = EndOfJourney != null;

    public bool IsSuspendedFrom(Fixture? match) => match != null && IsSuspended(AssociationID, match.competitiontype, match.CompetitionID);

    /// <summary>A player who has played today for his country or his former club cannot play for this club as well.</summary>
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

    /// <summary>His leave: a journey has a day of return, and a player who only rests misses one match.</summary>
    private Absence OnLeave(bool isForCountry)
    {
        var end = EndOfJourney;
        return new(this, PlayerStatus.Unavailable, isForCountry) { ReturnDate = end, Matches = end == null ? 1 : 0 };
    }

    /// <summary>When he is back from a journey or an illness; null when he is on none, or still waits for the user's leave.</summary>
    private DateTime? EndOfJourney =>
        Game.GetInstance()
            .eventSystemController.PooledEvents.OfType<AbsenceEvent>()
            .Where(away => away.PlayerID == Id && away.ReturnDate > DateTime.MinValue)
            .Max(away => (DateTime?)away.ReturnDate);
}
