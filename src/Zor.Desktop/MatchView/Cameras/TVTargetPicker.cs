using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>
/// Chooses where the television camera looks while the ball is in play. The ball counts most, then the defences of both sides, and near a
/// goal the penalty spot, so that the picture leans towards the place where something may happen.
/// </summary>
public static class TVTargetPicker
{
    private const float BallWeight = 6,
        SpotWeight = 3,
        PenaltySpot = 41;

    /// <summary>How many metres beyond the halfway line the picture begins to lean, and over how many metres the lean grows.</summary>
    private const float LeanFrom = 10,
        LeanOver = 30.5f;

    internal static Vector3 Pick(in MatchMoment now, Vector3 ball, IReadOnlyList<MatchMan> men)
    {
        float home = LineOf(now, men, TeamID.HOME),
            away = LineOf(now, men, TeamID.AWAY);
        var (spot, homeWeight, awayWeight) = SetAreaFocus(ball.X, home, away);
        float all = BallWeight + spot + homeWeight + awayWeight;
        float x = BallWeight * ball.X + spot * MathF.CopySign(PenaltySpot, ball.X) + homeWeight * home + awayWeight * away;
        return ball with { X = x / all };
    }

    /// <summary>
    /// How much the penalty spot on the ball's side and both defences count. The defence that is nearer to the ball counts in full.
    /// </summary>
    public static (float Spot, float Home, float Away) SetAreaFocus(float ball, float homeLine, float awayLine)
    {
        float ballScore = Math.Clamp((MathF.Abs(ball) - LeanFrom) / LeanOver, 0, 1);
        bool nearHome = MathF.Abs(ball - homeLine) < MathF.Abs(ball - awayLine);
        return (SpotWeight * ballScore, nearHome ? 1 : 1 - ballScore, nearHome ? 1 - ballScore : 1);
    }

    /// <summary>How far up the pitch the central defenders of a side stand; the halfway line if it has none.</summary>
    private static float LineOf(in MatchMoment now, IReadOnlyList<MatchMan> men, TeamID side)
    {
        float sum = 0;
        int count = 0;
        for (int i = 0; i < men.Count; i++)
        {
            var man = men[i];
            if (man.Player.team.homeAway != side || now.State.teams[(int)side].Find(man.Player.playerNum)?.tacticalPos != TacticalPos.DC)
                continue;
            sum += man.Place.X;
            count++;
        }
        return count == 0 ? 0 : sum / count;
    }
}
