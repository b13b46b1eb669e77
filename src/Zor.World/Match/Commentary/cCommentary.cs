using ME;

namespace Zor.World;

/// <summary>
/// Finds a line of commentary for each state of the match that is shown. It has its own random numbers, seeded by the state: the commentary
/// never changes the match, and the same match always has the same commentary.
/// </summary>
public sealed partial class cCommentary(cMatch match)
{
    /// <summary>States that are further in the past than this, in seconds of the match, were skipped and get no commentary.</summary>
    private const float News = 30f;

    private readonly cRand rand = new(0);
    private float lastMatchTime,
        lastToldAgain;
    private cPlayerID? runner;

    /// <summary>
    /// The commentary on the next state that was shown but not commented on; null when there is none left. Many states can pass between two
    /// pictures.
    /// </summary>
    public cCommentaryRes? updateCommentary()
    {
        while (Next() is { } state)
        {
            lastMatchTime = state.time;
            if (state.playerOnBall != 0)
                return About(state, OncePerRun);
        }
        return null;
    }

    /// <summary>The commentary on a moment that a replay shows again; null as long as its state is the same.</summary>
    public cCommentaryRes? TellAgain(float time)
    {
        if (match.findStateAt(time) is not { playerOnBall: not 0 } state || state.time == lastToldAgain)
            return null;
        lastToldAgain = state.time;
        return About(state, line => line);
    }

    /// <summary>Skips everything that was shown up to now.</summary>
    public void PassOver() => lastMatchTime = match.Shown.time;

    private cCommentaryRes About(cState state, Func<CommentaryLine, CommentaryLine> edit)
    {
        rand.setSeed(state.seed);
        using (match.sim.At(state.time))
            return Tell(edit(Choose(state))) with { Moment = state.time };
    }

    private cState? Next()
    {
        float now = match.Shown.time,
            since = MathF.Max(lastMatchTime, now - News);
        return now > since ? match.stateHistory.Find(state => state.time > since && state.time <= now) : null;
    }

    /// <summary>Mentions a run with the ball only once, although it may last for many states.</summary>
    private CommentaryLine OncePerRun(CommentaryLine line)
    {
        bool isRun = dribble.Contains(line.Key);
        if (isRun && line.Player1 == runner)
            return line with { Key = "" };
        if (line.Key != "")
            runner = isRun ? line.Player1 : null;
        return line;
    }

    /// <summary>Chooses at random one of the lines that fit an action.</summary>
    public TextKey getComment(int flags, CommentaryTable comments) =>
        Draw([.. comments.Spoken.Where(row => row.Matches(flags)).SelectMany(row => row.keys)]);

    private TextKey Draw(TextKey[] keys) => rand.list(keys) ?? "";

    private cCommentaryRes Tell(CommentaryLine line)
    {
        if (line.Key == "")
            return new cCommentaryRes("", line.Colours);
        string first = NameOf(line.Player1),
            second = NameOf(line.Player2 ?? line.Keeper),
            third = NameOf(line.Player3),
            club = match.fixtureInfo.Side(line.Side).name;
        string text = Translation.GetText(
            line.Key,
            ("Player1", first),
            ("Player Name 1", first),
            ("Player Name", first),
            ("Team1", club),
            ("Club Name", club),
            ("Player2", second),
            ("Player Name 2", second),
            ("Player3", third),
            ("Player Name 3", third),
            ("Goalkeeper Name", NameOf(line.Keeper))
        );
        return new cCommentaryRes(text, line.Colours, line.Card, line.Flashing, line.Rank, line.IsAttempt);
    }

    private string NameOf(cPlayerID? player) =>
        player is { playerNum: > 0 } known ? match.fixtureInfo.Side(known.team).players[known.playerNum]?.CalledName ?? "" : "";
}
