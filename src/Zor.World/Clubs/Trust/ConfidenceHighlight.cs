namespace Zor.World;

/// <summary>Why board or fans think as they do.</summary>
public enum ConfidenceHighlight
{
    WonComp = 0,
    GoodResults = 1,
    MeetingExpectations = 2,
    CompletedObjective = 3,
    BadResults = 4,
    NotMeetingExpectations = 5,
    FailedObjective = 6,
}
