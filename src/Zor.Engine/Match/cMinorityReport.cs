namespace ME;

/// <summary>The moments worth watching that the match is heading for: it is made ahead of what is shown, so they are known in advance.</summary>
public sealed class cMinorityReport
{
    /// <summary>The first is no moment, so that there always is one that has been shown.</summary>
    private readonly List<Report> reports = [new() { shownReport = true }];

    /// <summary>The end of the last one that was shown.</summary>
    public float lastReportEndTime { get; set; }

    public IReadOnlyList<Report> Reports => reports;

    /// <param name="madeAt">when the state starts that promises the moment</param>
    public Report CreateNewReport(float madeAt)
    {
        var report = new Report { madeAt = madeAt };
        reports.Add(report);
        return report;
    }

    /// <summary>The first that has begun by a time and was not shown, else the newest.</summary>
    public Report GetReport(float time) => reports.Find(report => !report.shownReport && report.startTime < time) ?? reports[^1];

    /// <summary>The newest that has begun by a time, else the newest of all.</summary>
    public Report GetLiveReport(float time) => reports.FindLast(report => report.startTime < time) ?? reports[^1];

    /// <summary>Takes back what states promised that are made anew from a time on.</summary>
    public void ChopEnd(float time) => reports.RemoveAll(report => report.madeAt >= time);

    /// <summary>A stretch of the match that is shown at its own pace.</summary>
    public sealed class Report
    {
        public bool shownReport;
        public float startTime;
        public float endTime;
        public MatchEventType minorityReportType;
        public float madeAt = -1f;
    }
}
