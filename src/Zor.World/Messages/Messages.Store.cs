namespace Zor.World;

/// <remarks>Stores and deletes messages.</remarks>
public static partial class Messages
{
    private const int DaysOfWeek = 7;

    public static int UnreadMessageCount => Inbox.Count(message => !message.Read);

    private static List<Message> Inbox => Game.LastUserClub?.messages ?? [];

    public static Message AddMessage(Message msg)
    {
        msg.Date = Game.GetInstance().CurrentDate;
        if (Game.LastUserClub is not { } user)
            return msg;
        // After a dismissal the user gets no more messages about the club.
        if (
            user.sacked
            && msg.Type != Constants.CONST_MESSAGE_TYPE_NEWS
            && msg.FilterType is not (MessageFilterType.Manager or MessageFilterType.Job)
            && !ConcernsCountry(msg)
        )
            return msg;
        if (
            msg.Type is Constants.CONST_MESSAGE_TYPE_CLUB or Constants.CONST_MESSAGE_TYPE_BOTH or Constants.CONST_MESSAGE_TYPE_EVENT
            || RandomEvent.IsPreMatchMessage(msg)
        )
            user.messages.Add(msg);
        if (msg.Type is Constants.CONST_MESSAGE_TYPE_NEWS or Constants.CONST_MESSAGE_TYPE_BOTH)
            user.newsMessages.Add(msg);
        return msg;
    }

    /// <summary>Whether a message is about the user's work with national teams.</summary>
    public static bool IsOfCountry(Message message) =>
        message.TemplateID is >= MessageID.IntManagementFirstAdvisory and <= MessageID.InternationalManagerSacked;

    /// <summary>Whether a ban comes from a match of national teams. One from a match of clubs names the player's club.</summary>
    public static bool IsBanOfCountry(Message message) =>
        message
            is {
                TemplateID: MessageID.Player_Banned_From_Last_Match or MessageID.Player_Banned_From_Last_Match_Single,
                Player.ClubID: < 0
            };

    /// <summary>
    /// Whether a message also belongs in the inbox of the national team: about the user's work there, winners of tournaments, and injured
    /// or banned players of his squad.
    /// </summary>
    public static bool ConcernsCountry(Message message) =>
        IsOfCountry(message)
        || message.TemplateID == MessageID.InternationalTournamentWon
        || IsBanOfCountry(message)
        || message.TemplateID
            is MessageID.Player_Injured_From_Last_Match
                or MessageID.Player_Injured_From_Training
                or MessageID.Player_Long_Term_Injured
            && Game.GetInstance().CurrentManagedInternationalTeam?.Squad.players.Contains(message.Player.PlayerId) == true;

    /// <summary>
    /// Sends a message that was scheduled for today. Other old message types in saves are ignored, because the user gets their news in
    /// another way.
    /// </summary>
    public static void Add(int msgType, object[] arguments)
    {
        if (msgType == Constants.CONST_MESSAGE_TYPE_INCOMING_PENDING_TRANSFER_REMINDER)
            MessageManager.IncomingPendingTransferReminder(Convert.ToInt32(arguments[0], CultureInfo.InvariantCulture));
    }

    public static Message? GetNewestMessage() => Inbox.LastOrDefault();

    /// <summary>
    /// The newest message for which the calendar may stop. The user reads the others when it stops for another reason.
    /// </summary>
    public static Message? NewestToStopFor =>
        Inbox.LastOrDefault(message =>
            // A week before a window closes the calendar stops, and again on the last day. The letters in between only remind him.
            message.TemplateID != MessageID.Transfer_Window_Closing_Soon
            || message.Date.Date.AddDays(DaysOfWeek) <= message.Club.MessageDate.Date
        );

    /// <summary>The first message that waits for the user's answer.</summary>
    public static Message? ToAnswer => Game.LastUserClub?.messages.Find(message => message is { HasResponses: true, Read: false });

    /// <summary>The first message that the user has to see before time may pass, because he cannot answer it later.</summary>
    public static Message? ToOpen => ToAnswer ?? LastCalls.FirstOrDefault(message => !message.Read);

    /// <summary>Whether the user can still answer a question or a bid in a message, even if he has read it.</summary>
    public static bool WantsAnswer(Message message) => message.HasResponses || IsOpenBid(message);

    /// <summary>
    /// Whether a club still waits for the user's answer to the bid in a message, or a player for the contract that his own bid has led to,
    /// even if he has read it.
    /// </summary>
    public static bool IsOpenBid(Message message)
    {
        int player = message.Player.PlayerId;
        short own = Game.GetCurrentUserClubID();
        var market = TransfersController.GetInstance();
        return message.TemplateID switch
        {
            MessageID.Transfer_Bid_Recieved => market.TransferBidManager.IsAnswerDue(player, own),
            MessageID.Loan_Bid_Recieved => market.LoanManager.LoanBidToClubForPlayer(own, player) != null,
            MessageID.Transfer_Contract_Negotiations => market.TransferBidManager.UnprocessedBid(player, own)
                is { Processed: eBidStatus.Accepted, StillStands: true },
            _ => false,
        };
    }

    /// <summary>
    /// The messages about bids and jobs that lapse this morning unless the user answers them before, or offers a contract to the player
    /// whom he has been allowed to buy.
    /// </summary>
    public static List<Message> LastCalls =>
        Inbox.FindAll(message =>
            message.TemplateID switch
            {
                MessageID.Transfer_Bid_Recieved => TransfersController
                    .GetInstance()
                    .TransferBidManager.IsLastDayToAnswer(message.Player.PlayerId, message.Date.Date),
                MessageID.Loan_Bid_Recieved => TransfersController
                    .GetInstance()
                    .LoanManager.LoanBidToClubForPlayer(Game.GetCurrentUserClubID(), message.Player.PlayerId)
                    is { IsLastDayToAnswer: true },
                MessageID.Transfer_Contract_Negotiations => TransfersController
                    .GetInstance()
                    .TransferBidManager.IsLastDayToOffer(message.Player.PlayerId),
                MessageID.Job_Offer => Game.GetInstance().g_ManagerController.HiringScheduler.GetClubHiring(message.Club.ClubId)
                    is { IsLastDayToAnswer: true },
                _ => false,
            }
        );

    /// <summary>The user's unread message of a template, if there is one.</summary>
    public static Message? FindUnread(int template) => Inbox.Find(message => !message.Read && (int)message.TemplateID == template);

    /// <summary>Deletes old messages, except those that belong to an event with a decision.</summary>
    public static void CleanupInbox() =>
        Inbox.RemoveAll(message =>
            message.Type != Constants.CONST_MESSAGE_TYPE_EVENT
            && (Game.GetInstance().CurrentDate - message.Date).Days > Constants.CONST_MAX_INBOX_MESSAGE_AGE_DAYS
        );

    public static void DeleteByID(int ID) => Inbox.RemoveAll(message => message.Id == ID);

    public static void DeleteByTemplateID(MessageID ID) => Inbox.RemoveAll(message => message.TemplateID == ID);

    /// <summary>Removes a club's offer to the user once somebody else has taken the post.</summary>
    public static void DeleteJobOffer(short club) =>
        Inbox.RemoveAll(message => message.TemplateID == MessageID.Job_Offer && message.Club.ClubId == club);

    public static void DeleteOldLoanReports() => DeleteByTemplateID(MessageID.Loan_Report);

    /// <summary>
    /// Deletes the messages of the club that the user leaves, also where they are news ("We have won the final"). Messages about his
    /// national team stay, and other clubs still want him after a dismissal.
    /// </summary>
    public static void DeleteMessagesOfClub()
    {
        Inbox.RemoveAll(message => !ConcernsCountry(message) && !(Game.IsOutOfWork && message.TemplateID == MessageID.Job_Offer));
        Game.LastUserClub?.newsMessages.RemoveAll(message =>
            message.Type == Constants.CONST_MESSAGE_TYPE_BOTH && !ConcernsCountry(message)
        );
    }

    /// <summary>Deletes the world's news, which were chosen for the country that the user leaves.</summary>
    public static void DeleteNewsOfWorld() => Game.LastUserClub?.newsMessages.RemoveAll(message => !IsOfCountry(message));
}
