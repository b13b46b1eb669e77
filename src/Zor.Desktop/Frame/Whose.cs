namespace Zor.Desktop;

/// <summary>
/// A page belongs to the team that its head names, and what belongs to the other says so itself. Only who could take one for the other reads it:
/// he leads a club and a country, or has lost one of them a moment ago.
/// </summary>
public static class Whose
{
    private const int DaysOfDoubt = 30;

    /// <summary>The team in front; "" for who has only one.</summary>
    public static string Page => IsAsked ? Looks.Own().Name : "";

    private static bool IsAsked => Game.CurrentUserClub != null && IsAskedOn(Game.GetInstance().CurrentDate);

    /// <summary>Whether he led a country on that day, or had just lost it.</summary>
    public static bool IsAskedOn(DateTime day) =>
        Game.GetInstance().ManagedInternationalTeamProfile is var posts
        && (posts.LedOn(day) != 0 || posts.LedOn(day.AddDays(-DaysOfDoubt)) != 0);

    /// <summary>Something of the user's club that a country could have, too: "Merkur Berlin: The board’s trust".</summary>
    public static string OfClub(string words) => IsAsked ? Written.Named(Looks.Club(Game.GetCurrentUserClubID()).Name, words) : words;
}
