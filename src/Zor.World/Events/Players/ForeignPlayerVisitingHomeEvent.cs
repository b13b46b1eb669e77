namespace Zor.World;

/// <summary>A player from abroad has gone home to his family. What the user says decides how soon he comes back.</summary>
[DecisionEvent(EventTypes.ForeignPlayerVisitingHome, "Foreign Player Visiting Home Event", "foreignplayervisithome")]
public sealed class ForeignPlayerVisitingHomeEvent : AbsenceEvent
{
    /// <summary>For how many months after the holidays or a move a player does not miss his family.</summary>
    private const int MonthsAwayFromHome = 3;

    private const int DaysAway = 7;
    private const int MoreDaysWithBlessing = 2;
    private const int MoreDaysWithout = 6;

    protected override int TriggerChance => 90;

    protected override IReadOnlyList<EventTypes> IncompatibleEventTypes => [EventTypes.ForeignPlayerVisitingHome];

    protected override DateTime AnswerDeadline => Today.AddDays(1);

    /// <summary>Players do not leave on the day of a match. When no match is near, they need not ask.</summary>
    protected override bool ShouldTrigger() => !Moment.IsMatchDay && Moment.IsMatchNear && base.ShouldTrigger();

    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        PlayersAtWork()
            .Where(player =>
                player.CountryDataID != Game.CurrentUserClubAssociationID
                && player.LastTransferDate.AddMonths(MonthsAwayFromHome) < Today
                && SeasonStart.AddMonths(MonthsAwayFromHome) < Today
            );

    private static DateTime SeasonStart => Association.GetSeasonStartDate(Game.CurrentUserClubAssociationID, Season.GetCurrentSeasonID());

    /// <remarks>The time for an answer is checked each day and not at the next match, which can be two months away in summer.</remarks>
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
        if (option == 0)
            StayAway(MoreDaysWithBlessing);
        else
            StayLonger();
    }

    private void Ignored()
    {
        AddAutomatedResponse();
        StayLonger();
    }

    /// <summary>He stays longer than the week of which he wrote, so the letter names the day of his return.</summary>
    private void StayLonger()
    {
        StayAway(MoreDaysWithout);
        string day = Translation.GetText("away-until", ("Date", TimeDateHelpers.FullDate(ReturnDate)));
        MessageChain.AppendMessage(EventMessage, day, timeStamp: false);
    }
}
