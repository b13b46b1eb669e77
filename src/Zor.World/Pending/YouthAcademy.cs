namespace Zor.World;

/// <summary>The boys of the user's academy.</summary>
[Pending("The youth academy: there is nobody in it.")]
public static class YouthAcademy
{
    public static void ProcessYouthIntake()
    {
    }

    public static bool IsPlayerInYouthAcademy(int playerID) => false;

    public static void ClearYouthAcademy()
    {
    }
}
