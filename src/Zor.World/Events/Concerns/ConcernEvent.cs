namespace Zor.World;

/// <summary>A player brings a worry to the user, who promises him something or refuses. A promise that the player believes is judged later.</summary>
public abstract class ConcernEvent : PlayerEvent
{
    private const int Entry = 0;
    private const int CheckPromiseKept = 1;
    private const int DaysOfAMood = 14;

    protected static DateTime Fortnight => Today.AddDays(DaysOfAMood);

    protected override bool IsConcernEvent => true;

    /// <summary>What does not trouble him again while he believes a promise.</summary>
    protected virtual PlayerConcern? QuietedConcern => null;

    /// <summary>It comes from the worry of one player, never from chance.</summary>
    protected override bool ShouldTrigger() => true;

    protected override IEnumerable<PlayerData> GetValidPlayers() => [];

    protected override bool CanBegin() => !EventSystemController.PlayerEventAlreadyExists((EventTypes)EventID, PlayerID);

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, () => RefuseRequest(ignoredRequest: true)),
            new PromiseNode(CheckPromiseKept, TriggerPoint.NewDay, CheckPromise),
        ];

    /// <summary>Whether he thanks the user for a promise that was kept to the letter.</summary>
    protected virtual bool IsGrateful => true;

    /// <summary>What comes of an answer.</summary>
    protected abstract void Decide(int option);

    /// <summary>Whether the promise is kept or broken; null as long as that is open.</summary>
    protected abstract bool? EvaluatePromise();

    protected virtual void CheckPromise()
    {
        if (EvaluatePromise() is not { } isKept)
            return;
        if (!isKept)
            Punish();
        else if (IsGrateful)
            Reward();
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

    /// <summary>He does not believe it. That is no refusal, and he does not count it as one.</summary>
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

    /// <summary>From now on the promise counts.</summary>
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
