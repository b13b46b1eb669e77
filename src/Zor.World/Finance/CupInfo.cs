namespace Zor.World;

/// <summary>A cup in a finance report.</summary>
public readonly struct CupInfo(Cup cup)
{
    public int CupID { get; } = cup.CupDataID;

    public string CupRound { get; } = cup.GetRoundName(-1);

    /// <summary>The path of the trophy's picture.</summary>
    public string CupImage { get; } = $"Trophies/Cup/{CountryData.GetCode(cup.AssocID)} - {cup.CupDataID}";

    public double Total { get; } = Economy.GetTotalWinningsForCup(cup);
}
