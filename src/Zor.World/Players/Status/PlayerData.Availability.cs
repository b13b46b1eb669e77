namespace Zor.World;

public partial class PlayerData
{
    internal const int InternationalAssociation = 2,
        NoAssociation = 3;

    private static InjuredPlayers InjuryRegister => Game.GetInstance().g_injuredPlayers;

    private InjuredPlayer? CurrentInjury => InjuryRegister.Injuries.GetValueOrDefault(Id);

    public bool IsInjured =>
        CurrentInjury is { } injury && injury.Start <= Game.GetInstance().CurrentDate && injury.End > Game.GetInstance().CurrentDate;

    public string InjuryName => IsInjured ? Translation.GetText(InjuriesData.g_newInjuries[CurrentInjury!.Type].NameKey) : "UNKNOWN";

    public DateTime InjuryReturnDate => CurrentInjury?.End ?? DateTime.MinValue;
    public double InjuryDaysLeft => (InjuryReturnDate - Game.GetInstance().CurrentDate).TotalDays;

    public bool IsAbsentFromSquad => FindStatusInfo() is { AbsentFromSquad: true };

    public bool IsInInternationalSquad => Game.TryGetInternationalTeam(CountryDataID, out var team) && team.Squad.players.Contains(Id);

    public bool IsOnInternationalDuty =>
        Game.TryGetInternationalTeam(CountryDataID, out var team) && team.IsOnInternationalDuty && team.Squad.players.Contains(Id);

    public bool WasInjured(DateTime date)
    {
        return Covers(CurrentInjury) || InjuryRegister.InjuriesThisSeason.TryGetValue(Id, out var injuries) && injuries.Exists(Covers);

        bool Covers(InjuredPlayer? injury) => injury != null && injury.Start <= date && date <= injury.End;
    }

    /// <summary>Whether he was neither hurt nor banned when a match was played.</summary>
    public bool CouldPlayIn(Fixture match) => !WasInjured(match.Time) && !match.Banned.Contains(Id);

    public bool IsDaysInjuredGreaterThan(int injuryDays) => IsInjured && InjuryDaysLeft > injuryDays;

    public bool IsSuspended(int assocID, int competitionType, int competitionID) =>
        competitionID != -1
        && competitionType is not (-1 or (int)CompetitionType.InternationalFriendly or (int)CompetitionType.Friendly)
        && SuspendedNumGames(assocID, competitionType, competitionID) > 0;

    public bool IsSuspendedInternational(int competitionType, int competitionID) =>
        IsSuspended(InternationalAssociation, competitionType, competitionID);

    /// <summary>The number of matches for which he is still banned; -1 for none.</summary>
    public int SuspendedNumGames(int assocID, int competitionType, int competitionID)
    {
        if (!HasClub && competitionType != (int)CompetitionType.International)
            return -1;
        int matches = MatchBans.Of(competitionType, competitionID, assocID)?.GetValueOrDefault(Id) ?? 0;
        return matches > 0 ? matches : -1;
    }

    /// <summary>Counts a match that he missed; friendlies and matches of national teams do not count.</summary>
    public void NotAvailableForMatch(int assocID, int competitionType, int competitionID)
    {
        if (
            assocID is not (InternationalAssociation or NoAssociation)
            && competitionType is not ((int)CompetitionType.Friendly or (int)CompetitionType.PreSeasonComp or -1)
            && competitionID != -1
        )
            CareerStats.IncStat(
                ClubId,
                new CompetitionStatsInfo { Type = (CompetitionType)competitionType, Id = competitionID },
                StatType.NotAvail
            );
    }
}
