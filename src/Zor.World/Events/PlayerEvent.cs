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

    /// <summary>The second man whom it is about, if any.</summary>
    protected virtual PlayerData? OtherPlayer => null;

    /// <summary>Whether he calls or writes, because he is not at the club.</summary>
    protected virtual bool IsElsewhere => false;

    /// <summary>Whether the user has just promised him what he wants.</summary>
    protected bool HasPromised { get; set; }

    protected static List<PlayerData> SquadPlayers => Game.CurrentUserClubData!.squad.playerData;

    /// <summary>His concerns at the user's club, and what he remembers of him.</summary>
    protected PlayerConcernsManagedClub Concerns => Player.ConcernsManagedClub!;

    /// <summary>Whether the user lets him go. Who has agreed with another club, or ends his career, is on no list, but not because of the user.</summary>
    protected bool MayLeave => Moment.IsLeaving;

    /// <summary>Whether he has signed one with the user since he came to him.</summary>
    protected bool HasNewContract => TransfersController.GetInstance().TransferBidManager.HasRenewedSince(PlayerID, EventStartDate);

    /// <summary>Players who have had one of these lately are left in peace.</summary>
    protected virtual IReadOnlyList<EventTypes> IncompatibleEventTypes => [];

    /// <summary>Whether other events, which wait for some time after the last one, take no notice of it.</summary>
    protected virtual bool IsConcernEvent => false;

    /// <summary>Whether it takes turns with what others of the squad want to ask; not what is due on a certain day.</summary>
    protected internal virtual bool TakesTurns => true;

    public static bool HasHadEventRecently(EventTypes type, PlayerData player) =>
        player.FindStatusInfo()?.Concerns.PlayerMemory.PastEvents.Contains((int)type) == true;

    internal override bool TryBegin(int playerID)
    {
        if (!ShouldTrigger())
            return false;
        if (playerID == 0 && GetValidPlayers().Distinct().ToList() is { Count: > 0 } valid)
            playerID = valid.RandomElement().Id;
        Int1 = playerID;
        if (!SquadPlayers.Exists(player => player.Id == playerID) || !CanBegin())
            return false;
        if (TakesTurns)
        {
            if (!PlayerQuestions.MayAsk((EventTypes)EventID, playerID))
                return false;
            PlayerQuestions.Note((EventTypes)EventID, playerID);
        }
        CommenceEvent();
        return true;
    }

    /// <summary>Whether it makes sense as long as these are the players of the user's club.</summary>
    internal virtual bool IsAboutSquad(List<int> squad) => squad.Contains(PlayerID);

    /// <summary>The players whom it can befall.</summary>
    protected abstract IEnumerable<PlayerData> GetValidPlayers();

    /// <summary>A last look at the player who has been chosen.</summary>
    protected virtual bool CanBegin() => true;

    /// <summary>Those who are there, and neither in the middle of such an event nor have lately had one that does not go with it.</summary>
    protected IEnumerable<PlayerData> PlayersInPeace() =>
        SquadPlayers.Where(player =>
            player is { IsAbsentFromSquad: false, IsOnInternationalDuty: false }
            && !EventSystemController.PlayerEventAlreadyExists((EventTypes)EventID, player.Id)
            && !IncompatibleEventTypes.Any(type => HasHadEventRecently(type, player))
        );

    protected override void CommenceEvent()
    {
        // Somebody of another club remembers nothing of the user.
        if (Player.StatusInfo is { } status)
        {
            status.Concerns.PlayerMemory.PastEvents.Enqueue(EventID);
            if (!IsConcernEvent)
                status.LastEventDate = Today;
        }
        base.CommenceEvent();
    }

    /// <summary>Changes his morale until a day, and tells the user so if it can be seen: nobody falls below the lowest.</summary>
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

    /// <summary>The same for somebody else of the squad, without a word.</summary>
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
