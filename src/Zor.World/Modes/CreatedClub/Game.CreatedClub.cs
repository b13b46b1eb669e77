namespace Zor.World;

public partial class Game
{
    public CreateClubGameOverManager CaCGameOverManager { get; set; } = new();

    /// <summary>The club that the user has designed for the career that is about to be made; null for any other career.</summary>
    public CreatedClubData? CaCData { get; private set; }

    /// <summary>The user's own club is bankrupt, and its story has ended.</summary>
    public bool IsCareerOver => IsCreateClubSave && CaCGameOverManager.IsGameOver();

    /// <summary>The next career begins with this club in the place of the one for which it is made.</summary>
    public void FoundClub(CreatedClubData club) => (IsCreateClubSave, CaCData) = (true, club);
}
