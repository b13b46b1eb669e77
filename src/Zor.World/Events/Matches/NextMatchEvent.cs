namespace Zor.World;

/// <summary>A player has a wish for the next match. When the user has not answered before it, that counts as a no.</summary>
public abstract class NextMatchEvent : PlayerEvent, IMatchSpecific
{
    protected const int Entry = 0;
    private const int HoursOfAMatch = 3;

    protected override DateTime AnswerDeadline => NextFixture!.Time.AddHours(HoursOfAMatch);

    /// <summary>The first match that has not been played; null when there is none.</summary>
    protected static Fixture? NextFixture => Moment.NextMatch;

    /// <summary>Whether another match has become the next one before the day of the match that the event is about.</summary>
    internal bool HasLostItsMatch =>
        TimeOutDate.AddHours(-HoursOfAMatch).Date is var day && Today.Date < day && NextFixture?.Time.Date != day;

    /// <summary>The names for the texts, with the name of the next opponent.</summary>
    protected Replacements WordsOfNextMatch =>
        EventStringReplacements.Offer(
            Club.GetName(NextFixture!.OpponentId(Game.GetCurrentUserClubID()), false, false),
            "Opponent Club Name"
        );

    /// <summary>The players who can play in a match. Others have no wish for it.</summary>
    protected IEnumerable<PlayerData> PlayersFor(Fixture next) =>
        PlayersInPeace().Where(player => !player.IsInjured && !player.IsSuspendedFrom(next));

    public void UpdateEvent(Fixture fixture)
    {
        // Right after a match it is still the hour of its kick-off. A player who asks then means the next match.
        if (fixture.IsPlayed && CurrentNodeID == Entry && fixture.Time > EventStartDate)
            Ignored();
    }

    /// <summary>Ends the event when another match has taken the place of the one that it is about.</summary>
    internal virtual void CallOff() => ConcludeEvent();

    protected abstract void Ignored();
}
