namespace ME;

/// <summary>A part of a side's play in a class of its own, such as its corners or its long balls.</summary>
public abstract class TeamPart(cTeam side)
{
    protected readonly cTeam team = side;

    protected cMatch match => team.match;

    protected cTeam otherTeam => team.otherTeam;

    protected cSoccerEngine soccerEngine => team.soccerEngine;
}
