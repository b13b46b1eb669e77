namespace Zor.World;

public static partial class TacticsController
{
    /// <summary>By how many points, one for each man, a side must be better for its user to begin in another formation than usual.</summary>
    private const int ClearlyStronger = Team.Starters;

    private const byte Plain442 = 0;

    /// <summary>The formations that the user is offered: his team's own is always among them.</summary>
    public static IEnumerable<byte> OfferedFormations =>
        FormationData.UserFormations.Union([
            Country is { } country ? (byte)country.Data!.FormationID : Team.PreferredFormation(Game.GetCurrentUserClubID()),
        ]);

    /// <summary>
    /// The formation in which the user begins: the team's own, unless it is a weak one or the best side is clearly stronger in another.
    /// </summary>
    public static byte GetSuitedFormation(short teamId, GameMode mode, byte own)
    {
        byte usual = FormationData.WeakFormations.Contains(own) ? Plain442 : own;
        byte strongest = FormationData.UserFormations.Where(formation => HasPlaces(formation)).MaxBy(Strength);
        // A club that was just founded has no habits.
        bool isNew = mode == GameMode.Club && CreateClub.IsClubCreatedClub(teamId);
        return isNew || Strength(strongest) >= Strength(usual) + ClearlyStronger ? strongest : usual;

        int Strength(byte formation)
        {
            var team = new Team { teamID = teamId, TeamType = (int)mode };
            team.PickBestSide(formation, next: null, justFirstTeam: mode == GameMode.Club);
            return Enumerable
                .Range(0, Team.Starters)
                .Where(place => team.lineup[place] > 0)
                .Select(place => (Place: place, Man: Game.playerData(team.lineup[place])))
                .Sum(it => it.Man.DisplayRating - Team.OutOfPosition(it.Man, formation, it.Place));
        }
    }

    /// <summary>Changes to a formation whose places have another order, so that all players stay where they are.</summary>
    /// <param name="order">For each new place the old one.</param>
    public static void Rearrange(int formationID, int[] order)
    {
        int[] men = [.. LineUp];
        var roles = Instructions.playerRoles;
        Instructions.playerRoles = Array.ConvertAll(order, place => roles[place]);
        for (int place = 0; place < Team.Starters; place++)
            LineUp[place] = men[order[place]];
        foreach (var (duty, _) in Duties)
            PlaceOf(duty)!.value = (byte)Array.IndexOf(order, PlaceOf(duty)!.value);
        SetFormationID(formationID);
        NameTakers();
    }
}
