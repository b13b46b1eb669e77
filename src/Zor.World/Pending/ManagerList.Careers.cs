namespace Zor.World;

/// <remarks>Managers begin a career as the shipped data describe them.</remarks>
public static partial class ManagerList
{
    public static void Init()
    {
    }
}
