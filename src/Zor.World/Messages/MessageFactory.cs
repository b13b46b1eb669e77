namespace Zor.World;

/// <summary>Writes a message about something, and files it.</summary>
public static class MessageFactory
{
    /// <param name="template">How it is written.</param>
    /// <param name="player">What it is about.</param>
    /// <param name="known">Words that mean something else than usual, or nothing in other messages.</param>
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
        // The whole world talks about the stars.
        if (
            message.TemplateID is MessageID.Transfer_Bid_Sent or MessageID.Transfer_Contract_Accepted
            && Game.playerData(player.PlayerId).DisplayRating >= 90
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

    /// <param name="template">How it is written.</param>
    /// <param name="player">What it is about.</param>
    /// <param name="matches">Those that the player misses.</param>
    /// <param name="known">Words that mean something else than usual.</param>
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

    public static Message Create(MessageTemplate template, ClubMessage club, List<MatchMessage>? matches = null)
    {
        var message = Write(
            template,
            words =>
            {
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

    /// <summary>With words of its own for all placeholders.</summary>
    public static Message Create(MessageTemplate template, ClubMessage club, Replacements words)
    {
        var message = Messages.SetupMessage(template, words);
        message.Club = club;
        return Messages.AddMessage(message);
    }

    /// <param name="template">How it is written.</param>
    /// <param name="match">What it is about.</param>
    /// <param name="known">Words that mean something else than usual, or nothing in other messages.</param>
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

    /// <summary>Where both know a word, it is the match's.</summary>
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

    /// <summary>Where both know a word, it is the match's.</summary>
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

    /// <summary>The text names the players by the alphabet: it must not give away who has won.</summary>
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

    /// <param name="template">How it is written.</param>
    /// <param name="fill">Puts in the words for its gaps.</param>
    /// <param name="player">The man whom it is about, if it is one.</param>
    /// <param name="club">The club whose papers tell it, where it is not the user's.</param>
    private static Message Write(MessageTemplate template, Action<Replacements> fill, int player = 0, short club = 0)
    {
        Wordings.Freshen(template, new Moment { Player = player > 0 ? Game.playerData(player) : null!, ClubId = club });
        var words = new Replacements();
        fill(words);
        return Messages.SetupMessage(template, words, Game.clubData(club)?.AssociationID ?? 0);
    }
}
