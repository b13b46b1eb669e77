namespace Zor.World;

/// <summary>The fixtures of the whole football world by date.</summary>
/// <remarks>Fixtures come, go and move here alone, so that the index and the three next dates always fit them.</remarks>
public partial class Schedule
{
    private FixtureIndex? index;

    /// <summary>In ascending order, each date once.</summary>
    public FixtureSetList schedule
    {
        get;
        set
        {
            field = value;
            index = null;
        }
    } = new();

    /// <summary>The next date with an unplayed match; the minimum date when there is none.</summary>
    public DateTime UnplayedScheduleDate { get; set; }

    /// <summary>The next one that the user is shown.</summary>
    public DateTime UnplayedScheduleDateForDisplay { get; set; }

    /// <summary>The next one in which the user's team plays.</summary>
    public DateTime UnplayedScheduleDateForCustomer { get; set; }

    /// <summary>Made from the sets when it is first asked for, as after a load.</summary>
    public FixtureIndex Index => index ??= new FixtureIndex(schedule);
}
