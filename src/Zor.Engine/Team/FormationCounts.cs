namespace ME;

/// <summary>How many men a formation has in each line.</summary>
public record struct FormationCounts
{
    public int totalDLR;
    public int totalDMC;
    public int totalDMLR;
    public int forwards;
    public int attackingMidfielders;
    public int midfielders;
    public int defensiveMidfielders;
    public int defenders;
}
