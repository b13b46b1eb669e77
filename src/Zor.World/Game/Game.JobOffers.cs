namespace Zor.World;

public partial class Game
{
    /// <summary>The board has dismissed the user. His club goes on without him, and he looks at it from outside until he finds another one.</summary>
    public void LeaveManagedClub()
    {
        var office = CurrentManagedClub;
        // Building work and transfer talks that the user has begun end when he leaves.
        Stadium.StopWorks();
        Facilities.ResetFacilities();
        TransfersController.GetInstance().LeaveClub(office.Club);
        // The user's purchases have reduced this budget. He does not need it, but the manager after him does.
        office.Club.RenewBudget();
        office.sacked = true;
        Messages.DeleteMessagesOfClub();
        EventSystemController.ForgetEvents();
        g_ManagerController.HiringScheduler.AddClubLookingForManager(office.ClubID);
        g_ManagerController.UserManager.Sacked();
        Matchday.Leave(GameMode.Club);
        Calendar.UpdateUnplayedFixtureDateForDisplayAndCustomer(CurrentDate);
    }

    /// <summary>The user moves to another club and leaves everything of the last one behind.</summary>
    public void TakeClubJobOffer(short managedClubDataId, short oldClubID)
    {
        var office = LastUserClub!;
        Matchday.Leave(GameMode.Club);
        // The other matches of the evening may decide the title of the club that he still leads.
        if (g_matchday_nextfix is { IsPlayed: true })
            Calendar.BringUpToDate();
        // A club that has sacked the user has already ended his talks, and has had others to lead it since.
        if (!office.sacked)
        {
            TransfersController.GetInstance().LeaveClub(office.Club);
            g_ManagerController.HiringScheduler.AddClubLookingForManager(oldClubID);
            office.CloseBooks();
            office.Club.RenewBudget();
        }
        office.sacked = false;
        Shell.Current.CloseAllModals();
        Messages.DeleteMessagesOfClub();
        if (Club.GetAssociationID(managedClubDataId) != ManagedClubCountryID)
            Messages.DeleteNewsOfWorld();
        EventSystemController.ForgetEvents();
        g_scheduledMessages.Clear();
        TransfersController.GetInstance().TakeJobOffer(managedClubDataId);
        office.PlayerShortlist.Clear();

        Stadium.StopWorks();
        Facilities.Open(managedClubDataId);
        g_ManagerController.HiringScheduler.RemoveClubLookingForManager(managedClubDataId);
        ManagedClubCountryID = Club.GetAssociationID(managedClubDataId);
        office.Init(managedClubDataId, null, true);
        ManagedClubProfile.TakeJobOffer(managedClubDataId);
        g_ManagerController.UserManager.LeaveClub();
        // A club may want the user although it has a manager, or has found one since it wrote to him.
        if (clubData(managedClubDataId) is { ManagerID: > ManagerController.UserManagerID } club)
            managerData(club.ManagerID).Sacked();
        g_ManagerController.UserManager.StartJob(managedClubDataId);
        Calendar.UpdateUnplayedFixtureDateForDisplayAndCustomer(CurrentDate);
        Calendar.UpdateAssociationForArrangedFriendlies(managedClubDataId, ManagedClubCountryID);

        Do(
            "new job",
            () =>
            {
                Facilities.ResetFacilities();
                YouthAcademy.ClearYouthAcademy();
                Scouting.ResetScouts();
                Staff.GenerateStaff();
                Scouting.Init();
                g_trainingManager.Reset();
                App.g_taskListManager = new TasklistManager();
                TasklistManager.CreateStartingTasks();
                office.TakeJobOffer();
                // A user who comes back to a former club finds the stadium that he has built there.
                Stadium.SetupStadium(Stadium.Yours, forceRegen: false);
                Stadium.yourGrassCut = 0;
                Shell.Current.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
            }
        );
        // What he has won while he had no club.
        CustomerDataController.ConsumeCashToAdd();
        Shell.Current.SaveCareer();
    }
}
