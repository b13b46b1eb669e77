namespace Zor.World;

public static partial class StadiumStaticData
{
    private const int DaysForEachLevel = 28,
        DaysForAny = 70;

    /// <summary>The seats of a piece.</summary>
    public static int GetStadiumPieceCapacity(int level, StadiumPos pos)
    {
        Load();
        var seats = StadiumPieceCapacitiesList[(short)level];
        return pos switch
        {
            StadiumPos.NORTH or StadiumPos.SOUTH => seats.standAmount,
            StadiumPos.EAST or StadiumPos.WEST => seats.goalAmount,
            _ => seats.cornerAmount,
        };
    }

    /// <summary>How long a piece is built, wherever it stands; a manager with the talent hurries the works.</summary>
    public static int GetStadiumPieceBuildDays(int level)
    {
        int days = DaysForEachLevel * level + DaysForAny;
        return UserManagerProfileController.UserHasTrait(ManagerTraitArea.FacilityBuildTime)
            ? (int)UserManagerProfileController.ApplyTrait(ManagerTraitArea.FacilityBuildTime, days)
            : days;
    }

    /// <summary>The ground of a club that has none of its own in the tables.</summary>
    public static StadiumBuilding GetFallbackStadium(short clubID) => GetLayoutFor(Club.GetStadiumSize(clubID));

    /// <summary>The ground of the club whose seats come nearest; of several, the first.</summary>
    public static StadiumBuilding GetLayoutFor(int seats)
    {
        Load();
        var clubs = ClubList.GetClubInGameAndVardoIDs();
        // What the user has added does not stand in the tables.
        return StadiumList
                .Where(row => clubs.ContainsKey(row.Key))
                .MinBy(row => Math.Abs(StadiumData.GetSizeOrig(Club.GetStadiumDataID(clubs[row.Key])) - seats))
                .Value
            ?? new StadiumBuilding();
    }
}
