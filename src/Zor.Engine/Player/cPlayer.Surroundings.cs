namespace ME;

/// <content>Finds players near a place, and sends both teams to their places for a ball there.</content>
public sealed partial class cPlayer
{
    /// <summary>His team's men in a box round a place, in the attacking frame of a direction.</summary>
    public List<cPlayer> getPlayersInRect(int goalDirection, v3d pos, float lowX, float highX, float lowY, float highY, float interval)
    {
        var found = new List<cPlayer>();
        foreach (var player in team.players.Values)
        {
            v3d at = v3d.pitchPos(goalDirection, player.getPosition(interval));
            if (at.vx > pos.vx + lowX && at.vx < pos.vx + highX && at.vy > pos.vy + lowY && at.vy < pos.vy + highY)
                found.Add(player);
        }
        return found;
    }

    /// <summary>Sends both teams to their places for a ball at a point, and returns how long that takes.</summary>
    public float formationsToPos(v3d pos, TeamID teamInPlay, cFormationOptions options)
    {
        var first = match.teams[(int)teamInPlay];
        float time = MathF.Max(0.1f, first.formationToBallPos(pos, teamInPlay, options));
        return MathF.Max(time, first.otherTeam.formationToBallPos(pos, teamInPlay, options));
    }
}
