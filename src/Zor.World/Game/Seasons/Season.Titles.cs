namespace Zor.World;

/// <remarks>Tells the user how his season has ended.</remarks>
public partial class Season
{
    private const int MonthsToAnnouncement = 13;

    /// <summary>
    /// Tells the user who has won his league and whether he goes up, and gives him the title if it is his club. This is on the evening of the
    /// league's last match rather than when the last cup is decided, since he may lead another club by then.
    /// </summary>
    /// <returns>Whether he has something to celebrate.</returns>
    public static bool TellOfChampions()
    {
        bool isTriumph = false;
        var game = Game.GetInstance();
        var season = game.g_season;
        foreach (var league in season.Leagues)
        {
            int id = league.LeagueDataID;
            if (
                id == ChosenLeague.ConferenceLeague
                || season.LeaguesWithChampion.Contains(id)
                || season.CountriesBetweenSeasons.Contains(league.AssocID)
                || season.Schedule.Index.OfCompetition(CompetitionType.League, id) is not [.., { IsPlayed: true }] matches
                || matches.Any(match => !match.IsPlayed)
            )
                continue;
            season.LeaguesWithChampion.Add(id);
            if (id != game.CurrentManagedLeagueId)
                continue;
            short champion = league.GetClubAtPos(0);
            // In a career that an older game saved after the last match day, the letter has come, but the title has not.
            if (!season.CountriesLeaguesComplete.Contains(league.AssocID))
                MessageManager.CompsWonLeague(champion, id);
            bool isChampion = Game.IsUserClub(champion),
                goesUp = IsSentUpByTable(league, Game.GetCurrentUserClubID());
            if (isChampion)
                LeagueWinner(id);
            if (goesUp)
                MessageManager.CompsPromoted();
            if (isChampion)
                new CompetitionWin(
                    CompetitionType.League,
                    id,
                    0,
                    goesUp ? LeagueData.GetLeague(league.LeagueData.Division - 1, league.AssocID, false)!.Id : 0
                ).Celebrate();
            isTriumph = isChampion || goesUp;
        }
        return isTriumph;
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
            int prize = Economy.AwardPrizeMoney4League(position, true);
            MessageManager.SeasonFinished(
                seasonid,
                prize,
                position,
                Association.GetSeasonStartDate(countryID, seasonid).AddMonths(MonthsToAnnouncement)
            );
        }
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.SeasonEnd);
    }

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
