namespace Zor.World;

/// <summary>The scouts of the user's club and what they are doing.</summary>
public sealed class ScoutManager
{
    public OrderedDictionary<int, Scout> g_Scouts { get; set; } = [];

    public List<ScoutSearch> g_ScoutingSearch { get; set; } = [];

    public ScoutSearch g_lastScoutSearch { get; set; } = new();

    public List<int> g_lastScoutCountries { get; set; } = [];

    /// <summary>The players who have been scouted, by id.</summary>
    public OrderedDictionary<int, ScoutedAttributesPlayer> g_PlayersScouted { get; set; } = [];
}
