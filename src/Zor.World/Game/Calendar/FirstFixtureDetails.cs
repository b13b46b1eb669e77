namespace Zor.World;

/// <summary>One of a club's important matches, for the message about the season ahead.</summary>
public sealed class FirstFixtureDetails
{
    public DateTime Date { get; set; }

    public short Opponent { get; set; }

    /// <summary>"home", "away", or the name of a ground on which nobody is at home.</summary>
    public string Venue { get; set; } = "";

    public int CompetitionID { get; set; } = -1;

    public int CompetitionType { get; set; } = -1;

    public static FirstFixtureDetails Of(Fixture fixture, short clubId) =>
        new()
        {
            Date = fixture.Time,
            Opponent = fixture.OpponentId(clubId),
            Venue =
                fixture.IsOnNeutralGround ? StadiumData.GetName(fixture.stadiumid)
                : fixture.HomeTeamID == clubId ? "home"
                : "away",
            CompetitionID = fixture.CompetitionID,
            CompetitionType = fixture.competitiontype,
        };
}
