namespace Zor.World;

/// <remarks>Which club takes a place, by the tables and cups of last season, and which club takes it when that one can't.</remarks>
public partial class Competition
{
    private const int LastBackupPosition = 9;
    private const string BackupCountry = "ROM";

    private static string PreviousSeason => Season.GetPreviousSeasonID(Game.GetInstance().g_season.SeasonID);

    /// <summary>The club in a place of last season's table; 0 when there is none.</summary>
    /// <param name="position">From 1.</param>
    public short GetClubFromLeaguePosition(int countryID, int position)
    {
        if (!HasPlayedSeason(countryID))
            return ByRating(countryID).ElementAtOrDefault(position - 1);
        var log = LastSeasonOf(countryID);
        if (position <= log.PromotedClubs.Length)
            return log.PromotedClubs[position - 1];
        if (position <= log.AllLeaguePositions.Count)
            return log.AllLeaguePositions[position - 1];
        return Rules.DrawsMissingClubs ? DrawFromDivision(countryID, position) : (short)0;
    }

    /// <summary>The club in a place of last season's table, or the next one below that can still enter; -1 when there is none.</summary>
    /// <param name="position">-1 and -2 for the winner and the beaten finalist of the cup.</param>
    public short GetNextBestLeagueClub(int countryID, int position)
    {
        bool isChosen = Game.GetInstance().ChosenCountries.Contains(countryID);
        if (isChosen)
        {
            short club = position < 0 ? GetCupWinnerClub(countryID, position) : GetClubFromLeaguePosition(countryID, position);
            if (club > 0 && !IsClubAlreadyIncluded(club))
                return club;
        }
        var table = isChosen ? LastSeasonOf(countryID).AllLeaguePositions : [];
        return GetNextBestClub(countryID, table.Count > 0 ? table : ByRating(countryID), Math.Max(position, 0));
    }

    /// <param name="position">-2 for the beaten finalist, any other number for the winner.</param>
    public short GetCupWinnerClub(int countryID, int position)
    {
        if (!HasPlayedSeason(countryID))
            return GetNextBestClub(countryID, ByRating(countryID), 0);
        var winners = Season.CreateOrGetSeasonLog((short)countryID, PreviousSeason).CupWinners;
        return winners.ElementAtOrDefault(position == -2 ? 1 : 0);
    }

    /// <summary>The first club from a place of the list on that can enter the group stage; -1 when there is none.</summary>
    public short GetNextBestClub(int countryID, List<short> orderedClubs, int nextPos)
    {
        short club = orderedClubs.Skip(nextPos).FirstOrDefault(CanAddClubToGroupStages, (short)-1);
        Debug.Assert(club != -1, $"{Name} finds no further club of {CountryData.GetCode(countryID)}.");
        return club;
    }

    /// <summary>The best club of a country that can still enter; -1 when there is none.</summary>
    public short GetAnotherSuitableClubToAddToGroupStage(string seasonID, string prevSeasonID, int countryID)
    {
        bool isLogged = Game.GetInstance().ChosenCountries.Contains(countryID) && !Season.IsFirstSeason(seasonID, countryID);
        var table = isLogged ? Season.CreateOrGetSeasonLog((short)countryID, prevSeasonID).Leagues[0].AllLeaguePositions : [];
        return GetNextBestClub(countryID, table.Count > 0 ? table : ByRating(countryID), 0);
    }

    /// <summary>A further club of the country that fills free places in Europe; -1 when it has no more.</summary>
    public short GetBackupClub()
    {
        int continent = CountryData.GetContinent(Game.CurrentUserClubAssociationID);
        if (continent != (int)Continent.Europe)
        {
            Debug.LogError($"{Name} has no clubs in reserve outside Europe, but in {Helpers.GetContinentName((Continent)continent)}.");
            return -1;
        }
        int country = CountryData.GetCountryIDFromCode(BackupCountry);
        for (int position = 1; position <= LastBackupPosition; position++)
            if (GetClubFromLeaguePosition(country, position) is > 0 and var club && !IsClubAlreadyIncluded(club))
                return club;
        Debug.LogError($"{Name} has no club in reserve any more.");
        return -1;
    }

    /// <summary>Whether a club plays for a title of its continent already. Single matches of title holders and domestic cups do not count.</summary>
    public static bool IsClubAlreadyIncluded(short clubId) =>
        Game.GetInstance()
            .g_competitions.Values.Any(competition =>
                competition is { IsClubMode: true, Rules.HasTwoLegs: true }
                && (
                    competition.Status == ContinentalCompStatus.CupStage
                        ? competition.Cup.InCup.Contains(clubId)
                        : competition.ClubIDs.Contains(clubId)
                            || competition.PlayoffAutoQualifyClubIDs.Contains(clubId)
                            || competition.Qualifiers.InCup.Contains(clubId)
                )
            );

    public bool IsClubInHigherTieredCompetition(short clubID)
    {
        for (var above = Rules.Above; above is { } id; above = CompetitionRules.Of((int)id).Above)
            if (IsClubInCompetition(clubID, id))
                return true;
        return false;
    }

    /// <summary>Whether the club stands in another competition, or in this one.</summary>
    public bool IsClubInCompetition(short clubID, CompetitionID competitionID) =>
        Has(clubID) || Game.GetInstance().g_competitions.TryGetValue((int)competitionID, out var other) && other.Has(clubID);

    public bool CanAddClubToGroupStages(short clubID) =>
        clubID > 0 && !ClubIDs.Contains(clubID) && !IsClubInHigherTieredCompetition(clubID);

    public bool CanAddClubToQualiferStage(short clubID) =>
        clubID > 0 && !Qualifiers.InCup.Contains(clubID) && !IsClubInHigherTieredCompetition(clubID);

    public bool AddClubToGroupStagesIfPassesChecks(short clubID)
    {
        bool canEnter = CanAddClubToGroupStages(clubID);
        if (canEnter)
            ClubIDs.Add(clubID);
        return canEnter;
    }

    private bool Has(short club) => Qualifiers.InCup.Contains(club) || ClubIDs.Contains(club) || Cup.InCup.Contains(club);

    private static bool HasPlayedSeason(int countryID)
    {
        var game = Game.GetInstance();
        return game.ChosenCountries.Contains(countryID) && !Season.IsFirstSeason(game.g_season.SeasonID, countryID);
    }

    private static PromotionLog LastSeasonOf(int countryID) => Season.CreateOrGetSeasonLog((short)countryID, PreviousSeason).Leagues[0];

    /// <summary>The clubs of the top division, played or not, the best first.</summary>
    private static List<short> ByRating(int countryID) =>
        LeagueData.GetLeague(1, countryID, inclUnplayable: true)?.BestFirst.ToList() ?? [];

    /// <summary>A random club of the top division, for a season whose table is lost; 0 when all clubs are in.</summary>
    private short DrawFromDivision(int countryID, int position)
    {
        List<short> clubs = [.. LeagueData.GetLeague(1, countryID, inclUnplayable: false)?.ClubIDs ?? []];
        if (clubs.Count < position || clubs.TrueForAll(ClubIDs.Contains))
            return 0;
        do clubs.Shuffle();
        while (ClubIDs.Contains(clubs[position - 1]));
        return clubs[position - 1];
    }
}
