namespace Zor.World;

/// <summary>The match that a message is about, as it was when the message was written.</summary>
public sealed class MessageFixture
{
    public DateTime Date { get; set; }

    public short homeClubId { get; set; }

    public short awayClubId { get; set; }

    public int competitiontype { get; set; }

    public int competitionid { get; set; }

    public int countryid { get; set; }

    public int stadiumid { get; set; }

    public byte homeScore { get; set; }

    public byte awayScore { get; set; }

    public short homePenalties { get; set; }

    public short awayPenalties { get; set; }
}
