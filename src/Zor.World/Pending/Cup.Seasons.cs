namespace Zor.World;

public partial class Cup
{
    public static void DrawNextRoundIfDue()
    {
    }

    /// <summary>No cup is played yet.</summary>
    public static void Initialise(int cupId, int associationId, string seasonId, CupTypeID type)
    {
    }
}
