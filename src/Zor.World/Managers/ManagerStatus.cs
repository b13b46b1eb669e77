namespace Zor.World;

/// <summary>Whether a manager has a job and how safe it is.</summary>
public enum ManagerStatus
{
    Unemployed = 0,
    EmployedSafe = 1,
    EmployedTrouble = 2,
    Retired = 3,
}
