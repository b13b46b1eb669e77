namespace Zor.World;

/// <summary>Whether what the user's club has in the till stands in its books, at the end of a season and before new books are opened.</summary>
public static class BooksCheck
{
    private const double MostRewards = 20 * ClubObjectivesData.Reward;
    private const double SmallestCoin = 1;

    /// <returns>Null when the books are true.</returns>
    public static string? FindFault(ManagedClub user)
    {
        // What guests spend is received on match days, and on other days only entered.
        double least = WithoutGuests(user);
        return FindFault(user, least, least + user.BalanceSheet.Sum(week => week.Hospitality) + MostRewards);
    }

    /// <summary>To the coin, for a season without matches.</summary>
    /// <returns>Null when the books are true.</returns>
    public static string? FindFault(ManagedClub user, int objectivesMet)
    {
        double due = WithoutGuests(user) + objectivesMet * ClubObjectivesData.Reward;
        return FindFault(user, due, due);
    }

    private static double WithoutGuests(ManagedClub user) =>
        user.StartBalance + user.BalanceSheet.Sum(week => week.TotalIncome - week.TotalOutgoings - week.Hospitality);

    private static string? FindFault(ManagedClub user, double least, double most) =>
        user.Balance >= least - SmallestCoin && user.Balance <= most + SmallestCoin
            ? null
            : string.Create(
                CultureInfo.InvariantCulture,
                $"the user's club has {user.Balance:n0}, and by its books {least:n0} to {most:n0}"
            );
}
