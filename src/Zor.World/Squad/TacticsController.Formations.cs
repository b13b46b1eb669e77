namespace Zor.World;

public static partial class TacticsController
{
    /// <summary>
    /// Some formations are only used by clubs that the user does not manage. This gives the most similar one that he can choose.
    /// </summary>
    public static byte GetValidFormation(byte formationID) =>
        formationID switch
        {
            3 or 5 or 8 or 24 => 23,
            7 => 4,
            9 => 15,
            10 or 13 or 21 => 1,
            11 => 2,
            17 or 25 => 6,
            18 or 22 or 26 => 17,
            _ => 0,
        };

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
