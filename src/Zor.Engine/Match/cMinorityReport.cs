namespace ME;

/// <summary>The coming highlights. The match is made ahead of the picture, so they are known in advance.</summary>
public sealed class cMinorityReport
{
    /// <summary>The first entry is an empty one, so that there always is a report that has been shown.</summary>
    private readonly List<Report> reports = [new() { shownReport = true }];

    /// <summary>The end of the last highlight that was shown.</summary>
    public float lastReportEndTime { get; set; }

    public IReadOnlyList<Report> Reports => reports;

    /// <param name="madeAt">the start of the state in which the highlight was found</param>
    public Report CreateNewReport(float madeAt)
    {
        var report = new Report { madeAt = madeAt };
        reports.Add(report);
        return report;
    }

    /// <summary>The first highlight that has begun by a time and was not shown, else the newest.</summary>
    public Report GetReport(float time) => reports.Find(report => !report.shownReport && report.startTime < time) ?? reports[^1];

    /// <summary>The newest highlight that has begun by a time, else the newest of all.</summary>
    public Report GetLiveReport(float time) => reports.FindLast(report => report.startTime < time) ?? reports[^1];

    /// <summary>Removes the highlights found in states from a time on, because these are made again.</summary>
    public void ChopEnd(float time) => reports.RemoveAll(report => report.madeAt >= time);

    /// <summary>A highlight: a stretch of the match that is shown at its own pace.</summary>
    public sealed class Report
    {
        public bool shownReport;
        public float startTime;
        public float endTime;
        public MatchEventType minorityReportType;
        public float madeAt = -1f;
    }
}
