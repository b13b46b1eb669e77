namespace Zor.World;

/// <summary>A grown-up player asks to be sold, now or within the year.</summary>
[DecisionEvent(EventTypes.WantsTransfer, "Wants Transfer Event", "transferrequest")]
public sealed class WantTransferEvent : PlayerEvent
{
    private const int Entry = 0,
        CheckPromiseKept = 1;
    private const int OldestBoy = 18;
    private const int MonthsOfAGrudge = 2;

    /// <summary>The day by which the player must be on the transfer list; the minimum date means at once.</summary>
    public DateTime PromiseDeadline
    {
        get => DateTime3;
        private set => DateTime3 = value;
    }

    /// <summary>Whoever is for sale already has what he wanted.</summary>
    internal override bool IsSettled => MayLeave;

    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        PlayersInPeace().Where(player => player is { IsTransferListed: false, IsOnLoan: false, Age: > OldestBoy });

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, () => Refuse(AddAutomatedResponse)),
            new PromiseNode(CheckPromiseKept, TriggerPoint.NewDay, CheckPromise),
        ];

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_WantsTransfer_Entry,
            (0, "msg-concern-transferrequest-resp-3"),
            (1, "msg-concern-transferrequest-resp-1"),
            (2, "msg-concern-transferrequest-resp-2")
        );

    private void Decide(int option)
    {
        if (option == 2)
        {
            Refuse(() => AddPlayerInboxResponse(PlayerResponse.Unhappy));
            return;
        }
        AddPlayerInboxResponse(option == 0 ? PlayerResponse.VeryHappy : PlayerResponse.Happy);
        if (option == 0)
            Player.AddToTransferList();
        else
            PromiseDeadline = Game.GetInstance().g_season.NextSeasonStartDate;
        ChangeNode(CheckPromiseKept);
    }

    private void Refuse(Action reply)
    {
        reply();
        AlterMorale(-2, Today.AddMonths(MonthsOfAGrudge));
        CountRefusal();
        ConcludeEvent();
    }

    private void CheckPromise()
    {
        if (Today < PromiseDeadline)
            return;
        if (!MayLeave)
            CountBrokenPromise();
        ConcludeEvent();
    }
}
