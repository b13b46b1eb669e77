namespace Zor.Desktop;

/// <summary>The days of a club's season as a list. A press opens the match report, the opponent or the competition.</summary>
public sealed class ScheduleList : RowList<ScheduleLine>
{
    public ScheduleList(IEnumerable<ScheduleLine> lines)
        : base(() => new ScheduleRow())
    {
        ItemsSource = lines.ToList();
        this.OnRowPress<ScheduleLine>(line => line.Open());
    }
}
