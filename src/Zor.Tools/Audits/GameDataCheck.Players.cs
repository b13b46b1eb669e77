using Zor.Core;
using Zor.World;

namespace Zor.Tools;

public sealed partial class GameDataCheck
{
    public const string ValueReport = "mostexpensivedata.tsv";

    public void RunGetMostExpensivePlayers()
    {
        Init();
        GetMostExpensivePlayers();
    }

    public void GetMostExpensivePlayers()
    {
        using var report = Report(ValueReport, "Name\tRating\tAge\tClub\tCountry\tPosition\tValue");
        var game = Game.GetInstance();
        var players = new MostExpensivePlayers();
        foreach (int id in playerIds)
            players.Offer(id, game.g_PlayerData[id].Value);
        foreach (var (id, value) in players.List.OrderByDescending(entry => entry.Value))
        {
            var player = game.g_PlayerData[id];
            report.WriteLine(
                string.Join(
                    '\t',
                    player.ShortName,
                    player.DisplayRating,
                    player.Age,
                    player.ClubData?.Name,
                    player.CountryData().Name,
                    Helpers.GetPlayerPositionString(player.PreferredPosition, false),
                    $"£{MonetaryHelpers.RoundMonetaryValue(value)}"
                )
            );
        }
    }

    /// <summary>Collects the most expensive players.</summary>
    private sealed class MostExpensivePlayers
    {
        private const int LIST_SIZE = 200;

        private float minPlayerValue = float.MaxValue;
        private int minPlayerIdx = -1;

        public List<(int Id, float Value)> List { get; } = new(LIST_SIZE);

        public void Offer(int id, float value)
        {
            if (List.Count < LIST_SIZE)
            {
                List.Add((id, value));
                if (value < minPlayerValue)
                    (minPlayerValue, minPlayerIdx) = (value, List.Count - 1);
            }
            else if (value > minPlayerValue)
            {
                List[minPlayerIdx] = (id, value);
                minPlayerValue = List.Min(entry => entry.Value);
                minPlayerIdx = List.FindIndex(entry => entry.Value == minPlayerValue);
            }
        }
    }
}
