namespace Zor.World;

/// <summary>What the user's season has brought, kept for its review while the next one begins.</summary>
public sealed class EndOfSeasonData
{
    /// <param name="books">Null when they are lost.</param>
    /// <param name="places">Of the club after each week.</param>
    public EndOfSeasonData(ManagedClubProfile clubProfile, string seasonID, FinanceReport? books, IReadOnlyList<int> places)
    {
        (SeasonID, Books, Places) = (seasonID, books, places);
        GamesPlayed = clubProfile.GetGamesPlayedSeason(seasonID);
        GamesWon = clubProfile.GetGamesWonSeason(seasonID);
        GoalsScored = clubProfile.GoalsScoredSeason;
        GoalsConceded = clubProfile.GoalsConcededSeason;
        CleanSheets = clubProfile.CleanSheetsSeason;
        AverageAttendance = clubProfile.GetAverageAttendance();
        TrophyCount = clubProfile.GetSeasonTrophyCount(clubProfile.CurrentClubID, seasonID);
        // The next season clears both.
        Objectives = [.. clubProfile.ObjectivesList.ClubObjectives];
        Confidence = clubProfile.CurrentClubConfidence.Copy();
        FindPlace(clubProfile.CurrentClubID);
    }

    public string SeasonID { get; }

    public FinanceReport? Books { get; }

    /// <summary>Where the club stood in its league after each week; empty when that is lost.</summary>
    public IReadOnlyList<int> Places { get; }

    public int GamesPlayed { get; }

    public int GamesWon { get; }

    public int GoalsScored { get; }

    public int GoalsConceded { get; }

    public int CleanSheets { get; }

    public int AverageAttendance { get; }

    public int TrophyCount { get; }

    public IReadOnlyList<ClubObjectivesData> Objectives { get; }

    /// <summary>How far board and fans trusted the user on the last day.</summary>
    public ClubConfidence Confidence { get; }

    /// <summary>The league in which the club has played, or 0.</summary>
    public short LeagueID { get; private set; }

    /// <summary>In the final table; 0 when the club stands in none.</summary>
    public int LeaguePosition { get; private set; }

    private void FindPlace(short club)
    {
        short association = Club.GetAssociationID(club);
        foreach (var (league, table) in Association.Leagues(association).Zip(Season.CreateOrGetSeasonLog(association, SeasonID).Leagues))
        {
            LeaguePosition = table.AllLeaguePositions.IndexOf(club) + 1;
            if (LeaguePosition == 0)
                continue;
            LeagueID = league.Id;
            return;
        }
    }
}
