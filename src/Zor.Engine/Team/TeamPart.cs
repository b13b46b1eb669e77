namespace ME;

/// <summary>What a side does or decides in one matter, beside the team itself.</summary>
public abstract class TeamPart(cTeam side)
{
    protected readonly cTeam team = side;

    protected cMatch match => team.match;

    protected cTeam otherTeam => team.otherTeam;

    protected cSoccerEngine soccerEngine => team.soccerEngine;
}
