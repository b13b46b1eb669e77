namespace Zor.Desktop;

/// <summary>Days of a club's season; each opens its report, its opponent or its competition.</summary>
public sealed class ScheduleList : RowList<ScheduleLine>
{
    public ScheduleList(IEnumerable<ScheduleLine> lines)
        : base(() => new ScheduleRow())
    {
        ItemsSource = lines.ToList();
        this.OnRowPress<ScheduleLine>(line => line.Open());
    }
}
