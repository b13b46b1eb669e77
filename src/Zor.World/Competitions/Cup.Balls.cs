namespace Zor.World;

/// <remarks>The balls of a draw.</remarks>
public partial class Cup
{
    private const int FewBalls = 8,
        Pointed = 3;

    /// <summary>Every club that is still in, numbered from 1.</summary>
    public static List<CupBallNumberInfo> GetBallNumbers(Cup cup) =>
        cup.InCup.Select((club, place) => new CupBallNumberInfo(club, place + 1)).ToList();

    /// <summary>The balls that a club's people wait for, a line each: its rivals among many, everybody among few.</summary>
    public static string GetImportantBallNumbersString(List<CupBallNumberInfo> ballNumbers, int clubid)
    {
        var others = ballNumbers.FindAll(ball => ball.clubid != clubid);
        if (ballNumbers.Count > FewBalls)
        {
            var rivals = others.FindAll(ball => Club.AreRivals((short)clubid, ball.clubid));
            // The first three of all balls, his own left out.
            others = rivals.Count > 0 ? rivals : ballNumbers.Take(Pointed).Where(ball => ball.clubid != clubid).ToList();
        }
        return string.Concat(
            others.Select(ball =>
                Translation.GetText(
                    "msg-cup-draw-ball-numbers-lookout-ball",
                    ("Club Name", Club.GetLink(ball.clubid)),
                    ("Number", ball.ballnumber.ToString(AppState.Culture))
                ) + "\n"
            )
        );
    }
}
