namespace Zor.World;

/// <summary>Whether what the user's club has in the till stands in its books.</summary>
public static class BooksCheck
{
    /// <summary>The board pays a thousand for each objective, past the books.</summary>
    private const double MostRewards = 20_000;

    private const double SmallestCoin = 1;

    /// <summary>At the end of a season, before new books are opened.</summary>
    /// <returns>Null when the books are true.</returns>
    public static string? FindFault(ManagedClub user)
    {
        // What guests spend is received on match days, and on other days only entered.
        double most = user.StartBalance + user.BalanceSheet.Sum(week => week.TotalIncome - week.TotalOutgoings);
        double least = most - user.BalanceSheet.Sum(week => week.Hospitality);
        return user.Balance >= least - SmallestCoin && user.Balance <= most + MostRewards
            ? null
            : string.Create(CultureInfo.InvariantCulture, $"the user's club has {user.Balance:n0}, and by its books {least:n0} to {most:n0}");
    }
}
