namespace Zor.World;

public partial class Game
{
    /// <summary>Which steps of the competitions have succeeded.</summary>
    public GameHealth Health { get; } = new();

    /// <summary>Those of the league with two conferences.</summary>
    public MLSPlayoffs ConferencePlayoffs { get; set; } = new();

    /// <summary>What the user's club may enter before the season.</summary>
    public List<PreSeasonCompetition> PreSeasonCompetitions { get; set; } = [];

    /// <summary>The one that it has entered.</summary>
    public PreSeasonCompetition? PreSeasonEvent { get; set; }

    /// <summary>Whether its matches are being played.</summary>
    public bool IsPreSeasonActive { get; set; }

    /// <summary>Whether the user has been asked.</summary>
    public bool IsPreSeasonShown { get; set; }
}
