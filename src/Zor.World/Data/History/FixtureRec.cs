using SQLite;

namespace Zor.World;

/// <summary>A played match.</summary>
public sealed class FixtureRec
{
    /// <summary>The <see cref="Fixture.fixtureId"/> of the match.</summary>
    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    public int dateOffset { get; set; }

    public int countryId { get; set; }

    public int competitionType { get; set; }

    public int competitionId { get; set; }

    public short homeClubId { get; set; }

    public short awayClubId { get; set; }

    public int stadiumId { get; set; }

    public sbyte homeLeg1Score { get; set; }

    public sbyte awayLeg1Score { get; set; }

    public byte homeScore { get; set; }

    public byte awayScore { get; set; }

    public sbyte homePenalty { get; set; }

    public sbyte awayPenalty { get; set; }

    public DateTime time { get; set; }

    public bool isPlayed { get; set; }

    public int attendance { get; set; }

    public int manofmatch { get; set; }
}
