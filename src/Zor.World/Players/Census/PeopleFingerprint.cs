namespace Zor.World;

/// <summary>One number for the state of all clubs and people, by which two careers can be compared.</summary>
public static class PeopleFingerprint
{
    public static string Of(Game game)
    {
        var print = new Fingerprint();
        print.Add(game.Random.GetSeed());
        AddTo(print, game);
        return print.ToString();
    }

    internal static void AddTo(Fingerprint print, Game game)
    {
        print.Add(game.CurrentDate.Ticks);
        foreach (var player in game.g_PlayerData.Values)
        {
            print.Add(player.Id);
            print.Add(player.ClubId << 16 | player.CacheRating << 8 | player.SquadNo);
            print.Add((int)player.Status << 16 | (int)player.SquadStatus << 8 | player.GeneratedPotential);
            print.Add(player.DateOfBirth.Ticks);
            print.Add(player.Contract.ExpiryDate.Ticks + player.Contract.Wage);
            print.Add(player.LoanParentClubId << 16 | player.HiddenAttributes._handlingPressureValue);
            print.Add(player.Surname);
        }
        foreach (var club in game.g_ClubData.Values)
        {
            print.Add(club.ID << 16 | (ushort)club.BaseTier);
            print.Add(club.TransferBudget);
            print.Add(club.CurrentFanbase);
            club.squad.players.ForEach(id => print.Add(id));
        }
        foreach (var team in game.g_InternationalTeam.Values)
            team.Squad.players.ForEach(id => print.Add(id));
    }
}
