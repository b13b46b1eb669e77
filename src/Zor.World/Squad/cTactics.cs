namespace Zor.World;

/// <summary>How the user's team lines up and plays.</summary>
public partial class cTactics
{
    /// <summary>0 to 10 the starters, 11 to 17 the substitutes; 0 for an empty place.</summary>
    public int[] lineUp { get; set; } = new int[Constants.CONST_NUM_TEAM_PLYS];
}
