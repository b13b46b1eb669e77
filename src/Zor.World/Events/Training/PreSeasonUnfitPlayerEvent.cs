namespace Zor.World;

/// <summary>A player whom little drives has enjoyed his summer too much.</summary>
[DecisionEvent(EventTypes.PreSeasonUnfitPlayer, "PreSeason Unfit Player Event", "preseasonunfitplayer", Begins = TriggerPoint.SeasonStart)]
public sealed class PreSeasonUnfitPlayerEvent : PlayerEvent
{
    private const int Entry = 0;
    private const int Kind = 0,
        Harsh = 2;
    private const int FitnessAfterTheSummer = 40;
    private const int DaysOfHoliday = 30;

    protected internal override bool TakesTurns => false;

    private bool IsDeclining => Player.RatingState == PlayerRatingState.DECLINING;

    /// <summary>Nothing stands out in his favour, and something speaks against him. Whose contract or career ends with the old season does not come back at all, and a newcomer has not been away.</summary>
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
            (Kind, "msg-event-preseasonunfitplayer-resp-1"),
            (1, "msg-event-preseasonunfitplayer-resp-2"),
            (Harsh, "msg-event-preseasonunfitplayer-resp-3")
        );
    }

    /// <summary>What counts is less what he is told than who he is. But nobody is hurt by kind words, or cheered by harsh ones.</summary>
    private void Decide(int option)
    {
        var outcome = React();
        Take(option == Kind && outcome.Morale < 0 || option == Harsh && outcome.Morale > 0 ? (PlayerResponse.Neutral, 0) : outcome);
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
