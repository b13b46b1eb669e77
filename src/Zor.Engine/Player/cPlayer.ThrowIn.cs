namespace ME;

/// <content>Whom a throw-in goes to.</content>
public sealed partial class cPlayer
{
    /// <summary>The receiver of a throw-in and where he takes it.</summary>
    public cPlayerPos? getBestThrowScore() => throw new NotImplementedException();

    /// <summary>His team's men in a box round a place, in the attacking frame of a direction.</summary>
    public List<cPlayer> getPlayersInRect(int goalDirection, v3d pos, float lowX, float highX, float lowY, float highY, float interval) =>
        throw new NotImplementedException();

    /// <summary>Sends both shapes to a place of the ball and returns how long that takes.</summary>
    public float formationsToPos(v3d pos, TeamID teamInPlay, cFormationOptions options) => throw new NotImplementedException();
}
