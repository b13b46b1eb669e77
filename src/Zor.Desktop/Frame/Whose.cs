namespace Zor.Desktop;

/// <summary>
/// Says which of the user's teams something belongs to. A page belongs to the team that the top bar names, and whatever belongs to the
/// other team says so itself. Only users who could confuse the two read this: they lead a club and a country, or have just lost one of
/// them.
/// </summary>
public static class Whose
{
    private const int DaysOfDoubt = 30;

    /// <summary>The name of the team in front; empty for a user who has only one.</summary>
    public static string Page => IsAsked ? Looks.Own().Name : "";

    private static bool IsAsked => Game.CurrentUserClub != null && IsAskedOn(Game.GetInstance().CurrentDate);

    /// <summary>Whether the user led a country on that day, or had just lost it.</summary>
    public static bool IsAskedOn(DateTime day) =>
        Game.GetInstance().ManagedInternationalTeamProfile is var posts
        && (posts.LedOn(day) != 0 || posts.LedOn(day.AddDays(-DaysOfDoubt)) != 0);

    /// <summary>Names the user's club in front of something that a country could have, too: "Merkur Berlin: The board’s trust".</summary>
    public static string OfClub(string words) => IsAsked ? Written.Named(Looks.Club(Game.GetCurrentUserClubID()).Name, words) : words;
}
