namespace Zor.World;

/// <remarks>Messages about tournaments of national teams. Those about the user's own team only go to his inbox.</remarks>
public static partial class MessageManager
{
    private const int GroundsNamed = 3;

    /// <summary>Tells a new user once that he can also lead national teams.</summary>
    public static void InternationalManagementFirstAdvisory() =>
        MessageFactory.Create(Template(MessageID.IntManagementFirstAdvisory), new ClubMessage());

    /// <summary>Tells the user once a year which national teams want him, even if he leads one.</summary>
    public static void InternationalManagementJobOffers() =>
        MessageFactory.Create(Template(MessageID.IntManagementJobOffers), new ClubMessage());

    public static void InternationalHostConfirmedNews(Competition competition) =>
        SendAbout(
            competition.ID,
            MessageID.InternationalHostConfirmed,
            new Replacements()
                .Offer(competition.PackName, "CompetitionName")
                .Offer(Year(competition.StartDate), "Year")
                .Offer(CountryData.GetName(competition.HostAssociation), "CountryName")
                .Offer(
                    Messages.Highlighted(Written.List(competition.StadiumIDs.Take(GroundsNamed).Select(StadiumData.GetName))),
                    "TopStadiums"
                )
        );

    /// <summary>Only sent in the year before the tournament.</summary>
    public static void WorldCupPointToProveNews(DateTime currentDate)
    {
        const int world = (int)CompetitionID.FifaWorldCup;
        if (
            Game.GetInstance().g_competitions.TryGetValue(world, out var competition)
            && currentDate < competition.StartDate
            && competition.StartDate < currentDate.AddYears(1)
        )
            SendAbout(world, MessageID.WorldCupPointToProveNews, new());
    }

    public static void InternationalOpeningCeremonyMatch(Fixture firstFixture) =>
        SendAbout(
            firstFixture.CompetitionID,
            MessageID.InternationalOpeningCeremonyMatchNews,
            new Replacements()
                .Offer(Year(firstFixture.Time), "Year")
                .Offer(Messages.Highlighted(StadiumData.GetName(firstFixture.stadiumid)), "StadiumName")
                .Offer(Messages.Highlighted(firstFixture.GetHomeTeamName()), "Host")
                .Offer(Messages.Highlighted(firstFixture.GetAwayTeamName()), "AwayTeam")
                .Offer(Written.Score(firstFixture.homeScore, firstFixture.awayScore, '-'), "Score")
        );

    public static void InternationalSquadsNamed(int competitionID) =>
        SendAbout(competitionID, MessageID.InternationalSquadsNamedNews, new());

    public static void PickYourInternationalSquad(int competitionID) =>
        SendAbout(competitionID, MessageID.PickYourInternationalSquad, new());

    public static void InternationalGroupDrawn(int competitionID, char groupLetter, string countryName) =>
        SendAbout(
            competitionID,
            MessageID.InternationalGroupDrawn,
            new Replacements().Offer(countryName, "CountryName").Offer(groupLetter.ToString(), "Letter")
        );

    /// <summary>Tells the user that the groups have been drawn without his team, because others of its continent are better.</summary>
    public static void InternationalLeftOut(int competitionID, string countryName) =>
        SendInOtherWords(
            competitionID,
            MessageID.InternationalGroupDrawn,
            "msg-international-left-out-title",
            "msg-international-left-out-a",
            countryName
        );

    public static void InternationalGroupsFinished(int competitionID) =>
        SendAbout(competitionID, MessageID.InternationalGroupsFinished, new());

    public static void InternationalYouProgressToNextRound(int competitionID, string countryName, bool isFinal) =>
        SendAbout(
            competitionID,
            Template(MessageID.InternationalYouProgressToNextRound, isFinal ? 1 : 0),
            new Replacements().Offer(countryName, "CountryName")
        );

    /// <param name="competitionID">The tournament.</param>
    /// <param name="countryName">The national team that has come through the group stage.</param>
    /// <param name="letter">The letter of its group.</param>
    /// <param name="place">Its place in the group, from 1 to 3.</param>
    public static void InternationalYouProgressFromGroup(int competitionID, string countryName, char letter, int place)
    {
        var template = Template(MessageID.InternationalYouProgressToNextRound);
        TextKey told =
            place == 1 ? "msg-international-through-first"
            : place == 2 ? "msg-international-through-second"
            : "msg-international-through-third";
        template.Lines[0] = told.Name;
        SendAbout(competitionID, template, new Replacements().Offer(countryName, "CountryName").Offer($"{letter}", "Letter"));
    }

    public static void InternationalYouGotKnockedOut(int competitionID, string countryName) =>
        SendAbout(competitionID, MessageID.InternationalYouGotKnockedOut, new Replacements().Offer(countryName, "CountryName"));

    /// <summary>Tells the user that his team has lost its semi-final, where the losers still play for third place.</summary>
    public static void InternationalYouPlayForThird(int competitionID, string countryName) =>
        SendInOtherWords(
            competitionID,
            MessageID.InternationalYouGotKnockedOut,
            "msg-international-for-third-title",
            "msg-international-for-third-a",
            countryName
        );

    public static void InternationalYouWin(int competitionID) =>
        SendResult(
            competitionID,
            Template(MessageID.InternationalYouWin),
            Game.GetInstance().CurrentManagedInternationalTeam?.Name ?? "",
            new()
        );

    /// <summary>
    /// Reports the winner of a tournament in the world's news. The user also gets it in his inbox if he leads a national team, or if
    /// players of his club have played in the final.
    /// </summary>
    public static void InternationalTournamentWon(Fixture final, string countryName)
    {
        var template = Template(MessageID.InternationalTournamentWon);
        var own = Game.CurrentUserClubData?.GetPlayerIds(includeLoanedOut: true).FindAll(id => final.MinutesOf(id) > 0) ?? [];
        if (own.Count > 0)
        {
            TextKey finalists = "msg-international-own-finalists";
            template.Lines.Add(finalists.Name);
        }
        if (own.Count > 0 || Game.GetInstance().ManagesInternationalTeam)
            template.Type = Constants.CONST_MESSAGE_TYPE_BOTH;
        SendResult(
            final.CompetitionID,
            template,
            countryName,
            new Replacements()
                .Offer(countryName, "CountryName")
                .Offer(Messages.Highlighted(final.GetHomeTeamName()), "Host")
                .Offer(Written.List([Messages.Highlighted(final.GetAwayTeamName()), .. ShootOutOf(final)]), "AwayTeam")
                .Offer(Written.Score(final.homeScore, final.awayScore, '-'), "Score")
                .Offer(Game.CurrentUserClubData?.Name ?? "", "Club")
                .Offer(Messages.NamesOf(Messages.CreatePlayerList(own)), "Players")
        );
    }

    public static void InternationalSquadConfirmed(int competitionID, string countryName) =>
        SendAbout(competitionID, MessageID.InternationalSquadConfirmed, new Replacements().Offer(countryName, "CountryName"));

    public static void InternationalSquadOfFriendlyConfirmed(string countryName)
    {
        var template = Template(MessageID.InternationalSquadConfirmed);
        TextKey told = "msg-international-squad-confirmed-friendly";
        template.Lines[0] = told.Name;
        template.ButtonTypes.Clear();
        MessageFactory.Create(template, new ClubMessage(), new Replacements().Offer(countryName, "CountryName"));
    }

    /// <param name="team">The national team that has dismissed the user.</param>
    /// <param name="roundsShort">How many rounds the team has missed its objective by; 0 when he was dismissed for another reason.</param>
    public static Message InternationalManagerSacked(InternationalTeam team, int roundsShort)
    {
        var template = Template(MessageID.InternationalManagerSacked);
        var tournament = roundsShort > 0 ? team.CurrentCompetition() : null;
        TextKey reason = tournament == null ? "msg-international-manager-sacked-trust" : "msg-international-manager-sacked-tournament";
        template.Lines.Insert(0, reason.Name);
        return MessageFactory.Create(
            template,
            new ClubMessage(),
            new Replacements()
                .Offer(team.Name, "CountryName")
                .Offer(tournament?.PackName ?? "", "CompetitionName")
                .Offer(roundsShort.ToString(CultureInfo.InvariantCulture), "Rounds")
        );
    }

    /// <summary>
    /// Sends the result of a tournament. If the user has predicted the winner, it goes to his inbox and says whether he was right.
    /// </summary>
    private static void SendResult(int competition, MessageTemplate template, string winner, Replacements words)
    {
        if (WinnerPrediction.GuessFor(competition) is > 0 and var guess)
        {
            string foretold = InternationalTeam.GetName(guess);
            TextKey told = foretold == winner ? "msg-international-guess-right" : "msg-international-guess-wrong";
            template.Lines.Add(told.Name);
            template.Type = Constants.CONST_MESSAGE_TYPE_BOTH;
            words.Offer(foretold, "Guess");
        }
        SendAbout(competition, template, words);
    }

    /// <summary>Sends a message to the user whose title and text are not the usual ones of its kind.</summary>
    private static void SendInOtherWords(int competition, MessageID id, TextKey title, TextKey told, string countryName)
    {
        var template = Template(id);
        (template.TitleStrings[0].value[0], template.Lines[0]) = (title.Name, told.Name);
        SendAbout(competition, template, new Replacements().Offer(countryName, "CountryName"));
    }

    private static void SendAbout(int competition, MessageID id, Replacements words) => SendAbout(competition, Template(id), words);

    private static void SendAbout(int competition, MessageTemplate template, Replacements words) =>
        MessageFactory.Create(
            template,
            new ClubMessage { CompetitionID = competition },
            words.Offer(Helpers.GetTitleName((int)CompetitionType.International, competition), "CompetitionName")
        );

    /// <summary>How a match that ended level was decided; empty for other matches.</summary>
    private static IEnumerable<string> ShootOutOf(Fixture match)
    {
        var tie = match.GetFixtureHelper();
        if (tie.WentToPenalties)
            yield return Translation.GetText("score-penalties", ("Score", Written.Score(tie.homePenalties, tie.awayPenalties, '-')));
    }

    private static string Year(DateTime date) => date.Year.ToString(CultureInfo.InvariantCulture);
}
