namespace ME;

/// <content>Marking at restarts: the nearest men go straight to the most dangerous opponents.</content>
public sealed partial class cTeam
{
    public void markPlayers(float time, bool freekick) => throw new NotImplementedException();

    /// <summary>The men who could take an opponent, the best placed first; at least two if the team has them.</summary>
    public List<cNearest> getMarkers(cPlayer attacker, v3d vPoint, bool freekick) => throw new NotImplementedException();

    /// <summary>Who is best placed to mark a point at a throw-in.</summary>
    public cNearest firstToMark(v3d vPoint) => throw new NotImplementedException();
}
