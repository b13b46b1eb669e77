namespace Zor.World;

/// <remarks>Ends a country's season when all its matches are played.</remarks>
public partial class Season
{
    private const int PlacesOfTopDivision = 8;

    /// <summary>
    /// Writes down the winners and the promoted and relegated clubs. If this fails, the fault is reported and the log stays incomplete.
    /// </summary>
    public static void ProcessEndOfSeason(int countryID)
    {
        var game = Game.GetInstance();
        var season = game.g_season;
        if (season.CountriesBetweenSeasons.Contains(countryID) || game.UnfinishedRollOvers.Exists(rollOver => rollOver.Owes(countryID)))
            return;
        season.CountriesBetweenSeasons.Add(countryID);
        try
        {
            Helpers.calculateTableEntries();
            season.EndSeason(countryID);
        }
        catch (Exception fault)
        {
            game.Report($"end of the season in {CountryData.GetName(countryID)}", fault);
            EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.SeasonEnd);
        }
    }

    private void EndSeason(int countryID)
    {
        var game = Game.GetInstance();
        string seasonId = Association.GetCurrentSeasonID(countryID);
        bool isUsers = Game.HasUserClub(countryID);
        var leagues = Association.GetAllLeagues(countryID);
        var log = CreateOrGetSeasonLog((short)countryID, seasonId);
        foreach (var (place, league) in leagues.Index())
        {
            WriteTable(league, log.Leagues[place]);
            SQLiteService.Current.finalTableTbl.Add(FinalTableRec.Of(league, seasonId));
            if (place + 1 < leagues.Count)
                WriteMoves(league, leagues[place + 1], log.Leagues[place], log.Leagues[place + 1], isUsers);
        }
        AwardCups(countryID, log);
        AwardLeagues(leagues, log, seasonId);
        if (countryID == Association.UnitedStatesID)
            MLSPlayoffs.Instance.StartMLSPlayOffs();
        if (isUsers && game.CurrentManagedLeagueId != ChosenLeague.ConferenceLeague)
            EndOfSeasonMessaging(countryID, seasonId);
    }

    private static void WriteTable(ChosenLeague league, PromotionLog log)
    {
        log.AllLeaguePositions = TableOf(league);
        if (league.Division == 1)
            log.AllLeaguePositions.Take(PlacesOfTopDivision).ToArray().CopyTo(log.PromotedClubs, 0);
        foreach (short club in league.ClubID)
            if (Club.GetManagerID(club) is >= ManagerController.UserManagerID and var manager)
                Game.managerData(manager).ProcessSeason(league.GetPredictedLeaguePosition(club), league.GetLeaguePositionOfClub(club));
    }

    /// <summary>Writes down the winners of the cups, but only once the country's first cup is decided.</summary>
    private void AwardCups(int countryID, SeasonLog log)
    {
        var cups = Association.GetAllCups(countryID);
        if (cups is not [{ InCup.Count: 1 }, ..])
            return;
        foreach (var cup in cups.FindAll(cup => cup.InCup.Count == 1))
        {
            log.CupWinners.Add(cup.InCup[0]);
            Game.clubData(cup.InCup[0])!.WonDomesticCup(cup.CupDataID);
        }
    }

    /// <summary>
    /// Writes down the league champions: the first in the table, even where another club is promoted. Leagues with conferences decide their
    /// title later.
    /// </summary>
    private static void AwardLeagues(List<ChosenLeague> leagues, SeasonLog log, string seasonId)
    {
        foreach (var (place, league) in leagues.Index())
        {
            if (league.LeagueDataID == ChosenLeague.ConferenceLeague)
                continue;
            short winner = log.Leagues[place].AllLeaguePositions[0];
            new HonoursHelper().AddWinnerToHonours(league.LeagueData, winner, seasonId);
            Game.clubData(winner)!.WonLeague(league.LeagueDataID);
        }
    }
}
