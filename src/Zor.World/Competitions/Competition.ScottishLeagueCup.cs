namespace Zor.World;

/// <remarks>A cup of one country that begins with groups.</remarks>
public partial class Competition
{
    /// <summary>Its record among the cups.</summary>
    public const int ScottishCupData = 105;

    private const int ScottishEntrants = 42;
    private const int ScottishGroupSize = 5;

    private static readonly int[] scottishLeagues = [80, 81, 82, 83];

    private void CreateScottishLeagueCup()
    {
        var game = Game.GetInstance();
        Status = ContinentalCompStatus.GroupStage;
        if (game.g_season.Cups.Find(cup => cup.CupDataID == ScottishCupData) is { } known)
            (Name, Honours, LogoFilename) = (known.Name ?? Name, known.Honours, known.LogoFilename ?? "");
        ClubIDs = [.. scottishLeagues.SelectMany(league => LeagueData.GetLeague(league)?.ClubIDs ?? []), .. ClubList.GetAllUnPlayableClubsForAssoc(Association.ScotlandID)];
        Expect(ClubIDs, ScottishEntrants, "places");
        GameHealthCheck.SetGroupStageSuccessState(ID, false);
        Groups = [];
        // In the order of the leagues, so that there is nothing to draw.
        foreach (var (number, clubs) in ClubIDs.Chunk(ScottishGroupSize).Take(NumGroups).Index())
        {
            var group = new CupGroup
            {
                TeamIDs = [.. clubs],
                ClubIndex = Helpers.CreateShuffledRangedList(ScottishGroupSize),
                NumClubs = ScottishGroupSize,
                GroupNumber = number,
            };
            Groups.Add(group);
            group.AddMatches(ID, clubs, 1, DateTime.MinValue);
        }
        GameHealthCheck.SetGroupStageSuccessState(ID, GameHealthCheck.CheckGroupStageCreatedFully(this));
        QualifiedForContinentalCup(ClubIDs);
    }

    /// <param name="currentturnid">The round that was played last.</param>
    private static void DrawNextRoundForScottishLeagueCup(int compid, int currentturnid)
    {
        var game = Game.GetInstance();
        var competition = game.g_competitions[compid];
        int seed = game.Random.GetSeed();
        game.Random.SetSeed(currentturnid + compid);
        try
        {
            var (cup, round) = (competition.Cup, competition.KnockoutConfig[currentturnid + 1]);
            competition.Expect(cup.InCup, round.NumTeams, "places in the next round");
            var kickOffs = competition.KickOffsOf(round);
            if (cup.InCup.Count == 2)
            {
                competition.AddFinal(kickOffs[0], Club.GetStadiumDataID(cup.InCup[0]));
            }
            else
            {
                cup.InCup.Shuffle();
                competition.AddRoundOfNeighbours(cup, kickOffs, round.RoundName);
                competition.TellOfDraw();
            }
            competition.Status = ContinentalCompStatus.CupStage;
            cup.CurrentRound++;
        }
        finally
        {
            game.Random.SetSeed(seed);
        }
    }
}
