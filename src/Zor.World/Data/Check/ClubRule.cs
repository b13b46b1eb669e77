namespace Zor.World;

/// <summary>The figures of clubs lie within their limits, and ids of different kinds cannot be mixed up unnoticed.</summary>
public sealed class ClubRule() : Rule(StaticDataParser.DataFileName)
{
    private const int BestRating = 94;
    private const int HighestId = 2099;
    private const int Played = 927,
        Unplayed = 100;

    private static readonly int[] UnusedFormations = [5, 7, 18, 21, 25];

    /// <summary>The eleven best ratings of a squad.</summary>
    public static IEnumerable<int> ElevenOf(Club club) => club.squad.playerData.Select(p => (int)p.CacheRating).OrderDescending().Take(11);

    protected override void Test(Game game)
    {
        int played = game.g_LeagueData.Values.Sum(l => l.ClubIDs.Count);
        Expect(
            played == Played && game.g_ClubData.Count == Played + Unplayed,
            "clubs",
            $"number {played} played and {game.g_ClubData.Count - played} unplayed"
        );
        int best = game.g_ClubData.Values.Max(c => c.OrigAverageRating);
        Expect(best == BestRating, "clubs", $"have a best one of {best} and not {BestRating}, to which wages are scaled");
        foreach (var club in game.g_ClubData.Values)
        {
            var ground = game.g_StadiumData[club.StadiumDataID];
            var ids = club.squad.players;
            Expect(club.ID is >= 1 and <= HighestId && club.ID != club.ClubDataID, Of(club), $"has the data id {club.ClubDataID}");
            Expect(!ClubIDData.IsBundesligaTeam(club.ClubDataID), Of(club), $"bears the data id {club.ClubDataID} of a licensed club");
            Expect(club.Reputation is >= 1 and <= 20, Of(club), $"has the reputation {club.Reputation}");
            Expect(
                club.OrigFanbase >= StadiumDraw.LeastFans && club.OrigFanbase <= ground.Size * StadiumDraw.MostWanted,
                Of(club),
                $"has {club.OrigFanbase} fans for {ground.Size} seats"
            );
            Expect(
                !UnusedFormations.Contains(club.TeamFormation) && club.TeamFormation <= 28,
                Of(club),
                $"plays formation {club.TeamFormation}"
            );
            Expect(
                club.TacklingStyle is >= 2 and <= 4
                    && club.Mentality is >= 1 and <= 3
                    && club.PassingStyleID <= 3
                    && club.AttackingStyle <= 4
                    && club.TempoID <= 2
                    && club.PressingID <= 2,
                Of(club),
                $"has a tactic out of bounds"
            );
            Expect(
                club.OrigAverageRating == (int)Math.Round(ElevenOf(club).Sum() / 11.0),
                Of(club),
                $"is said to be rated {club.OrigAverageRating}, but its eleven best are not"
            );
            Expect(
                ids.Contains(club.Captain)
                    && ids.Contains(club.ViceCaptain)
                    && club.Captain != club.ViceCaptain
                    && club.TopPlayers.TrueForAll(p => ids.Contains(p)),
                Of(club),
                $"has a captain or a best player who does not play there"
            );
            Expect(
                club.HomeColour1.Length == 6 && club.AwayColour1.Length == 6 && KitDraw.Distance(club.HomeColour1, club.AwayColour1) >= 150,
                Of(club),
                $"has two strips that look alike"
            );
        }
        foreach (var (club, rivals) in TransferLeagueData.CLUB_RIVALS)
        foreach (short rival in rivals.Where(r => !ClubIDData.IsBundesligaTeam(r) && !ClubIDData.IsBundesligaTeam(club)))
            Expect(
                CountryOf(club) is { } home && home == CountryOf(rival),
                $"club with data id {club}",
                $"and its rival {rival} are not two clubs of one country"
            );

        short? CountryOf(short dataId) =>
            game.g_ClubDataIDLookup.TryGetValue(dataId, out short id) ? game.g_ClubData[id].CountryDataID : null;
    }
}
