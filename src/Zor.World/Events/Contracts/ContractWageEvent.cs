namespace Zor.World;

/// <summary>An unsettled player wants to be paid better.</summary>
[DecisionEvent(EventTypes.ContractWage, "Contract Wage Event", "contractwage")]
public sealed class ContractWageEvent : ContractRequestEvent
{
    private const double GoodForm = 7.6;
    private const int SettledCohesion = 80;

    /// <summary>The wage that the player thought he deserved when the user answered.</summary>
    public int ExpectedWage
    {
        get => Int2;
        private set => Int2 = value;
    }

    protected override int TriggerChance => 20;

    protected override bool HasReasonToWait => IsAmbitious;

    protected override DateTime EndOfPatience => Today.AddYears(1) < base.EndOfPatience ? Today.AddYears(1) : base.EndOfPatience;

    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        PlayersInPeace()
            .Where(player =>
                WantsMore(player)
                && player is { IsInjured: false, IsRetiring: false }
                && player.CanExtendContract
                && player.WillPlayerRenewContract()
                && !TransfersController.GetInstance().PlayerOnBlackList(player.Id)
            );

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_ContractWage_Entry,
            (0, "msg-event-contractwage-resp-1"),
            (1, "msg-event-contractwage-resp-2"),
            (2, "msg-event-contractwage-resp-3")
        );

    protected override void Decide(int option)
    {
        int years = (int)Player.CalculateExpectedNewContractLength(isContractRenewal: true);
        ExpectedWage = Player.GetRequestedNewContractWage(Player.ClubId, years, considerConcerns: true);
        base.Decide(option);
    }

    protected override (PlayerResponse, int) PromiseNow(int roll) =>
        roll switch
        {
            <= 70 when IsAmbitious && IsContent => (PlayerResponse.VeryHappy, 2),
            > 70 when IsFirstTeam || IsKeyPlayer && Player.Loyalty == AttributeDiscreteValue.High => (PlayerResponse.VeryHappy, 3),
            _ => (PlayerResponse.Happy, 1),
        };

    /// <summary>
    /// Refuses a better wage. The player still compares his wage later, and is disappointed again if nothing has changed.
    /// </summary>
    protected override void Refuse()
    {
        Take(
            Roll() switch
            {
                <= 30 => (PlayerResponse.Unhappy, IsAmbitious && IsContent ? -2 : -1),
                > 60 when IsKeyPlayer || IsFirstTeam => (PlayerResponse.VeryUnhappy, -3),
                _ => (PlayerResponse.Unhappy, -1),
            }
        );
        CountRefusal();
        Wait(Today.AddDays(DaysToSign));
    }

    protected override void Ignored()
    {
        AddAutomatedResponse();
        AlterMorale(IsAmbitious && IsContent ? -2 : -1);
        ConcludeEvent();
    }

    protected override void KeepPromise()
    {
        AddPlayerInboxResponse(PlayerResponse.KeptPromise);
        AlterMorale(2, Today.AddDays(7));
    }

    protected override void EvaluatePromise()
    {
        if (Player.Contract.Wage < ExpectedWage)
            Punish();
        else
            KeepPromise();
    }

    private static bool WantsMore(PlayerData player) =>
        player.SquadStatus switch
        {
            ePlayerSquadStatus.KeyPlayer => player is { Morale: < 7, Loyalty: AttributeDiscreteValue.Low }
                || player.ConcernsManagedClub is { PlayerFormExtra.IsHappy: true },
            ePlayerSquadStatus.FirstTeam => player is { Morale: < 8, Loyalty: AttributeDiscreteValue.Medium }
                || player.Morale < 7 && player.Contract.RemainingDays > 2
                || player
                    is {
                        Morale: <= 6,
                        Ambition: AttributeDiscreteValue.High,
                        SeasonForm: < GoodForm,
                        TeamCohesion.Total: < SettledCohesion
                    },
            _ => false,
        };
}
