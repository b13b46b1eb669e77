namespace Zor.World;

public static partial class TacticsController
{
    /// <summary>The formation that the user may choose in place of a computer club's.</summary>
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

    /// <summary>Takes a formation whose places are counted differently.</summary>
    /// <param name="order">By new place the old one.</param>
    public static void Rearrange(int formationID, int[] order)
    {
        int[] men = [.. LineUp],
            roles = [.. Enumerable.Range(0, Team.Starters).Select(GetPlayerRoleIndex)];
        for (int place = 0; place < Team.Starters; place++)
        {
            LineUp[place] = men[order[place]];
            SetPlayerRole(place, roles[order[place]]);
        }
        foreach (var (duty, _) in Duties)
            PlaceOf(duty)!.value = (byte)Array.IndexOf(order, PlaceOf(duty)!.value);
        SetFormationID(formationID);
        NameTakers();
    }
}
