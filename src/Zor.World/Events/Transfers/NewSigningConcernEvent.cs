namespace Zor.World;

/// <summary>The club has signed a player for the position of another, who now fears for his place.</summary>
[DecisionEvent(EventTypes.NewSigningConcern, "New Signing Concern Event", "concernnewsigning")]
public sealed class NewSigningConcernEvent : PlayerEvent
{
    private const int Entry = 0,
        CheckPromiseKept = 1;
    private const int DaysOfDoubt = 90;

    /// <summary>The id of the player who was signed.</summary>
    public int RecentlySignedPlayerID
    {
        get => Int2;
        private set => Int2 = value;
    }

    protected override PlayerData OtherPlayer => Game.playerData(RecentlySignedPlayerID);

    private static DateTime EndOfDoubt => Today.AddDays(DaysOfDoubt);

    internal override bool IsAboutSquad(List<int> squad) => base.IsAboutSquad(squad) && squad.Contains(RecentlySignedPlayerID);

    /// <param name="playerID">The player who was signed. The player who worries about him is drawn.</param>
    internal override bool TryBegin(int playerID)
    {
        RecentlySignedPlayerID = playerID;
        return SquadPlayers.Exists(player => player.Id == playerID) && base.TryBegin(0);
    }

    protected override IEnumerable<PlayerData> GetValidPlayers()
    {
        var newcomer = Game.playerData(RecentlySignedPlayerID);
        return PlayersInPeace()
            .Where(player =>
                player.Id != newcomer.Id
                && player.PreferredPosition == newcomer.PreferredPosition
                && player.RatingQuick <= newcomer.RatingQuick
                && PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.Rotation) >= 0
                && DoubtsHimself(player)
            );
    }

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, () => Refuse(AddAutomatedResponse)),
            new PromiseNode(CheckPromiseKept, TriggerPoint.NewDay, CheckPromise),
        ];

    protected override void CreateInboxMessage()
    {
        Ask(
            MessageID.PlayerEvent_NewSigningConcern_Entry,
            (0, "msg-event-concernnewsigning-resp-1"),
            (1, "msg-event-concernnewsigning-resp-2"),
            (2, "msg-event-concernnewsigning-resp-3")
        );
        if (EventMoraleModifier.CreateMoraleModifier(EventMoraleModifier.MoraleModifierID.ConcernedAtSigning, -2, EndOfDoubt) is { } doubt)
            Concerns.AddMoraleModifier(doubt);
    }

    private static bool DoubtsHimself(PlayerData player) =>
        player.HandlingPressure == AttributeDiscreteValue.Low
        || player.ConcernsManagedClub
            is { PlayerFormExtra.IsConcerned: true }
                or { ContractSquadStatusExtra.IsConcerned: true }
                or { PlayerGameTime.IsConcerned: true }
        || player is { HandlingPressure: AttributeDiscreteValue.Medium, Ambition: AttributeDiscreteValue.High };

    private void Decide(int option)
    {
        if (option == 2)
        {
            Refuse(() => AddPlayerInboxResponse(PlayerResponse.Unhappy));
            return;
        }
        AddPlayerInboxResponse(option == 0 ? PlayerResponse.Happy : PlayerResponse.Unhappy);
        if (option == 0)
            AlterMorale(2, EndOfDoubt);
        ChangeNode(CheckPromiseKept);
    }

    private void Refuse(Action reply)
    {
        reply();
        ConcludeEvent();
    }

    private void CheckPromise()
    {
        if (Today < EventStartDate.AddDays(DaysOfDoubt))
            return;
        if (!Player.IsInjured)
            Judge();
        ConcludeEvent();
    }

    private void Judge()
    {
        if (!Player.HasGameTimeConcerns)
        {
            AddPlayerInboxResponse(PlayerResponse.KeptPromise);
            return;
        }
        Take((PlayerResponse.BrokePromise, -2));
        CountBrokenPromise();
    }
}
