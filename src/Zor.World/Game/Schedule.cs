namespace Zor.World;

/// <summary>The fixtures of the whole football world by date.</summary>
public partial class Schedule
{
    /// <summary>In ascending order, each date once.</summary>
    public FixtureSetList schedule { get; set; } = new();

    /// <summary>The next date with an unplayed match; the minimum date when there is none.</summary>
    public DateTime UnplayedScheduleDate { get; set; }

    /// <summary>The next one that the user is shown.</summary>
    public DateTime UnplayedScheduleDateForDisplay { get; set; }

    /// <summary>The next one in which the user's team plays.</summary>
    public DateTime UnplayedScheduleDateForCustomer { get; set; }
}
