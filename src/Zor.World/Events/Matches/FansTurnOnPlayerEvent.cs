namespace Zor.World;

/// <summary>After a defeat the fans turn on a player who has enough on his mind already.</summary>
[DecisionEvent(EventTypes.FansTurnOnPlayer, "Fans Turn On Player Event", "fansturnonplayer", Begins = TriggerPoint.PostMatch)]
public sealed class FansTurnOnPlayerEvent : PlayerEvent
{
    private const int Entry = 0;
    private const int HalfAMatch = 45;
    private const float PoorMatch = 6.5f;

    protected override int TriggerChance => 70;

    protected override bool ShouldTrigger() => Game.CurrentUserClubData!.LastFixture != null && base.ShouldTrigger();

    protected override IEnumerable<PlayerData> GetValidPlayers()
    {
        if (Game.CurrentUserClubData!.LastFixture!.GetFixtureResultForTeam(Game.GetCurrentUserClubID()) != Fixture.FixtureResult.Lose)
            return [];
        var matches = Game.CurrentUserClub!.PerformanceManager;
        return PlayersInPeace()
            .Where(player =>
                player.ConcernsManagedClub is { PlayerFormExtra.IsConcerned: true }
                && player.Concerns.ClubResults.IsConcerned
                && player.LastMatchGameTime > HalfAMatch
                && matches.PerformanceInLastMatch(player.Id) <= PoorMatch
            );
    }

    protected override IEnumerable<Node> CreateNodes() => [new OptionsNode(Entry, TriggerPoint.PreMatch, this, Decide, Ignored)];

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_FansTurnOnPlayer_Entry,
            (0, "msg-event-fansturnonplayer-resp-1"),
            (1, "msg-event-fansturnonplayer-resp-2"),
            (2, "msg-event-fansturnonplayer-resp-3")
        );

    private void Decide(int option)
    {
        Take(option == 2 ? (PlayerResponse.Unhappy, -1) : (PlayerResponse.Happy, 2));
        ConcludeEvent();
    }

    private void Ignored()
    {
        AddAutomatedResponse();
        AlterMorale(-1);
        ConcludeEvent();
    }
}
