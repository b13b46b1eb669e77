namespace Zor.World;

/// <summary>Players in lists and in formations.</summary>
public static class PlayerHelpers
{
    extension(Util)
    {
        /// <summary>A new list with the highest cached rating first; surnames part equal ones.</summary>
        public static List<int> SortListDescending(List<int> listOfIDs) => Sorted(listOfIDs, player => -player.CacheRating);

        /// <summary>A new list with the lowest quick rating first; surnames part equal ones.</summary>
        public static List<int> SortListAscending(List<int> listOfIDs) => Sorted(listOfIDs, player => player.RatingQuick);
    }

    extension(Helpers)
    {
        /// <summary>The name of a place in a formation: "DC" for one in the middle of the defence.</summary>
        public static string getFormationPositionName(FormationPosData formationValues) =>
            Tactics.GetFormationPositionName(formationValues.pos);

        /// <summary>
        /// The changes of a player's rating, the greatest gain first: the change of each month since he came into the world, and those that
        /// the user's coaches noted. Each monthly change is dated to a day that belongs to the player.
        /// </summary>
        public static List<PlayerRatingHistory> getPlayerRatingHistory(int playerID)
        {
            var game = Game.GetInstance();
            var changes = new OrderedDictionary<DateTime, int>();
            if (game.g_PlayerData.TryGetValue(playerID, out var player))
                AddMonths(player, changes);
            foreach (var entry in game.g_PlayerData_ManagedRating.GetValueOrDefault(playerID) ?? [])
                changes[entry.timestamp.Date] = changes.GetValueOrDefault(entry.timestamp.Date) + entry.rating;

            List<PlayerRatingHistory> history = [];
            byte rating = Game.playerData(playerID).GetRating();
            foreach (var (date, change) in changes.Where(change => change.Value != 0).OrderByDescending(change => change.Value))
            {
                byte next = (byte)(rating + change);
                history.Add(
                    new PlayerRatingHistory
                    {
                        date = date,
                        oldRating = rating,
                        newRating = next,
                        change = (short)(next - rating),
                    }
                );
                rating = next;
            }
            return history;
        }
    }

    private static List<int> Sorted(List<int> ids, Func<PlayerData, int> rating) =>
        [
            .. ids.Select(Game.playerData)
                .OrderBy(rating)
                .ThenBy(player => player.GetSurname(false), Comparer<string>.Create(Util.CompareSurnames))
                .Select(player => player.Id),
        ];

    /// <summary>Adds the monthly changes. They begin with the player's first day, since his rating stands still before it.</summary>
    private static void AddMonths(PlayerData player, OrderedDictionary<DateTime, int> changes)
    {
        var today = Game.GetInstance().CurrentDate;
        var month = TimeDateHelpers.GetStartOfMonth(player.GetStartDate());
        int before = player.GetRating(month);
        for (month = month.AddMonths(1); month <= today; month = month.AddMonths(1))
        {
            int rating = player.GetRating(month);
            var day = month.AddDays(player.GetRatingChangeDate(month.Year, month.Month) - 1);
            if (rating != before && day < today)
                changes[day] = rating - before;
            before = rating;
        }
    }
}
