/*
 * Describes one employee by plain properties. GetType finds him by id in the game's staff data,
 * while wages are 0 for everybody.
 */
namespace Zor.World;

/// <summary>A coach, scout or doctor.</summary>
[Pending("Staff: no club employs anybody.")]
public sealed class Staff
{
    public int Type { get; set; }

    public int ClubID { get; set; }

    public int CountryDataID { get; set; }

    public int Attributes { get; set; }

    public int Rating { get; set; }

    /// <summary>
    /// An id without an entry gives 0, just as a Type of 0 does.
    /// </summary>
    public static int GetType(int id) => Game.GetInstance().g_staffdata.GetValueOrDefault(id)?.Type ?? 0;

    public static int GetWages(int id, int clubId) => 0;

    public static void GenerateStaff()
    {
    }
}
