namespace Zor.World;

/// <summary>The user's applications at other clubs.</summary>
[Pending("Job applications: nobody makes an offer.")]
public static class JobApplicationManager
{
    public static bool MayApply(DateTime date) => false;
}
