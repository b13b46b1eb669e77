namespace Zor.World;

/// <summary>
/// A big match can make the best players nervous. The message leads the user to the page with the manager's talents that calm them.
/// </summary>
[DecisionEvent(EventTypes.BigGamePlayers, "Big Game Players Event", "biggameplayers", Begins = TriggerPoint.PreMatch)]
public sealed class BigGamePlayersEvent : ClubEvent
{
    private const int maxPlayers = 3;
    private const int Entry = 0;
    private const int ChanceOfNerves = 25;

    protected override DateTime AnswerDeadline => Today.AddDays(30);

    private static Fixture? Next => FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)?.fixture;

    /// <summary>The best available players whom the user has no talent to calm.</summary>
    public static List<PlayerData> Nervous =>
        [
            .. Game.CurrentUserClubData!.squad.playerData.Where(player =>
                    player is { IsFirstTeam: true, IsInjured: false, IsAbsentFromSquad: false, IsOnInternationalDuty: false }
                    && !player.IsSuspendedFrom(Next)
                )
                .Where(player => UserManagerProfileController.IsPlayerUnaffectedByTrait(ManagerTraitArea.BigGamePlayers, player.Id))
                .OrderByDescending(player => player.RatingQuick)
                .Take(maxPlayers),
        ];

    protected override bool EventCriteria() =>
        Next is { } next
        && GameTimeConcernsCalculator.IsCompetitiveMatch(next.competitiontype)
        && (next.Occasion == CompetitionType.Continental || next.finalCompetitionFixture || Game.CurrentUserClubData!.NextMatchAgainstRival)
        && Nervous.Count == maxPlayers;

    protected override IEnumerable<Node> CreateNodes() => [new OptionsNode(Entry, TriggerPoint.NewDay, this, _ => ShowManager(), End, End)];

    protected override void CreateInboxMessage()
    {
        var players = Nervous;
        foreach (var player in players)
        {
            player.ConcernsManagedClub!.PlayerMemory.PastEvents.Enqueue(EventID);
            if (Roll() <= ChanceOfNerves)
                player.ConcernsManagedClub.AddMoraleModifier(new(EventMoraleModifier.MoraleModifierID.None, "", -5, Today.AddDays(1)));
        }
        EventMessageID = EventsMessageManager
            .CreateEntry(this, players.Select(player => player.Id), MessageID.PlayerEvent_BigGamePlayers_Entry)
            .Id;
    }

    private void ShowManager()
    {
        Shell.Current.ChangeScreen(Constants.MANAGER_SCREEN);
        End();
    }

    /// <summary>Ends the event and deletes its message, after the user has answered or on the next morning.</summary>
    private void End()
    {
        ConcludeEvent();
        Messages.DeleteByID(EventMessageID);
    }
}
