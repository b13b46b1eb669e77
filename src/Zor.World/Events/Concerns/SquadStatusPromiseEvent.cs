namespace Zor.World;

/// <summary>A player wants a better part in the squad, and keeps an eye on whether he has it for two months.</summary>
public abstract class SquadStatusPromiseEvent : ConcernEvent
{
    private const int MonthsToPromise = 2;

    /// <summary>What the user gave him.</summary>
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

    /// <summary>Who is to play and hardly does has his part on paper only.</summary>
    protected override bool IsGrateful =>
        Moment is { SeldomPlays: false, WantsToPlay: false }
        || PlayerSquadStatus.Compare(Player.SquadStatus, ePlayerSquadStatus.Rotation) < 0;

    protected override bool? EvaluatePromise() =>
        !PromiseKept ? false
        : Today >= TimeOutDate ? true
        : null;
}
