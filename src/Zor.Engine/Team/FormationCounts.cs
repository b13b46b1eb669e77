namespace ME;

/// <summary>How many men a formation has in each line.</summary>
public sealed class FormationCounts
{
    public int totalDLR;
    public int totalDMC;
    public int totalDMLR;
    public int forwards;
    public int attackingMidfielders;
    public int midfielders;
    public int defensiveMidfielders;
    public int defenders;

    /// <summary>Starts the count again; the full backs are not counted with the others.</summary>
    public void Reset()
    {
        totalDMC = 0;
        totalDMLR = 0;
        forwards = 0;
        attackingMidfielders = 0;
        midfielders = 0;
        defensiveMidfielders = 0;
        defenders = 0;
    }
}
