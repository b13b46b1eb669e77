namespace Zor.World;

/// <summary>A player wants to earn more.</summary>
[DecisionEvent(EventTypes.ConcernContractWage, "Concern Contract Wage Event", "contractwage")]
public sealed class ConcernContractWageEvent : ConcernEvent
{
    private const double ChanceToBelieve = 0.6;

    /// <summary>The player's wage when he asked.</summary>
    public int PreviousWage
    {
        get => Int2;
        private set => Int2 = value;
    }

    /// <summary>The wage for which he asked in his letter; 0 in older careers.</summary>
    private int NamedWage
    {
        get => Int3;
        set => Int3 = value;
    }

    /// <summary>The wage for which a player has asked in his letter; null when he has written none.</summary>
    public static int? NamedBy(PlayerData player) =>
        Game.GetInstance()
            .eventSystemController.PooledEvents.OfType<ConcernContractWageEvent>()
            .FirstOrDefault(running => running.PlayerID == player.Id && running.NamedWage > 0)
            ?.NamedWage;

    protected override PlayerConcern? QuietedConcern => Player.Concerns.ContractWage;

    /// <summary>Whoever is leaving needs no new contract any more.</summary>
    internal override bool IsAboutSquad(List<int> squad) => base.IsAboutSquad(squad) && PlayerActionRules.CanTalk(Player);

    protected override bool CanBegin() => base.CanBegin() && Player.WillPlayerRenewContract() && Player.CanExtendContract;

    protected override void CreateInboxMessage()
    {
        PreviousWage = Player.Contract.Wage;
        int years = (int)Player.CalculateExpectedNewContractLength(isContractRenewal: true);
        NamedWage = MonetaryHelpers.RoundMonetaryValue(Player.GetRequestedNewContractWage(Player.ClubId, years, considerConcerns: true));
        string wage = MonetaryHelpers.GetLongValueText(NamedWage, false);
        Ask(
            MessageID.PlayerEvent_ConcernContractWage_Entry,
            EventStringReplacements.Offer(wage, "Wage"),
            (0, "msg-concern-contractwage-resp-1"),
            (1, "msg-concern-contractwage-resp-2"),
            (2, "msg-concern-contractwage-resp-3")
        );
    }

    public override TextKey? FindObstacle(int option) => option == 0 ? ContractTalks.FindLackOfMoney(Player) : null;

    protected override void Decide(int option)
    {
        if (option == 2)
        {
            RefuseRequest(ignoredRequest: false);
        }
        else if (option == 0)
        {
            PlayerAcceptsPromise(2, Fortnight, PlayerResponse.VeryHappy, Fortnight);
            Shell.Current.ShowModal(GameModal.ContractTalks, PlayerID);
        }
        else if (Draw() <= ChanceToBelieve)
        {
            PlayerAcceptsPromise(1, Today.AddMonths(6), PlayerResponse.Happy, Today.AddYears(1));
        }
        else
        {
            PlayerRefusesPromise();
        }
    }

    internal override bool IsSettled => Player.Contract.Wage != PreviousWage;

    protected override bool? EvaluatePromise() =>
        IsSettled ? true
        : Today >= TimeOutDate ? false
        : null;
}
