using System.Globalization;
using ME;

namespace Zor.Desktop;

/// <summary>Where the players and the ball are at one moment of a match.</summary>
public sealed record MatchSample(float Time, cState State, MatchSample.Man[] Men, v3d Ball)
{
    /// <summary>
    /// Nobody runs faster than this. A player who seems to was moved elsewhere by the match, so he is not drawn on the way.
    /// </summary>
    private const float Fastest = 15f,
        FastestBall = 60f;

    public static MatchSample Of(cMatch match, float time)
    {
        var state = match.findStateAt(time) ?? match.Shown;
        var men = new List<Man>(2 * cTeam.numStarting);
        foreach (var team in match.teams)
        {
            var kept = state.teams[team.index];
            for (int i = 0; i < kept.playerCount; i++)
            {
                var player = team.playerCache[kept.players[i].playerNum];
                men.Add(new(player, kept.players[i], MatchMan.PlaceOf(player, state, time), match.getRotationAbs(player, time)));
            }
        }
        return new(time, state, [.. men], match.ball.getPositionAbs(time));
    }

    /// <summary>Draws all players on a pitch from above, in the colours of their clubs.</summary>
    public void DrawMen(PitchCanvas canvas, (ClubPaint Home, ClubPaint Away) colours)
    {
        foreach (var man in Men)
        {
            var paint = man.Player.team.homeAway == TeamID.HOME ? colours.Home : colours.Away;
            bool keeper = man.Kept.teamPos == 1;
            canvas.Man(
                man.Place,
                man.Heading,
                man.Player.playerSetup.number.ToString(CultureInfo.InvariantCulture),
                keeper ? Paint.Keeper : paint.Fill,
                keeper ? Paint.Ink : paint.On
            );
        }
    }

    /// <summary>Calculates a moment between this one and a later one.</summary>
    public MatchSample Towards(MatchSample next, float part)
    {
        float seconds = MathF.Abs(next.Time - Time);
        if (next.Men.Length != Men.Length || seconds == 0f)
            return next;
        var men = new Man[Men.Length];
        for (int i = 0; i < men.Length; i++)
        {
            Man from = Men[i],
                to = next.Men[i];
            men[i] =
                from.Player != to.Player
                    ? to
                    : to with
                    {
                        Place = Between(from.Place, to.Place, part, Fastest * seconds),
                        Heading = from.Heading + MathF.IEEERemainder(to.Heading - from.Heading, MathF.Tau) * part,
                    };
        }
        return next with { Men = men, Ball = Between(Ball, next.Ball, part, FastestBall * seconds) };
    }

    private static v3d Between(v3d from, v3d to, float part, float furthest) =>
        v3d.length(to - from) > furthest ? to : from + (to - from) * part;

    /// <summary>A player on the pitch.</summary>
    /// <param name="Kept">What the state of the match says about him.</param>
    public readonly record struct Man(cPlayer Player, cPlayerState Kept, v3d Place, float Heading);
}
