namespace ME;

/// <summary>The order in which the teams are visited, and the indices of axes and of a goal's frame.</summary>
public static class KEY
{
    public const int vx = 0;
    public const int vy = 1;
    public const int vz = 2;
    public const int postsL = 0;
    public const int postsR = 1;
    public const int postsBar = 2;
    public const TeamID home = TeamID.HOME;
    public const TeamID away = TeamID.AWAY;

    public static ReadOnlySpan<TeamID> teams => [home, away];
}
