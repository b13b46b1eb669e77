namespace Zor.World;

/// <summary>A fit and important player did not play in a big match, and wants to know why.</summary>
[DecisionEvent(EventTypes.DroppedLastMatch, "Dropped Last Match Event", "droppedlastmatch", Begins = TriggerPoint.PostMatch)]
public sealed class DroppedLastMatchEvent : LastMatchComplaintEvent
{
    private const int Fit = 95;
    private const int MatchesToWonder = 4;

    protected override IReadOnlyList<EventTypes> IncompatibleEventTypes =>
        [EventTypes.PaternityLeave, EventTypes.SquadIllness, EventTypes.NeedRest];

    protected override IEnumerable<PlayerData> GetValidPlayers()
    {
        var last = LastFixture!;
        return !Fixture.IsBigMatch(last)
            ? []
            : PlayersInPeace()
                .Where(player =>
                    player is { IsInjured: false, Fitness: >= Fit }
                    && !player.IsSuspendedFrom(last)
                    // The player may have been suspended for that match only.
                    && !last.Banned.Contains(player.Id)
                    && IsTouchy(player)
                    && player.LastMatchGameTime == 0
                    // A player who hardly ever plays does not ask for the reason.
                    && !player.NotPlayedInLastXMatches(MatchesToWonder)
                );
    }

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_DroppedLastMatch_Entry,
            WordsOfLastMatch,
            (0, "msg-event-droppedlastmatch-resp-1"),
            (1, "msg-event-droppedlastmatch-resp-2"),
            (2, "msg-event-droppedlastmatch-resp-3")
        );

    protected override void Decide(int option)
    {
        if (option == 0)
        {
            AddPlayerInboxResponse(PlayerResponse.VeryHappy);
            PromiseNextGame();
            return;
        }
        Take((PlayerResponse.Unhappy, option == 1 ? -3 : -4));
        ConcludeEvent();
    }

    protected override void Ignored()
    {
        AddAutomatedResponse();
        AlterMorale(-4);
        ConcludeEvent();
    }

    protected override bool HasPlayed() => !Player.NotPlayedInLastXMatches(1);
}
