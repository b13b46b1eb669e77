namespace Zor.World;

public partial class Game
{
    /// <summary>Which steps of the competitions have succeeded, such as draws.</summary>
    public GameHealth Health { get; } = new();

    /// <summary>The play-offs of the league with two conferences.</summary>
    public MLSPlayoffs ConferencePlayoffs { get; set; } = new();

    /// <summary>The competitions before the season that have invited the user's club.</summary>
    public List<PreSeasonCompetition> PreSeasonCompetitions { get; set; } = [];

    /// <summary>The competition before the season that the user's club has entered.</summary>
    public PreSeasonCompetition? PreSeasonEvent { get; set; }

    /// <summary>Whether the matches of that competition are being played.</summary>
    public bool IsPreSeasonActive { get; set; }

    /// <summary>Whether the user has already been asked which invitation he accepts.</summary>
    public bool IsPreSeasonShown { get; set; }
}
