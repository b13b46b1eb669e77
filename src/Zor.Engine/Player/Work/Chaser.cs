using System.Numerics;
using System.Runtime.Intrinsics;

namespace ME;

/// <summary>
/// One of the players for whom it is tested whether they get to a flight of the ball. Chasers are changed in place, because copying them
/// takes longer.
/// </summary>
internal struct Chaser
{
    public cPlayer Player;
    public TeamID Team;

    /// <summary>By how many metres he could have run further in his latest test. <see cref="Settle"/> fills it in.</summary>
    public float Spare;

    /// <summary>The points of a stretch at which he can play the ball.</summary>
    public uint There;
    private bool mayJump;
    private bool isOut;
    private v3d pos;
    private RunStart start;

    /// <summary>The points of a stretch at which he was tested, and by how many metres he could have run further at each.</summary>
    private uint tested;
    private Vector256<float> spares;

    public void Follow(cPlayer player, float interval, ReadOnlySpan<bool> canHeader)
    {
        Player = player;
        Team = player.team.homeAway;
        Spare = player.tempInterceptDist;
        mayJump = canHeader[(int)Team];
        isOut = false;
        (pos, v3d vel) = player.run.At(interval);
        start = player.StartFrom(pos, vel);
    }

    public readonly float DistanceTo(v3d point) => v3d.distXY(pos, point);

    /// <summary>Finds out at which points of a stretch he can play the ball.</summary>
    public uint Test(in FlightStretch stretch)
    {
        There = tested = 0;
        if (isOut)
            return 0;
        tested = stretch.Playable;
        if (stretch.Flies)
        {
            var reach = Vector256.Create(Player.attributes.height);
            if (mayJump)
                reach += stretch.Jump;
            tested &= Vector256.LessThanOrEqual(stretch.Z, reach).ExtractMostSignificantBits();
        }
        if (Team == stretch.Waiting)
            tested &= ~stretch.Rising;
        if (tested != 0)
            There = start.CanReach(stretch.X, stretch.Y, stretch.Time, stretch.Tolerance, out spares) & tested;
        return There;
    }

    /// <summary>Fills in <see cref="Spare"/> from his last test, up to a point of the stretch.</summary>
    public void Settle(int point)
    {
        uint until = tested & ((1u << (point + 1)) - 1);
        if (until != 0)
            Spare = spares[31 - BitOperations.LeadingZeroCount(until)];
    }

    /// <summary>Leaves the ball to a team-mate.</summary>
    public void StayOut()
    {
        isOut = true;
        There = tested = 0;
    }
}
