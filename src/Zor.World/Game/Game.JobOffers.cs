namespace Zor.World;

public partial class Game
{
    /// <summary>The user moves to another club and leaves everything of the last one behind.</summary>
    public void TakeClubJobOffer(short managedClubDataId, short oldClubID)
    {
        Shell.Current.CloseAllModals();
        Messages.DeleteAllMessages();
        EventSystemController.ForgetEvents();
        g_scheduledMessages.Clear();
        TransfersController.GetInstance().TakeJobOffer(managedClubDataId);
        CurrentManagedClub.PlayerShortlist.Clear();

        Facilities.Open(managedClubDataId);
        var searches = g_ManagerController.HiringScheduler;
        searches.RemoveClubLookingForManager(managedClubDataId);
        ManagedClubCountryID = Club.GetAssociationID(managedClubDataId);
        CurrentManagedClub.Init(managedClubDataId, null, true);
        ManagedClubProfile.TakeJobOffer(managedClubDataId);
        searches.AddClubLookingForManager(oldClubID);
        g_ManagerController.UserManager.LeaveClub();
        // A club may want the user although it has somebody, or has found somebody since it wrote to him.
        if (clubData(managedClubDataId) is { ManagerID: > ManagerController.UserManagerID } club)
            managerData(club.ManagerID).Sacked();
        g_ManagerController.UserManager.StartJob(managedClubDataId);
        Calendar.UpdateUnplayedFixtureDateForDisplayAndCustomer(CurrentDate);
        Calendar.UpdateAssociationForArrangedFriendlies(managedClubDataId, ManagedClubCountryID);

        Do("new job", () =>
        {
            Facilities.ResetFacilities();
            YouthAcademy.ClearYouthAcademy();
            Scouting.ResetScouts();
            Staff.GenerateStaff();
            g_trainingManager.Reset();
            App.g_taskListManager = new TasklistManager();
            TasklistManager.CreateStartingTasks();
            CurrentManagedClub.TakeJobOffer();
            Stadium.SetupStadium(managedClubDataId, forceRegen: true);
            CurrentManagedClub.sacked = false;
            Shell.Current.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
        });
        Save.SaveData();
    }
}
