namespace Zor.World;

/// <summary>What countries expect of their national teams.</summary>
[Pending("National teams: nobody expects anything of them.")]
public static class InternationalExpectations
{
    public static void SetInitialExpectations()
    {
    }
}
