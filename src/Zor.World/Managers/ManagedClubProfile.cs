namespace Zor.World;

/// <summary>The user's career at clubs.</summary>
public sealed partial class ManagedClubProfile : ManagedTeamProfile
{
    public ManagedClubProfile() { }

    /// <summary>At the start of a career.</summary>
    public ManagedClubProfile(short clubID)
    {
        CurrentClubID = clubID;
        AddNewCareerEntry(clubID);
        SetBoardConfidenceDate(Game.GetInstance().CurrentDate);
    }

    public short CurrentClubID { get; private set; }

    public OrderedDictionary<int, CustomFormation> CustomFormations { get; set; } = [];

    /// <summary>At the start of a career, once the career has this profile: the first hopes of the board.</summary>
    public void Begin()
    {
        if (!Game.GetInstance().IsCreateClubSave)
            SetObjectives();
    }

    /// <summary>The old job ends today, and nothing of it counts at the new club.</summary>
    public void TakeJobOffer(short newClubID)
    {
        if (GetCurrentCareerEntry() is { } job)
            job.EndDate = Game.GetInstance().CurrentDate;
        CurrentClubID = newClubID;
        AddNewCareerEntry(newClubID);
        ResetRecords();
        ResetSeasonRecords();
        CurrentClubConfidence = new ClubConfidence();
        SetObjectivesOfNewJob();
    }

    public void InitNewSeason()
    {
        InitNewSeason(CurrentClubID);
        SetBoardConfidenceDate(Association.GetSeasonStartDate(Game.CurrentUserClubAssociationID, CurrentSeasonID));
        ResetSeasonRecords();
        ResetObjectives();
    }

    public CareerEntry? GetCurrentCareerEntry() => CareerHistory.GetValueOrDefault(CurrentClubID);

    /// <summary>Null before anything was counted this season.</summary>
    public SeasonHistory? GetCurrentSeasonHistory() => GetCurrentCareerEntry()?.seasonHistory.GetValueOrDefault(CurrentSeasonID);

    public int GetGamesPlayedCurrentClub() => GetCurrentCareerEntry()?.seasonHistory.Values.Sum(season => season.GamesPlayed) ?? 0;

    public int GetGamesPlayedSeason(string seasonID) =>
        GetCurrentCareerEntry()?.seasonHistory.GetValueOrDefault(seasonID)?.GamesPlayed ?? 0;

    public int GetGamesWonSeason(string seasonID) => GetCurrentCareerEntry()?.seasonHistory.GetValueOrDefault(seasonID)?.Wins ?? 0;
}
