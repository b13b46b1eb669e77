namespace Zor.World;

/// <summary>What a message says about a match, played or to come.</summary>
public sealed class MatchMessage
{
    public MessageFixture MessageFixture { get; set; } = new();

    public FirstFixtureDetails MessageImportantFixture { get; set; } = new();

    public MessageCup MessageCup { get; set; } = new();

    public int CompetitionID { get; set; } = -1;

    /// <summary>How the opponent lines up.</summary>
    public byte Formation { get; set; }

    public int PrizeMoney { get; set; } = -1;
}
