namespace Zor.Desktop;

/// <summary>Players of the career who show more of a page than an average player does.</summary>
public static class SamplePeople
{
    public const int Nobody = 0;

    private static List<PlayerData> Active => Game.GetInstance().ActivePlayers.All;

    /// <summary>A good young player whose potential is the furthest above the rating with which he began.</summary>
    public static int Talent =>
        Active
            .Where(player => player.HasClub && player.Age is >= 20 and <= 23 && !player.IsGoalKeeper && player.RatingQuick > 80)
            .MaxBy(player => player.GeneratedPotential - player.StartRating)!
            .Id;

    public static int Keeper => Best(player => player.HasClub && player.IsGoalKeeper);

    public static int LongName => Active.Where(player => player.HasClub).MaxBy(player => player.FullName.Length)!.Id;

    public static int Newcomer => Best(player => player.HasClub && player.IsRespawn && player.Age == 16);

    public static int FreeAgent => Best(player => player.IsFreeAgent);

    public static int Retired =>
        Game.GetInstance().g_PlayerData.Values.Where(player => player.IsRetired).MaxBy(player => player.SupposedPotential)?.Id ?? Nobody;

    private static int Best(Func<PlayerData, bool> wanted) =>
        Active.Where(wanted).MaxBy(player => (player.RatingQuick, player.SupposedPotential))?.Id ?? Nobody;
}
