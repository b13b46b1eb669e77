namespace Zor.World;

/// <summary>Two players have come to blows in training.</summary>
[DecisionEvent(EventTypes.TrainingBustUp, "Training Bust Up Player Event", "trainingbustup")]
public sealed class TrainingBustUpEvent : PlayerEvent
{
    private const int Entry = 0;
    private const int HighMorale = 6;

    /// <summary>The id of the player with whom he has fought.</summary>
    public int SecondPlayerID
    {
        get => Int2;
        private set => Int2 = value;
    }

    public PlayerData SecondPlayer => Game.playerData(SecondPlayerID);

    protected override PlayerData OtherPlayer => SecondPlayer;

    /// <summary>
    /// Players who do not get on with the squad, and those who feel too confident. Goalkeepers are left out, because nobody tackles them.
    /// </summary>
    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        Moment.IsNextMatchFar
            ? []
            : SquadPlayers.Where(player =>
                player is { IsInjured: false, IsAbsentFromSquad: false, IsOnInternationalDuty: false, IsGoalKeeper: false }
                && (!player.Concerns.ColourCode.IsHappy || player.Morale > HighMorale)
                && !EventSystemController.PlayerEventAlreadyExists(EventTypes.PlayNextGame, player.Id)
            );

    internal override bool IsAboutSquad(List<int> squad) => base.IsAboutSquad(squad) && squad.Contains(SecondPlayerID);

    protected override bool CanBegin()
    {
        var others = GetValidPlayers().Where(player => player.Id != PlayerID).ToList();
        if (others.Count == 0)
            return false;
        SecondPlayerID = others.RandomElement().Id;
        return true;
    }

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(
                Entry,
                TriggerPoint.NewDay,
                this,
                _ => Settle(() => AddPlayerInboxResponse(PlayerResponse.Happy)),
                () => Settle(AddSettled)
            ),
        ];

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_TrainingBustUp_Entry,
            EventStringReplacements.Offer(SecondPlayer.GetSurname(true), "Second Player Name"),
            (0, "msg-event-trainingbustup-resp-1"),
            (1, "msg-event-trainingbustup-resp-2"),
            (2, "msg-event-trainingbustup-resp-3")
        );

    private void Settle(Action reply)
    {
        reply();
        ConcludeEvent();
    }
}
