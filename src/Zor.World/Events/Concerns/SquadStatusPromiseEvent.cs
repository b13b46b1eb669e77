namespace Zor.World;

/// <summary>A player wants a better part in the squad. For two months he checks whether he still has the one that he was given.</summary>
public abstract class SquadStatusPromiseEvent : ConcernEvent
{
    private const int MonthsToPromise = 2;

    /// <summary>The part in the squad that the user gave the player.</summary>
    public ePlayerSquadStatus PromisedStatus
    {
        get => (ePlayerSquadStatus)Int2;
        private set => Int2 = (int)value;
    }

    protected virtual bool PromiseKept => PlayerSquadStatus.Compare(Player.SquadStatus, PromisedStatus) >= 0;

    protected void SetStatus(ePlayerSquadStatus status)
    {
        PromisedStatus = status;
        Player.SetSquadStatus(status);
    }

    protected void AcceptStatus(int moraleChange, PlayerResponse playerResponse) =>
        PlayerAcceptsPromise(moraleChange, Fortnight, playerResponse, Today.AddMonths(MonthsToPromise));

    protected override bool? EvaluatePromise() =>
        !PromiseKept ? false
        : Today >= TimeOutDate ? true
        : null;
}
