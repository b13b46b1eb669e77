namespace Zor.World;

/// <summary>
/// A player no longer wants to play for the user. If the user puts him on the transfer list, the player expects to stay on it until a club
/// buys him.
/// </summary>
public abstract class PartingEvent : PlayerEvent
{
    private const int Entry = 0;
    private const int DaysToList = 3;
    private const int DaysOnTheList = 60;

    /// <summary>
    /// The id of the step that checks whether the player is on the transfer list. The next step checks whether he has stayed there.
    /// </summary>
    protected virtual int CheckPromiseKept => 1;

    /// <summary>Whoever is for sale already has what he wanted.</summary>
    internal override bool IsSettled => MayLeave;

    protected bool IsCalm => Player.HandlingPressure > AttributeDiscreteValue.Low;

    /// <summary>Whether the player listens to reason.</summary>
    protected bool IsReasonable => IsCalm && IsLoyal;

    private bool IsImportant => IsKeyPlayer || IsFirstTeam;

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, Ignored),
            new PromiseNode(CheckPromiseKept, TriggerPoint.NewDay, CheckList),
            new PromiseNode(CheckPromiseKept + 1, TriggerPoint.NewDay, CheckListAgain),
        ];

    /// <summary>How the player reacts when he may leave; depends on a random number from 0 to 99.</summary>
    protected abstract (PlayerResponse Response, int Morale) AddToTransferList(int roll);

    /// <summary>The words of a player who has been asked to stay and thinks about it.</summary>
    protected abstract PlayerResponse Thoughtful { get; }

    /// <summary>Whether it pleases the player to be asked to stay.</summary>
    protected abstract bool IsFlattered { get; }

    /// <summary>Called when the player is on the transfer list, as promised.</summary>
    protected abstract void KeepPromise();

    /// <param name="isEarly">True if the player was not even on the list after a few days.</param>
    protected abstract void BreakPromise(bool isEarly);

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

    private (PlayerResponse, int) AskToReconsider(int roll) =>
        roll switch
        {
            <= 30 => (Thoughtful, IsFlattered ? 1 : 0),
            <= 70 when !IsReasonable => (PlayerResponse.Unhappy, 0),
            <= 70 => (Thoughtful, IsImportant ? 1 : 0),
            _ => (Thoughtful, IsAmbitious && Player.RatingState != PlayerRatingState.INCREASING ? 1 : 0),
        };

    private (PlayerResponse, int) NotLeaving(int roll) =>
        roll switch
        {
            <= 30 => Player is { Ambition: AttributeDiscreteValue.High, Loyalty: AttributeDiscreteValue.High }
                ? (PlayerResponse.VeryUnhappy, -2)
                : (PlayerResponse.Unhappy, -1),
            <= 60 => IsReasonable ? (PlayerResponse.VeryUnhappy, IsImportant ? -2 : -1) : (PlayerResponse.Unhappy, -1),
            _ => (LostYears() == -3 ? PlayerResponse.VeryUnhappy : PlayerResponse.Unhappy, LostYears()),
        };

    private void Ignored()
    {
        AddAutomatedResponse();
        AlterMorale(LostYears());
        ConcludeEvent();
    }

    /// <summary>
    /// How much a player's morale suffers when he has to stay. The more of his career is still ahead of him, the worse it is.
    /// </summary>
    private int LostYears() =>
        !IsAmbitious
            ? -1
            : Player.RatingState switch
            {
                PlayerRatingState.INCREASING => -3,
                PlayerRatingState.PEAK => -2,
                _ => -1,
            };

    private void CheckList()
    {
        if (Today < EventStartDate.AddDays(DaysToList))
            return;
        if (MayLeave)
            KeepPromise();
        else
            BreakPromise(isEarly: true);
        ChangeNode(CheckPromiseKept + 1);
    }

    private void CheckListAgain()
    {
        if (MayLeave && Today < EventStartDate.AddDays(DaysOnTheList))
            return;
        if (!MayLeave)
            BreakPromise(isEarly: false);
        ConcludeEvent();
    }
}
