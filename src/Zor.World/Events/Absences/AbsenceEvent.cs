namespace Zor.World;

/// <summary>A player is away from the squad for some days, and can be picked for no match until he is back.</summary>
public abstract class AbsenceEvent : PlayerEvent
{
    protected const int Entry = 0;

    /// <summary>The day on which the player is back in training.</summary>
    public DateTime ReturnDate
    {
        get => DateTime3;
        private set => DateTime3 = value;
    }

    /// <summary>The id of the step that waits for the player's return.</summary>
    protected virtual int ReturnToClub => 1;

    protected override bool IsElsewhere => true;

    protected override IEnumerable<Node> CreateNodes() => [new PromiseNode(ReturnToClub, TriggerPoint.NewDay, ComeBack)];

    /// <summary>The players who can be away: nobody during the holidays, and no player who is injured or with his country.</summary>
    protected IEnumerable<PlayerData> PlayersAtWork() => Moment.IsHoliday ? [] : PlayersInPeace().Where(player => !player.IsInjured);

    protected void GoAway(int days)
    {
        Player.StatusInfo!.AbsentFromSquad = true;
        ReturnDate = Today.AddDays(days);
    }

    /// <summary>Waits until the player is back, after the conversation has ended.</summary>
    protected void StayAway(int moreDays = 0)
    {
        ReturnDate = ReturnDate.AddDays(moreDays);
        ChangeNode(ReturnToClub);
    }

    private void ComeBack()
    {
        if (Today < ReturnDate)
            return;
        ConcludeEvent();
        Player.EndLeave();
    }
}
