namespace Zor.World;

/// <remarks>What letters of the club rely on.</remarks>
public sealed partial class Moment
{
    private const int DaysOfSummer = 30;

    public bool IsWindowOpen => OwnClub.IsTransferWindowOpen;

    public bool HasWantedToLeave =>
        TimesAsked(EventTypes.ConcernTransferRequest) + TimesAsked(EventTypes.NewChallenge) + TimesAsked(EventTypes.ManagerFallOut) > 0;

    /// <summary>Where the league is over, there may still be a final to play.</summary>
    public bool HasMatchAhead =>
        Game.CurrentUserClub != null
        && NextMatch is { } next
        && next.Time < Now.AddDays(DaysOfSummer)
        && GameTimeConcernsCalculator.IsCompetitiveMatch(next.competitiontype);
}
