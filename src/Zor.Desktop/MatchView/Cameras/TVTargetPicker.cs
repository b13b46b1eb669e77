using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>
/// What the television camera frames while the ball is in play: the ball before all else, then the last lines of both sides, and near a goal
/// the penalty spot, so that the picture leans along the pitch to where something may happen.
/// </summary>
public static class TVTargetPicker
{
    private const float BallWeight = 6,
        SpotWeight = 3,
        PenaltySpot = 41;

    /// <summary>From so far beyond the halfway line the picture begins to lean, over so many metres.</summary>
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

    /// <summary>The weights of the penalty spot on the ball's side and of both defences. The one that the ball is nearer to counts in full.</summary>
    public static (float Spot, float Home, float Away) SetAreaFocus(float ball, float homeLine, float awayLine)
    {
        float ballScore = Math.Clamp((MathF.Abs(ball) - LeanFrom) / LeanOver, 0, 1);
        bool nearHome = MathF.Abs(ball - homeLine) < MathF.Abs(ball - awayLine);
        return (SpotWeight * ballScore, nearHome ? 1 : 1 - ballScore, nearHome ? 1 - ballScore : 1);
    }

    /// <summary>How far up the central defenders of a side stand; the halfway line without any.</summary>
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
