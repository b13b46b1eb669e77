namespace Zor.World;

/// <summary>A player complains about his part in the last match. Whoever is promised the next one counts his minutes in it, and then in all three that follow.</summary>
public abstract class LastMatchComplaintEvent : PlayerEvent
{
    private const int Entry = 0,
        CheckPromiseKept = 1,
        FollowUp = 2;
    private const int MatchesToFollow = 3;
    private const int EnoughMinutes = 60;

    protected static Fixture? LastFixture => Game.CurrentUserClubData!.LastFixture;

    /// <summary>The names for the texts, with the opponent and the score of the last match.</summary>
    protected Replacements WordsOfLastMatch
    {
        get
        {
            var last = LastFixture!;
            return EventStringReplacements
                .Offer(Club.GetName(last.OpponentId(Game.GetCurrentUserClubID()), false, false), "Last Match Opponent Name")
                .Offer(Written.Score(last.homeScore, last.awayScore, '-'), "Last Match Score");
        }
    }

    private int MatchesSince => Game.CurrentUserClubData!.GetPlayedFixturesSince(EventStartDate).Count;

    /// <summary>Before the season everybody is tried out.</summary>
    protected override bool ShouldTrigger() =>
        base.ShouldTrigger()
        && LastFixture is { } last
        && (CompetitionType)last.competitiontype is not (CompetitionType.Friendly or CompetitionType.PreSeasonComp);

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.PostMatch, this, Decide, Ignored),
            new PromiseNode(CheckPromiseKept, TriggerPoint.PostMatch, CheckPromise),
            new PromiseNode(FollowUp, TriggerPoint.PostMatch, Follow),
        ];

    /// <summary>Only an important player complains, and only one whom something else troubles, or whom little holds at the club.</summary>
    protected static bool IsTouchy(PlayerData player) =>
        PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.FirstTeam) >= 0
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

    /// <summary>Once he has played enough in all the matches that he has watched.</summary>
    protected abstract void Reward();

    protected void PromiseNextGame() => ChangeNode(CheckPromiseKept);

    private void CheckPromise()
    {
        if (MatchesSince == 0)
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
        ChangeNode(FollowUp);
    }

    private void Follow()
    {
        if (MatchesSince < MatchesToFollow)
            return;
        // Not the match that he complained about, which was played in the same hour.
        if (Player.MinutesSince(EventStartDate.AddTicks(1)) >= EnoughMinutes)
        {
            Reward();
        }
        else
        {
            AlterMorale(-2);
            CountBrokenPromise();
        }
        ConcludeEvent();
    }
}
