namespace Zor.World;

/// <summary>Something that happens at the user's club and on which he decides: it asks him through his inbox, and plays out over days or matches.</summary>
public abstract partial class RandomGameEvent
{
    private const int AnswerDays = 2;

    private List<Node>? nodes;

    /// <summary>The moments at which events begin or go on.</summary>
    public enum TriggerPoint
    {
        Instant = 0,
        NewDay = 1,
        PreMatch = 2,
        PostMatch = 3,
        SeasonStart = 4,
        SeasonEnd = 5,
        ConcernChange = 6,
        TransferIn = 7,
        TransferOut = 8,
        TransferWindowStart = 9,
        TransferWindowEnd = 10,
        WinCompetition = 11,
        MonthlyAwards = 12,
        CupKnockedOut = 13,
        RejectTransferBid = 14,
        FacilityComplete = 15,
        FacilityUpgrade = 16,
        TrainingInjury = 17,
        AcceptPreSeasonTournament = 18,
        MonthStart = 19,
    }

    /// <summary>Stands in the keys of the texts that belong to this event alone.</summary>
    public string EventStringIdentifier { get; internal set; } = "";

    /// <summary>Its steps, which it goes through by their ids.</summary>
    public IReadOnlyList<Node> Nodes => nodes ??= [.. CreateNodes()];

    public Node? CurrentNode => Nodes.FirstOrDefault(node => node.NodeID == CurrentNodeID);

    /// <summary>Null once the user has thrown it away.</summary>
    public Message? EventMessage => Game.LastUserClub?.messages.Find(message => message.Id == EventMessageID);

    /// <summary>What its texts are held against.</summary>
    public virtual Moment Moment => new();

    /// <summary>What the user has just answered, in his words; empty at all other times.</summary>
    public string ChosenOptionText { get; private set; } = "";

    protected static DateTime Today => Game.GetInstance().CurrentDate;

    /// <summary>For whom it is tried when it begins by itself; 0 leaves the choice to the event.</summary>
    internal virtual IEnumerable<int> Occasions => [0];

    /// <summary>How often it begins when it could, in percent.</summary>
    protected virtual int TriggerChance => 100;

    /// <summary>Until when the user can answer.</summary>
    protected virtual DateTime AnswerDeadline => Today.AddDays(AnswerDays);

    /// <summary>The user has chosen one of the answers.</summary>
    public void Answer(int option)
    {
        if (CurrentNode is not OptionsNode question)
            return;
        ChosenOptionText = StoredOptionTexts.ElementAtOrDefault(StoredOptionIDs.IndexOf(option)) ?? "";
        question.Answer(option);
        ChosenOptionText = "";
    }

    /// <summary>A whole number from 0 to 99 for what comes of something.</summary>
    protected static int Roll() => Game.RandomRange(0, 100);

    /// <summary>A number below 1 for the same.</summary>
    protected static double Draw() => Game.Rand.GetRand(0.0, 1.0);

    protected abstract IEnumerable<Node> CreateNodes();

    /// <summary>Asks or tells the user what it is about.</summary>
    protected abstract void CreateInboxMessage();

    /// <summary>Whether it happens at all; for conditions that hold for nobody in particular, and for chance.</summary>
    protected virtual bool ShouldTrigger() => Roll() <= TriggerChance;

    internal virtual bool TryBegin(int playerID)
    {
        if (!ShouldTrigger())
            return false;
        CommenceEvent();
        return true;
    }

    protected virtual void CommenceEvent()
    {
        EventStartDate = LastUpdated = Today;
        TimeOutDate = AnswerDeadline;
        Game.GetInstance().eventSystemController.PooledEvents.Add(this);
        CreateInboxMessage();
    }

    /// <summary>It is over; what was said stays in the inbox like any other message.</summary>
    protected internal void ConcludeEvent()
    {
        Game.GetInstance().eventSystemController.PooledEvents.Remove(this);
        if (EventMessage is { } message)
            (message.Type, message.HasResponses) = (Constants.CONST_MESSAGE_TYPE_CLUB, false);
    }

    /// <summary>Goes on with another step, in which nothing is asked any more.</summary>
    protected void ChangeNode(int nodeID)
    {
        CurrentNodeID = nodeID;
        StoredOptionTexts = [];
        StoredOptionIDs = [];
    }
}
