namespace Zor.World;

public partial class PlayerSquad
{
    private const int Team = 11;
    private const int HighestRating = 99;

    private readonly SquadFigure<List<(PlayerData Player, int Rating)>> ranking;
    private SquadFigure<PlayerData?>? weakest;
    private SquadFigure<(int Positions, int Rating)>? gap;

    /// <summary>The players with their shown ratings, best first; of equal ones, the first in squad order.</summary>
    public IReadOnlyList<(PlayerData Player, int Rating)> ByDisplayRating => ranking.Value;

    /// <summary>The weakest player of the first team, null without players. He is kept, because a club asks for him in each of its searches.</summary>
    public PlayerData? WeakestOfFirstTeam =>
        (weakest ??= new(this, () => TeamPlayerStrengthsRating.GetWeakestFirstTeamPlayer(ClubId, false)?.PlayerToReplace)).Value;

    /// <summary>What the weakest place of the formation asks for, and the rating of the player there. It is kept for the same reason.</summary>
    public (int Positions, int Rating) WeakestPlace => (gap ??= new(this, FindWeakestPlace)).Value;

    public List<PlayerData> Top15Players => TopPlayers(15);
    public List<PlayerData> Top25Players => TopPlayers(25);
    public long TotalValue => ValueOf(playerData);
    public long AverageSquadValue => Count == 0 ? 0 : TotalValue / Count;
    public long Top25Value => ValueOf(Top25Players);
    public int TotalWages => playerData.Sum(player => player.PaidWage);

    /// <summary>Five at most, the best paid first.</summary>
    public List<int> Top5Earners =>
        playerData.OrderByDescending(player => player.Contract.Wage).Take(5).Select(player => player.Id).ToList();

    public long Top15AverageRating => AverageCacheRating(Top15Players);

    /// <summary>The average of the best fifteen, by the ratings that the players' pages show.</summary>
    public int Top15DisplayRating => Count == 0 ? 0 : (int)ByDisplayRating.Take(Top15Players.Count).Average(entry => entry.Rating);

    public int AverageRating => Count == 0 ? 0 : playerData.Sum(player => player.RatingQuick) / Count;

    /// <summary>The average of the best side; a missing player counts as 0.</summary>
    public int AverageRatingOfTeam => playerData.Select(player => (int)player.RatingQuick).OrderDescending().Take(Team).Sum() / Team;

    /// <summary>One to five stars.</summary>
    public int Rating =>
        AverageRatingOfTeam switch
        {
            >= SquadRatingA => 5,
            >= SquadRatingB => 4,
            >= SquadRatingC => 3,
            >= SquadRatingD => 2,
            _ => 1,
        };

    public List<PlayerData> TopPlayers(int howMany) => ByDisplayRating.Take(howMany).Select(entry => entry.Player).ToList();

    /// <summary>The lowest and the highest rating between two places of the squad's order, the last one not included.</summary>
    public SquadMinMaxRating GetPlayersMaxMinRating(int idxfrom, int idxto)
    {
        var found = new SquadMinMaxRating { Min = HighestRating, Max = 0 };
        for (int i = idxfrom; i < idxto; i++)
        {
            int rating = Game.playerData(players[i]).RatingQuick;
            found.Min = Math.Min(found.Min, rating);
            found.Max = Math.Max(found.Max, rating);
        }
        return found;
    }

    public byte matchdayratings(int which) => Game.playerData(players[which]).CacheRating;

    private List<(PlayerData, int)> RankByDisplayRating() =>
        playerData.Select(player => (player, Rating: player.DisplayRating)).OrderByDescending(entry => entry.Rating).ToList();

    private (int Positions, int Rating) FindWeakestPlace()
    {
        var (positions, rating, _) = new SquadPlan(Club).Ratings.MinBy(place => place.Regular);
        return (positions, rating);
    }

    private static long ValueOf(IEnumerable<PlayerData> some) => some.Sum(player => (long)player.Value);

    private static int AverageCacheRating(List<PlayerData> some) =>
        some.Count == 0 ? 0 : some.Sum(player => player.CacheRating) / some.Count;

    /// <summary>The lowest and the highest rating of some players.</summary>
    public sealed class SquadMinMaxRating
    {
        public int Min { get; set; }

        public int Max { get; set; }
    }
}
