namespace Zor.World;

/// <summary>Checks the players who are away with their national teams: they can only be hurt in a match there.</summary>
public sealed class DutyWatch(Game game, Action<FormattableString> find)
{
    private HashSet<int> away = [];
    private DateTime seen;

    /// <summary>Checks all injuries since the last call.</summary>
    public void Check()
    {
        foreach (var (id, injury) in game.g_injuredPlayers.Injuries)
            if (injury.Start > seen && away.Contains(id) && Game.playerData(id) is var player && !IsFromMatchOrAtHome(player, injury.Start))
                find($"{player.Name} was hurt at his club on {injury.Start:yyyy-MM-dd}, while he was away with his country");
        away = [.. game.g_InternationalTeam.Values.Where(team => team.IsOnInternationalDuty).SelectMany(team => team.Squad.players)];
        seen = game.CurrentDate;
    }

    private bool IsFromMatchOrAtHome(PlayerData player, DateTime time) =>
        time >= Game.GetInternationalTeam(player.CountryDataID)!.InternationalDutyEnd
        || game.g_season.Schedule.Index.OfTeamBetween(player.CountryDataID, GameMode.International, time, time).Any();
}
