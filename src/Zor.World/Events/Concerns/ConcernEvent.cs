namespace Zor.World;

/// <summary>
/// A player brings a concern to the user, who promises him something or refuses. If the player believes the promise, it is checked later.
/// </summary>
public abstract class ConcernEvent : PlayerEvent
{
    private const int Entry = 0;
    private const int CheckPromiseKept = 1;
    private const int DaysOfAMood = 14;

    protected static DateTime Fortnight => Today.AddDays(DaysOfAMood);

    protected override bool IsConcernEvent => true;

    /// <summary>The concern that does not trouble the player while he believes a promise.</summary>
    protected virtual PlayerConcern? QuietedConcern => null;

    /// <summary>The event begins because of a player's concern, never by chance.</summary>
    protected override bool ShouldTrigger() => true;

    protected override IEnumerable<PlayerData> GetValidPlayers() => [];

    protected override bool CanBegin() => !EventSystemController.PlayerEventAlreadyExists((EventTypes)EventID, PlayerID);

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, () => RefuseRequest(ignoredRequest: true)),
            new PromiseNode(CheckPromiseKept, TriggerPoint.NewDay, CheckPromise),
        ];

    /// <summary>Does what follows from the user's answer.</summary>
    protected abstract void Decide(int option);

    /// <summary>True when the promise has been kept, false when it has been broken, null while that is open.</summary>
    protected abstract bool? EvaluatePromise();

    protected virtual void CheckPromise()
    {
        if (EvaluatePromise() is not { } isKept)
            return;
        if (isKept)
            Reward();
        else
            Punish();
        ConcludeEvent();
    }

    protected virtual void PlayerAcceptsPromise(
        int moraleChange,
        DateTime moraleDuration,
        PlayerResponse playerResponse,
        DateTime timeoutDate
    )
    {
        AddPlayerInboxResponse(playerResponse);
        AlterMorale(moraleChange, moraleDuration);
        Wait(timeoutDate);
        QuietedConcern?.PauseConcernUntil(Player, timeoutDate);
    }

    /// <summary>Ends the event because the player does not believe the promise. He does not count that as a refusal.</summary>
    protected void PlayerRefusesPromise()
    {
        HasPromised = true;
        AddPlayerInboxResponse(PlayerResponse.Unhappy);
        AlterMorale(-1, Fortnight);
        ConcludeEvent();
    }

    protected virtual void RefuseRequest(bool ignoredRequest)
    {
        Refuse(ignoredRequest, -1, PlayerResponse.Unhappy);
        ConcludeEvent();
    }

    protected void Refuse(bool ignoredRequest, int moraleChange, PlayerResponse playerResponse)
    {
        if (ignoredRequest)
            AddAutomatedResponse();
        else
            AddPlayerInboxResponse(playerResponse);
        CountRefusal();
        AlterMorale(moraleChange, Fortnight);
    }

    /// <summary>Waits for the user to keep his promise until a day.</summary>
    protected void Wait(DateTime timeoutDate)
    {
        TimeOutDate = timeoutDate;
        ChangeNode(CheckPromiseKept);
    }

    protected void Punish()
    {
        AddPlayerInboxResponse(PlayerResponse.BrokePromise);
        AlterMorale(-2, Today.AddMonths(1));
        CountBrokenPromise();
    }

    private void Reward()
    {
        AddPlayerInboxResponse(PlayerResponse.KeptPromise);
        AlterMorale(1, Fortnight);
    }
}
