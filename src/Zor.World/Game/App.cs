namespace Zor.World;

/// <summary>Switches and counters of the running program that the world's rules read.</summary>
public partial class App
{
    /// <summary>Whether the game picks the sides that the user manages too.</summary>
    public static bool debugAutoPickTeam { get; set; }
}
