namespace Zor.World;

/// <summary>One offer in contract talks, as the user has put it together.</summary>
public sealed class Negotiation
{
    public Negotiation() { }

    /// <param name="offeredWage">The weekly wage in the user's currency.</param>
    public Negotiation(PlayerData playerData, ContractInfo contractInfo, double offeredWage)
    {
        PlayerID = playerData.Id;
        SquadStatus = contractInfo.SquadStatus;
        WagesPerWeek = (int)(offeredWage / AppState.CurrencyConversionRate);
        SigningFee = contractInfo.SigningFee;
        ContractLength = contractInfo.ContractLength;
        ContractExpiry = PlayerContract.ConvertContractYearsToDate(ContractLength, -1);
    }

    public int PlayerID { get; set; }

    public ePlayerSquadStatus SquadStatus { get; set; }

    public int WagesPerWeek { get; set; }

    public int SigningFee { get; set; }

    /// <summary>The length in years.</summary>
    public int ContractLength { get; set; }

    public DateTime ContractExpiry { get; set; }
}
