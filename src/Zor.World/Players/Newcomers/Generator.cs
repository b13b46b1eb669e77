namespace Zor.World;

/// <summary>Names and birthdays of people who come into the world during a career. Names are put together from those of older compatriots.</summary>
public static class Generator
{
    private static Game Game => World.Game.GetInstance();

    public static DateTime GetPlayerDOB(int age) => DateOfBirth(age);

    public static DateTime GetManagerDOB() => DateOfBirth(Game.Random.GetRand(40, 50));

    /// <summary>Forename, surname and "0", separated by commas.</summary>
    public static string GetPlayerName(int countrydataid) => Name(countrydataid, Game.g_player_respawnprofile.firstRespawnPlayerId);

    /// <summary>Forename, surname and "0", separated by commas.</summary>
    public static string GetManagerName(int countrydataid) => Name(countrydataid, Game.g_PlayerData.Count);

    public static string GetFullManagerName(int countrydataid) => string.Join(' ', GetManagerName(countrydataid).Split(',')[..2]);

    private static DateTime DateOfBirth(int age)
    {
        var latest = Game.CurrentDate.AddYears(-age);
        return latest.AddDays(-Game.Random.GetRand(DateTime.IsLeapYear(latest.Year) ? 364 : 363));
    }

    private static string Name(int country, int ids)
    {
        var compatriots = Game.NamesakeIds.Of(country);
        return $"{Find(player => player.Forename, "John")},{Find(player => player.WrittenSurname, "Smith")},0";

        // Takes a name from a random compatriot, or from the next one who has such a name.
        string Find(Func<PlayerData, string> part, string otherwise)
        {
            int draw = Game.Random.GetRand();
            if (ids < 1)
                return otherwise;
            int start = compatriots.BinarySearch(draw % ids);
            if (start < 0)
                start = ~start;
            for (int i = 0; i < compatriots.Count; i++)
            {
                int id = compatriots[(start + i) % compatriots.Count];
                if (id < ids && part(Game.g_PlayerData[id]) is { Length: > 0 } name)
                    return name;
            }
            return otherwise;
        }
    }
}
