namespace Zor.World;

/// <summary>Lets the events of the user's club begin and go on.</summary>
public sealed class EventSystemController
{
    private const int maxActiveEvents = 25;
    private const int MostDueEvents = 4;

    /// <summary>The events that are under way, the oldest first.</summary>
    public List<RandomGameEvent> PooledEvents { get; set; } = [];

    /// <summary>The messages that want the user's answer and that he has not read. Bids and job offers come last.</summary>
    public static List<Message> UrgentMessages => [.. UnreadQuestions, .. Messages.LastCalls];

    /// <summary>Whether a player may come to the user with another worry.</summary>
    public static bool HasTimeForPlayers => Current.PooledEvents.Count < maxActiveEvents && UnreadQuestions.Count() < MostDueEvents;

    private static IEnumerable<Message> UnreadQuestions =>
        Current
            .PooledEvents.Select(running => running.EventMessage)
            .OfType<Message>()
            .Where(message => message is { HasResponses: true, Read: false });

    private static EventSystemController Current => Game.GetInstance().eventSystemController;

    public static void TriggerEvents(TriggerPoint triggerType)
    {
        if (Game.CurrentUserClub != null)
            Current.RunEvents(triggerType);
    }

    /// <summary>Hands a match of the user's club to the events that follow its matches.</summary>
    public static void UpdateMatchSpecificEvents(Fixture fixture)
    {
        Current.CleanUpEventsForInvalidPlayers();
        Game.GetInstance()
            .DoForEach("events after a match", Current.PooledEvents.OfType<IMatchSpecific>(), running => running.UpdateEvent(fixture));
    }

    /// <summary>
    /// Ends the events about the next match when it is called off, so that the user is not held to his promises about it.
    /// </summary>
    public static void CallOffNextMatch() => Current.PooledEvents.OfType<NextMatchEvent>().ToList().ForEach(running => running.CallOff());

    public static bool EventAlreadyExists(EventTypes type) => Current.PooledEvents.Exists(running => running.EventID == (int)type);

    public static bool PlayerEventAlreadyExists(EventTypes type, int playerID) =>
        Current.PooledEvents.OfType<PlayerEvent>().Any(running => running.EventID == (int)type && running.PlayerID == playerID);

    /// <summary>
    /// Whether the user has promised a player that he plays in the next match, or that he does not have to; null for neither. The word of a
    /// club's manager does not hold for the matches of a country.
    /// </summary>
    public static bool? PromiseOfNextMatch(int playerID) =>
        PromisesTo(playerID).Select(running => running.IsPromisedNextMatch).FirstOrDefault(promise => promise != null);

    /// <summary>Whether the user has promised a player not to take him off in the next match of the club.</summary>
    public static bool HasToStayOn(int playerID) => PromisesTo(playerID).Any(running => running.IsPromisedToStayOn);

    /// <summary>Passes the answer that the user has chosen to an event, unless its player has left meanwhile.</summary>
    public static void Answer(RandomGameEvent running, int option)
    {
        Current.CleanUpEventsForInvalidPlayers();
        if (Current.PooledEvents.Contains(running))
            running.Answer(option);
        TasklistManager.RemoveTask(TaskType.RandomGameEvent);
    }

    /// <summary>Drops all events after the user has lost his job or taken another.</summary>
    public static void ForgetEvents()
    {
        Current.PooledEvents.Clear();
        PlayerQuestions.Forget();
    }

    /// <summary>The event that a message belongs to, while it is under way.</summary>
    public RandomGameEvent? EventOf(Message message) => PooledEvents.Find(running => running.EventMessageID == message.Id);

    public void RunEvents(TriggerPoint triggerType)
    {
        CleanUpEventsForInvalidPlayers();
        var due = PooledEvents.FindAll(running => running.CurrentNode?.TriggerType == triggerType);
        if (due.Count <= MostDueEvents && PooledEvents.Count < maxActiveEvents)
            EventSystemFactory.StartAll(triggerType);
        foreach (var running in due)
            if (!Game.GetInstance().Do(running.EventName, () => running.CurrentNode?.Execute()))
                // It would fail again each day.
                running.ConcludeEvent();
        if (triggerType == TriggerPoint.NewDay)
            CheckAllMoraleModifiers();
    }

    /// <summary>
    /// Ends the events of players who are no longer in the squad, and those about a match that was called off. Whoever was lent out while on
    /// leave can play there.
    /// </summary>
    public void CleanUpEventsForInvalidPlayers()
    {
        var squad = Game.CurrentUserClubData?.squad.players ?? [];
        foreach (var running in PooledEvents.OfType<PlayerEvent>().Where(running => !running.IsAboutSquad(squad)).ToList())
        {
            running.ConcludeEvent();
            if (!squad.Contains(running.PlayerID))
                running.Player.FindStatusInfo()?.AbsentFromSquad = false;
        }
        PooledEvents.OfType<NextMatchEvent>().Where(running => running.HasLostItsMatch).ToList().ForEach(running => running.CallOff());
    }

    /// <summary>
    /// Ends a player's questions about his contract that the user has not answered. Once he has signed a new one, no answer fits any more.
    /// </summary>
    public void EndContractQuestions(int playerID) =>
        PooledEvents
            .FindAll(running =>
                running is ContractRequestEvent or ConcernContractWageEvent
                && running.Int1 == playerID
                && running.CurrentNode is OptionsNode
            )
            .ForEach(running => running.ConcludeEvent());

    /// <summary>Brings back players whose leave nobody ends any more. In older careers they were lent out meanwhile.</summary>
    public void EndForgottenLeaves()
    {
        foreach (var (id, status) in Game.CurrentUserClub?.PlayerStatus ?? [])
            status.AbsentFromSquad &= PooledEvents.Exists(running => running is AbsenceEvent or NeedRestEvent && running.Int1 == id);
    }

    private static IEnumerable<PlayerEvent> PromisesTo(int playerID) =>
        Current.PooledEvents.OfType<PlayerEvent>().Where(running => running.PlayerID == playerID && Shell.Mode == GameMode.Club);

    /// <summary>Removes effects on the players' morale whose time is over.</summary>
    private static void CheckAllMoraleModifiers()
    {
        var today = Game.GetInstance().CurrentDate;
        foreach (var player in Game.CurrentUserClubData!.squad.playerData)
            player.FindStatusInfo()?.Concerns.MoraleModifiers.RemoveAll(memory => memory.ExpiryDate <= today);
    }
}
