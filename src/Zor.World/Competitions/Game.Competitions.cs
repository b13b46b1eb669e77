namespace Zor.World;

public partial class Game
{
    /// <summary>Which steps of the competitions have succeeded.</summary>
    public GameHealth Health { get; } = new();

    /// <summary>Those of the league with two conferences.</summary>
    public MLSPlayoffs ConferencePlayoffs { get; set; } = new();

    /// <summary>Tournaments that the user's club may enter before the season.</summary>
    public List<PreSeasonCompetition> PreSeasonCompetitions { get; set; } = [];

    /// <summary>The one that it has entered.</summary>
    public PreSeasonCompetition? PreSeasonEvent { get; set; }

    public bool IsPreSeasonShown { get; set; }
}
