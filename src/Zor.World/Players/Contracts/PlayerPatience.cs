namespace Zor.World;

/// <summary>A player's patience in contract talks: every offer costs some, the more the further it is from his demands.</summary>
public sealed class PlayerPatience
{
    public const double DefaultPlayerPatience = 5;
    public const double ConcernedPlayerPatience = 2;
    public const double TransferWantedPlayerPatience = 0;
    public const double SubmitOfferPatienceModifier = 1;

    private readonly SquadStatusData squadStatusData = TuningFile.Read<SquadStatusData>("SquadStatusData");
    private readonly ContractLengthData contractLengthData = TuningFile.Read<ContractLengthData>("ContractLengthData");
    private readonly ePlayerSquadStatus desiredSquadStatus;
    private readonly int desiredContractLength;
    private readonly int desiredWages;
    private double squadStatusPatienceModifier;
    private double contractLengthPatienceModifier;
    private double wagePatienceModifier;

    public PlayerPatience(ContractInfo contractInfo, bool hasConcerns, bool isTransferWanted)
    {
        CurrentPatience = SetStartingPatience(hasConcerns, isTransferWanted);
        desiredSquadStatus = contractInfo.SquadStatus;
        desiredContractLength = contractInfo.ContractLength;
        desiredWages = contractInfo.DemandedWages;
        OnWageOfferChanged(0);
    }

    public double CurrentPatience { get; private set; }

    public bool PatienceHasRunOut => CurrentPatience <= 0;

    // The patience shown by the gauges beside the three terms of the contract.
    public double SquadStatusPatience => DefaultPlayerPatience - squadStatusPatienceModifier;
    public double ContractLengthPatience => DefaultPlayerPatience - contractLengthPatienceModifier;
    public double WagePatience => DefaultPlayerPatience - wagePatienceModifier;

    public static double SetStartingPatience(bool hasConcern, bool isTransferWanted) =>
        !hasConcern ? DefaultPlayerPatience
        : isTransferWanted ? TransferWantedPlayerPatience
        : ConcernedPlayerPatience;

    public void OnSquadStatusChanged(ePlayerSquadStatus newStatus) =>
        squadStatusPatienceModifier = squadStatusData.GetModifier(desiredSquadStatus, newStatus);

    public void OnContractLengthChanged(double contractLength) =>
        contractLengthPatienceModifier = contractLengthData.GetModifier(desiredContractLength, (int)contractLength);

    public void OnWageOfferChanged(int offeredWage) =>
        wagePatienceModifier =
            offeredWage >= desiredWages ? 0
            : offeredWage >= desiredWages * 0.75 ? 1
            : offeredWage >= desiredWages * 0.5 ? 1.5
            : 3;

    /// <summary>Lowers the patience after an offer.</summary>
    public void CalculatePatience() => CurrentPatience = GetProjectedPatience();

    public double GetProjectedPatience() =>
        CurrentPatience
        - (SubmitOfferPatienceModifier + squadStatusPatienceModifier + contractLengthPatienceModifier + wagePatienceModifier);
}
