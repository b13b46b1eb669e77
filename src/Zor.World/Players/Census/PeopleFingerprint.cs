namespace Zor.World;

/// <summary>One number for the state of all clubs and people: two careers that are the same have the same.</summary>
public static class PeopleFingerprint
{
    private const ulong Start = 14695981039346656037;
    private const ulong Prime = 1099511628211;

    public static string Of(Game game)
    {
        ulong hash = Start;
        Add(game.CurrentDate.Ticks);
        Add(game.Random.GetSeed());
        foreach (var player in game.g_PlayerData.Values)
        {
            Add(player.Id);
            Add(player.ClubId << 16 | player.CacheRating << 8 | player.SquadNo);
            Add((int)player.Status << 16 | (int)player.SquadStatus << 8 | player.GeneratedPotential);
            Add(player.DateOfBirth.Ticks);
            Add(player.Contract.ExpiryDate.Ticks + player.Contract.Wage);
            Add(player.LoanParentClubId << 16 | player.HiddenAttributes._handlingPressureValue);
            foreach (char letter in player.Surname)
                Add(letter);
        }
        foreach (var club in game.g_ClubData.Values)
        {
            Add(club.ID << 16 | (ushort)club.BaseTier);
            Add(club.TransferBudget);
            Add(club.CurrentFanbase);
            club.squad.players.ForEach(id => Add(id));
        }
        return hash.ToString("x16", CultureInfo.InvariantCulture);

        void Add(long value) => hash = unchecked((hash ^ (ulong)value) * Prime);
    }
}
