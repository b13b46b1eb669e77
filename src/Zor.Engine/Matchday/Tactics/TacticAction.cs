namespace ME;

/// <summary>The tactics that the game has decided on for a side.</summary>
public sealed class TacticAction(int squadSize = cTactics.SQUAD_SIZE) : PlainInstructions
{
    /// <summary>By place the squad index of the man in it.</summary>
    public int[] plyix = new int[squadSize];
}
