namespace Zor.World;

/// <summary>A player from abroad has gone home to his family. How soon he is back depends on what the user says to that.</summary>
[DecisionEvent(
    EventTypes.ForeignPlayerVisitingHome,
    "Foreign Player Visiting Home Event",
    "foreignplayervisithome",
    Begins = TriggerPoint.NewDay,
    OnceIn = 95,
    Turn = 3
)]
public sealed class ForeignPlayerVisitingHomeEvent : AbsenceEvent
{
    /// <summary>Whoever has just come back from his holidays, or has only just moved, does not miss his family yet.</summary>
    private const int MonthsAwayFromHome = 3;

    private const int DaysAway = 7;
    private const int MoreDaysWithBlessing = 2;
    private const int MoreDaysWithout = 6;

    protected override int TriggerChance => 90;

    protected override IReadOnlyList<EventTypes> IncompatibleEventTypes => [EventTypes.ForeignPlayerVisitingHome];

    protected override DateTime AnswerDeadline => Today.AddDays(1);

    /// <summary>Nobody leaves on the day of a match, and where none is near nobody has to ask.</summary>
    protected override bool ShouldTrigger() => !Moment.IsMatchDay && Moment.IsMatchNear && base.ShouldTrigger();

    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        PlayersAtWork()
            .Where(player =>
                player.CountryDataID != Game.CurrentUserClubAssociationID
                && player.LastTransferDate.AddMonths(MonthsAwayFromHome) < Today
                && SeasonStart.AddMonths(MonthsAwayFromHome) < Today
            );

    private static DateTime SeasonStart => Association.GetSeasonStartDate(Game.CurrentUserClubAssociationID, Season.GetCurrentSeasonID());

    /// <remarks>He does not wait for the next match, which in summer is two months away.</remarks>
    protected override IEnumerable<Node> CreateNodes() =>
        [new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, Ignored), .. base.CreateNodes()];

    protected override void CreateInboxMessage()
    {
        GoAway(DaysAway);
        Ask(
            MessageID.PlayerEvent_ForeignPlayerGoingHome_Entry,
            (0, "msg-event-foreignplayervisithome-resp-1"),
            (1, "msg-event-foreignplayervisithome-resp-2")
        );
    }

    private void Decide(int option)
    {
        AddPlayerInboxResponse(option == 0 ? PlayerResponse.VeryHappy : PlayerResponse.VeryUnhappy);
        StayAway(option == 0 ? MoreDaysWithBlessing : MoreDaysWithout);
    }

    private void Ignored()
    {
        AddAutomatedResponse();
        StayAway(MoreDaysWithout);
    }
}
