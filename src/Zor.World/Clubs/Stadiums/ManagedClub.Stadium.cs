namespace Zor.World;

public sealed partial class ManagedClub
{
    /// <summary>Opens a stand that has been rebuilt.</summary>
    public void SetUpgradedStadiumValues()
    {
        var game = Game.GetInstance();
        if (Stadium.GetUnderConstructionPiece() is { } piece)
        {
            int added =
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
        game.ManagedClubProfile.CheckInvestorObjective();
    }
}
