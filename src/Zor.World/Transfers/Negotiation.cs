namespace Zor.World;

/// <summary>One offer of terms, as the user enters it.</summary>
public partial class Negotiation
{
    public int PlayerID { get; set; }

    public ePlayerSquadStatus SquadStatus { get; set; }

    /// <summary>In the base currency.</summary>
    public int WagesPerWeek { get; set; }

    public int SigningFee { get; set; }

    /// <summary>In years.</summary>
    public int ContractLength { get; set; }

    public DateTime ContractExpiry { get; set; }
}
