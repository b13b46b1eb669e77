namespace Zor.World;

/// <summary>A club of the user's own making.</summary>
[Pending("Clubs made by the user: there are none.")]
public static class CreateClub
{
    public static void ShowInvestors() { }

    public static void CheckGameOver() { }

    public static void OverrideClubData(Club oldClub) { }

    public static void BuildSquad() { }

    public static void CreateNewStadium(short clubID) { }

    public static void HandleLoanedPlayers() { }
}
