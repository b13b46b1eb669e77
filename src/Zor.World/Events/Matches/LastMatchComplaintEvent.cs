namespace Zor.World;

/// <summary>
/// A player complains about his part in the last match. If the user promises him the next one, the player checks how long he plays in it,
/// and then in all three that follow.
/// </summary>
public abstract class LastMatchComplaintEvent : PlayerEvent
{
    private const int Entry = 0,
        CheckPromiseKept = 1,
        FollowUp = 2;
    private const int MatchesToFollow = 3;
    private const int EnoughMinutes = 60;

    internal override bool? IsPromisedNextMatch => CurrentNodeID == CheckPromiseKept ? true : null;

    protected static Fixture? LastFixture => Game.CurrentUserClubData!.LastFixture;

    /// <summary>
    /// The names for the texts, with the opponent and the score of the last match. The user's goals come first, so "4-0" is a win.
    /// </summary>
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

    /// <summary>Nobody complains about friendlies or tournaments before the season.</summary>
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

    /// <summary>
    /// Whether a player would complain: he is important, and has another concern or little loyalty to the club. Players who are leaving do
    /// not.
    /// </summary>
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

    /// <summary>Whether the player has played as much in the next match as the user had promised.</summary>
    protected abstract bool HasPlayed();

    /// <summary>Called when he has played enough in all the matches that followed.</summary>
    protected virtual void Reward() { }

    protected void PromiseNextGame() => ChangeNode(CheckPromiseKept);

    /// <summary>
    /// Checks the promise after the player's next match. A match for which he was not available does not count, and if he was injured or
    /// sent off in it, the event ends.
    /// </summary>
    private void CheckPromise()
    {
        if (LastFixture is not { } last || last.Time <= EventStartDate)
            return;
        if ((Player.IsInjured || last.red.Exists(card => card.playerid == PlayerID)) && Player.MinutesSince(EventStartDate) > 0)
        {
            ConcludeEvent();
            return;
        }
        if (Player.AbsenceFrom(null) != null || !Player.CouldPlayIn(last))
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
        if (Game.CurrentUserClubData!.GetPlayedFixturesSince(EventStartDate).Count < MatchesToFollow)
            return;
        // The match that he complained about was played in the same hour and does not count.
        if (Player.MinutesSince(EventStartDate.AddTicks(1)) >= EnoughMinutes)
        {
            Reward();
        }
        else if (Player.AbsenceFrom(null) == null)
        {
            AlterMorale(-2);
            CountBrokenPromise();
        }
        ConcludeEvent();
    }
}
