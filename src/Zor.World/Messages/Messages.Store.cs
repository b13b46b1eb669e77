namespace Zor.World;

/// <remarks>Filing and throwing away.</remarks>
public static partial class Messages
{
    public static int UnreadMessageCount => Inbox.Count(message => !message.Read);

    private static List<Message> Inbox => Game.LastUserClub?.messages ?? [];

    public static Message AddMessage(Message msg)
    {
        msg.Date = Game.GetInstance().CurrentDate;
        if (Game.LastUserClub is not { } user)
            return msg;
        // What happens at a club that has sacked him is not for him to read.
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

    /// <summary>It is about the user's work with national teams.</summary>
    public static bool IsOfCountry(Message message) =>
        message.TemplateID is >= MessageID.IntManagementFirstAdvisory and <= MessageID.InternationalManagerSacked;

    /// <summary>A ban that a club's match has brought names that club.</summary>
    public static bool IsBanOfCountry(Message message) =>
        message
            is {
                TemplateID: MessageID.Player_Banned_From_Last_Match or MessageID.Player_Banned_From_Last_Match_Single,
                Player.ClubID: < 0
            };

    /// <summary>The country's inbox has it, too: the work there, who has won a tournament, and who of its squad is hurt or banned.</summary>
    public static bool ConcernsCountry(Message message) =>
        IsOfCountry(message)
        || message.TemplateID == MessageID.InternationalTournamentWon
        || IsBanOfCountry(message)
        || message.TemplateID
            is MessageID.Player_Injured_From_Last_Match
                or MessageID.Player_Injured_From_Training
                or MessageID.Player_Long_Term_Injured
            && Game.GetInstance().CurrentManagedInternationalTeam?.Squad.players.Contains(message.Player.PlayerId) == true;

    /// <summary>Messages that were put off, by the numbers of old. What the others told reaches the user in other ways.</summary>
    public static void Add(int msgType, object[] arguments)
    {
        if (msgType == Constants.CONST_MESSAGE_TYPE_INCOMING_PENDING_TRANSFER_REMINDER)
            MessageManager.IncomingPendingTransferReminder(Convert.ToInt32(arguments[0], CultureInfo.InvariantCulture));
    }

    public static Message? GetNewestMessage() => Inbox.LastOrDefault();

    /// <summary>Where nothing is left to do, the user reads of it when the calendar has stopped for something else.</summary>
    public static Message? NewestToStopFor =>
        Inbox.LastOrDefault(message =>
            message.TemplateID
                is not (MessageID.Transfer_Bid_Withdrawn or MessageID.Loan_Bid_Withdrawn or MessageID.Transfer_Window_Open_Soon)
        );

    /// <summary>The first message that waits for the user's answer.</summary>
    public static Message? ToAnswer => Game.LastUserClub?.messages.Find(message => message is { HasResponses: true, Read: false });

    /// <summary>The last that the user has left without an answer, read or not.</summary>
    public static Message? Unanswered => Inbox.FindLast(message => message.HasResponses || IsOpenBid(message));

    /// <summary>Whether a club still waits for the user's answer to the bid that the message tells of. He may have read it and gone on.</summary>
    public static bool IsOpenBid(Message message)
    {
        int player = message.Player.PlayerId;
        short own = Game.GetCurrentUserClubID();
        var market = TransfersController.GetInstance();
        return message.TemplateID switch
        {
            MessageID.Transfer_Bid_Recieved => market.TransferBidManager.IsAnswerDue(player, own),
            MessageID.Loan_Bid_Recieved => market.LoanManager.LoanBidToClubForPlayer(own, player) != null,
            _ => false,
        };
    }

    /// <summary>The user's unread message of a template, if there is one.</summary>
    public static Message? FindUnread(int template) => Inbox.Find(message => !message.Read && (int)message.TemplateID == template);

    /// <summary>What belongs to a decision stays, however old it is.</summary>
    public static void CleanupInbox() =>
        Inbox.RemoveAll(message =>
            message.Type != Constants.CONST_MESSAGE_TYPE_EVENT
            && (Game.GetInstance().CurrentDate - message.Date).Days > Constants.CONST_MAX_INBOX_MESSAGE_AGE_DAYS
        );

    public static void DeleteByID(int ID) => Inbox.RemoveAll(message => message.Id == ID);

    public static void DeleteByTemplateID(MessageID ID) => Inbox.RemoveAll(message => message.TemplateID == ID);

    public static void DeleteOldLoanReports() => DeleteByTemplateID(MessageID.Loan_Report);

    /// <summary>The news of the world go too: they are told from where the user works. His country's letters are his.</summary>
    public static void DeleteMessagesOfClub()
    {
        Inbox.RemoveAll(message => !ConcernsCountry(message));
        Game.LastUserClub?.newsMessages.RemoveAll(message => !IsOfCountry(message));
    }
}
