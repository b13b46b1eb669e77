namespace Zor.World;

/// <summary>The pages on which a match can be looked into.</summary>
public enum OverviewMenuOptions
{
    Possession,
    Pass,
    Tackle,
    Shot,
    Dribbles,
    Ball,
    Players,
}
