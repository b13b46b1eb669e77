namespace Zor.World;

[Pending("Friendlies between national teams: none is arranged.")]
public static partial class InternationalFriendly
{
    public static void ProcessDaily()
    {
    }

    /// <summary>National teams do not meet yet.</summary>
    public static void AutoCreateInternationalFriendlies()
    {
    }
}
