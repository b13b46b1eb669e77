namespace Zor.World;

/// <remarks>The user takes over a national team and leaves it. He keeps his club meanwhile.</remarks>
public partial class InternationalController
{
    public static event Action? OnLeaveInternationalJob;

    private static Game Game => World.Game.GetInstance();

    /// <summary>0 while the user leads none.</summary>
    public short CurrentManagedAssociationId => ManagedAssociation.AssociationID;

    public static int AverageInternationalRating => (int)Game.g_InternationalTeam.Values.Average(team => team.Rating);

    /// <summary>Those without a manager.</summary>
    public static List<InternationalTeam> GetUnmanagedTeams() => Game.g_InternationalTeam.Values.Where(team => team.ManagerID < 0).ToList();

    public void UserTakeInternationalJob(short associationId)
    {
        var user = Game.g_ManagerController.UserManager;
        ManagerController.Release(user);
        ManagerController.HiringScheduler.RemoveCountryLookingForManager(associationId);
        ManagedAssociation = new ManagedAssociation();
        ManagedAssociation.Init(associationId);
        var team = World.Game.GetInternationalTeam(associationId)!;
        ManagerController.StartJob(user, team);
        Game.g_season.Schedule.UpdateUnplayedFixtureDateForDisplayAndCustomer(Game.CurrentDate);
        Game.ManagedInternationalTeamProfile.AddNewCareerEntry(associationId);
    }

    /// <summary>
    /// Ends the user's job, after his country has begun to look for another manager. <see cref="InternationalManager.LeaveTeam"/> does
    /// both.
    /// </summary>
    public void UserLeaveInternationalJob()
    {
        if (Game.ManagedInternationalTeamProfile.CareerHistory.GetValueOrDefault(ManagedAssociation.AssociationID) is { } job)
            job.EndDate = Game.CurrentDate;
        ManagedAssociation = new ManagedAssociation();
        Game.Matchday.Leave(GameMode.International);
        Game.g_season.Schedule.UpdateUnplayedFixtureDateForDisplayAndCustomer(Game.CurrentDate);
        Shell.Mode = GameMode.Club;
        OnLeaveInternationalJob?.Invoke();
    }
}
