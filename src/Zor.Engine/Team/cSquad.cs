namespace ME;

/// <summary>One side's squad over the whole match: which tactics apply from when, and what happened to whom.</summary>
public sealed partial class cSquad(TeamID homeAway, SeFixtureInfoTeamData teamInfo, cSoccerEngine soccerEngine)
{
    public readonly TeamID homeAway = homeAway;
    public readonly SeFixtureInfoTeamData teamInfo = teamInfo;
    public readonly cSoccerEngine soccerEngine = soccerEngine;
    public readonly bool isAI = teamInfo.isAI;
}
