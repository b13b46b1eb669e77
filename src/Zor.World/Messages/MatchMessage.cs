namespace Zor.World;

/// <summary>What a message says about a match.</summary>
public sealed class MatchMessage
{
    public MessageFixture MessageFixture { get; set; } = new();

    public FirstFixtureDetails MessageImportantFixture { get; set; } = new();

    public MessageCup MessageCup { get; set; } = new();

    public int CompetitionID { get; set; } = -1;
}
