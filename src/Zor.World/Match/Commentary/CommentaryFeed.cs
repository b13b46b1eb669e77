namespace Zor.World;

/// <summary>
/// Decides which of the commentary's lines is worth reading next. A line stays until it can have been read, so most of them go by; what a
/// match is remembered for does not.
/// </summary>
public sealed class CommentaryFeed
{
    /// <summary>In seconds: nobody reads faster, and nothing is worth reading for longer.</summary>
    private const double LeastTime = 1.4,
        EventTime = 2,
        LongestTime = 5;

    /// <summary>So many seconds of the match in one second can still be followed.</summary>
    private const float Followed = 2f;

    private readonly List<CommenteryData> told = [];
    private readonly List<CommenteryData> waiting = [];
    private double stood = LongestTime;
    private string? read;

    /// <summary>What is to be read now; nothing when the commentary is silent.</summary>
    public CommenteryData? Shown { get; private set; }

    /// <summary>Everything that was worth a line so far, in its order.</summary>
    public IReadOnlyList<CommenteryData> allCommenteryData => told;

    /// <param name="seconds">Real time since the last look.</param>
    /// <param name="said">What the commentary has to say of the moment; an empty text when play gives it nothing.</param>
    /// <param name="minute">The minute that is running.</param>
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

        // A shot is over before anybody has read of it, and a save or a goal says enough.
        bool GoesBy(CommenteryData line) => isFast && (line.line.rank != CommentaryRank.Event || line.line.isAttempt);
    }

    /// <summary>Nothing is to be read while the match goes by without being shown, nor later what was said before.</summary>
    public void FallSilent()
    {
        waiting.Clear();
        Shown = null;
    }

    /// <summary>What else has happened shortens the time of an event.</summary>
    private double TimeOf(CommenteryData? line) => line?.line.rank == CommentaryRank.Event && waiting.Count == 1 ? EventTime : LeastTime;

    /// <summary>A line waits only where nothing weightier does, and only events wait for each other; a goal waits for nobody.</summary>
    private void Hear(CommenteryData line)
    {
        var rank = line.line.rank;
        // While a kick is prepared, one state after the other says the same. What went by in a hurry can still be read then.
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
        // Nor is it said again after a silence: a throw-in can take its time.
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
