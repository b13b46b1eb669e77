namespace Zor.World;

/// <summary>A national side and the players called up to it.</summary>
public sealed class SourceNationalTeam
{
    public required SourceCountry Country { get; init; }

    public int Formation { get; init; }

    public SourceManager? Manager { get; set; }

    public required SourceStadium Stadium { get; init; }

    public SourceKit Home { get; init; }

    public SourceKit Away { get; init; }

    /// <summary>Tackling, mentality, passing, attacking, tempo and pressing.</summary>
    public required int[] Style { get; init; }

    public List<SourcePlayer> Players { get; } = [];
}
