namespace Zor.World;

/// <summary>The half of a league in which a club plays, where the league is split.</summary>
public enum LeagueConference
{
    Eastern = 0,
    Western = 1,
    Northern = 2,
    Southern = 3,
}
