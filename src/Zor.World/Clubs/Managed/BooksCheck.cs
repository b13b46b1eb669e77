namespace Zor.World;

/// <summary>Checks that the balance of the user's club is what its books add up to.</summary>
public static class BooksCheck
{
    private const double SmallestCoin = 1;

    /// <returns>Null when the books are true.</returns>
    public static string? FindFault(ManagedClub user)
    {
        double due = user.StartBalance + user.BalanceSheet.Sum(week => week.TotalIncome - week.TotalOutgoings);
        return Math.Abs(user.Balance - due) <= SmallestCoin
            ? null
            : string.Create(CultureInfo.InvariantCulture, $"the user's club has {user.Balance:n0}, and by its books {due:n0}");
    }
}
