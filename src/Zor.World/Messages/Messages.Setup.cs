namespace Zor.World;

/// <remarks>From a template to a finished message.</remarks>
public static partial class Messages
{
    private const int Partners = 4;

    // These lines are no text keys. Their placeholders are filled directly, without a new paragraph.
    private static readonly string[] LiteralLines =
    [
        "{Competition Name}",
        "{Home Club ID} {vs} {Away Club ID}",
        "{Date}",
        "{Stadium Name}",
        "{Transfer details}",
        "{Missed Matches}",
    ];

    /// <summary>Writes a message without filing it.</summary>
    /// <param name="country">The country whose newspapers are quoted; 0 for the user's country.</param>
    public static Message SetupMessage(MessageTemplate template, Replacements replacements, int country = 0)
    {
        var message = new Message
        {
            TemplateID = Enum.TryParse<MessageID>(template.TemplateID, out var id) ? id : default,
            Type = template.Type,
            SubType = template.SubType,
            Date = Game.GetInstance().CurrentDate,
            HasResponses = template.HasResponses,
            FilterType = template.FilterType,
            ButtonTypes = template.ButtonTypes,
            MessageResponses = template.Responses,
            Id = Game.LastUserClub is { } user ? user.MessageCounter++ : -1,
            IsFullMatch = IsFullMatch(id),
        };
        if (id is MessageID.Transfer_Bid_Recieved or MessageID.Loan_Bid_Recieved)
            TasklistManager.AskForAnswer(message);
        replacements.Offer(GetRandomManagerQuote(id), "Manager Media Quote");
        if (template.HasSponsor)
            SetupSponsorContent(replacements, template.SponsorID, country);
        if (replacements.TryGetValue("Sponsor Name", out string? sponsor))
            message.SponsorID = Enumerable.Range(1, Partners).FirstOrDefault(partner => SponsorUIData.GetName(partner) == sponsor, -1);

        int wording = Math.Max(template.StringToUse, 0);
        string? title = (
            template.TitleStrings.ElementAtOrDefault(wording) ?? template.TitleStrings.FirstOrDefault()
        )?.value.FirstOrDefault();
        message.title = title == null ? "" : Translation.TemplateReplace(Translation.GetText(TextKey.Unchecked(title)), replacements);
        var lines = template.Lines;
        message.Text = MessageChain.WithoutMarks(
            Translation.TemplateReplace(string.Join('\n', lines.Select(line => TextOf(line, id))), replacements)
        );
        message.Words = [.. lines.Where(line => line.Length > 0 && !LiteralLines.Contains(line))];
        foreach (var response in message.MessageResponses)
            response.Text = Translation.TemplateReplace(Translation.GetText(TextKey.Unchecked(response.Text)), replacements);
        return message;
    }

    /// <summary>False for messages about a match that is still to be played.</summary>
    public static bool IsFullMatch(MessageID id) =>
        id
            is not (
                MessageID.Scout_Next_Opposition
                or MessageID.Cup_Drawn
                or MessageID.Randev_Cup_Draw
                or MessageID.Conti_Cup_Round_Drawn
                or (>= MessageID.Randev_BigGame_1_RivalsA and <= MessageID.Randev_BigGame_8_GenericB)
            );

    /// <summary>
    /// Chooses the source of a message: the given sponsor, or else a newspaper of the country or of the user's country, or else any media
    /// partner.
    /// </summary>
    public static void SetupSponsorContent(Replacements replacements, int SpecificSponsorID, int country = 0)
    {
        string name;
        if (SpecificSponsorID >= 0)
            name = SponsorUIData.GetName(SpecificSponsorID);
        else if ((PapersOf(country) ?? PapersOf(Game.CurrentUserClubAssociationID)) is { } papers)
            name = papers[Game.GetInstance().Random.Range(0, papers.Length)];
        else
            name = SponsorUIData.GetName(
                Game.GetInstance().Random.Range(0, Partners) switch
                {
                    0 => 2,
                    1 => 1,
                    var partner => partner + 1,
                }
            );
        replacements.Offer(name, "Newspaper", "Media Name", "Sponsor Name");
    }

    private static string[]? PapersOf(int country) => country == 0 ? null : Newspapers.Of(CountryData.GetCode(country));

    /// <summary>Creates the message details for each player.</summary>
    public static List<PlayerMessage> CreatePlayerList(IEnumerable<int> IDs) => [.. IDs.Select(id => new PlayerMessage { PlayerId = id })];

    public static List<MatchMessage> CreateMatchList(IEnumerable<FirstFixtureDetails> fixtures) =>
        [.. fixtures.Select(fixture => new MatchMessage { MessageImportantFixture = fixture })];

    /// <summary>
    /// The number of the wording for the current round of a cup: 0 for the final, then the semi-finals, the quarter-finals, and all earlier
    /// rounds.
    /// </summary>
    public static int ChoseCupRoundMessageIndex(Cup? cup) =>
        cup == null ? 0
        : cup.NumRounds - cup.CurrentRound is >= 1 and <= 3 and var left ? left - 1
        : 3;

    /// <summary>
    /// The number of the wording for the round that a club has reached by winning: 0 for the final, then the semi-finals, the
    /// quarter-finals, and all earlier rounds.
    /// </summary>
    public static int ChoseCupRoundMessage(Cup cup) => cup.NumRounds - cup.CurrentRound - 2 is >= 0 and <= 2 and var left ? left : 3;

    /// <summary>Whether the user reads about a country: his own, or one of the leading five.</summary>
    public static bool CheckIfValidCountry(int continentID, int countryID) =>
        countryID == Game.CurrentUserClubAssociationID
        || continentID == (int)Continent.Europe && CountryData.GetCode(countryID) is "ENG" or "ESP" or "GER" or "ITA" or "FRA";

    /// <summary>The next matches of the user's club that an injured player misses, three at most.</summary>
    public static List<FirstFixtureDetails> GetInjuryFixtures(int playerID) =>
        [.. MissedBy(playerID).Take(3).Select(match => FirstFixtureDetails.Of(match, Game.playerData(playerID).ClubId))];

    /// <summary>
    /// The matches that a player misses. The match in which he was hurt does not count, nor do those after he has left the club.
    /// </summary>
    private static IEnumerable<Fixture> MissedBy(int player)
    {
        var last = TransfersController.GetInstance().GetPendingTransfer(player)?.Date ?? DateTime.MaxValue;
        return Game.playerData(player)
                .AbsenceFrom(null)
                ?.MissedMatches.Where(match => match.Time > Game.GetInstance().CurrentDate && match.Time < last)
            ?? [];
    }

    private static string TextOf(string line, MessageID id)
    {
        if (line.Length == 0 || LiteralLines.Contains(line))
            return line;
        return Translation.GetText(TextKey.Unchecked(line)) + (id == MessageID.Not_In_CWC_Schedule ? "" : "\n");
    }
}
