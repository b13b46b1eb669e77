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
    private bool isUnwanted;
    private int wageNow;
    private int offer;

    public PlayerPatience(ContractInfo contractInfo, bool hasConcerns, bool isTransferWanted)
    {
        CurrentPatience = SetStartingPatience(hasConcerns, isTransferWanted);
        desiredSquadStatus = contractInfo.SquadStatus;
        desiredContractLength = contractInfo.ContractLength;
        desiredWages = wageNow = contractInfo.DemandedWages;
    }

    public double CurrentPatience { get; private set; }

    public bool PatienceHasRunOut => CurrentPatience <= 0;

    // The patience shown by the gauges beside the three terms of the contract. They tell what he would sign, which is not always what an
    // offer costs: to hear that he is not needed costs nothing, and a wage is measured by the length that he wanted first.
    public double SquadStatusPatience => isUnwanted ? 0 : DefaultPlayerPatience - squadStatusPatienceModifier;
    public double ContractLengthPatience => DefaultPlayerPatience - contractLengthPatienceModifier;
    public double WagePatience => DefaultPlayerPatience - GetWageModifier(wageNow);

    public static double SetStartingPatience(bool hasConcern, bool isTransferWanted) =>
        !hasConcern ? DefaultPlayerPatience
        : isTransferWanted ? TransferWantedPlayerPatience
        : ConcernedPlayerPatience;

    public void OnSquadStatusChanged(ePlayerSquadStatus newStatus)
    {
        squadStatusPatienceModifier = squadStatusData.GetModifier(desiredSquadStatus, newStatus);
        isUnwanted = newStatus == ePlayerSquadStatus.NotNeeded;
    }

    public void OnContractLengthChanged(double contractLength) =>
        contractLengthPatienceModifier = contractLengthData.GetModifier(desiredContractLength, (int)contractLength);

    /// <summary>Tells what he demands once the contract has another length.</summary>
    public void OnWageDemandChanged(int demandedWage) => wageNow = demandedWage;

    public void OnWageOfferChanged(int offeredWage) => offer = offeredWage;

    /// <summary>Lowers the patience after an offer.</summary>
    public void CalculatePatience() => CurrentPatience = GetProjectedPatience();

    public double GetProjectedPatience() =>
        CurrentPatience
        - (SubmitOfferPatienceModifier + squadStatusPatienceModifier + contractLengthPatienceModifier + GetWageModifier(desiredWages));

    private double GetWageModifier(int demand) =>
        offer >= demand ? 0
        : offer >= demand * 0.75 ? 1
        : offer >= demand * 0.5 ? 1.5
        : 3;
}
