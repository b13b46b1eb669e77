namespace Zor.World;

public partial class Game
{
    /// <summary>Missing in a career without a user's club.</summary>
    public UserClubCalendar? UserClubCalendar { get; set; }
}
