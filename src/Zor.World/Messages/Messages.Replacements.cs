namespace Zor.World;

/// <remarks>Fills the placeholders of a message from its details.</remarks>
public static partial class Messages
{
    private const int FewDays = 15;

    private static string UserClubName => Club.GetName(Game.LastUserClub?.ClubID ?? 0, false, false);

    public static void SetUpReplacementDictionary(Replacements words)
    {
        words.Offer(LeaguePosition(), "League Position").Offer(UserClubName, "Club Name");
        var game = Game.GetInstance();
        if (!game.IsCreateClubSave)
            return;
        words
            .Offer(Number(game.CaCGameOverManager.MonthsToImprove), "Months")
            .Offer(Number((game.CurrentDate - game.CaCGameOverManager.StartDate).Days / 30), "number");
    }

    public static void SetUpReplacementDictionary(PlayerMessage about, Replacements words)
    {
        var player = Game.playerData(about.PlayerId);
        if (about.PlayerId > 0)
        {
            string surname = player.GetSurname(true);
            words
                .Offer(Highlighted(surname), "Player Name")
                .Offer(surname, "Player Name 1", "Player", "Player Surname")
                .Offer(Highlighted(player.FullName), "Player Full Name")
                .Offer(PlayerSquadStatus.GetStatusString(player.SquadStatus), "Squad Status")
                .Offer(Number(player.Age), "Age")
                .Offer(ClubName(player.ClubId), "Player Club Name");
        }
        words.Offer(Highlighted(UserClubName), "Managed Club Name");
        if (about.PlayerInjury is { } injury)
        {
            words
                .Offer(
                    InjuriesData.g_newInjuries.TryGetValue(injury.type, out var kind)
                        ? Translation.GetText(kind.NameKey)
                        : $"UNKNOWN INJURY {injury.type}",
                    "Injury Name"
                )
                .Offer(Day(Game.GetInstance().CurrentDate.AddDays(injury.length)), "Return Date");
        }
        OfferClub(about.ClubID, "Club Name", "Club Name 1");
        OfferClub(about.ClubID2, "Club Name 2", "Parent Club Name", "Opponent Club Name");
        OfferClub(about.ClubFromID, "Club From Name", "Bidding Club Name");
        OfferClub(about.ClubToID, "Club To Name");
        if (about.Contract is { } contract)
        {
            words.Offer(MonetaryHelpers.GetLongValueText(contract.DemandedWages, false), "Value");
        }
        else if (about.MessageTransfer is { } bid)
        {
            int amount = bid.Processed == eBidStatus.ClubRejectedBidTooLow ? bid.SuggestedAmount : bid.Amount;
            words
                .Offer(MonetaryHelpers.GetLongValueText(amount, false), "Value")
                .Offer(MonetaryHelpers.GetLongValueText(bid.Amount, false), "Amount");
        }
        if (about.MessageBan is { } ban)
            words
                .Offer(Number(ban.BanLength), "Number")
                .Offer(Helpers.GetCompetitionName(ban.CompetitionType, ban.CompetitionID), "Competition Name");
        if ((about.MessageLoan is { Amount: > 0 } loan ? loan.Amount : player.OptionToBuyFee) is > 0 and var fee)
            words.Offer(MonetaryHelpers.GetLongValueText(fee, false), "Option To Buy Fee", "Cost");
        words
            .Offer(Highlighted(UserClubName), "Club Name")
            .Offer(TimeDateHelpers.FullDate(about.MessageDate), "Date")
            .Offer(TimeDateHelpers.GetFullMonthName(about.MessageDate), "Month Name")
            .Offer(CountryData.GetNationality(Game.CurrentUserClubAssociationID), "Nationality");

        void OfferClub(short club, params ReadOnlySpan<string> names)
        {
            if (club >= 0)
                words.Offer(ClubName(club), names);
        }
    }

    public static void SetUpReplacementDictionary(ClubMessage about, Replacements words)
    {
        short user = Game.GetCurrentUserClubID();
        words.Offer(Highlighted(LeagueData.GetName(about.LeagueID)), "League Name");
        if (about is { CompetitionType: >= 0, CompetitionID: >= 0 })
            words.Offer(
                Helpers.GetCompetitionName(about.CompetitionType, about.CompetitionID),
                "CompetitionName",
                "Competition Name",
                "Comp Name"
            );
        if (about.SponsorID >= 0)
            SetupSponsorContent(words, about.SponsorID);
        words
            .Offer(CountryData.GetName(Game.CurrentUserClubAssociationID), "Country Name")
            .Offer(Number(Game.GetInstance().CaCGameOverManager.MonthsToImprove), "Months");
        if (about.ManagerID != ManagerList.Vacant)
            words
                .Offer(Highlighted(ManagerList.GetName(about.ManagerID)), "Manager Name")
                .Offer(ManagerList.GetSurname(about.ManagerID), "Manager Surname");
        if (about.StadiumID > 0)
            words.Offer(Highlighted(StadiumData.GetName(about.StadiumID)), "Stadium Name");
        string season = Association.GetCurrentSeasonID(Game.CurrentUserClubAssociationID);
        if (season.Length > 0)
        {
            var (start, end) = (Season.GetStartYear(season), Season.GetEndYear(season));
            words.Offer(start == end ? Number(start) : $"{start}/{end}", "Season Name", "Season ID", "Year/Year");
        }
        foreach (var (place, club) in about.ClubIDs.Index())
            words.Offer(ClubName(club), $"Team Name {place + 1}");
        words.Offer(ClubName(about.ClubId < 0 ? user : about.ClubId), "Club Name", "Club", "Club From Name");
        if (about.ClubId2 >= 0)
            words.Offer(ClubName(about.ClubId2), "Opponent Club Name");
        if (about.LeaguePosition != 0)
            words.Offer(Helpers.GetOrdinalString(about.LeaguePosition, false), "Position");
        words.Offer(Money(about.PrizeMoney), "Prize Money", "Amount");
        // The balance is also offered when it is 0, as for a club that was just founded.
        words
            .Offer(Money(about.Balance), "value", "number")
            .Offer(Money(about.BudgetData.SeasonTicketRevenue), "season ticket revenue")
            .Offer(Money(about.BudgetData.TVRevenue), "tv revenue")
            .Offer(TimeDateHelpers.FullDate(about.MessageDate), "date", "Semi-Final Date")
            .Offer(TimeDateHelpers.GetFullMonthName(about.MessageDate), "Month Name")
            .Offer(TimeDateHelpers.FullDate(about.ExtraMessageDate), "Final Date", "Next Payment Date", "Deadline")
            .Offer(Number(about.MonthsRemaining), "Months Remaining")
            .Offer(Number(about.SeedNumber), "Seed")
            .Offer(Number(about.OwnPlayerCount), "Own Players")
            .Offer(CountryData.GetNationality(Game.CurrentUserClubAssociationID), "Nationality")
            .Offer(LeaguePosition(), "League Position");
        if (Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(user)) is { } league)
            words.Offer(
                ClubAmbition.GetExpectedLeagueObjective(league.LeagueData, Game.GetInstance().CurrentManagedClub.expectedLeaguePos),
                "Board Expectations"
            );
    }

    public static void SetUpReplacementDictionary(MatchMessage about, Replacements words, MessageTemplate template)
    {
        var match = about.MessageFixture;
        short user = Game.GetCurrentUserClubID();
        int lead = match.homeScore - match.awayScore is not 0 and var goals ? goals : match.homePenalties - match.awayPenalties;
        var (winner, loser) = lead >= 0 ? (match.homeClubId, match.awayClubId) : (match.awayClubId, match.homeClubId);
        if (FormationData.Formations.ElementAtOrDefault(about.Formation) is { } formation)
            words.Offer(Highlighted(formation.Name), "Formation");
        if (about.PrizeMoney >= 0)
            words.Offer(Money(about.PrizeMoney), "Amount", "Number", "Prize Money");
        if (template.TemplateID == nameof(MessageID.Cup_Bye_Recieved))
            words.Offer(Highlighted(CupData.GetName(about.MessageCup.CupDataID)), "Cup Name");
        words
            .Offer(Highlighted(ManagerList.GetName(0)), "Manager Name", "Manager Surname")
            .Offer(TimeDateHelpers.GetLongDayName(match.Date.DayOfWeek), "day name")
            .Offer(CountryData.GetName(match.countryid), "Country")
            .Offer(TimeDateHelpers.FullDate(match.Date), "Date")
            .Offer(
                ClubName(match.homeClubId == user ? match.awayClubId : match.homeClubId),
                "Team",
                "Opponent Club Name",
                "Opposition Club Name"
            );
        if (lead != 0)
            words.Offer(ClubName(winner), "Club Name");
        if (template.TemplateID == nameof(MessageID.Cup_Knocked_Out))
            words.Offer(ClubName(loser), "Club From Name");
        words
            .Offer(ClubName(winner), "Club1Name", "Club Name 1", "Club From Name", "Club", "Winning Club Name")
            .Offer(ClubName(loser), "Club Name 2", "Losing Club Name")
            .Offer(Written.Score(match.homeScore, match.awayScore, '-'), "Score")
            .Offer(ClubName(match.homeClubId), "Home Club ID")
            .Offer(ClubName(match.awayClubId), "Away Club ID");
        if (match.homeClubId > 0)
            words.Offer(
                Helpers.GetTitleName(match.competitiontype, match.competitionid),
                "Competition Name",
                "Comp Name",
                "Cup Name",
                "CompetitionName"
            );
        words
            .Offer(Translation.GetText("versus"), "vs")
            .Offer(Highlighted(StadiumData.GetName(match.stadiumid)), "Stadium Name", "StadiumName")
            .Offer(CountryData.GetNationality(Game.CurrentUserClubAssociationID), "Nationality")
            .Offer(Highlighted(UserClubName), "Managed Club Name")
            .Offer(Number(about.MessageCup.CurrentRound + 1), "Cup Round Number", "Round Number");
    }

    /// <summary>"Smith", "Smith and Jones", "Smith, Jones and Brown".</summary>
    public static string NamesOf(IEnumerable<PlayerMessage> players) =>
        Listed([.. players.Select(player => Highlighted(Game.playerData(player.PlayerId).GetSurname(true)))]);

    public static string NamesOf(IEnumerable<short> clubs) => Listed([.. clubs.Select(ClubName)]);

    /// <summary>
    /// The sentence about the matches that an injured player misses. Empty when he misses none, unless it is a short injury and a match is
    /// near: then the text says that he misses nothing.
    /// </summary>
    /// <param name="named">The first of these matches, which the text names.</param>
    public static string MissedMatches(int player, IReadOnlyCollection<MatchMessage> named, int days)
    {
        if (named.Count == 0)
            return days < FewDays && IsMatchWithin(FewDays) ? Translation.GetText("msg-misses-nothing") : "";
        // An opponent who comes twice is only named once.
        string opponents = Listed([.. named.Select(match => match.MessageImportantFixture.Opponent).Distinct().Select(ClubName)]);
        int more = MissedBy(player).Count() - named.Count;
        return more > 0
            ? Translation.GetText("msg-misses-more-matches", ("Opponents", opponents), ("Number", Number(more)))
            : Translation.GetText("msg-misses-matches", ("Opponents", opponents));
    }

    private static bool IsMatchWithin(int days) =>
        FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)?.fixture.Time
        < Game.GetInstance().CurrentDate.AddDays(days);

    private static string Listed(string[] names) =>
        names.Length < 2
            ? string.Concat(names)
            : Translation.GetText("list-and", ("First", Written.List(names.SkipLast(1))), ("Last", names[^1]));

    private static string LeaguePosition() => Number(LeagueList.GetLeaguePosition(Game.GetCurrentUserClubID()));

    internal static string ClubName(short club) => Highlighted(Club.GetName(club, false, false));

    internal static string Highlighted(string text) => $"<color=#308DE7>{text}</color>";

    /// <summary>As precise as on the pages about contracts and finances, where the user looks for the same sum.</summary>
    private static string Money(double amount) => MonetaryHelpers.GetValueTextPrecise(amount, false);

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static string Day(DateTime date) => TimeDateHelpers.Write(date, "d MMMM");
}
