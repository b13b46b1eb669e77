namespace Zor.World;

/// <summary>Look-ups of leagues and competitions that many rules and screens share.</summary>
public static class CompetitionHelpers
{
    private const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    private const int ClubOfTheUser = -1;
    private const int DaysToFirstWeekend = 21;
    private const int AfternoonKickOff = 15;
    private const int EveningKickOff = 20;

    extension(Helpers)
    {
        public static ChosenLeague? GetLeagueFromSeason(int leagueID) =>
            Game.GetInstance().g_season.Leagues.Find(league => league.LeagueDataID == leagueID);

        public static bool LeagueExistsInGameData(int leagueID) => Helpers.GetLeagueFromSeason(leagueID) != null;

        /// <summary>
        /// The running season of a league; 0 stands for the user's present or last league. Tells the user when a league is not played.
        /// </summary>
        public static ChosenLeague? FindCurrentLeague(int leagueID)
        {
            if (leagueID == 0)
            {
                short club = Game.LastUserClub?.ClubID ?? 0;
                return Game.GetInstance()
                    .g_season.Leagues.Find(league => league.AssocID == Game.CurrentUserClubAssociationID && league.ClubID.Contains(club));
            }
            var found = Helpers.GetLeagueFromSeason(leagueID);
            if (found == null)
                Helpers.ShowToast(Written.Exclaimed(Translation.GetText("no-data-available-for-this-league")), ToastKind.Bad);
            return found;
        }

        public static string GetCompetitionTypeName(int compType) =>
            (CompetitionType)compType switch
            {
                CompetitionType.League => Translation.GetText("league"),
                CompetitionType.Cup => Translation.GetText("cup"),
                CompetitionType.Continental => Translation.GetText("continental"),
                CompetitionType.Friendly or CompetitionType.PreSeasonComp => Translation.GetText("friendly"),
                CompetitionType.InternationalFriendly or CompetitionType.International or CompetitionType.WorldCup => Translation.GetText(
                    "international-cups"
                ),
                CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff => Translation.GetText("playoffs"),
                _ => Translation.GetText("unknown"),
            };

        /// <summary>The name for lists of titles, without the host of a tournament, who changes each time.</summary>
        public static string GetTitleName(int compType, int compId) =>
            compType == (int)CompetitionType.International && Game.GetInstance().g_competitions.TryGetValue(compId, out var tournament)
                ? tournament.PackName
                : Helpers.GetCompetitionName(compType, compId);

        /// <summary>The name of a competition; -1 stands for the one in which the user's club plays.</summary>
        public static string GetCompetitionName(int compType, int compId)
        {
            switch ((CompetitionType)compType)
            {
                case CompetitionType.InternationalFriendly:
                    return Translation.GetText("international-friendly");
                case CompetitionType.International:
                    return Competition.GetName(compId);
                case CompetitionType.League:
                    return LeagueData.GetName(
                        compId == ClubOfTheUser ? Club.GetLeagueDataId(Game.GetInstance().CurrentManagedClubId) : compId
                    );
                case CompetitionType.Cup:
                    return CupData.GetName(compId);
                case CompetitionType.Continental:
                    return Competition.GetName(
                        compId == ClubOfTheUser ? Competition.GetCompetitionForClub(Game.GetInstance().CurrentManagedClubId) : compId
                    );
                case CompetitionType.Friendly:
                    return Translation.GetText("friendly");
                case CompetitionType.PreSeasonComp when compId == MatchStandalone.CupID:
                    return Translation.GetText("developers-cup");
                case CompetitionType.WorldCup:
                    return Translation.GetText("world-cup-name");
                case CompetitionType.PromotionPlayoff:
                    return Translation.GetText(
                        compId == ChosenLeague.ConferenceLeague ? "playoffs-of-league" : "promotion-playoff-of-league",
                        ("League", LeagueData.GetName(compId))
                    );
                case CompetitionType.RelegationPlayoff:
                    return Translation.GetText("relegation-playoff");
                case CompetitionType.PreSeasonComp:
                    return PreSeason.preSeasonSelectedEvent?.competitionName ?? Translation.GetText("pre-season-comp");
                default:
                    Debug.Log("UNKNOWN CALLED");
                    return Translation.GetText("unknown");
            }
        }

        /// <summary>The knockout rounds of a tournament of national teams.</summary>
        public static string GetInternationalCupRoundText(int currentRound) =>
            currentRound switch
            {
                0 => Translation.GetText("round-of-16"),
                1 => Translation.GetText("quarter-final"),
                2 => Translation.GetText("semi-final"),
                3 => Translation.GetText("knockout-page-third-place-playoff"),
                4 => Translation.GetText("final"),
                _ => "",
            };

        public static char GetCupGroupLetter(int groupNum) => Letters[groupNum];

        /// <summary>The last place of a top division that leads into each competition of its continent.</summary>
        public static List<int> GetContinentalPromoted(ChosenLeague league) =>
            GetPlacesAbroad(league).ConvertAll(competition => competition.LastPlace);

        /// <summary>The competitions to which a top division leads, the best first, each with the last place that is sure to lead there.</summary>
        public static List<(int Competition, int LastPlace)> GetPlacesAbroad(ChosenLeague league)
        {
            List<(int, int LastPlace)> places = [];
            if (league.Division != 1)
                return places;
            foreach (int id in Competition.GetCompetitionsListForGivenContinent(CountryData.GetContinent(league.AssocID)))
                if (Game.GetInstance().g_competitions[id].SurePlacesFor(league.AssocID) is > 0 and var count)
                    places.Add((id, (places.Count == 0 ? 0 : places[^1].LastPlace) + count));
            return places;
        }

        /// <summary>Egypt is in the list of playable countries, but has no leagues.</summary>
        public static List<int> GetPlayableCountriesList() =>
            CountryData.PlayableList.Where(code => code != "EGY").Select(CountryData.GetCountryIDFromCode).ToList();

        public static int[] GetAllContinents() => Enum.GetValues<Continent>().Select(continent => (int)continent).ToArray();

        public static string? GetContinentName(Continent contID) =>
            contID switch
            {
                Continent.Europe => Translation.GetText("continent-1"),
                Continent.SouthAmerica or Continent.NorthAmerica => Translation.GetText("americas"),
                Continent.Asia or Continent.Australia => Translation.GetText("asia-australia"),
                Continent.Africa => Translation.GetText("continent-5"),
                _ => null,
            };

        /// <summary>For whom a scout looks for players.</summary>
        public static string GetScoutForString(int scoutfor) =>
            scoutfor switch
            {
                1 => Translation.GetText("squad"),
                2 => Translation.GetText("youth"),
                _ => Translation.GetText("first-team"),
            };

        /// <summary>The names of clubs that start with a text, in capitals.</summary>
        public static List<string> SearchForClub(string searchString)
        {
            string wanted = searchString.ToUpper(CultureInfo.CurrentCulture);
            return Enumerable
                .Range(0, Game.GetInstance().g_ClubDataLastClubIndex)
                .Select(id => Club.GetName((short)id, false, false).ToUpper(CultureInfo.CurrentCulture))
                .Where(name => Helpers.SearchString(name, wanted))
                .ToList();
        }

        public static bool SearchString(string clubName, string searchString) =>
            clubName.StartsWith(searchString, StringComparison.CurrentCulture);

        /// <summary>The kick-off on a numbered weekend of a season, or on a day in the week after it.</summary>
        public static DateTime GetDateFromWeekNum(int weekendNum, int assocID, bool UseMidweek, DayOfWeek dayOfWeek)
        {
            var first = Association
                .GetSeasonStartDate(assocID, Game.GetInstance().g_season.SeasonID)
                .AddDays(DaysToFirstWeekend)
                .AddHours(AfternoonKickOff);
            if (UseMidweek)
            {
                do first = first.AddDays(1);
                while (first.DayOfWeek != dayOfWeek);
                first = first.Date.AddHours(EveningKickOff);
            }
            return first.AddDays(7 * (weekendNum - 1));
        }
    }
}
