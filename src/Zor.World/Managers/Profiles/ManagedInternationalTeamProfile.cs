namespace Zor.World;

/// <summary>The user's record with national teams.</summary>
public sealed class ManagedInternationalTeamProfile : ManagedTeamProfile
{
    /// <summary>The id under which older careers keep every tournament.</summary>
    private const string SharedTrophy = "IntCup0";

    /// <summary>The calendar year. The season of the clubs would change in the middle of a tournament.</summary>
    public override string RunningSeasonID => Game.GetInstance().CurrentDate.Year.ToString(CultureInfo.InvariantCulture);

    public void InitNewSeason() => InitNewSeason(Game.GetInstance().CurrentManagedAssociationId);

    /// <summary>Adds a tournament that the user's national team has won.</summary>
    public void AddTrophy(int compID) =>
        AddOrUpdateTrophy(TrophyOf(compID, RunningSeasonID), Game.GetInstance().CurrentManagedAssociationId);

    /// <summary>Adds the record of the present job to careers that were saved before such records existed.</summary>
    public void FixOldSave()
    {
        if (Game.GetInstance() is { ManagesInternationalTeam: true } game)
            AddNewCareerEntry(game.CurrentManagedAssociationId);
    }

    /// <summary>
    /// Gives each tournament its own trophy. In older careers all of them share the one that was won first, and only the honours know them
    /// apart.
    /// </summary>
    public void PartTrophies()
    {
        foreach (var (country, cabinet) in WonTrophies)
        {
            if (cabinet.Trophies.Find(trophy => trophy.TrophyID == SharedTrophy) is not { } shared)
                continue;
            cabinet.Trophies.Remove(shared);
            foreach (string year in shared.SeasonsWon)
                cabinet.AddOrUpdate(TrophyOf(TournamentWonBy(country, year) ?? shared.CompID, year));
        }
    }

    private static Trophy TrophyOf(int tournament, string year)
    {
        string id = $"IntCup{tournament}";
        return new Trophy(Trophy.TrophyType.Continental, tournament, id, "Trophies/International/" + id, year);
    }

    /// <summary>Null when the honours do not tell.</summary>
    private static int? TournamentWonBy(short country, string year) =>
        short.TryParse(year, CultureInfo.InvariantCulture, out short played)
            ? Game.GetInstance()
                .g_competitions.Values.FirstOrDefault(tournament =>
                    tournament.IsInternationalMode && tournament.Honours.TryGetValue(played, out short winner) && winner == country
                )
                ?.ID
            : null;
}
