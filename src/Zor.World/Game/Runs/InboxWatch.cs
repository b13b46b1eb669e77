namespace Zor.World;

/// <summary>
/// Counts the messages to the user by kind, and reports when he gets too many. Users stop reading a message that comes every week.
/// </summary>
public sealed class InboxWatch(Game game, Action<FormattableString> find)
{
    private readonly SortedDictionary<MessageID, int> counts = [];

    /// <summary>The bids that the user was told of, and on which days.</summary>
    private readonly HashSet<(MessageID Kind, int Player, DateTime Day)> bids = [];

    private int next;

    /// <summary>The country that the user leads, and the letters about his work there.</summary>
    private short country;
    private List<Message> ofCountry = [];

    /// <summary>The number of messages of each kind, the most frequent first.</summary>
    public IReadOnlyList<(MessageID Kind, int Count)> Counts =>
        [.. counts.OrderByDescending(entry => entry.Value).Select(entry => (entry.Key, entry.Value))];

    /// <summary>
    /// Reads which messages the user of a saved career has already had. Of those that he has deleted, only the bids can be recovered.
    /// </summary>
    public void Remember()
    {
        var user = Game.LastUserClub!;
        foreach (var message in user.messages.Where(message => message.TemplateID == MessageID.Transfer_Bid_Recieved))
            bids.Add((message.TemplateID, message.Player.PlayerId, message.Date.Date));
        foreach (var bid in TransfersController.GetInstance().TransferBidManager.TransferBids)
            bids.Add((MessageID.Transfer_Bid_Recieved, bid.PlayerId, bid.Date.Date));
        next = user.MessageCounter;
    }

    /// <summary>Checks the messages since the last call.</summary>
    public void Check()
    {
        var user = Game.LastUserClub!;
        foreach (var message in user.messages.Where(message => message.Id >= next).OrderBy(message => message.Id))
        {
            counts[message.TemplateID] = counts.GetValueOrDefault(message.TemplateID) + 1;
            if (message.TemplateID is MessageID.Transfer_Bid_Recieved or MessageID.Transfer_Bid_Withdrawn)
                CheckBid(message);
        }
        next = user.MessageCounter;
        CheckCountry(user);
    }

    /// <summary>
    /// Checks that letters of the user's country stay until they are old, whatever happens at his club, and that he is told when he loses
    /// the country.
    /// </summary>
    private void CheckCountry(ManagedClub user)
    {
        foreach (
            var lost in ofCountry
                .Except(user.messages)
                .Where(message => (game.CurrentDate - message.Date).Days <= Constants.CONST_MAX_INBOX_MESSAGE_AGE_DAYS)
        )
            find($"the letter {lost.TemplateID} of {lost.Date:yyyy-MM-dd} is gone");
        ofCountry = user.messages.FindAll(message =>
            Messages.IsOfCountry(message) && message.TemplateID != MessageID.IntManagementJobOffers
        );
        short now = game.CurrentManagedAssociationId;
        if (
            country != 0
            && now != country
            && !ofCountry.Exists(message =>
                message.TemplateID == MessageID.InternationalManagerSacked && message.Date.AddDays(1) > game.CurrentDate
            )
        )
            find($"{InternationalTeam.GetName(country)} has dismissed the user without a word");
        country = now;
    }

    private void CheckBid(Message message)
    {
        int player = message.Player.PlayerId;
        if (!bids.Add((message.TemplateID, player, message.Date.Date)))
            find($"two messages {message.TemplateID} on one day about {Game.playerData(player).Name}");
        if (
            message.TemplateID == MessageID.Transfer_Bid_Withdrawn
            && !bids.Any(bid => bid.Kind != message.TemplateID && bid.Player == player)
        )
            find($"a bid for {Game.playerData(player).Name} is withdrawn of which nobody had heard");
    }
}
