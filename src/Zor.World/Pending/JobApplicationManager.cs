namespace Zor.World;

/// <summary>The user's applications at other clubs.</summary>
[Pending("Job applications: nobody makes an offer.")]
public sealed class JobApplicationManager
{
    /// <summary>Clubs that want the user.</summary>
    public List<int> jobsOfferedToUser { get; set; } = [];

    public List<int> appliedClubs { get; set; } = [];

    public DateTime applicationLimitDate { get; set; }

    public static bool MayApply(DateTime date) => false;
}
