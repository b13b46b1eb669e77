namespace Zor.World;

/// <summary>A player complains about his part in the last match. Whoever is promised the next one counts his minutes in it.</summary>
public abstract class LastMatchComplaintEvent : PlayerEvent
{
    private const int Entry = 0,
        CheckPromiseKept = 1,
        FollowUp = 2;

    protected static Fixture? LastFixture => Game.CurrentUserClubData!.LastFixture;

    /// <summary>The names for the texts, with the opponent and the score of the last match, our goals first: "4-0 against them" is a win.</summary>
    protected Replacements WordsOfLastMatch
    {
        get
        {
            var last = LastFixture!;
            var (own, other) =
                last.HomeTeamID == Game.GetCurrentUserClubID() ? (last.homeScore, last.awayScore) : (last.awayScore, last.homeScore);
            return EventStringReplacements
                .Offer(Club.GetName(last.OpponentId(Game.GetCurrentUserClubID()), false, false), "Last Match Opponent Name")
                .Offer(Written.Score(own, other, '-'), "Last Match Score");
        }
    }

    /// <summary>Before the season everybody is tried out.</summary>
    protected override bool ShouldTrigger() =>
        base.ShouldTrigger()
        && LastFixture is { } last
        && (CompetitionType)last.competitiontype is not (CompetitionType.Friendly or CompetitionType.PreSeasonComp);

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.PostMatch, this, Decide, Ignored),
            new PromiseNode(CheckPromiseKept, TriggerPoint.PostMatch, CheckPromise),
            // Careers of old may hold one that has been judged already.
            new PromiseNode(FollowUp, TriggerPoint.PostMatch, ConcludeEvent),
        ];

    /// <summary>Only an important player complains, and only one whom something else troubles, or whom little holds at the club. Who leaves it anyway keeps quiet.</summary>
    protected static bool IsTouchy(PlayerData player) =>
        !new Moment { Player = player }.IsLeaving
        && PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.FirstTeam) >= 0
        && (
            player.Compatibility == RGYBCompatibility.Low
            || player.ConcernsManagedClub is { PlayerFormExtra.IsConcerned: true }
            || player.Concerns.ClubResults.IsConcerned
            || PlayerConcernsManager.HasSeriousConcern(player)
            || player is { Loyalty: AttributeDiscreteValue.Low, Ambition: > AttributeDiscreteValue.Low }
        );

    protected abstract void Decide(int option);

    protected abstract void Ignored();

    /// <summary>Whether his part in the match after the promise was what he had been promised.</summary>
    protected abstract bool HasPlayed();

    protected void PromiseNextGame() => ChangeNode(CheckPromiseKept);

    /// <summary>A match that he could not play is not the next one for him. Who was hurt in it blames nobody.</summary>
    private void CheckPromise()
    {
        if (Player.IsInjured && Player.MinutesSince(EventStartDate) > 0)
        {
            ConcludeEvent();
            return;
        }
        if (LastFixture is not { } last || last.Time <= EventStartDate || Player.IsInjured || !Player.CouldPlayIn(last))
            return;
        if (HasPlayed())
        {
            Take((PlayerResponse.KeptPromise, 2));
        }
        else
        {
            CountBrokenPromise();
            Take((PlayerResponse.BrokePromise, -2));
        }
        ConcludeEvent();
    }
}
