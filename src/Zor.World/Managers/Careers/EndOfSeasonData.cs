namespace Zor.World;

/// <summary>The user's last season, kept for the review page because the next season has already begun when he sees it.</summary>
public sealed class EndOfSeasonData
{
    /// <param name="books">The club's accounts; null when they are lost.</param>
    /// <param name="places">The club's place in the table after each week.</param>
    /// <param name="crowd">The average crowd at home; 0 when it is lost. The profile only knows it roughly.</param>
    public EndOfSeasonData(ManagedClubProfile clubProfile, string seasonID, FinanceReport? books, IReadOnlyList<int> places, int crowd)
    {
        (SeasonID, Books, Places) = (seasonID, books, places);
        GamesPlayed = clubProfile.GetGamesPlayedSeason(seasonID);
        GamesWon = clubProfile.GetGamesWonSeason(seasonID);
        GoalsScored = clubProfile.GoalsScoredSeason;
        GoalsConceded = clubProfile.GoalsConcededSeason;
        CleanSheets = clubProfile.CleanSheetsSeason;
        AverageAttendance = crowd > 0 ? crowd : clubProfile.GetAverageAttendance();
        TrophyCount = clubProfile.GetSeasonTrophyCount(clubProfile.CurrentClubID, seasonID);
        // The next season clears the objectives and the trust, so they are copied. An investor's objective stays, but is of one season only.
        int year = Season.GetStartYear(seasonID);
        List<ClubObjectivesData> objectives = [.. clubProfile.AllObjectives.Where(objective => objective.EndSeasonID > year)];
        Objectives = objectives;
        Confidence = clubProfile.CurrentClubConfidence.Copy(objectives);
        FindPlace(clubProfile.CurrentClubID);
    }

    public string SeasonID { get; }

    public FinanceReport? Books { get; }

    /// <summary>The club's place in the table after each week; empty when the data are lost.</summary>
    public IReadOnlyList<int> Places { get; }

    public int GamesPlayed { get; }

    public int GamesWon { get; }

    public int GoalsScored { get; }

    public int GoalsConceded { get; }

    public int CleanSheets { get; }

    public int AverageAttendance { get; }

    public int TrophyCount { get; }

    public IReadOnlyList<ClubObjectivesData> Objectives { get; }

    /// <summary>Whether the club had a board, and not only an investor.</summary>
    public bool HadBoard { get; } = ManagedClubProfile.HasBoardAfter(Game.GetInstance().NumSeasonsPlayedThisSave - 1);

    /// <summary>How far board and fans trusted the user on the last day.</summary>
    public ClubConfidence Confidence { get; }

    /// <summary>The league in which the club has played, or 0.</summary>
    public short LeagueID { get; private set; }

    /// <summary>The place in the final table; 0 when the club is in none.</summary>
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
