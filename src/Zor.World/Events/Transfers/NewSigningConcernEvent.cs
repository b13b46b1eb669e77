namespace Zor.World;

/// <summary>The club has signed a player for the position of another, who now fears for his place.</summary>
[DecisionEvent(EventTypes.NewSigningConcern, "New Signing Concern Event", "concernnewsigning", Begins = TriggerPoint.NewDay, Turn = 4)]
public sealed class NewSigningConcernEvent : PlayerEvent
{
    private const int Entry = 0,
        CheckPromiseKept = 1;
    private const int DaysOfDoubt = 90;
    private const int OldestBoy = 17;
    private const int FirstDayOfFear = 7,
        LastDayOfFear = 28;
    private const float Percent = 100;
    private const float AsMuch = 0.8f;
    private const float LeastOfAPlace = 0.2f;

    /// <summary>The id of the player who was signed.</summary>
    public int RecentlySignedPlayerID
    {
        get => Int2;
        private set => Int2 = value;
    }

    /// <summary>The players who were signed in the last weeks. The club's own boys do not count.</summary>
    internal override IEnumerable<int> Occasions =>
        SquadPlayers
            .Where(player => player is { Age: > OldestBoy, DaysAtClub: >= FirstDayOfFear and <= LastDayOfFear })
            .Select(player => player.Id);

    /// <summary>The worried player's share of the season's minutes before the signing.</summary>
    public float ShareBefore
    {
        get => Int3 / Percent;
        private set => Int3 = (int)(value * Percent);
    }

    protected override PlayerData OtherPlayer => Game.playerData(RecentlySignedPlayerID);

    private static DateTime EndOfDoubt => Today.AddDays(DaysOfDoubt);

    /// <summary>A player does not worry again about every signing.</summary>
    protected override IReadOnlyList<EventTypes> IncompatibleEventTypes => [EventTypes.NewSigningConcern];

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
                // A player who has only just come himself does not worry about others.
                && player.DaysAtClub > LastDayOfFear
                && !new Moment { Player = player }.IsLeaving
                && !player.IsTransferWanted
                && PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.Rotation) >= 0
                && DoubtsHimself(player)
                && HasPlaceToLose(player)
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

    /// <summary>
    /// Whether the player has played enough to lose a place. Early in a season, last season counts, or that he is new to the user.
    /// </summary>
    private static bool HasPlaceToLose(PlayerData player) =>
        GameTimeConcernsCalculator.ShareOfMinutes(player, GameTimeConcernsCalculator.GetPlayerSeasonStartDate(player)) is { } share
            ? share >= LeastOfAPlace
            : new Moment { Player = player } is { WantsToPlay: false } now
                && (now.DaysWithManager < DaysOfDoubt || !player.NotPlayedSinceDate(Today.AddYears(-1)));

    private void Decide(int option)
    {
        if (option != 0)
        {
            Refuse(() => AddPlayerInboxResponse(PlayerResponse.Unhappy));
            return;
        }
        AddPlayerInboxResponse(PlayerResponse.Happy);
        AlterMorale(2, EndOfDoubt);
        ShareBefore = GameTimeConcernsCalculator.ShareOfSeason(Player);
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
        // There is nothing to compare in summer, after an injury, or if the player had not played before.
        if (ShareBefore > 0 && !Player.IsInjured && GameTimeConcernsCalculator.ShareOfMinutes(Player, EventStartDate) is { } share)
            Judge(isKept: share >= ShareBefore * AsMuch);
        ConcludeEvent();
    }

    private void Judge(bool isKept)
    {
        if (!isKept)
        {
            Take((PlayerResponse.BrokePromise, -2));
            CountBrokenPromise();
        }
        else if (!Moment.SeldomPlays)
        {
            AddPlayerInboxResponse(PlayerResponse.KeptPromise);
        }
    }
}
