namespace Zor.World;

public partial class Game
{
    /// <summary>Whether the user plays with a club of his own making.</summary>
    public bool IsCreateClubSave { get; set; }

    /// <summary>The read-only database of rules and layouts; missing until the services are open.</summary>
    public SQLiteDataService? sqLiteDataService { get; set; }

    /// <summary>The tables of the read-only database.</summary>
    public SQLiteDataService StaticTables =>
        sqLiteDataService ?? throw new InvalidOperationException("The static database is asked for before it was opened.");

    public SQLiteService sqLiteService { get; } = new();

    public void OpenSqLiteServices()
    {
        sqLiteDataService = new SQLiteDataService();
        sqLiteDataService.Start();
    }

    public void InitDates()
    {
        CurrentDate = DateTime.MinValue;
        StartDate = DateTime.MinValue;
    }

    /// <summary>Sets a ticket price that spectators will pay, if an opened career has none for the user's club.</summary>
    public void CheckForTicketPriceError()
    {
        if (CurrentUserClub is not { TicketPrice: <= 1 } club)
            return;
        club.LeagueEconomy = new LeagueEconomy(club.ClubID);
        club.TicketPrice = Economy.CalcClubTicketPrice(club.Club, true);
    }

    /// <summary>Adds the user's own record to the managers.</summary>
    public void PostStaticLoad() =>
        g_ManagerController.g_ManagerData[ManagerController.UserManagerID] = new ManagerData
        {
            // The earliest date that a 32-bit count of seconds can express.
            DateOfBirth = DateTime.UnixEpoch.AddSeconds(int.MinValue),
            Rating = 1,
        };
}
