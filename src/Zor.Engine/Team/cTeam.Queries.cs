namespace ME;

/// <content>
/// Where the team's men are. The questions differ on purpose in the moment they look at, in how they measure, in whom they leave out
/// and in who wins a tie: scores all over the engine were tuned with them as they are.
/// </content>
public sealed partial class cTeam
{
    public List<int> getPlayersOnPitch(List<int>? ignore = null)
    {
        var numbers = new List<int>(players.Count);
        foreach (int number in players.Keys)
        {
            if (ignore is null || !ignore.Contains(number))
                numbers.Add(number);
        }
        return numbers;
    }

    /// <param name="found">the list that the men are added to; without it, a new one</param>
    public List<cPlayer> GetPlayersInCircle(v3d point, float radius, float interval, List<cPlayer>? found = null)
    {
        found ??= new(numStarting);
        foreach (var player in teamPos.Values)
        {
            if (v3d.distSquared(player.getPosition(interval), point) < radius * radius)
                found.Add(player);
        }
        return found;
    }

    public int CountPlayersInCircle(v3d point, float radius, float interval)
    {
        int count = 0;
        foreach (var player in teamPos.Values)
        {
            if (v3d.distSquared(player.getPosition(interval), point) < radius * radius)
                count++;
        }
        return count;
    }

    /// <param name="posToIgnore">place + 1 of a man to leave out, or -1</param>
    /// <param name="startOfState">where they stand as the state begins, else where it leaves them</param>
    public List<cPlayer> GetPlayersInCircleQuick(v3d point, float radius, int posToIgnore, bool startOfState)
    {
        var found = new List<cPlayer>();
        foreach (var player in QuickTeam)
        {
            if (player.teamPos != posToIgnore && v3d.distSquared(StoredPosition(player, startOfState), point) < radius * radius)
                found.Add(player);
        }
        return found;
    }

    /// <summary>The distance to the nearest man, shorter when others are near as well.</summary>
    public float GetScaledClosePlayerDistanceQuick(v3d point, float maxRadius, float playerInfluence, int posToIgnore, bool startOfState)
    {
        float nearest = maxRadius,
            scale = 1f;
        int found = 0;
        foreach (var player in QuickTeam)
        {
            if (player.teamPos == posToIgnore)
                continue;
            float squared = v3d.distSquared(StoredPosition(player, startOfState), point);
            if (squared >= maxRadius * maxRadius)
                continue;
            float distance = MathF.Sqrt(squared);
            nearest = MathF.Min(nearest, distance);
            scale = (1f - playerInfluence) * scale + distance / maxRadius * playerInfluence;
            found++;
        }
        return found > 1 ? scale * nearest : nearest;
    }

    /// <summary>The nearest man. The distance in the answer is squared.</summary>
    public cNearest GetNearestPlayerQuick(v3d point, int posToIgnore, bool startOfState)
    {
        var nearest = new cNearest(null, 100000f);
        foreach (var player in teamPos.Values)
        {
            if (player.teamPos == posToIgnore)
                continue;
            float squared = v3d.distSquared(StoredPosition(player, startOfState), point);
            if (squared < nearest.dist)
                nearest = new(player, squared);
        }
        return nearest;
    }

    /// <summary>
    /// The nearest man, and the nearest other one who is no further forward than a limit; when nobody is, the second answer means little.
    /// If places are given, they are used instead of where the men are.
    /// </summary>
    public (int closest, int second) getClosestPlayers(v3d vPos, List<int>? playersToIgnore, v2d[]? teamPosOverrides, float xLimit)
    {
        var numbers = getPlayersOnPitch(playersToIgnore);
        int closest = numbers[0],
            second = numbers[1];
        float best = float.PositiveInfinity,
            next = float.PositiveInfinity,
            bestX = float.NegativeInfinity;
        foreach (int number in numbers)
        {
            var player = players[number];
            v3d pos = teamPosOverrides is null ? player.getPosition(0f) : ToPoint(teamPosOverrides[player.teamPos - 1]);
            float distance = v3d.dist(vPos, pos),
                x = pos.vx * goalDirection;
            if (distance < best)
            {
                if (xLimit >= bestX)
                {
                    next = best;
                    second = closest;
                }
                best = distance;
                closest = number;
                bestX = x;
            }
            else if (distance < next && x <= xLimit)
            {
                next = distance;
                second = number;
            }
        }
        return (closest, second);
    }

    /// <summary>The number of the nearest man, measured along the lines of the pitch; 0 when there is none.</summary>
    public int getClosePlayer(v3d vPos, float t, List<int>? ignore) => getClosePlayer2(vPos, t, ignore).player?.playerNum ?? 0;

    public cNearest getClosePlayer2(v3d vPos, float t, List<int>? ignore)
    {
        var nearest = new cNearest(null, float.PositiveInfinity);
        foreach (var (number, player) in players)
        {
            if (ignore is not null && ignore.Contains(number))
                continue;
            v3d way = player.getPosition(t) - vPos;
            float distance = MathF.Abs(way.vx) + MathF.Abs(way.vy);
            if (distance < nearest.dist)
                nearest = new(player, distance);
        }
        return nearest;
    }

    private static v3d ToPoint(v2d place) => new(place.x, place.y);

    public Lineup.Men QuickTeam => new(quickTeamPos, quickTeamLength);

    private static v3d StoredPosition(cPlayer player, bool startOfState) => startOfState ? player.startPosition : player.stateEndPosition;
}
