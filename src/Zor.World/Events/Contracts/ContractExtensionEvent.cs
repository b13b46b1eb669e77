namespace Zor.World;

/// <summary>A loyal player whose contract runs out would like to stay.</summary>
[DecisionEvent(EventTypes.ContractExtension, "Contract Extension Event", "contractextension", Begins = TriggerPoint.NewDay)]
public sealed class ContractExtensionEvent : ContractRequestEvent
{
    private const int ContentMorale = 7;
    private const double GoodForm = 7.5;
    private const int LowMorale = 2;
    private const int DaysOfANewContract = 365;

    protected override int TriggerChance => 70;

    protected override bool HasReasonToWait => IsLoyal;

    protected override IReadOnlyList<EventTypes> IncompatibleEventTypes => [EventTypes.ContractExtension];

    protected override DateTime AnswerDeadline => Today.AddDays(7);

    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        PlayersInPeace()
            .Where(player =>
                player.Contract.YearsLeft <= 1
                && player is { IsOnLoan: false, IsRetiring: false, IsTransferListed: false, Morale: >= ContentMorale }
                && player.Compatibility >= RGYBCompatibility.Medium
                && HasEarnedIt(player)
                && player.WillPlayerRenewContract()
                && !PlayerConcernsManager.HasSeriousConcern(player)
                && !PlayerConcernContractWage.HasRecentlySignedContract(player)
                && !TransfersController.GetInstance().TransfersInProgressList.Contains(player.Id)
            );

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_ContractExtension_Entry,
            (0, "msg-event-contractextension-resp-1"),
            (1, "msg-event-contractextension-resp-2"),
            (2, "msg-event-contractextension-resp-3")
        );

    protected override (PlayerResponse, int) PromiseNow(int roll) =>
        roll switch
        {
            <= 30 => (PlayerResponse.Happy, IsAmbitious && IsContent ? 2 : 1),
            > 70 when IsFirstTeam || IsKeyPlayer && IsLoyal => (PlayerResponse.VeryHappy, 3),
            _ => (PlayerResponse.Happy, 1),
        };

    protected override void Refuse()
    {
        Take(
            Roll() switch
            {
                <= 30 => (PlayerResponse.Unhappy, IsAmbitious ? -2 : -1),
                <= 60 => (PlayerResponse.Unhappy, -1),
                _ => HardRefusal(),
            }
        );
        CountRefusal();
        ConcludeEvent();
    }

    protected override void Ignored()
    {
        AddAutomatedResponse();
        CountRefusal();
        AlterMorale(HardRefusal().Morale);
        ConcludeEvent();
    }

    protected override void KeepPromise() { }

    protected override void EvaluatePromise()
    {
        if (Player.Contract.RemainingDays < DaysOfANewContract)
            Punish();
    }

    /// <summary>
    /// How the player reacts to a clear refusal. It hurts important players who are loyal to the club, and those who are unhappy there
    /// anyway.
    /// </summary>
    private (PlayerResponse Response, int Morale) HardRefusal()
    {
        bool isHurt =
            (IsKeyPlayer || IsFirstTeam)
            && Player.Loyalty switch
            {
                AttributeDiscreteValue.High => true,
                AttributeDiscreteValue.Low => Player.Morale < LowMorale,
                _ => false,
            };
        return isHurt ? (PlayerResponse.VeryUnhappy, -3) : (PlayerResponse.Unhappy, -1);
    }

    private static bool HasEarnedIt(PlayerData player) =>
        player.Loyalty switch
        {
            AttributeDiscreteValue.High => true,
            AttributeDiscreteValue.Medium => player.HasCareerStats && player.CareerStats.SeasonStats.AveragePerformance(0) >= GoodForm,
            _ => false,
        };
}
