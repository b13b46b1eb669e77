using SQLite;

namespace Zor.World;

/// <summary>Who has come to a club and left it, as the history stores it.</summary>
public sealed class SquadActivityRoleDataRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public int ClubId { get; set; }

    public string ClubName { get; set; } = "";

    public int TransferTier { get; set; }

    /// <summary>0 for the whole career, 1 since the club's season began.</summary>
    public int Period { get; set; }

    /// <summary>A value of <see cref="ePlayerPosition"/>; 99 for all of them.</summary>
    public int Role { get; set; }

    public int Income { get; set; }

    public int Expenditure { get; set; }

    public string SoldLastDate { get; set; } = "";

    public int SoldCount { get; set; }

    public string BoughtLastDate { get; set; } = "";

    public int BoughtCount { get; set; }

    public string OutOfContractInLastDate { get; set; } = "";

    public int OutOfContractInCount { get; set; }

    public string OutOfContractOutLastDate { get; set; } = "";

    public int OutOfContractOutCount { get; set; }

    public string RetiredLastDate { get; set; } = "";

    public int RetiredCount { get; set; }

    public string LoanedInLastDate { get; set; } = "";

    public int LoanedInCount { get; set; }

    public string LoanedOutLastDate { get; set; } = "";

    public int LoanedOutCount { get; set; }
}
