namespace Zor.World;

/// <summary>A player is away from the squad for some days, and can be picked for no match until he is back.</summary>
public abstract class AbsenceEvent : PlayerEvent
{
    protected const int Entry = 0;

    /// <summary>When he trains again.</summary>
    public DateTime ReturnDate
    {
        get => DateTime3;
        private set => DateTime3 = value;
    }

    /// <summary>The step that waits for him.</summary>
    protected virtual int ReturnToClub => 1;

    protected override bool IsElsewhere => true;

    protected override IEnumerable<Node> CreateNodes() => [new PromiseNode(ReturnToClub, TriggerPoint.NewDay, ComeBack)];

    /// <summary>On holiday everybody is away, and whoever plays for his country is there.</summary>
    protected IEnumerable<PlayerData> PlayersAtWork() => Moment.IsHoliday ? [] : PlayersInPeace().Where(player => !player.IsInjured);

    protected void GoAway(int days)
    {
        Player.StatusInfo!.AbsentFromSquad = true;
        ReturnDate = Today.AddDays(days);
    }

    /// <summary>Everything has been said; now he is waited for.</summary>
    protected void StayAway(int moreDays = 0)
    {
        ReturnDate = ReturnDate.AddDays(moreDays);
        ChangeNode(ReturnToClub);
    }

    private void ComeBack()
    {
        if (Today < ReturnDate)
            return;
        Player.StatusInfo!.AbsentFromSquad = false;
        ConcludeEvent();
    }
}
