namespace Zor.World;

/// <summary>Through it the user's line-up and instructions are read and changed.</summary>
[Pending("The tactics screen: nobody edits the line-up, so there is nothing to drop when it is set anew.")]
public static partial class TacticsController
{
    public static void ResetTacticsController()
    {
    }
}
