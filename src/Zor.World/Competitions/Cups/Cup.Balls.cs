namespace Zor.World;

/// <remarks>The balls of a draw.</remarks>
public partial class Cup
{
    private const int FewBalls = 8,
        Pointed = 3;

    /// <summary>Every club that is still in, numbered from 1.</summary>
    public static List<CupBallNumberInfo> GetBallNumbers(Cup cup) =>
        cup.InCup.Select((club, place) => new CupBallNumberInfo(club, place + 1)).ToList();

    /// <summary>The balls that interest a club, one on each line: among many balls those of its rivals, among few all of them.</summary>
    public static string GetImportantBallNumbersString(List<CupBallNumberInfo> ballNumbers, int clubid)
    {
        var others = ballNumbers.FindAll(ball => ball.clubid != clubid);
        if (ballNumbers.Count > FewBalls)
        {
            var rivals = others.FindAll(ball => Club.AreRivals((short)clubid, ball.clubid));
            // Without a rival, the club waits for the first three balls, but not for its own.
            others = rivals.Count > 0 ? rivals : ballNumbers.Take(Pointed).Where(ball => ball.clubid != clubid).ToList();
        }
        return string.Concat(others.Select(ball => Describe(ball) + "\n"));
    }

    /// <summary>
    /// The balls that say something to the user: his own first, then those of his rivals, or of everybody when few are left.
    /// </summary>
    public static string GetBallNumbersForUser(List<CupBallNumberInfo> ballNumbers, short clubid)
    {
        string own = Describe(ballNumbers.Find(ball => ball.clubid == clubid));
        return ballNumbers.Count <= FewBalls || ballNumbers.Exists(ball => Club.AreRivals(clubid, ball.clubid))
            ? $"{own}\n{GetImportantBallNumbersString(ballNumbers, clubid)}".TrimEnd()
            : own;
    }

    private static string Describe(CupBallNumberInfo ball) =>
        Translation.GetText(
            "msg-cup-draw-ball-numbers-lookout-ball",
            ("Club Name", Club.GetLink(ball.clubid)),
            ("Number", ball.ballnumber.ToString(AppState.Culture))
        );
}
