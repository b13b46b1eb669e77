namespace Zor.World;

/// <summary>A club of the world being built.</summary>
public sealed class SourceClub
{
    public int Id { get; set; }

    public int DataId { get; set; }

    public required SourceCountry Country { get; init; }

    public required SourceLeague League { get; init; }

    public required SourceTown Town { get; init; }

    public string Name { get; set; } = "";

    public string ShortName { get; set; } = "";

    /// <summary>
    /// The sum of its eleven best ratings. No two clubs of a league have the same sum, because matches between them would always end in a
    /// draw.
    /// </summary>
    public int ElevenSum { get; set; }

    public double Rating => ElevenSum / 11.0;

    public int Reputation { get; set; }

    public int Founded { get; set; }

    public int Fans { get; set; }

    /// <summary>0 east, 1 west.</summary>
    public int Conference { get; set; }

    public SourceKit Home { get; set; }

    public SourceKit Away { get; set; }

    public SourceStadium Stadium { get; set; } = null!;

    public int Formation { get; set; }

    public int Tackling { get; set; }

    public int Mentality { get; set; }

    public int Passing { get; set; }

    public int Attacking { get; set; }

    public int Tempo { get; set; }

    public int Pressing { get; set; }

    public int Coefficient { get; set; }

    public SourceManager? Manager { get; set; }

    /// <summary>The players it owns, those lent to others included.</summary>
    public List<SourcePlayer> Players { get; } = [];

    public List<SourceClub> Rivals { get; } = [];

    /// <summary>What kind of club it is, 0 to 8; 8 is nothing special.</summary>
    public int Archetype { get; set; } = 8;

    /// <summary>The tier that its squad's value earns, 1 the richest.</summary>
    public int Tier { get; set; }
}
