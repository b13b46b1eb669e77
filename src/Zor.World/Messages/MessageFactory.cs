namespace Zor.World;

/// <summary>Writes messages and stores them in the inbox or in the news.</summary>
public static class MessageFactory
{
    /// <summary>From this shown rating on, the world talks about a player whom the user wants or signs.</summary>
    private const int LeastOfStars = 90;

    /// <param name="template">The template of the message.</param>
    /// <param name="player">The player that the message is about.</param>
    /// <param name="known">Values for placeholders that have another meaning here than usual, or none in other messages.</param>
    public static Message Create(MessageTemplate template, PlayerMessage player, Replacements? known = null)
    {
        var message = Write(
            template,
            words =>
            {
                words.Offer(known);
                Messages.SetUpReplacementDictionary(player, words);
            },
            player.PlayerId
        );
        message.Player = player;
        // The user's deals with the best players also appear in the world's news.
        if (
            message.TemplateID is MessageID.Transfer_Bid_Sent or MessageID.Transfer_Contract_Accepted
            && Game.playerData(player.PlayerId).DisplayRating >= LeastOfStars
        )
            message.Type = Constants.CONST_MESSAGE_TYPE_BOTH;
        return Messages.AddMessage(message);
    }

    public static Message Create(
        MessageTemplate template,
        List<PlayerMessage> players,
        bool isEventType = false,
        Replacements? known = null
    )
    {
        var message = Write(
            template,
            words =>
            {
                words.Offer(known);
                words.Offer(Messages.NamesOf(players), "Player Names");
                Messages.SetUpReplacementDictionary(players[0], words);
            },
            players[0].PlayerId
        );
        (message.Players, message.IsEventType) = (players, isEventType);
        return Messages.AddMessage(message);
    }

    /// <param name="template">The template of the message.</param>
    /// <param name="player">The player that the message is about.</param>
    /// <param name="matches">The matches that the player misses.</param>
    /// <param name="known">Values for placeholders that have another meaning here than usual.</param>
    public static Message Create(MessageTemplate template, PlayerMessage player, List<MatchMessage> matches, Replacements? known = null)
    {
        var message = Write(
            template,
            words =>
            {
                words.Offer(known);
                words.Offer(Messages.MissedMatches(player.PlayerId, matches, player.PlayerInjury?.length ?? 0), "Missed Matches");
                Messages.SetUpReplacementDictionary(player, words);
            },
            player.PlayerId
        );
        (message.Player, message.Matches) = (player, matches);
        return Messages.AddMessage(message);
    }

    /// <param name="template">The template of the message.</param>
    /// <param name="club">The club that the message is about.</param>
    /// <param name="matches">Matches that the message names.</param>
    /// <param name="known">Values for placeholders that other messages do not have.</param>
    public static Message Create(MessageTemplate template, ClubMessage club, List<MatchMessage>? matches = null, Replacements? known = null)
    {
        var message = Write(
            template,
            words =>
            {
                words.Offer(known);
                if (matches is [var first, ..])
                    words.Offer(Season.GetFirstFixtureMessageDetails(first.MessageImportantFixture), "First Match");
                Messages.SetUpReplacementDictionary(club, words);
            },
            club: club.ClubId
        );
        if (club.ClubId == -1)
            club.ClubId = Game.GetCurrentUserClubID();
        (message.Club, message.Matches) = (club, matches ?? []);
        return Messages.AddMessage(message);
    }

    /// <summary>Writes a message whose placeholders are all filled by the caller.</summary>
    public static Message Create(MessageTemplate template, ClubMessage club, Replacements words)
    {
        var message = Messages.SetupMessage(template, words);
        message.Club = club;
        return Messages.AddMessage(message);
    }

    /// <param name="template">The template of the message.</param>
    /// <param name="match">The match that the message is about.</param>
    /// <param name="known">Values for placeholders that have another meaning here than usual, or none in other messages.</param>
    public static Message Create(MessageTemplate template, MatchMessage match, Replacements? known = null)
    {
        var message = Write(
            template,
            words =>
            {
                words.Offer(known);
                Messages.SetUpReplacementDictionary(match, words, template);
            }
        );
        message.Match = match;
        return Messages.AddMessage(message);
    }

    /// <summary>If the match and the player both have a value for a placeholder, that of the match is used.</summary>
    public static Message Create(MessageTemplate template, MatchMessage match, PlayerMessage player)
    {
        var message = Write(
            template,
            words =>
            {
                Messages.SetUpReplacementDictionary(match, words, template);
                Messages.SetUpReplacementDictionary(player, words);
            },
            player.PlayerId
        );
        (message.Match, message.Player) = (match, player);
        return Messages.AddMessage(message);
    }

    /// <summary>If the match and the club both have a value for a placeholder, that of the match is used.</summary>
    public static Message Create(MessageTemplate template, ClubMessage club, MatchMessage match)
    {
        var message = Write(
            template,
            words =>
            {
                Messages.SetUpReplacementDictionary(match, words, template);
                Messages.SetUpReplacementDictionary(club, words);
            },
            club: club.ClubId
        );
        if (club.ClubId == -1)
            club.ClubId = Game.GetCurrentUserClubID();
        (message.Club, message.Match) = (club, match);
        return Messages.AddMessage(message);
    }

    public static Message Create(MessageTemplate template, ClubMessage club, PlayerMessage player)
    {
        var message = Write(
            template,
            words =>
            {
                Messages.SetUpReplacementDictionary(club, words);
                Messages.SetUpReplacementDictionary(player, words);
            },
            player.PlayerId
        );
        (message.Club, message.Player) = (club, player);
        return Messages.AddMessage(message);
    }

    /// <summary>The text names the players in alphabetical order, so that it does not reveal the winner.</summary>
    public static Message Create(MessageTemplate template, ClubMessage club, List<PlayerMessage> players)
    {
        var message = Write(
            template,
            words =>
            {
                words.Offer(
                    Messages.NamesOf(players.OrderBy(player => Game.playerData(player.PlayerId).Surname, StringComparer.Ordinal)),
                    "Player Names"
                );
                Messages.SetUpReplacementDictionary(club, words);
                Messages.SetUpReplacementDictionary(players[0], words);
            },
            players[0].PlayerId
        );
        (message.Club, message.Players) = (club, players);
        return Messages.AddMessage(message);
    }

    /// <param name="template">The template of the message.</param>
    /// <param name="fill">Adds the values for the placeholders.</param>
    /// <param name="player">The player that the message is about; 0 for none.</param>
    /// <param name="club">The club whose country's newspapers are quoted; 0 for the user's country.</param>
    private static Message Write(MessageTemplate template, Action<Replacements> fill, int player = 0, short club = 0)
    {
        Wordings.Freshen(template, new Moment { Player = player > 0 ? Game.playerData(player) : null!, ClubId = club });
        var words = new Replacements();
        fill(words);
        return Messages.SetupMessage(template, words, Game.clubData(club)?.AssociationID ?? 0);
    }
}
