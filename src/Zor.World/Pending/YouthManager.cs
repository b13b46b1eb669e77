namespace Zor.World;

/// <summary>What a career keeps about the user's academy.</summary>
[Pending("The youth academy: only the day of the next boys is known.")]
public sealed class YouthManager
{
    public DateTime NextYouthIntakeDate { get; set; }
}
