namespace Zor.World;

public sealed partial class Staff
{
    /// <summary>The weekly wage of the best staff in the richest country's top division, by type.</summary>
    private static readonly int[] BaseWages = [15000, 20000, 10000, 10000];

    /// <summary>All staff together cost the players' wages divided by this number.</summary>
    private const int ShareOfPlayers = 3;

    private static readonly double[] RatingShares = [.02, .05, .1, .15, .2, .25, .3, .4, .6, .8, 1];
    private static readonly double[] EconomyShares = [.1, .2, .4, .8, 1];
    private static readonly double[] DivisionShares = [1, .5, .3, .2, .1];
    private static readonly double[] Variations = [-.1, -.05, -.05, -.05, 0, 0, 0, 0, .05, .05, .05, .1];

    /// <summary>The weekly wage of a member of staff. At clubs that pay their players little, it is lower than usual.</summary>
    /// <param name="clubID">The club that pays; -1 for the one where he works.</param>
    public static int GetWages(int staffID, int clubID)
    {
        if (clubID == -1)
            clubID = GetClubID(staffID);
        int usual = CalcWages(staffID, clubID);
        if (usual == 0 || Game.clubData((short)clubID) is not { } club)
            return usual;
        double together = Club.GetStaff(clubID, TYPE_ALL).Sum(id => CalcWages(id, clubID));
        return (int)(usual * Math.Min(1, GetPayroll(club.PlayerWages) / Math.Max(together, usual)));
    }

    /// <summary>What a club with these player wages pays all its staff, including office workers who are not in the game.</summary>
    public static int GetPayroll(int playerWages) => playerWages / ShareOfPlayers;

    /// <summary>The usual wage at a club of this division and country, regardless of what the club can afford.</summary>
    public static int CalcWages(int staffID, int clubID)
    {
        var member = Of(staffID);
        if (clubID == -1)
            clubID = member.ClubID;
        if (clubID is -1 or 0 || member.Type < 0 || member.Type >= BaseWages.Length)
            return 0;
        double wage = BaseWages[member.Type] * Share(RatingShares, member.Rating);
        if (Game.clubData((short)clubID) is { } club)
            wage *= Share(EconomyShares, CountryData.GetEconomy(club.AssociationID) - 1) * Share(DivisionShares, club.Division);
        var game = Game.GetInstance();
        // The seed makes sure that the same person always wants the same wage.
        game.Random.DrawFrom(unchecked(staffID + game.Seed), () => wage += wage * Variations[game.Random.GetRand() % Variations.Length]);
        return (int)wage;
    }

    /// <summary>The share for a place in the list. Places beyond its end, such as very low divisions, get the last share.</summary>
    private static double Share(double[] shares, int place) => shares[Math.Clamp(place, 0, shares.Length - 1)];
}
