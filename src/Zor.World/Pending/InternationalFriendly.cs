namespace Zor.World;

public static partial class InternationalFriendly
{
    /// <summary>National teams do not meet yet.</summary>
    public static void AutoCreateInternationalFriendlies()
    {
    }
}
