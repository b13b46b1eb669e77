namespace Zor.World;

/// <summary>The rank that other people see in a manager.</summary>
public enum ManagerBadge
{
    None = 0,
    Amateur = 1,
    Professional = 2,
    Elite = 3,
    WorldClass = 4,
    Legend = 5,
}
