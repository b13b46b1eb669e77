namespace Zor.World;

/// <summary>
/// Decides which line of the commentary is shown next. A line stays until the user has had time to read it, so many lines are skipped.
/// Goals, cards and other important events are not.
/// </summary>
public sealed class CommentaryFeed
{
    /// <summary>
    /// In seconds: how long a line stays at least, how long an event stays when another line waits, and how long a line stays at most.
    /// </summary>
    private const double LeastTime = 1.4,
        EventTime = 2,
        LongestTime = 5;

    /// <summary>Up to this speed, in seconds of the match per second, the user can follow the play.</summary>
    public const float Followed = 2f;

    private readonly List<CommenteryData> told = [];
    private readonly List<CommenteryData> waiting = [];
    private double stood = LongestTime;
    private string? read;

    /// <summary>The line to show; null when there is none.</summary>
    public CommenteryData? Shown { get; private set; }

    /// <summary>All lines worth keeping so far, in their order.</summary>
    public IReadOnlyList<CommenteryData> allCommenteryData => told;

    /// <param name="seconds">Real time since the last look.</param>
    /// <param name="said">The commentary on the moment; its text is empty when there is nothing to say.</param>
    /// <param name="minute">The current minute of the match.</param>
    /// <param name="timeScale">Seconds of the match in one second.</param>
    public void Update(double seconds, cCommentaryRes? said, int minute, float timeScale)
    {
        stood += seconds;
        bool isFast = timeScale > Followed;
        if (said is { text: not "" } && !(isFast && said.rank == CommentaryRank.Play))
            Hear(new CommenteryData(minute, said));
        waiting.RemoveAll(GoesBy);
        if (waiting.Count > 0 && (waiting[0].line.flashing || stood >= TimeOf(Shown)))
            Show(waiting[0]);
        else if (stood >= LongestTime || Shown != null && GoesBy(Shown))
            Shown = null;

        // At high speed a shot is over before the user has read about it. The line about the save or goal is enough.
        bool GoesBy(CommenteryData line) => isFast && (line.line.rank != CommentaryRank.Event || line.line.isAttempt);
    }

    /// <summary>Shows what is said of a replay. It is in the list of lines already.</summary>
    /// <param name="seconds">Real time since the last look.</param>
    /// <param name="said">The commentary on the moment that is shown again; null while there is nothing new.</param>
    public void Repeat(double seconds, cCommentaryRes? said, int minute)
    {
        stood += seconds;
        if (said is { text: not "" } && (said.flashing || stood >= LeastTime))
            (Shown, stood) = (new CommenteryData(minute, said), 0);
        else if (stood >= LongestTime)
            Shown = null;
    }

    /// <summary>Removes all lines, because the match goes on without being shown. They are not shown later either.</summary>
    public void FallSilent()
    {
        waiting.Clear();
        Shown = null;
    }

    /// <summary>How long a line has to stay. An event stays longer than other lines, unless several lines are waiting.</summary>
    private double TimeOf(CommenteryData? line) => line?.line.rank == CommentaryRank.Event && waiting.Count == 1 ? EventTime : LeastTime;

    /// <summary>
    /// Adds a line to those that wait. Less important lines make way for it. Only events wait together, and a goal is shown before
    /// everything else.
    /// </summary>
    private void Hear(CommenteryData line)
    {
        var rank = line.line.rank;
        // Several states in a row can bring the same line, for example while a free kick is prepared. It is shown once, but one that was
        // skipped at high speed can still follow.
        bool isKnown = rank != CommentaryRank.Play && !AddCommentery(line),
            isSeen = line.message == read || waiting.Exists(other => other.message == line.message);
        if (isKnown && isSeen || waiting.Exists(other => other.line.rank < rank))
            return;
        waiting.RemoveAll(other => line.line.flashing || other.line.rank > rank || rank != CommentaryRank.Event);
        waiting.Add(line);
    }

    private void Show(CommenteryData line)
    {
        waiting.RemoveAt(0);
        // A line is not repeated after a pause, for example when a throw-in takes long.
        if (line.message == Shown?.message || line.line.rank == CommentaryRank.Play && !AddCommentery(line))
            return;
        (Shown, stood, read) = (line, 0, line.message);
    }

    /// <returns>Whether it is another line than the last one.</returns>
    private bool AddCommentery(CommenteryData line)
    {
        if (line.message == told.LastOrDefault()?.message)
            return false;
        told.Add(line);
        return true;
    }
}
