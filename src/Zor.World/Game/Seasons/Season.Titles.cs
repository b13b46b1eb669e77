namespace Zor.World;

/// <remarks>Tells the user how his season has ended.</remarks>
public partial class Season
{
    private const int MonthsToAnnouncement = 13;

    /// <summary>
    /// Tells the user who has won his league, and gives him the title if it is his club. This is on the evening of the last match day rather
    /// than when the last cup is decided, since he may lead another club by then.
    /// </summary>
    public static void TellOfChampion(int countryID)
    {
        var game = Game.GetInstance();
        game.g_season.CountriesWithChampion.Add(countryID);
        int league = game.CurrentManagedLeagueId;
        if (!Game.HasUserClub(countryID) || league == ChosenLeague.ConferenceLeague)
            return;
        short champion = ChosenLeague.GetCurrentTopClub(league);
        MessageManager.CompsWonLeague(champion, league);
        if (Game.IsUserClub(champion))
            LeagueWinner(league);
    }

    /// <summary>Gives the user's club its prize money, and sends the news of the season's end.</summary>
    public static void EndOfSeasonMessaging(int countryID, string seasonid)
    {
        short club = Game.GetCurrentUserClubID();
        int league = Club.GetLeagueDataId(club);
        if (countryID == Association.UnitedStatesID)
        {
            short champion = MLSPlayoffs.Instance.clubsInPlayoffsList.FirstOrDefault();
            MessageManager.CompsWonLeague(champion, league);
            if (champion == club)
                LeagueWinner(league);
        }
        else
        {
            int position = LeagueList.GetLeaguePosition(club);
            // A career that an older game saved after the last match day still waits for its title.
            if (position == 1 && !Game.GetInstance().g_season.CountriesWithChampion.Contains(countryID))
                LeagueWinner(league);
            int prize = Economy.AwardPrizeMoney4League(position, true);
            MessageManager.SeasonFinished(
                seasonid,
                prize,
                position,
                Association.GetSeasonStartDate(countryID, seasonid).AddMonths(MonthsToAnnouncement),
                AbroadFrom(position, Helpers.GetLeagueFromSeason(league))
            );
        }
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.SeasonEnd);
    }

    /// <summary>The continental competition for which a place in the table qualifies; null for none.</summary>
    private static Competition? AbroadFrom(int position, ChosenLeague? league) =>
        league != null && Helpers.GetPlacesAbroad(league).Find(entry => position <= entry.LastPlace) is { LastPlace: > 0 } place
            ? Game.GetInstance().g_competitions[place.Competition]
            : null;

    /// <summary>Celebrates that the user's club has won its league.</summary>
    public static void LeagueWinner(int leagueId)
    {
        var game = Game.GetInstance();
        BoostClubMoraleForLeagueWin();
        game.NumLeaguesWonThisSave++;
        AnalyticsController.LogEvent("leagueWon", ("leagueName", LeagueData.GetName(leagueId)));
        game.ManagedClubProfile.AddLeagueTrophy(leagueId);
        game.ManagedClubProfile.CurrentClubConfidence.AwardCompetitionWinConfidence((int)CompetitionType.League);
    }

    public static void BoostClubMoraleForLeagueWin() => ChangeMorale(draw => 2 + draw % 2);
}
