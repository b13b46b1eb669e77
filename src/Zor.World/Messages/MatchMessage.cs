namespace Zor.World;

/// <summary>The details of a message about a match, before or after it was played.</summary>
public sealed class MatchMessage
{
    public MessageFixture MessageFixture { get; set; } = new();

    public FirstFixtureDetails MessageImportantFixture { get; set; } = new();

    public MessageCup MessageCup { get; set; } = new();

    public int CompetitionID { get; set; } = -1;

    /// <summary>The opponent's formation.</summary>
    public byte Formation { get; set; }

    public int PrizeMoney { get; set; } = -1;
}
