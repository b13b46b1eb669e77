namespace Zor.World;

/// <remarks>What the end of a season means to the user.</remarks>
public partial class Season
{
    private const int MonthsToAnnouncement = 13;

    /// <summary>On the evening of the last match day, and not when the last cup is decided.</summary>
    public static void TellOfChampion(int countryID)
    {
        int league = Game.GetInstance().CurrentManagedLeagueId;
        if (Game.HasUserClub(countryID) && league != ChosenLeague.ConferenceLeague)
            MessageManager.CompsWonLeague(ChosenLeague.GetCurrentTopClub(league), league);
    }

    /// <summary>The title, the prize money and the news of the season's end.</summary>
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
            if (position == 1)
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

    /// <summary>The competition of the continent to which a place of the table leads; null for none.</summary>
    private static Competition? AbroadFrom(int position, ChosenLeague? league) =>
        league != null && Helpers.GetPlacesAbroad(league).Find(entry => position <= entry.LastPlace) is { LastPlace: > 0 } place
            ? Game.GetInstance().g_competitions[place.Competition]
            : null;

    /// <summary>The user's club has won its league.</summary>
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
