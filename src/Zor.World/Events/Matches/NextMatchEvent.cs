namespace Zor.World;

/// <summary>A player has a wish for the next match. Once that has been played, silence is an answer.</summary>
public abstract class NextMatchEvent : PlayerEvent, IMatchSpecific
{
    protected const int Entry = 0;
    private const int HoursOfAMatch = 3;

    protected override DateTime AnswerDeadline => NextFixture!.Time.AddHours(HoursOfAMatch);

    /// <summary>The first match that has not been played; null when there is none.</summary>
    protected static Fixture? NextFixture => Moment.NextMatch;

    /// <summary>The names for the texts, with that of the next opponent.</summary>
    protected Replacements WordsOfNextMatch =>
        EventStringReplacements.Offer(
            Club.GetName(NextFixture!.OpponentId(Game.GetCurrentUserClubID()), false, false),
            "Opponent Club Name"
        );

    /// <summary>Nobody has a wish for a match in which he can't play anyway.</summary>
    protected IEnumerable<PlayerData> PlayersFor(Fixture next) =>
        PlayersInPeace().Where(player => !player.IsInjured && !player.IsSuspendedFrom(next));

    public void UpdateEvent(Fixture fixture)
    {
        // After a match it is still the same hour, and whoever has asked since then means the next one.
        if (!fixture.IsPlayed || CurrentNodeID != Entry || fixture.Time <= EventStartDate)
            return;
        if (HasHadHisWay(fixture))
            ConcludeEvent();
        else
            Ignored();
    }

    /// <summary>Another match has taken the place of the one that he spoke of.</summary>
    internal virtual void CallOff() => ConcludeEvent();

    protected abstract void Ignored();

    /// <summary>Whether the match has been for him as he had wished, though nobody has answered him.</summary>
    protected abstract bool HasHadHisWay(Fixture match);
}
