namespace Zor.World;

/// <remarks>A season begins country by country.</remarks>
public partial class Season
{
    private const int NewSeasonMessage = 17;
    private const int DaysOfNotice = 7;

    /// <summary>
    /// Clears a country's calendar and plans its league matches. The draw depends only on the career's seed, the country and the date.
    /// </summary>
    public static void NewSeason(string seasonID, Season season, int assocID, DateTime startDate)
    {
        var game = Game.GetInstance();
        int seed = game.Random.GetSeed();
        game.Random.SetSeed(unchecked(game.Seed + assocID + startDate.GetEpochSeed()) % Constants.MAX_SEED);
        try
        {
            season.CreateSeasonID(seasonID);
            season.Schedule.RemoveFixturesForCountry(assocID);
            var association = game.g_association[assocID];
            association.MatchBan = [];
            association.MatchBanHistory = [];
            foreach (var league in Association.Leagues(assocID))
            {
                ChosenLeague.InitialiseWithScheduleDatasource(league.Id);
                season.LeaguesWithChampion.Remove(league.Id);
            }
            processNewSeasonManagedClub(season, assocID);
            if (assocID == Game.CurrentUserClubAssociationID)
                PreSeason.isPreseasonModalShownThisSeason = false;
            if (assocID == Association.UnitedStatesID)
                MLSPlayoffs.Instance.SetMLSPlayoffDatesForStartOfSeason();
            // This comes last: a country without matches would be taken for one whose season has finished again.
            season.CountriesBetweenSeasons.Remove(assocID);
            season.CountriesLeaguesComplete.Remove(assocID);
        }
        finally
        {
            game.Random.SetSeed(seed);
        }
    }

    /// <summary>Opens the books of the user's club once for each season, and tells the user of his first match.</summary>
    public static void processNewSeasonManagedClub(Season season, int assocID)
    {
        if (Game.CurrentUserClub is not { } club || club.AssociationID != assocID)
            return;
        if (GetFirstFixtureDetails(season, club.ClubID) is { } first)
        {
            if (first.Date <= club.LatestFirstFixtureDate)
                return;
            club.NewSeason();
            AnnounceFirstMatch(club.ClubID, first);
            club.LatestFirstFixtureDate = first.Date;
        }
        club.TvMoney = MonetaryHelpers.toNearest(club.TvMoney, club.TvMoney < 10_000 ? 1_000 : 10_000);
        club.DomesticCupPrizeMoney = [];
        club.ContinentalCupPrizeMoney = [];
        TellOfLoans(club.ClubID);
    }

    /// <summary>The club's first league match; null when there is none.</summary>
    public static FirstFixtureDetails? GetFirstFixtureDetails(Season season, short clubID) =>
        season
            .Schedule.Index.OfTeam(clubID, GameMode.Club)
            .FirstOrDefault(fixture => fixture.competitiontype == (int)CompetitionType.League)
            is { } first
            ? FirstFixtureDetails.Of(first, clubID)
            : null;

    /// <summary>Sends the user a message with his first match and those against rivals.</summary>
    public static void SendNewSeasonFixtureMessage()
    {
        var game = Game.GetInstance();
        short club = Game.GetCurrentUserClubID();
        if (GetFirstFixtureDetails(game.g_season, club) is not { } first)
            return;
        MessageManager.FixtureListPublished(game.g_season.SeasonID, [first, .. game.GetImportantFixtures(club)]);
        // Other clubs of the league may begin a day earlier.
        var rivals = Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(club))?.ClubID ?? [];
        MessageManager.NewSeasonWorldNewsMessage(
            rivals.Select(rival => GetFirstFixtureDetails(game.g_season, rival)?.Date).Min() ?? first.Date
        );
    }

    public static string GetFirstFixtureMessageDetails(FirstFixtureDetails fixtureInfo) =>
        Translation.GetText(
            fixtureInfo.Venue == "home" ? "msg-fixtures-published-1-2-1" : "msg-fixtures-published-1-2-2",
            ("Club Name 1", Club.GetName(Game.GetCurrentUserClubID(), false, false)),
            ("Club Name 2", Club.GetLink(fixtureInfo.Opponent)),
            ("Date", TimeDateHelpers.FullDate(fixtureInfo.Date))
        );

    private static void AnnounceFirstMatch(short clubId, FirstFixtureDetails first)
    {
        string text = Translation.GetText(
            "msg-newseason-soon-fixture",
            ("Club Name 1", Club.GetName(clubId, false, false)),
            ("Club Name 2", Club.GetName(first.Opponent, false, false)),
            ("Date", first.Date.ToString("d", AppState.Culture))
        );
        Game.GetInstance().ScheduleMessage([NewSeasonMessage, text, first.Opponent], first.Date.AddDays(-DaysOfNotice));
    }

    private static void TellOfLoans(short clubId)
    {
        var game = Game.GetInstance();
        var loans = TransfersController.GetInstance().LoanManager.ReturnManager.LoanedOutByClub(clubId);
        if (loans.Count == 0)
            Messages.DeleteOldLoanReports();
        else if (!game.IsCreateClubSave || game.CurrentDate != game.StartDate)
            MessageManager.LoanedOutPlayers(loans);
    }
}
