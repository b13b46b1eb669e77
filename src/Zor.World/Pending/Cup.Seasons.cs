namespace Zor.World;

public partial class Cup
{
    /// <summary>No cup is played yet.</summary>
    public static void Initialise(int cupId, int associationId, string seasonId, CupTypeID type)
    {
    }
}
