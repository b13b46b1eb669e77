namespace Zor.World;

/// <summary>A club that enters a cup in a later round.</summary>
public sealed class CupTeamsInfo
{
    /// <summary>1 for a club that comes through a continental competition.</summary>
    public byte ContinentalQualified { get; set; }

    public byte Division { get; set; }

    public byte LeaguePos { get; set; }

    public short ClubId { get; set; }
}
