namespace Zor.World;

/// <summary>The match that a message is about, as it was when the message was written.</summary>
public sealed class MessageFixture
{
    public MessageFixture() { }

    public MessageFixture(Fixture fixture)
    {
        Date = fixture.Time;
        (homeClubId, awayClubId) = (fixture.HomeTeamID, fixture.AwayTeamID);
        (competitiontype, competitionid, countryid, stadiumid) = (
            fixture.competitiontype,
            fixture.CompetitionID,
            fixture.countryid,
            fixture.stadiumid
        );
        (homeScore, awayScore) = (unchecked((byte)fixture.homeScore), unchecked((byte)fixture.awayScore));
        (homePenalties, awayPenalties) = (fixture.homePenalty, fixture.awayPenalty);
    }

    public DateTime Date { get; set; }

    public short homeClubId { get; set; }

    public short awayClubId { get; set; }

    public int competitiontype { get; set; }

    public int competitionid { get; set; }

    public int countryid { get; set; }

    public int stadiumid { get; set; }

    /// <summary>The goals of the home side; 255 before the match.</summary>
    public byte homeScore { get; set; }

    public byte awayScore { get; set; }

    public short homePenalties { get; set; }

    public short awayPenalties { get; set; }

    /// <summary>The winner, on penalties if necessary. Before the match and after a draw it is the home side.</summary>
    public short WinnerId => (homeScore != awayScore ? homeScore - awayScore : homePenalties - awayPenalties) < 0 ? awayClubId : homeClubId;

    /// <summary>The match itself; null once it has been moved to another day or its season is over.</summary>
    public Fixture? GetFixtureObject() =>
        Game.GetInstance()
            .g_season.Schedule.GetFixtureSetsInDateRange(Date, Date)
            .SelectMany(set => set.Fixtures)
            .FirstOrDefault(fixture => fixture.HomeTeamID == homeClubId && fixture.AwayTeamID == awayClubId);
}
