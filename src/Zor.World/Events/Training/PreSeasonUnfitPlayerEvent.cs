namespace Zor.World;

/// <summary>A player with little ambition has come back unfit from his summer holidays.</summary>
[DecisionEvent(EventTypes.PreSeasonUnfitPlayer, "PreSeason Unfit Player Event", "preseasonunfitplayer", Begins = TriggerPoint.SeasonStart)]
public sealed class PreSeasonUnfitPlayerEvent : PlayerEvent
{
    private const int Entry = 0;
    private const int FitnessAfterTheSummer = 40;
    private const int DaysOfHoliday = 30;

    private bool IsDeclining => Player.RatingState == PlayerRatingState.DECLINING;

    /// <summary>
    /// Players with no great strength of character and at least one weakness. Players whose contract or career ends with the old season do
    /// not come back, and newcomers were not on holiday with the club.
    /// </summary>
    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        PlayersInPeace()
            .Where(player =>
                player is { IsInjured: false, PendingTransferExists: false, IsRetiring: false }
                && player.Contract.RemainingDays >= 1
                && player.DaysAtClub > DaysOfHoliday
                && player
                    is {
                        Ambition: <= AttributeDiscreteValue.Medium,
                        Loyalty: <= AttributeDiscreteValue.Medium,
                        Compatibility: <= RGYBCompatibility.Medium
                    }
                && (
                    player.Ambition == AttributeDiscreteValue.Low
                    || player.Loyalty == AttributeDiscreteValue.Low
                    || player.Compatibility == RGYBCompatibility.Low
                )
            );

    protected override IEnumerable<Node> CreateNodes() => [new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, Ignored)];

    protected override void CreateInboxMessage()
    {
        Player.SetFitness(FitnessAfterTheSummer);
        Ask(
            MessageID.PlayerEvent_PreSeasonUnfitPlayer_Entry,
            (0, "msg-event-preseasonunfitplayer-resp-1"),
            (1, "msg-event-preseasonunfitplayer-resp-2"),
            (2, "msg-event-preseasonunfitplayer-resp-3")
        );
    }

    /// <summary>How the player reacts depends on his character, not on the answer.</summary>
    private void Decide(int option)
    {
        Take(React());
        ConcludeEvent();
    }

    private (PlayerResponse Response, int Morale) React() =>
        Game.RandomRange(0, 101) switch
        {
            <= 50 when Player is { Ambition: AttributeDiscreteValue.Low, HandlingPressure: AttributeDiscreteValue.Low } => IsDeclining
                ? (PlayerResponse.VeryUnhappy, -4)
                : (PlayerResponse.Unhappy, -1),
            <= 50 => (PlayerResponse.Happy, 2),
            <= 80 => (PlayerResponse.Unhappy, IsContent ? -1 : -3),
            <= 99 when IsKeyPlayer && Player.Loyalty == AttributeDiscreteValue.High => (PlayerResponse.VeryHappy, 2),
            100 when IsKeyPlayer && !IsLoyal && Player.Morale <= 1 => (PlayerResponse.VeryUnhappy, -2),
            _ => (PlayerResponse.Unhappy, -1),
        };

    private void Ignored()
    {
        AddAutomatedResponse();
        AlterMorale(IsDeclining ? -4 : -1);
        ConcludeEvent();
    }
}
