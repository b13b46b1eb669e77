/*
 * Prepares a real match for tests that need a few men at exact places. The constructor plays to
 * open play, drops the current plan and sends everyone to one corner; Put, PutBall and PutOnBall
 * then build the scene. Put takes pitch coordinates, while PutOnBall takes them as seen by the
 * attacking side.
 */
namespace ME.Tests;

/// <summary>A moment of a match in which everyone stands in a far corner until a test places him.</summary>
internal sealed class Drill
{
    private readonly WatchedMatch watched = new();

    public Drill()
    {
        Match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        Match.plan = null;
        foreach (var side in Match.teams)
        {
            foreach (var man in side.players.Values)
                Put(man, new(-48f, 36f));
        }
    }

    public cMatch Match { get; }

    public DebugSwitches debug => watched.debug;

    public cTeam Team => Match.teams[0];

    public void Put(cPlayer man, v3d pos, v3d vel = default) => Put(Match, man, pos, vel);

    public static void Put(cMatch match, cPlayer man, v3d pos, v3d vel = default)
    {
        man.playerMoved(false, false);
        man.syncToState();
        man.setIndependent(indyTypes.NONE, 0f, 0.001f);
        man.newRun.Reset(pos, match.simTime);
        // Reset takes no velocity, so the first section is replaced afterwards by one that has it.
        man.newRun.sections[0] = new(match.simTime, pos, vel, default);
        man.startPosition = pos;
        man.startVelocity = vel;
        man.run.Set(pos, vel, 0f);
        man.run.used = false;
    }

    public void PutBall(v3d pos)
    {
        // The ball is released from its player before it is moved.
        Match.ball.player = null;
        Match.ball.move(pos);
    }

    /// <summary>A player with the ball at his feet, facing the goal that he attacks.</summary>
    public cPlayer PutOnBall(int number, v3d attackedPos, int side = 0)
    {
        var team = Match.teams[side];
        var man = team.players[number];
        v3d pos = v3d.pitchPos(team.goalDirection, attackedPos);
        // The man stays on the ground even if the ball is placed in the air.
        Put(man, v3d.flattenZ(pos));
        PutBall(pos);
        man.rot.constRot(team.goalDirection * Trig.PI / 2f, 0f, 0f);
        // PutBall leaves the ball without a player, so possession is expressed by these two
        // fields.
        Match.teamInPlay = team.homeAway;
        Match.playerOnBall = number;
        return man;
    }
}
