namespace Zor.World;

/// <summary>After too many refusals and broken promises a player has had enough of his manager.</summary>
[DecisionEvent(EventTypes.ManagerFallOut, "Manager Fall Out Event", "managerfallout")]
public sealed class ManagerFallOutEvent : PlayerEvent
{
    private const int Entry = 0, CheckPromiseKept = 1, FollowUp = 2;
    private const int ManyBrokenPromises = 6;
    private const int ManyRefusals = 8;
    private const int RefusalsOfAStar = 4;
    private const int DaysToList = 3;
    private const int DaysOnTheList = 60;

    private bool IsCalm => Player.HandlingPressure > AttributeDiscreteValue.Low;

    private bool IsReasonable => IsCalm && IsLoyal;

    protected override IEnumerable<PlayerData> GetValidPlayers() => PlayersInPeace().Where(player =>
        player.ConcernsManagedClub?.PlayerMemory is { } memory
        && (memory.BrokenPromiseCount >= ManyBrokenPromises || memory.RefusalCount >= ManyRefusals
            || memory.RefusalCount >= RefusalsOfAStar && player is { Loyalty: AttributeDiscreteValue.Low, SquadStatus: ePlayerSquadStatus.KeyPlayer }));

    protected override IEnumerable<Node> CreateNodes() =>
    [
        new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, Ignored),
        new PromiseNode(CheckPromiseKept, TriggerPoint.NewDay, CheckList),
        new PromiseNode(FollowUp, TriggerPoint.NewDay, CheckListAgain),
    ];

    protected override void CreateInboxMessage() => Ask(
        MessageID.PlayerEvent_ManagerFallOut_Entry,
        (0, Key("msg-event-managerfallout-resp-1")), (1, Key("msg-event-managerfallout-resp-2")), (2, Key("msg-event-managerfallout-resp-3")));

    private void Decide(int option)
    {
        int roll = Roll();
        switch (option)
        {
            case 0:
                Take(AddToTransferList(roll));
                Player.AddToTransferList();
                ChangeNode(CheckPromiseKept);
                return;
            case 1:
                Take(AskToReconsider(roll));
                break;
            default:
                Take(NotLeaving(roll));
                CountRefusal();
                break;
        }
        ConcludeEvent();
    }

    private (PlayerResponse, int) AddToTransferList(int roll) => roll switch
    {
        <= 30 => IsReasonable && IsContent ? (PlayerResponse.VeryHappy, 3) : (PlayerResponse.Happy, 1),
        <= 70 => IsFirstTeam || IsKeyPlayer && IsReasonable ? (PlayerResponse.VeryHappy, 2) : (PlayerResponse.Happy, 1),
        _ => (PlayerResponse.Happy, IsAmbitious && IsCalm ? 2 : 1),
    };

    private (PlayerResponse, int) AskToReconsider(int roll) => roll switch
    {
        <= 30 => (PlayerResponse.Happy, IsReasonable ? 1 : 0),
        <= 70 when !IsReasonable => (PlayerResponse.Unhappy, 0),
        <= 70 => (PlayerResponse.Happy, IsKeyPlayer || IsFirstTeam ? 1 : 0),
        _ => (PlayerResponse.Happy, IsAmbitious && Player.RatingState != PlayerRatingState.INCREASING ? 1 : 0),
    };

    private (PlayerResponse, int) NotLeaving(int roll) => roll switch
    {
        <= 30 => Player is { Ambition: AttributeDiscreteValue.High, Loyalty: AttributeDiscreteValue.High } ? (PlayerResponse.VeryUnhappy, -2) : (PlayerResponse.Unhappy, -1),
        <= 60 => IsReasonable ? (PlayerResponse.VeryUnhappy, IsKeyPlayer || IsFirstTeam ? -2 : -1) : (PlayerResponse.Unhappy, -1),
        _ => (LostYears() <= -3 ? PlayerResponse.VeryUnhappy : PlayerResponse.Unhappy, LostYears()),
    };

    private void Ignored()
    {
        AddAutomatedResponse();
        AlterMorale(LostYears());
        ConcludeEvent();
    }

    /// <summary>The more of his career is still ahead of him, the more he loses by staying.</summary>
    private int LostYears() => !IsAmbitious ? -1 : Player.RatingState switch
    {
        PlayerRatingState.DECLINING => -1,
        PlayerRatingState.PEAK => -2,
        _ => -3,
    };

    private void CheckList()
    {
        if (Today < EventStartDate.AddDays(DaysToList))
            return;
        if (Player.IsTransferListed)
            AlterMorale(1);
        else
            BreakPromise(-2);
        ChangeNode(FollowUp);
    }

    private void CheckListAgain()
    {
        if (Player.IsTransferListed && Today < EventStartDate.AddDays(DaysOnTheList))
            return;
        if (!Player.IsTransferListed)
            BreakPromise(-5);
        ConcludeEvent();
    }

    private void BreakPromise(int morale)
    {
        AlterMorale(morale);
        CountBrokenPromise();
    }
}
