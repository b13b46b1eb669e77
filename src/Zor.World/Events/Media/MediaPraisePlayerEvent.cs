namespace Zor.World;

/// <summary>Everybody praises a player of the last match, who would like to hear what the user thinks.</summary>
[DecisionEvent(EventTypes.MediaPraisePlayer, "Media Praise Player Event", "mediapraiseplayer", Begins = TriggerPoint.PostMatch)]
public sealed class MediaPraisePlayerEvent : PlayerEvent
{
    private const int Entry = 0;
    private const float GreatMatch = 8.5f;
    private const float GoodForm = 7.5f;
    private const int MonthsOfForm = 2;
    private const int FewestMatches = 6;
    private const int LongEnough = 60;
    private const int HighMorale = 8;
    private const int DaysOfANewcomer = 89;

    private bool IsPatient => Player.HandlingPressure > AttributeDiscreteValue.Low;

    /// <summary>Whether the player thinks that he is too good for the club.</summary>
    private bool IsProud => Player is { Loyalty: AttributeDiscreteValue.Low, Ambition: AttributeDiscreteValue.High };

    protected override IEnumerable<PlayerData> GetValidPlayers()
    {
        if (Game.CurrentUserClubData!.NumberOfGamesPlayedThisSeason < FewestMatches)
            return [];
        var matches = Game.CurrentUserClub!.PerformanceManager;
        return PlayersInPeace()
            .Where(player =>
                matches.PerformanceInLastMatch(player.Id) >= GreatMatch
                && player.LastMatchGameTime > LongEnough
                && player.ConcernsManagedClub is { PlayerFormExtra.IsHappy: true }
                && matches.RecentAveragePerformance(player.Id, Today.AddMonths(-MonthsOfForm), competitiveOnly: false) >= GoodForm
            );
    }

    protected override IEnumerable<Node> CreateNodes() =>
        [new OptionsNode(Entry, TriggerPoint.PostMatch, this, Decide, Ignored, ConcludeEvent)];

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_MediaPraisePlayer_Entry,
            (0, "msg-event-mediapraiseplayer-resp-1"),
            (1, "msg-event-mediapraiseplayer-resp-2"),
            (2, "msg-event-mediapraiseplayer-resp-3")
        );

    private void Decide(int option)
    {
        bool isFirst = Roll() <= 50;
        var (response, morale) = option switch
        {
            0 => isFirst ? PraiseWhenDown() : PraisePlayer(),
            1 => isFirst ? PraiseWhenDown() : PraiseTeam(),
            _ => isFirst ? WantMore() : ExplainWhy(),
        };
        AddPlayerInboxResponse(response);
        if (option == 1)
            BoostSquad();
        AlterMorale(morale);
        ConcludeEvent();
    }

    /// <summary>How the player reacts to praise when his morale is low. It helps most if he is loyal to the club.</summary>
    private (PlayerResponse, int) PraiseWhenDown() =>
        Player is { Loyalty: AttributeDiscreteValue.High, Morale: < 7 } ? (PlayerResponse.VeryHappy, 3) : (PlayerResponse.Happy, 1);

    private (PlayerResponse, int) PraisePlayer() => IsProud ? (PlayerResponse.Neutral, -1) : (PlayerResponse.Happy, 1);

    private (PlayerResponse, int) PraiseTeam() =>
        IsProud ? (PlayerResponse.Neutral, -1)
        : Player.Loyalty == AttributeDiscreteValue.High ? (PlayerResponse.VeryHappy, 3)
        : (PlayerResponse.Happy, 1);

    private (PlayerResponse, int) WantMore() =>
        Player is { Loyalty: AttributeDiscreteValue.High, Ambition: AttributeDiscreteValue.High }
            ? (PlayerResponse.Happy, 3)
            : (PlayerResponse.Unhappy, -1);

    private (PlayerResponse, int) ExplainWhy()
    {
        if (IsLoyal && Player.HandlingPressure == AttributeDiscreteValue.High)
            return (PlayerResponse.Neutral, 2);
        return IsPatient && Player.DaysAtClub <= DaysOfANewcomer ? (PlayerResponse.Neutral, 1) : (PlayerResponse.Unhappy, -1);
    }

    private static void BoostSquad()
    {
        foreach (var player in SquadPlayers.FindAll(player => player is { Loyalty: > AttributeDiscreteValue.Low, Morale: < HighMorale }))
            AlterMorale(player, 2, Today.AddDays(14));
    }

    /// <summary>Ends the event and deletes its message, because by the next match everybody talks about something else.</summary>
    private void Ignored()
    {
        ConcludeEvent();
        Messages.DeleteByID(EventMessageID);
    }
}
