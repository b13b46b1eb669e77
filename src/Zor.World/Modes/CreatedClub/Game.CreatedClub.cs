namespace Zor.World;

public partial class Game
{
    public CreateClubGameOverManager CaCGameOverManager { get; set; } = new();

    /// <summary>The club that the user has designed for the career that is about to be made; null for any other career.</summary>
    public CreatedClubData? CaCData { get; private set; }

    /// <summary>The user's own club is bankrupt, and its story has ended.</summary>
    public bool IsCareerOver => IsCreateClubSave && CaCGameOverManager.IsGameOver();

    /// <summary>Makes the next career begin with this club, which takes the place of the one that is chosen for it.</summary>
    public void FoundClub(CreatedClubData club) => (IsCreateClubSave, CaCData) = (true, club);
}
