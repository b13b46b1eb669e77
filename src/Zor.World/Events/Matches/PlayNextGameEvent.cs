namespace Zor.World;

/// <summary>A fit player who expects to play asks for a place in the next match, and remembers what the user promises.</summary>
[DecisionEvent(EventTypes.PlayNextGame, "Play Next App Event", "playnextmatch", Begins = TriggerPoint.PreMatch)]
public sealed class PlayNextGameEvent : NextMatchEvent
{
    private const int CheckPromiseKept = 1;
    private const int Fit = 94;
    private const int HalfAMatch = 45;
    private const int MatchesWithoutHim = 3;
    private const int MonthsOfAGoodMood = 2;
    private const int FewestMatches = 2;
    private const int MostMatches = 4;

    /// <summary>The number of matches in which the player must play at least once.</summary>
    public int MatchesPlayedDeadline
    {
        get => Int2;
        private set => Int2 = value;
    }

    public bool RefusedRequest
    {
        get => Bool1;
        private set => Bool1 = value;
    }

    /// <summary>Whoever was promised one of several matches counts on the last of them.</summary>
    internal override bool? IsPromisedNextMatch =>
        CurrentNodeID == CheckPromiseKept && !RefusedRequest && Chances + 1 >= MatchesPlayedDeadline ? true : null;

    protected override int TriggerChance => 20;

    protected override IReadOnlyList<EventTypes> IncompatibleEventTypes =>
        [EventTypes.PaternityLeave, EventTypes.SquadIllness, EventTypes.NeedRest];

    /// <summary>In how many matches he could have played since he asked.</summary>
    private int Chances =>
        Game.CurrentUserClubData!.GetPlayedFixturesSince(EventStartDate).Count(match => Player.CouldPlayIn(match.Fixture!));

    private bool IsDevoted => Player is { Ambition: AttributeDiscreteValue.High, Loyalty: AttributeDiscreteValue.High };

    private bool IsPatient => IsLoyal && Player.HandlingPressure > AttributeDiscreteValue.Low;

    private bool ExpectsToPlay => IsFirstTeam || IsKeyPlayer && IsPatient;

    protected override bool ShouldTrigger() => NextFixture != null && base.ShouldTrigger();

    protected override IEnumerable<PlayerData> GetValidPlayers()
    {
        var next = NextFixture!;
        bool isBig = Fixture.IsBigMatch(next);
        return PlayersFor(next)
            .Where(player =>
                player is { IsGoalKeeper: false, Fitness: > Fit }
                && (isBig ? WantsBigMatch(player) && player.LastMatchGameTime < HalfAMatch : HasWaited(player))
            );
    }

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.PreMatch, this, Decide, Ignored),
            new PromiseNode(CheckPromiseKept, TriggerPoint.PostMatch, CheckPromise),
        ];

    protected override void CreateInboxMessage()
    {
        MatchesPlayedDeadline = 1;
        Ask(
            MessageID.PlayerEvent_PlayNextMatch_Entry,
            WordsOfNextMatch,
            (0, "msg-event-playnextmatch-resp-1"),
            (1, "msg-event-playnextmatch-resp-2"),
            (2, "msg-event-playnextmatch-resp-3")
        );
    }

    protected override void Ignored()
    {
        AddAutomatedResponse();
        CountRefusal();
        AlterMorale(IsDevoted ? -2 : -1);
        ConcludeEvent();
    }

    private static bool WantsBigMatch(PlayerData player) =>
        PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.FirstTeam) >= 0
        && (
            player is { Ambition: AttributeDiscreteValue.High, HandlingPressure: > AttributeDiscreteValue.Low }
            || player.Compatibility == RGYBCompatibility.Low
        );

    private static bool HasWaited(PlayerData player) =>
        PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.Rotation) >= 0
        && (player.Ambition >= AttributeDiscreteValue.Medium || player.Compatibility == RGYBCompatibility.Low)
        && player.NotPlayedInLastXMatches(MatchesWithoutHim);

    private void Decide(int option)
    {
        int roll = Roll();
        switch (option)
        {
            case 0:
                PromiseNextGame(roll);
                break;
            case 1:
                PromiseSoon(roll);
                break;
            default:
                Refuse(roll);
                break;
        }
        ChangeNode(CheckPromiseKept);
    }

    private void PromiseNextGame(int roll)
    {
        bool isOverjoyed = roll <= 30 && IsDevoted;
        AddPlayerInboxResponse(isOverjoyed ? PlayerResponse.VeryHappy : PlayerResponse.Happy);
        if (isOverjoyed)
            AlterMorale(3);
        else if (roll > 30 && (roll <= 70 ? ExpectsToPlay : IsAmbitious && Player.RatingState == PlayerRatingState.INCREASING))
            AlterMorale(2, Today.AddMonths(MonthsOfAGoodMood));
        else
            AlterMorale(1);
    }

    private void PromiseSoon(int roll)
    {
        MatchesPlayedDeadline = Math.Min(Game.RandomRange(FewestMatches, MostMatches + 1), Math.Max(Moment.MatchesToCome, FewestMatches));
        AddPlayerInboxResponse(
            Translation.GetText("msg-event-playnextmatch-soon", ("Number Of Matches", MatchesPlayedDeadline.ToString(AppState.Culture)))
        );
        bool isGlad = roll switch
        {
            <= 30 => IsDevoted,
            <= 70 => ExpectsToPlay,
            _ => IsAmbitious && Player.RatingState != PlayerRatingState.INCREASING,
        };
        AlterMorale(isGlad ? 1 : 0);
    }

    private void Refuse(int roll)
    {
        RefusedRequest = true;
        CountRefusal();
        if (roll <= 30)
        {
            Take(IsDevoted ? (PlayerResponse.VeryUnhappy, -2) : (PlayerResponse.Unhappy, -1));
        }
        else if (roll <= 60)
        {
            bool isHurt = Player.SquadStatus == ePlayerSquadStatus.Backup || Player.SquadStatus == ePlayerSquadStatus.Rotation && IsPatient;
            Take((PlayerResponse.Unhappy, isHurt ? -2 : -1));
        }
        else
        {
            var state = Player.RatingState;
            Take(
                (
                    state == PlayerRatingState.INCREASING ? PlayerResponse.VeryUnhappy : PlayerResponse.Unhappy,
                    state == PlayerRatingState.PEAK ? -2 : -1
                )
            );
        }
    }

    private void CheckPromise()
    {
        bool hasPlayed = Player.MinutesSince(EventStartDate) > 0;
        // The user could not pick him, so he waits for one match more.
        if (!hasPlayed && (Player.IsAbsentFromSquad || Player.IsOnInternationalDuty))
            MatchesPlayedDeadline++;
        if (!hasPlayed && Chances < MatchesPlayedDeadline)
            return;
        if (hasPlayed)
        {
            AddPlayerInboxResponse(RefusedRequest ? PlayerResponse.DecisionChanged : PlayerResponse.KeptPromise);
        }
        else if (!RefusedRequest)
        {
            CountBrokenPromise();
            Take((PlayerResponse.BrokePromise, -2));
        }
        ConcludeEvent();
    }
}
