namespace Zor.World;

/// <summary>Lets the events of the user's club begin and go on.</summary>
public sealed class EventSystemController
{
    private const int maxActiveEvents = 25;
    private const int MostDueEvents = 4;

    /// <summary>The events that are under way, the oldest first.</summary>
    public List<RandomGameEvent> PooledEvents { get; set; } = [];

    /// <summary>The id of the first unread message that wants the user's answer.</summary>
    public static int? UnansweredMessage =>
        Current
            .PooledEvents.Select(running => running.EventMessage)
            .FirstOrDefault(message => message is { Read: false, HasResponses: true })
            ?.Id;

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
        foreach (var running in Current.PooledEvents.OfType<IMatchSpecific>().ToList())
            running.UpdateEvent(fixture);
    }

    /// <summary>
    /// Ends the events about the next match when it is called off, so that the user is not held to his promises about it.
    /// </summary>
    public static void CallOffNextMatch() => Current.PooledEvents.OfType<NextMatchEvent>().ToList().ForEach(running => running.CallOff());

    public static bool EventAlreadyExists(EventTypes type) => Current.PooledEvents.Exists(running => running.EventID == (int)type);

    public static bool PlayerEventAlreadyExists(EventTypes type, int playerID) =>
        Current.PooledEvents.OfType<PlayerEvent>().Any(running => running.EventID == (int)type && running.PlayerID == playerID);

    /// <summary>Passes the answer that the user has chosen to an event.</summary>
    public static void Answer(RandomGameEvent running, int option)
    {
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
        due.ForEach(running => running.CurrentNode?.Execute());
        if (triggerType == TriggerPoint.NewDay)
            CheckAllMoraleModifiers();
    }

    /// <summary>Ends the events of players who are no longer in the squad.</summary>
    public void CleanUpEventsForInvalidPlayers()
    {
        var squad = Game.CurrentUserClubData?.squad.players ?? [];
        PooledEvents
            .FindAll(running => running is PlayerEvent about && !about.IsAboutSquad(squad))
            .ForEach(running => running.ConcludeEvent());
    }

    /// <summary>Removes effects on the players' morale whose time is over.</summary>
    private static void CheckAllMoraleModifiers()
    {
        var today = Game.GetInstance().CurrentDate;
        foreach (var player in Game.CurrentUserClubData!.squad.playerData)
            player.FindStatusInfo()?.Concerns.MoraleModifiers.RemoveAll(memory => memory.ExpiryDate <= today);
    }
}
