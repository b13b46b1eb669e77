namespace Zor.World;

/// <remarks>Creates managers, and sets the rating with which the user begins.</remarks>
public partial class ManagerController
{
    private const int Worst = 1;
    private const int Best = 10;

    /// <summary>The middle rating of newcomers who begin without a club.</summary>
    private const int ManagerRespawnStartRating = 3;

    /// <summary>The rating with which the user begins a career, by the lowest level of his account that it needs.</summary>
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

    /// <summary>Creates a manager who takes over a club at once.</summary>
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

    /// <summary>Creates managers for all clubs without one, at the start of a career.</summary>
    public void SpawnManagersForManagerlessClub()
    {
        foreach (var club in Game.g_ClubData.Values.Where(club => club.ManagerID == 0))
            SpawnManagerForClub(club.ID);
    }

    /// <summary>Creates a newcomer without a club in place of a manager who has retired.</summary>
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
