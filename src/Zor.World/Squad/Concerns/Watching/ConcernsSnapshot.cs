using System.Text;

namespace Zor.World;

/// <summary>Writes tables with the present concerns of the English clubs, for developers who want to compare two days.</summary>
public static class ConcernsSnapshot
{
    private static readonly (string Column, Func<PlayerConcernsManager, PlayerConcern> Concern)[] kinds =
    [
        ("ConcernClubResults", concerns => concerns.ClubResults),
        ("ConcernClubStatus", concerns => concerns.ClubStatus),
        ("ConcernColourCode", concerns => concerns.ColourCode),
        ("ConcernSquadStatus", concerns => concerns.ContractSquadStatus),
        ("ConcernWage", concerns => concerns.ContractWage),
        ("ConcernPlayerForm", concerns => concerns.PlayerForm),
        .. new PlayerConcernsManager().Others.Select(
            (concern, place) => ($"Concern{concern.Name}", (Func<PlayerConcernsManager, PlayerConcern>)(concerns => concerns.Others[place]))
        ),
    ];

    private static IEnumerable<Club> Clubs =>
        Game.GetInstance()
            .g_LeagueData.Values.Where(league => CountryData.GetCode(league.AssociationID) == "ENG")
            .SelectMany(league => league.ClubIDs)
            .Select(id => Game.clubData((short)id))
            .OfType<Club>();

    /// <summary>Writes a table of concerned players, one of clubs, and one of the squad statuses that players have and want.</summary>
    /// <returns>The folder of the three files.</returns>
    /// <exception cref="IOException">A file cannot be written.</exception>
    public static string Write()
    {
        string folder = Directory.CreateDirectory(DataFolder.PathOf("Data")).FullName,
            day = Game.GetInstance().CurrentDate.ToString("yyyy_MM_dd", CultureInfo.InvariantCulture);
        Save(
            "Concerns",
            [
                ["Id", "Name", "Age", "Rating", "ClubId", "ClubName", .. kinds.Select(kind => kind.Column)],
                .. Players(),
            ]
        );
        Save(
            "ConcernsSummary",
            [
                ["ClubId", "Name", "TotalCount", .. kinds.Select(kind => kind.Column["Concern".Length..])],
                .. Counts(),
            ]
        );
        Save(
            "SquadStatusConcerns",
            [
                ["Id", "Name", "Age", "Rating", "ClubId", "ClubName", "HasConcern", "SquadStatus", "WantedSquadStatus", "HappyWithReduced"],
                .. Parts(),
            ]
        );
        return folder;

        void Save(string name, IEnumerable<object[]> rows) =>
            File.WriteAllText(
                Path.Combine(folder, $"{name}_{day}.csv"),
                string.Concat(rows.Select(row => string.Join(',', row.Select(Cell)) + "\n")),
                new UTF8Encoding(false)
            );
    }

    private static IEnumerable<object[]> Players() =>
        from club in Clubs
        from player in club.squad.playerData
        where player.HasConcern
        select (object[])
            [
                .. Who(player, club, club.ClubDataID),
                .. kinds.Select(kind => (object)Math.Max((sbyte)0, kind.Concern(player.Concerns).Concern)),
            ];

    private static IEnumerable<object[]> Counts()
    {
        foreach (var club in Clubs)
        {
            var moods = club.squad.playerData.Where(player => player.HasConcern).Select(player => player.Concerns).ToList();
            yield return
            [
                club.ClubDataID,
                club.Name,
                moods.Count(mood => kinds.Any(kind => kind.Concern(mood).IsConcerned)),
                .. kinds.Select(kind => (object)moods.Count(mood => kind.Concern(mood).IsConcerned)),
            ];
        }
    }

    private static IEnumerable<object[]> Parts()
    {
        foreach (var club in Clubs)
        foreach (var player in club.squad.playerData)
        {
            var (has, wants) = (player.SquadStatus, player.GetWantedSquadStatusForAge());
            bool isReduced = has != ePlayerSquadStatus.NotNeeded && PlayerSquadStatus.Compare(wants, has) >= 1;
            yield return
            [
                .. Who(player, club, club.ID),
                player.HasConcern && player.Concerns.ContractSquadStatus.IsConcerned,
                has,
                wants,
                isReduced ? player.IsPlayerHappyWithReducedSquadStatus(club.ID) : "N/A",
            ];
        }
    }

    /// <param name="clubId">The club's id in packs of names, or in the running game.</param>
    private static object[] Who(PlayerData player, Club club, short clubId) =>
        [player.PlayerDataID, player.ShortName, player.Age, player.RatingQuick, clubId, club.Name];

    private static string Cell(object value)
    {
        string text = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
        return text.AsSpan().IndexOfAny(",\"\n") < 0 ? text : $"\"{text.Replace("\"", "\"\"")}\"";
    }
}
