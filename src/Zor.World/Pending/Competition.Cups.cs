namespace Zor.World;

public partial class Competition
{
    public static void RemoveInvalidCompetitions()
    {
    }

    public static void DrawNextRoundIfDueDayArrived()
    {
    }

    public static void ProgressCompetitionIfRequired()
    {
    }

    public static void ProcessInternationalCompSquadSelection()
    {
    }

    public static void ProcessInternationalChecksForFirstDayOfCurrentMonth(DateTime currentDate)
    {
    }

    public void ReadContinentalStructure()
    {
    }

    /// <summary>No cup of the continents is played yet.</summary>
    public static bool IsClubLikelyInvolvedInClubWorldCup(short clubId) => false;

    /// <summary>Notes the season alone; no match is drawn.</summary>
    public void CreateCompetition(string seasonId) => SeasonID = seasonId;
}
