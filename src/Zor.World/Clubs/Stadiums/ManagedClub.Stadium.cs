namespace Zor.World;

public sealed partial class ManagedClub
{
    /// <summary>Opens a stand that has been rebuilt.</summary>
    /// <returns>How many seats more the ground has.</returns>
    public int SetUpgradedStadiumValues()
    {
        var game = Game.GetInstance();
        int added = 0;
        if (Stadium.GetUnderConstructionPiece() is { } piece)
        {
            added =
                StadiumStaticData.GetStadiumPieceCapacity(piece.pieceLevel, piece.pieceLocation)
                - StadiumStaticData.GetStadiumPieceCapacity(game.g_PrevStandLevel, piece.pieceLocation);
            piece.underConstruction = false;
            Facilities.AddStadiumSeats(ClubID, added);
        }
        game.g_BuildingSeats = 0;
        game.g_StadiumUpgradeInProgress = false;
        Attendance = Economy.CalcClubAttendance(Club, true);
        game.ManagedClubProfile.CheckObjectiveProgress(ClubObjectiveSubType.UpgradeStadiumCapacity);
        game.ManagedClubProfile.CheckObjectiveProgress(ClubObjectiveSubType.UpgradeStadiumLong);
        game.ManagedClubProfile.CheckInvestorsBuilding();
        return added;
    }
}
