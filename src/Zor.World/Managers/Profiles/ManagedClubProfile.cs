namespace Zor.World;

/// <summary>The user's career at clubs.</summary>
public sealed partial class ManagedClubProfile : ManagedTeamProfile
{
    public ManagedClubProfile() { }

    /// <summary>Creates the profile at the start of a career.</summary>
    public ManagedClubProfile(short clubID)
    {
        CurrentClubID = clubID;
        AddNewCareerEntry(clubID);
        SetBoardConfidenceDate(Game.GetInstance().CurrentDate);
    }

    public short CurrentClubID { get; private set; }

    public OrderedDictionary<int, CustomFormation> CustomFormations { get; set; } = [];

    /// <summary>Sets the board's first objectives. Called at the start of a career, once the career holds this profile.</summary>
    public void Begin()
    {
        if (!Game.GetInstance().IsCreateClubSave)
            SetObjectives();
    }

    /// <summary>Ends the old job today and begins the new one, with fresh records and trust.</summary>
    public void TakeJobOffer(short newClubID)
    {
        if (GetCurrentCareerEntry() is { } job)
            job.EndDate = Game.GetInstance().CurrentDate;
        CurrentClubID = newClubID;
        AddNewCareerEntry(newClubID);
        ResetRecords();
        ResetSeasonRecords();
        CurrentClubConfidence = new ClubConfidence();
        SetBoardConfidenceDate(Game.GetInstance().CurrentDate);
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

    /// <summary>The results of this season; null before the first of them.</summary>
    public SeasonHistory? GetCurrentSeasonHistory() => GetCurrentCareerEntry()?.seasonHistory.GetValueOrDefault(CurrentSeasonID);

    public int GetGamesPlayedCurrentClub() => GetCurrentCareerEntry()?.seasonHistory.Values.Sum(season => season.GamesPlayed) ?? 0;

    public int GetGamesPlayedSeason(string seasonID) =>
        GetCurrentCareerEntry()?.seasonHistory.GetValueOrDefault(seasonID)?.GamesPlayed ?? 0;

    public int GetGamesWonSeason(string seasonID) => GetCurrentCareerEntry()?.seasonHistory.GetValueOrDefault(seasonID)?.Wins ?? 0;
}
