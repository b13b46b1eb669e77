namespace Zor.World;

/// <summary>A player is tired after a match and would like to have a rest before the next one.</summary>
[DecisionEvent(EventTypes.NeedRest, "Need Rest Event", "needrest", Begins = TriggerPoint.PostMatch)]
public sealed class NeedRestEvent : NextMatchEvent
{
    private const int PlayerResponseNode = 1;
    private const int Tired = 85;
    private const int NotFresh = 89;
    private const int FitnessOfARest = 10;

    internal override bool? IsPromisedNextMatch => CurrentNodeID == PlayerResponseNode ? false : null;

    protected override int TriggerChance => 80;

    protected override IReadOnlyList<EventTypes> IncompatibleEventTypes =>
        [EventTypes.PaternityLeave, EventTypes.SquadIllness, EventTypes.PlayNextGame];

    protected override bool ShouldTrigger() => base.ShouldTrigger() && NextFixture != null;

    protected override IEnumerable<PlayerData> GetValidPlayers()
    {
        var next = NextFixture!;
        bool isBig = Fixture.IsBigMatch(next);
        return PlayersFor(next).Where(player => player.LastMatchGameTime > 0 && (!isBig && WantsToRest(player) || IsWornOut(player)));
    }

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.PostMatch, this, Decide, Ignored),
            new PromiseNode(PlayerResponseNode, TriggerPoint.PostMatch, CheckPromise),
        ];

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_NeedRest_Entry,
            WordsOfNextMatch,
            (0, "msg-event-needrest-resp-1"),
            (1, "msg-event-needrest-resp-2"),
            (2, "msg-event-needrest-resp-3")
        );

    internal override void CallOff()
    {
        Player.EndLeave();
        base.CallOff();
    }

    protected override void Ignored()
    {
        AddAutomatedResponse();
        CountRefusal();
        AlterMorale(Player is { Loyalty: AttributeDiscreteValue.High, Ambition: AttributeDiscreteValue.High } ? -2 : -1);
        ConcludeEvent();
    }

    /// <summary>Whether the player would ask for a rest when he is tired. Ambitious and loyal players would not.</summary>
    private static bool WantsToRest(PlayerData player) =>
        player is { Fitness: <= Tired, IsGoalKeeper: false }
        && (
            player is { Ambition: <= AttributeDiscreteValue.Medium, Loyalty: <= AttributeDiscreteValue.Medium }
            || player.Compatibility == RGYBCompatibility.Low
        );

    private static bool IsWornOut(PlayerData player) =>
        player
            is {
                Fitness: <= NotFresh,
                HandlingPressure: <= AttributeDiscreteValue.Medium,
                ConcernsManagedClub.PlayerFormExtra.IsConcerned: true
            };

    private void Decide(int option)
    {
        if (option == 2)
        {
            Take((PlayerResponse.Unhappy, -2));
            CountRefusal();
            ConcludeEvent();
            return;
        }
        Take(IsKeyPlayer ? (PlayerResponse.Happy, 1) : (PlayerResponse.VeryHappy, 2));
        if (option == 0)
            Player.StatusInfo!.AbsentFromSquad = true;
        ChangeNode(PlayerResponseNode);
    }

    /// <summary>
    /// Checks whether the player has had his rest. A player who was only excused from training could still be picked, but that breaks the
    /// promise. A player who is injured or ill does not thank the user for his rest.
    /// </summary>
    private void CheckPromise()
    {
        Player.EndLeave();
        if (Player.NotPlayedInLastXMatches(1))
        {
            Player.ApplyFitnessBoost(FitnessOfARest);
            if (!Player.IsInjured && !Player.IsAbsentFromSquad)
                AddPlayerInboxResponse(PlayerResponse.KeptPromise);
        }
        else
        {
            CountBrokenPromise();
            Take((PlayerResponse.BrokePromise, -2));
        }
        ConcludeEvent();
    }
}
