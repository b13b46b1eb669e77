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

    /// <summary>The layout for a club that has no ground of its own in the tables.</summary>
    public static StadiumBuilding GetFallbackStadium(short clubID) => GetLayoutFor(Club.GetStadiumSize(clubID));

    /// <summary>The layout of the club whose number of seats comes nearest; of several, the first.</summary>
    public static StadiumBuilding GetLayoutFor(int seats)
    {
        Load();
        var clubs = ClubList.GetClubInGameAndVardoIDs();
        // Compare the original sizes, because the tables do not know what the user has built.
        return StadiumList
                .Where(row => clubs.ContainsKey(row.Key))
                .MinBy(row => Math.Abs(StadiumData.GetSizeOrig(Club.GetStadiumDataID(clubs[row.Key])) - seats))
                .Value
            ?? new StadiumBuilding();
    }
}
