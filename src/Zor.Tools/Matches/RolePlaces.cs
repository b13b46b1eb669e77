using ME;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Finds the places of a formation in which players can have a role.</summary>
public static class RolePlaces
{
    public static PlayerRoles? Read(string name) =>
        Enum.TryParse(name, ignoreCase: true, out PlayerRoles role) && Enum.IsDefined(role) ? role : null;

    /// <summary>The places in which all of the roles are possible, in the first formation that has any.</summary>
    /// <param name="wanted">The only formation to search; if not given, all that users can choose, in their order.</param>
    public static (byte Formation, int[] Places)? Find(
        IReadOnlyDictionary<int, FormationPosData[]> formations,
        byte? wanted,
        IReadOnlyCollection<PlayerRoles> roles
    )
    {
        foreach (byte id in wanted is { } only ? [only] : FormationData.UserFormations)
        {
            if (formations.TryGetValue(id, out var cells) && PlacesFor(cells, roles) is { Length: > 0 } places)
                return (id, places);
        }
        return null;
    }

    /// <summary>Gives the role to all players who can have it in their place.</summary>
    public static void Give(cInstructions inst, IReadOnlyDictionary<int, FormationPosData[]> formations, PlayerRoles role)
    {
        if (formations.TryGetValue(inst.formationid, out var cells))
            Give(inst, cells, PlacesFor(cells, [role]), role);
    }

    public static void Give(cInstructions inst, FormationPosData[] cells, IEnumerable<int> places, PlayerRoles role)
    {
        foreach (int place in places)
            inst.playerRoles[place] = new TacticsRole(OfferedBy(cells[place]).ToList().IndexOf(role));
    }

    private static int[] PlacesFor(FormationPosData[] cells, IReadOnlyCollection<PlayerRoles> roles) =>
        [.. Enumerable.Range(0, cells.Length).Where(place => roles.All(OfferedBy(cells[place]).Contains))];

    private static IReadOnlyList<PlayerRoles> OfferedBy(FormationPosData cell) =>
        MatchdayTacticsData.AvailableRoles(MatchdayTacticsData.GetTacticalPosFromPosition(cell.pos));
}
