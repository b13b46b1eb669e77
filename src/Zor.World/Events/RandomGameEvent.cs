namespace Zor.World;

/// <summary>
/// Something that happens at the user's club and asks him for a decision in his inbox. It can go on over days or matches.
/// </summary>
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

    /// <summary>The part that the keys of the event's own texts share.</summary>
    public string EventStringIdentifier { get; internal set; } = "";

    /// <summary>The steps of the event. They refer to each other by their ids.</summary>
    public IReadOnlyList<Node> Nodes => nodes ??= [.. CreateNodes()];

    public Node? CurrentNode => Nodes.FirstOrDefault(node => node.NodeID == CurrentNodeID);

    /// <summary>The message with which the event began; null when the user has deleted it.</summary>
    public Message? EventMessage => Game.LastUserClub?.messages.Find(message => message.Id == EventMessageID);

    /// <summary>The present situation, by which the event chooses texts that are true.</summary>
    public virtual Moment Moment => new();

    /// <summary>The text of the answer that the user is just giving; empty at all other times.</summary>
    public string ChosenOptionText { get; private set; } = "";

    protected static DateTime Today => Game.GetInstance().CurrentDate;

    /// <summary>The chance, in percent, that the event begins when it could.</summary>
    protected virtual int TriggerChance => 100;

    /// <summary>Until when the user can answer.</summary>
    protected virtual DateTime AnswerDeadline => Today.AddDays(AnswerDays);

    /// <summary>Whether the user has done what the event asks for, though he has not answered. Then his silence is no refusal.</summary>
    internal virtual bool IsSettled => false;

    /// <summary>The text that tells why the user could not keep now what an answer promises; null when he could.</summary>
    public virtual TextKey? FindObstacle(int option) => null;

    /// <summary>Takes the answer that the user has chosen.</summary>
    public void Answer(int option)
    {
        if (CurrentNode is not OptionsNode question)
            return;
        ChosenOptionText = StoredOptionTexts.ElementAtOrDefault(StoredOptionIDs.IndexOf(option)) ?? "";
        question.Answer(option);
        ChosenOptionText = "";
    }

    /// <summary>A random whole number from 0 to 99.</summary>
    protected static int Roll() => Game.RandomRange(0, 100);

    /// <summary>A random number from 0 to 1.</summary>
    protected static double Draw() => Game.Rand.GetRand(0.0, 1.0);

    protected abstract IEnumerable<Node> CreateNodes();

    /// <summary>Writes the message that asks the user, or tells him what has happened.</summary>
    protected abstract void CreateInboxMessage();

    /// <summary>Whether the event happens at all. Checks chance, and conditions that do not depend on a player.</summary>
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

    /// <summary>Ends the event. Its message stays in the inbox, like any other.</summary>
    protected internal void ConcludeEvent()
    {
        Game.GetInstance().eventSystemController.PooledEvents.Remove(this);
        if (EventMessage is { } message)
            (message.Type, message.HasResponses) = (Constants.CONST_MESSAGE_TYPE_CLUB, false);
    }

    /// <summary>Goes on with another step, without any answers to choose from.</summary>
    protected void ChangeNode(int nodeID)
    {
        CurrentNodeID = nodeID;
        StoredOptionTexts = [];
        StoredOptionIDs = [];
    }
}
