namespace Zor.World;

public static partial class Player
{
    public const int DaysOfLastWarning = 7;

    /// <summary>The next day on which the user is warned of contracts that end: half a year, a month and a week before.</summary>
    public static DateTime NextContractExpiryWarningDate
    {
        get
        {
            var game = Game.GetInstance();
            if (game.CurrentDate.Date <= game.NextContractExpiryWarningDate)
                return game.NextContractExpiryWarningDate;
            var expiry = GetNextContractExpiryDate(null);
            foreach (var warning in (DateTime[])[expiry.AddMonths(-6), expiry.AddMonths(-1), expiry.AddDays(-DaysOfLastWarning)])
                if (game.CurrentDate < warning)
                    return game.NextContractExpiryWarningDate = warning;
            return game.NextContractExpiryWarningDate;
        }
    }

    /// <summary>
    /// To be called when the user takes over a club. Contracts there may end on another day than at his last one, and if they do so within a
    /// week, he is warned by the next morning.
    /// </summary>
    public static void RestartContractWarnings()
    {
        var game = Game.GetInstance();
        var today = game.CurrentDate.Date;
        var expiry = GetNextContractExpiryDate(null);
        game.NextContractExpiryWarningDate =
            today < expiry.AddDays(-DaysOfLastWarning) ? DateTime.MinValue
            : today < expiry.AddDays(-1) ? today.AddDays(1)
            : today;
    }
}
