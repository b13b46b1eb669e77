namespace Zor.World;

/// <summary>The fixtures of the whole football world by date.</summary>
/// <remarks>Only this class adds, removes and moves fixtures, so that the index and the three next dates always match them.</remarks>
public partial class Schedule
{
    private FixtureIndex? index;

    /// <summary>The fixture sets in ascending order, each date once.</summary>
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

    /// <summary>The next date with an unplayed match that the user is shown.</summary>
    public DateTime UnplayedScheduleDateForDisplay { get; set; }

    /// <summary>The next date with an unplayed match of the user's team.</summary>
    public DateTime UnplayedScheduleDateForCustomer { get; set; }

    /// <summary>Built from the fixture sets when it is first needed, for example after loading.</summary>
    public FixtureIndex Index => index ??= new FixtureIndex(schedule);
}
