namespace Zor.World;

/// <remarks>New managers, and how good the user is when he begins.</remarks>
public partial class ManagerController
{
    private const int Worst = 1;
    private const int Best = 10;

    /// <summary>The middle of the ratings of those who begin without a club.</summary>
    private const int ManagerRespawnStartRating = 3;

    /// <summary>From which level of the account on the user begins with which rating.</summary>
    // csharpier-ignore
    private static readonly (int Level, byte Rating)[] UserStartRatings =
        [(0, 1), (1, 1), (5, 2), (10, 3), (15, 4), (20, 5), (25, 6), (30, 7), (35, 8), (40, 9), (45, 10)];

    private static Game Game => World.Game.GetInstance();

    public ManagerData SpawnManager(ManagerDataConfig config)
    {
        var manager = new ManagerData
        {
            Id = g_NextManagerID,
            ManagerDataID = g_NextManagerID,
            Rating = config.Rating,
            CountryDataID = config.CountryDataID,
            DateOfBirth = config.DateOfBirth,
            Forename = config.Forename,
            Surname = config.Surname,
            RGYBCode = config.RGYBCode,
            TeamFormation = config.TeamFormation,
            ClubID = config.ClubID,
            Status = config.Status,
        };
        g_ManagerData[g_NextManagerID++] = manager;
        return manager;
    }

    /// <summary>Somebody whom nobody knew yet takes over a club.</summary>
    public void SpawnManagerForClub(short clubID)
    {
        try
        {
            var club = World.Game.clubData(clubID)!;
            var (forename, surname) = Name(club.AssociationID);
            int usual = club.TransferTierData.ClubManagerTier.MinManagerRating / Best;
            var manager = SpawnManager(
                new ManagerDataConfig(
                    (byte)Math.Clamp(Game.Random.GetRand(usual - 1, usual + 1), Worst, Best),
                    club.AssociationID,
                    Generator.GetManagerDOB(),
                    forename,
                    surname,
                    RGYBCodeHelpers.GetRandomRGYBCode(),
                    (byte)Game.Random.GetRand(0, FormationData.CustomFormationIDSoftSave),
                    clubID,
                    ManagerStatus.EmployedSafe
                )
            );
            club.ManagerID = manager.Id;
            manager.StartJob(clubID);
            if (Game.CurrentDate != Game.StartDate && manager.ShouldCreateMessage)
                MessageManager.ManagerRespawnHire(manager.Id, clubID);
        }
        catch (Exception fault)
        {
            Debug.LogError($"ManagerController.SpawnManagerForClub exception for club: {clubID} {fault.Message}");
        }
    }

    /// <summary>At the start of a career.</summary>
    public void SpawnManagersForManagerlessClub()
    {
        foreach (var club in Game.g_ClubData.Values.Where(club => club.ManagerID == 0))
            SpawnManagerForClub(club.ID);
    }

    /// <summary>For everybody who retires a beginner starts to look for work.</summary>
    public void RespawnManager(ManagerData oldManager)
    {
        var (forename, surname) = Name(oldManager.CountryDataID);
        SpawnManager(
            new ManagerDataConfig(
                (byte)Game.Random.GetRand(ManagerRespawnStartRating - 1, ManagerRespawnStartRating + 1),
                oldManager.CountryDataID,
                Generator.GetManagerDOB(),
                forename,
                surname,
                oldManager.RGYBCode,
                oldManager.TeamFormation,
                0,
                ManagerStatus.Unemployed
            )
        );
    }

    public void InitPlayerManagerRating()
    {
        int level = UserManagerProfileData.UserManagerProfile.ManagerLevel;
        UserManager.Rating = UserStartRatings.Last(row => row.Level <= level).Rating;
    }

    private static (string Forename, string Surname) Name(int country) =>
        Generator.GetManagerName(country).Split(',') is [var forename, var surname, ..] ? (forename, surname) : ("", "");
}
