using System.Text.RegularExpressions;

namespace Zor.Desktop;

/// <summary>Decides which messages the inbox shows and in which order, and what appears in their rows.</summary>
public static partial class InboxRules
{
    // Messages of these kinds disappear together with the matter that they are about, so the user cannot delete them.
    private static readonly int[] Undeletable = [201, 202, 227, 231, 232];

    // csharpier-ignore
    private static readonly Dictionary<MessageID, string> Icons = new()
    {
        [MessageID.Board_Statement] = "BullseyeArrow",
        [MessageID.Board_Happy_With_Result] = "BullseyeArrow",
        [MessageID.Board_Unhappy_With_Result] = "BullseyeArrow",
        [MessageID.Budget_Allocated_For_Season] = "CashMultiple",
        [MessageID.Trait_Budget_Allocated] = "CashMultiple",
        [MessageID.Chairman_Invests] = "CashMultiple",
        [MessageID.Fixture_List_Published] = "CalendarMonthOutline",
        [MessageID.Cup_Bye_Recieved] = "TrophyOutline",
        [MessageID.Season_Finished] = "Podium",
        [MessageID.Loaned_Out_Players] = "AccountArrowRightOutline",
        [MessageID.Contract_Expiry] = "FileSign",
        [MessageID.Players_Low_Fitness] = "BatteryLow",
        [MessageID.Player_Retiring_Soon] = "SofaSingleOutline",
        [MessageID.Players_With_Countries] = "FlagOutline",
    };

    /// <summary>The newest first.</summary>
    public static List<Message> Shown(IEnumerable<Message> inbox, MessageFilterType filter) =>
        [
            .. inbox
                .Where(message => filter == MessageFilterType.All || message.FilterType == filter)
                .OrderBy(message => message.Date)
                .Reverse(),
        ];

    /// <summary>What the inbox opens at: the newest unread message that wants an answer, else the newest unread one, else the newest.</summary>
    public static Message? First(IEnumerable<Message> inbox)
    {
        var newest = Shown(inbox, MessageFilterType.All);
        return newest.Find(message => !message.Read && message.HasResponses)
            ?? newest.Find(message => !message.Read)
            ?? newest.FirstOrDefault();
    }

    /// <summary>The kinds of messages that the inbox contains, and the choice of all.</summary>
    public static List<MessageFilterType> Filters(IEnumerable<Message> inbox) =>
        [.. inbox.Select(message => message.FilterType).Append(MessageFilterType.All).Distinct().Order()];

    public static string NameOf(MessageFilterType filter) =>
        filter switch
        {
            MessageFilterType.All => Translation.GetText("all"),
            MessageFilterType.Club => Translation.GetText("club"),
            MessageFilterType.Player => Translation.GetText("Squad-Player"),
            MessageFilterType.Competition => Translation.GetText("competitions"),
            MessageFilterType.Transfer => Translation.GetText("transfers"),
            MessageFilterType.Manager => Translation.GetText("Squad-Manager"),
            MessageFilterType.Job => Translation.GetText("job-vacancies"),
            MessageFilterType.Shop => Translation.GetText("purchase"),
            MessageFilterType.Media => Translation.GetText("media"),
            MessageFilterType.Award => Translation.GetText("awards"),
            MessageFilterType.Event => Translation.GetText("event"),
            _ => "",
        };

    /// <summary>What counts about one of the user's players: how fit he is where a message is about tired men, and else how long he stays.</summary>
    public static Fact FactOf(PlayerData player, Message message) =>
        message.TemplateID is MessageID.Players_Low_Fitness or MessageID.PlayerEvent_NeedRest_Entry
            ? new(Translation.GetText("fitness-title"), Written.Percent(player.Fitness, "0"), Bands.Fitness(player.Fitness))
            : new(Translation.GetText("contract-until"), TimeDateHelpers.FormatShortDateForVersion(player.Contract.ExpiryDate));

    /// <summary>
    /// The messages about the user's national team. Those about a team that he managed earlier are only in the club's inbox.
    /// </summary>
    public static List<Message> OfCountry() =>
        Game.LastUserClub?.messages.FindAll(message => Messages.ConcernsCountry(message) && IsOfPresentCountry(message)) ?? [];

    /// <summary>Whether the user had no other national team when he got this message.</summary>
    public static bool IsOfPresentCountry(Message message) =>
        Game.GetInstance().ManagedInternationalTeamProfile.LedOn(message.Date) is var country
        && (country == 0 || country == Game.GetInstance().CurrentManagedAssociationId);

    /// <summary>Whoever deleted a letter that wants his answer would miss the matter, since the calendar stops only for letters.</summary>
    public static bool IsDeletable(Message message) => !Undeletable.Contains(message.Type) && !Messages.WantsAnswer(message);

    /// <summary>
    /// The players that a message is about, in its order. Nominees for a prize are sorted by name, because the message lists the winner
    /// first.
    /// </summary>
    public static List<PlayerData> PlayersOf(Message message)
    {
        var ids =
            message.Players.Count > 0
                ? message.Players.Select(player => player.PlayerId)
                : [message.Player.MessageTransfer?.PlayerId ?? message.Player.PlayerId];
        var known = Game.GetInstance().g_PlayerData;
        var players = ids.Where(id => id > 0 && known.ContainsKey(id)).Select(id => known[id]);
        return
        [
            .. message.FilterType == MessageFilterType.Award ? players.OrderBy(player => player.Surname, StringComparer.Ordinal) : players,
        ];
    }

    /// <summary>The page of a player, club or league that the words of a message name; null for all other names.</summary>
    public static Action? LeadOf(UI hub, Message message, string name)
    {
        var player = PlayersOf(message)
            .Find(player => name == player.FullName || name == player.GetSurname(false) || name == player.GetSurname(true));
        if (player != null)
            return () => hub.TryOpen(Constants.PLAYER_PROFILE_SCREEN, player.Id);
        var game = Game.GetInstance();
        if (game.g_ClubData.Keys.FirstOrDefault(id => Club.GetName(id, false, false) == name) is > 0 and var club)
            return () => hub.OpenClub(club);
        return game.g_LeagueData.Keys.FirstOrDefault(id => LeagueData.GetName(id) == name) is > 0 and var league
            ? () => hub.TryOpen(Constants.LEAGUE_TABLE_SCREEN, league)
            : null;
    }

    /// <summary>A text without its colours, and with amounts in the user's currency.</summary>
    public static string Plain(string text) =>
        MonetaryHelpers.InChosenCurrency(string.Concat(Markup.Parse(text).Select(piece => piece.Text)));

    /// <summary>How a message begins. Of a conversation, the last words of its last day, or what happened when nobody spoke.</summary>
    public static string Preview(Message message)
    {
        var lines = MessageChain.Read(MonetaryHelpers.InChosenCurrency(message.Text));
        int last = lines.FindLastIndex(line => line.Speaker != MessageChain.Speaker.Date);
        if (last < 0)
            return FirstSentence().Match(Plain(message.Text).Trim()).Value + (Constants.usingRTL ? Written.FromTheRight : "");
        int day = lines.FindLastIndex(last, line => line.Speaker == MessageChain.Speaker.Date) + 1;
        int said = lines.FindLastIndex(
            last,
            last - day + 1,
            line => line.Speaker is MessageChain.Speaker.Player or MessageChain.Speaker.Manager
        );
        return said < 0 ? lines[day].Text : Written.Spoken(lines[said].Text);
    }

    /// <summary>The picture of a message's row, which is a face, a logo or a badge, or else the name of an icon.</summary>
    public static (PictureRecipe? Picture, string Icon) MarkOf(Message message)
    {
        if (message.SubType == MessageSubType.Player && PlayersOf(message) is [var only])
            return (Looks.Player(only), "");
        if (Icons.TryGetValue(message.TemplateID, out string? icon))
            return (null, icon);
        if (CountryOf(message) is > 0 and var country)
            return (Looks.Nation(country).Badge, "");
        if (Messages.IsOfCountry(message))
            return (null, "FlagOutline");
        if (message.FilterType == MessageFilterType.Award)
            return (null, "TrophyAward");
        if (CompetitionOf(message) is { } competition)
            return (Looks.Of(ImageType.ContiComp, competition.ID), "");
        if (RivalIn(message) is > 0 and var opponent)
            return (new BadgeRecipe(Looks.Club(opponent)), "");
        if (message.SubType == MessageSubType.Player)
            return (null, "AccountGroupOutline");
        if (PartnerOf(message) is > 0 and var partner)
            return (PackagedPictures.Find(SponsorUIData.GetLogoFileName(partner)), "");
        return (new BadgeRecipe(Looks.Club(ClubOf(message))), "");
    }

    /// <summary>The team that a message concerns, for a user who manages both a club and a country; null where there is no doubt.</summary>
    public static ClubLook? TeamOf(Message message)
    {
        short country = Game.GetInstance().ManagedInternationalTeamProfile.LedOn(message.Date);
        return !Whose.IsAskedOn(message.Date) || message.TemplateID == MessageID.InternationalTournamentWon ? null
            : Messages.IsOfCountry(message) || IsMissedByCountry(message) ? Looks.KnownNation(country)
            : Looks.Club(Game.LastUserClub?.ClubID ?? 0);
    }

    /// <summary>
    /// Whether a message is about a player who was injured or suspended with the user's country, or who plays for it and not for his club.
    /// </summary>
    public static bool IsMissedByCountry(Message message) =>
        Messages.IsBanOfCountry(message)
        || message.TemplateID switch
        {
            MessageID.Player_Injured_From_Last_Match => message.Player.ClubID2 < 0,
            MessageID.Player_Injured_From_Training or MessageID.Player_Long_Term_Injured => PlayersOf(message)
                is [{ IsOwnedByManagedClub: false, IsAtUserClub: false }],
            _ => false,
        };

    /// <summary>The continental competition that a message is about; null for all other messages.</summary>
    public static Competition? CompetitionOf(Message message) =>
        message.SubType is MessageSubType.Club or MessageSubType.Competition
        // In this message the number belongs to a league.
        && message.TemplateID != MessageID.World_News_Season_Starting
        && Game.GetInstance().g_competitions.TryGetValue(message.Club.CompetitionID, out var competition)
        && competition.IsClubMode
            ? competition
            : null;

    /// <summary>The sponsor who has sent a message or is its subject; 0 for none.</summary>
    public static int PartnerOf(Message message) =>
        message.TemplateID == MessageID.Player_Retiring_Soon ? 0 : Math.Max(message.SponsorID, 0);

    /// <summary>
    /// The country that a message is about: the one that the user managed on its date, or the winner of a tournament; 0 for other messages.
    /// </summary>
    public static short CountryOf(Message message) =>
        message.TemplateID == MessageID.InternationalTournamentWon
        && Game.GetInstance().g_competitions.TryGetValue(message.Club.CompetitionID, out var tournament)
            ? tournament.Honours.GetValueOrDefault((short)message.Date.Year)
        : Messages.IsOfCountry(message) ? Game.GetInstance().ManagedInternationalTeamProfile.LedOn(message.Date)
        : (short)0;

    public static short ClubOf(Message message) => message.Club.ClubId > 0 ? message.Club.ClubId : Game.LastUserClub?.ClubID ?? 0;

    /// <summary>The club whose badge stands beside the report of a match; 0 for none, and when the user's club has won a title.</summary>
    public static short RivalIn(Message message) =>
        message.SubType != MessageSubType.Match
        || message.TemplateID
            is MessageID.Cup_Final_Won
                or MessageID.Conti_Cup_Final_Won
                or MessageID.CWC_Final_Won
                or MessageID.Playoff_Final_Won
            ? (short)0
            : OpponentIn(message);

    /// <summary>The user's opponent in the match, or its winner when he does not take part; 0 for none.</summary>
    public static short OpponentIn(Message message)
    {
        var match = message.Match.MessageFixture;
        return Game.IsUserClub(match.homeClubId) ? match.awayClubId
            : Game.IsUserClub(match.awayClubId) ? match.homeClubId
            : match.WinnerId;
    }

    /// <remarks>
    /// A sentence does not end at the dot after a day ("16. August"), an initial ("K. MacPhail") or a short month ("17 jan. 2025"), nor at
    /// one before a small letter ("ca. drei") or a non-breaking space ("12 Mio. £").
    /// </remarks>
    [GeneratedRegex(
        @"^.*?(?:[。！？]|(?<!\b(?:\d{1,2}|\p{Lu}))[.!?؟]\u200F?(?=[^\S\u00A0\u202F]+[^\p{Ll}\d]|$))|^.*$",
        RegexOptions.Multiline
    )]
    private static partial Regex FirstSentence();
}
