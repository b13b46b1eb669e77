namespace Zor.World;

/// <summary>An event about one player of the user's club.</summary>
public abstract partial class PlayerEvent : RandomGameEvent
{
    public int PlayerID => Int1;

    public PlayerData Player => Game.playerData(PlayerID);

    public override Moment Moment =>
        new()
        {
            Player = Player,
            Other = OtherPlayer,
            Matter = (EventTypes)EventID,
            IsPromised = HasPromised,
            IsElsewhere = IsElsewhere,
        };

    /// <summary>The other player whom the event is about, if there are two.</summary>
    protected virtual PlayerData? OtherPlayer => null;

    /// <summary>Whether the player is away from the club, so that he calls or writes.</summary>
    protected virtual bool IsElsewhere => false;

    /// <summary>Whether the user has just promised the player what he wants.</summary>
    protected bool HasPromised { get; set; }

    protected static List<PlayerData> SquadPlayers => Game.CurrentUserClubData!.squad.playerData;

    /// <summary>The player's concerns at the user's club, and what he remembers of the user.</summary>
    protected PlayerConcernsManagedClub Concerns => Player.ConcernsManagedClub!;

    /// <summary>Whether the player is leaving: the user lets him go, he has agreed with another club, or he ends his career.</summary>
    protected bool MayLeave => Moment.IsLeaving;

    /// <summary>Whether the player has signed a new contract with the user since the event began.</summary>
    protected bool HasNewContract => TransfersController.GetInstance().TransferBidManager.HasRenewedSince(PlayerID, EventStartDate);

    /// <summary>The event does not happen to players who have had one of these lately.</summary>
    protected virtual IReadOnlyList<EventTypes> IncompatibleEventTypes => [];

    /// <summary>Whether the event does not count for others that wait for some time after a player's last event.</summary>
    protected virtual bool IsConcernEvent => false;

    public static bool HasHadEventRecently(EventTypes type, PlayerData player) =>
        player.FindStatusInfo()?.Concerns.PlayerMemory.PastEvents.Contains((int)type) == true;

    internal override bool TryBegin(int playerID)
    {
        if (!ShouldTrigger())
            return false;
        if (playerID == 0 && GetValidPlayers().Distinct().ToList() is { Count: > 0 } valid)
            playerID = valid.RandomElement().Id;
        Int1 = playerID;
        if (!SquadPlayers.Exists(player => player.Id == playerID) || !CanBegin() || !IsAboutSquad(Game.CurrentUserClubData!.squad.players))
            return false;
        PlayerQuestions.Note((EventTypes)EventID, playerID);
        CommenceEvent();
        return true;
    }

    /// <summary>
    /// Whether the user has promised the player that he plays in the next match, or that he does not have to; null for neither.
    /// </summary>
    internal virtual bool? IsPromisedNextMatch => null;

    /// <summary>Whether the user has promised the player not to take him off in the next match.</summary>
    internal virtual bool IsPromisedToStayOn => false;

    /// <summary>Whether the event still makes sense while these players are in the user's squad.</summary>
    internal virtual bool IsAboutSquad(List<int> squad) => squad.Contains(PlayerID);

    /// <summary>The players to whom the event can happen.</summary>
    protected abstract IEnumerable<PlayerData> GetValidPlayers();

    /// <summary>A last check of the player who has been chosen.</summary>
    protected virtual bool CanBegin() => true;

    /// <summary>
    /// The players who are at the club, are not already in such an event, and have had no other lately that rules it out.
    /// </summary>
    protected IEnumerable<PlayerData> PlayersInPeace()
    {
        var incompatible = IncompatibleEventTypes;
        return SquadPlayers.Where(player =>
            player is { IsAbsentFromSquad: false, IsOnInternationalDuty: false }
            && !EventSystemController.PlayerEventAlreadyExists((EventTypes)EventID, player.Id)
            && !incompatible.Any(type => HasHadEventRecently(type, player))
        );
    }

    protected override void CommenceEvent()
    {
        // A player of another club has no memory of the user.
        if (Player.StatusInfo is { } status)
        {
            status.Concerns.PlayerMemory.PastEvents.Enqueue(EventID);
            if (!IsConcernEvent)
                status.LastEventDate = Today;
        }
        base.CommenceEvent();
    }

    /// <summary>
    /// Changes the player's morale until a day. The message only says so if his morale really changes, which it does not below the lowest
    /// value.
    /// </summary>
    protected void AlterMorale(int modifyAmount, DateTime expiryDate)
    {
        int before = Player.Morale;
        AlterMorale(Player, modifyAmount, expiryDate);
        int change = Player.Morale - before;
        if (change == 0)
            return;
        MessageChain.AppendMood(
            EventMessage,
            Translation.GetText(MoraleText(change), ("Player Name", Player.GetSurname(true))),
            isBetter: change > 0
        );
    }

    /// <summary>Changes the morale of another player of the squad, without a message.</summary>
    protected static void AlterMorale(PlayerData player, int modifyAmount, DateTime expiryDate) =>
        player.ConcernsManagedClub?.AddMoraleModifier(new(EventMoraleModifier.MoraleModifierID.None, "", modifyAmount, expiryDate));

    protected void CountRefusal() => Concerns.PlayerMemory.RefusalCount++;

    protected void CountBrokenPromise() => Concerns.PlayerMemory.BrokenPromiseCount++;

    private static TextKey MoraleText(int amount) =>
        amount switch
        {
            >= 4 => "msg-event-moraleincrease-big",
            >= 1 => "msg-event-moraleincrease-normal",
            <= -4 => "msg-event-moraledecrease-big",
            _ => "msg-event-moraledecrease-normal",
        };
}
