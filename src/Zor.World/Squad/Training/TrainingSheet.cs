using System.Text;

namespace Zor.World;

/// <summary>
/// Trains the user's squad for several seasons without running the calendar, and writes how all players develop. For developers, on a copy
/// of the career.
/// </summary>
public static class TrainingSheet
{
    private const int WeeksOfASeason = 52;

    private static Game Game => World.Game.GetInstance();

    /// <returns>The path of the file, which has a line for each player with his rating at the end of each season.</returns>
    /// <exception cref="IOException">It cannot be written.</exception>
    public static string Write(int seasons)
    {
        var club = Game.CurrentUserClubData!;
        var ratings = club.squad.playerData.ToDictionary(player => player, _ => new List<int>());
        string head =
            $"Training Level: {Facilities.GetFacilityLevel(Facility.Training)}, "
            + $"Using manager slot: {Training.IsDrill(Game.g_trainingManager.ManagerTraitSession)}, "
            + $"Training days: {Text(TrainingConfig.IncreaseDaysAmount)}\n"
            + "Player Name,Position,Start Age,Potential Age,Potential,Start Rating"
            + string.Concat(Enumerable.Range(1, seasons).Select(season => $",Season {season}"));
        for (int week = 0; week <= seasons * WeeksOfASeason; week++)
        {
            if (week % WeeksOfASeason == 0)
                foreach (var (player, values) in ratings)
                    values.Add(player.DisplayRating);
            TrainAWeek();
        }
        string path = DataFolder.PathOf($"Training {club.ID} {seasons} seasons.csv");
        File.WriteAllText(
            path,
            string.Join('\n', ratings.Select(entry => Line(entry.Key, entry.Value)).Prepend(head)) + "\n",
            new UTF8Encoding(false)
        );
        return path;
    }

    public static void TrainAWeek()
    {
        Game.g_trainingManager.LastSessionDate = Game.CurrentDate.AddDays(-Training.DaysBetweenTraining);
        WeeklyTraining.FillSlots();
        WeeklyTraining.Run();
        Game.CurrentDate = Game.CurrentDate.AddDays(Training.DaysBetweenTraining);
    }

    private static string Line(PlayerData player, List<int> ratings) =>
        string.Join(
            ',',
            [
                player.FullName,
                Helpers.GetPlayerPositionString(player.FavouredPosition(), true).Replace(',', ' '),
                Text(player.AgeAtDate(Game.StartDate)),
                Text(player.PotentialAge),
                Text(player.DisplayPotential),
                Text(ratings[0]),
                .. ratings
                    .Skip(1)
                    .Zip(ratings, (now, before) => $"{now} ({(now - before).ToString("+0;-0;+0", CultureInfo.InvariantCulture)})"),
            ]
        );

    private static string Text(IConvertible number) => number.ToString(CultureInfo.InvariantCulture);
}
