using ME;

namespace Zor.World;

/// <summary>
/// Finds a line for each state of the match that is shown. It draws with a generator of its own, which starts where the state left the match's:
/// what is said never changes what happens, and one match has one commentary.
/// </summary>
public sealed partial class cCommentary(cMatch match)
{
    /// <summary>What is further behind, in seconds of the match, has been leapt over and is no news.</summary>
    private const float News = 30f;

    private readonly cRand rand = new(0);
    private float lastMatchTime;
    private cPlayerID? runner;

    /// <summary>
    /// What is to be said of the next state that has been shown since the last one told; nothing once all have been. From one picture to the
    /// next many can go by.
    /// </summary>
    public cCommentaryRes? updateCommentary()
    {
        while (Next() is { } state)
        {
            lastMatchTime = state.time;
            if (state.playerOnBall == 0)
                continue;
            rand.setSeed(state.seed);
            using (match.sim.At(state.time))
                return Tell(OncePerRun(Choose(state)));
        }
        return null;
    }

    /// <summary>What has been shown up to now is not told.</summary>
    public void PassOver() => lastMatchTime = match.Shown.time;

    private cState? Next()
    {
        float now = match.Shown.time,
            since = MathF.Max(lastMatchTime, now - News);
        return now > since ? match.stateHistory.Find(state => state.time > since && state.time <= now) : null;
    }

    /// <summary>A man may run with the ball through many states, and it is one run as long as nothing else is told.</summary>
    private CommentaryLine OncePerRun(CommentaryLine line)
    {
        bool isRun = dribble.Contains(line.Key);
        if (isRun && line.Player1 == runner)
            return line with { Key = "" };
        if (line.Key != "")
            runner = isRun ? line.Player1 : null;
        return line;
    }

    /// <summary>One of the lines that fit an action, each as likely as the others.</summary>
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
