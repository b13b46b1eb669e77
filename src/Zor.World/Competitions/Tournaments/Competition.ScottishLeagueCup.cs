namespace Zor.World;

/// <remarks>A cup of one country that begins with groups.</remarks>
public partial class Competition
{
    internal void CreateScottishLeagueCup()
    {
        var game = Game.GetInstance();
        var (country, cupDataID, leagues, entrants, _, groupSize) = Rules.Domestic!;
        if (game.g_season.Cups.Find(cup => cup.CupDataID == cupDataID) is { } known)
            (Name, Honours, LogoFilename) = (known.Name ?? Name, known.Honours, known.LogoFilename ?? "");
        ClubIDs =
        [
            .. leagues.SelectMany(league => LeagueData.GetLeague(league)?.ClubIDs ?? []),
            .. ClubList.GetAllUnPlayableClubsForAssoc(country),
        ];
        Expect(ClubIDs, entrants, "places");
        GameHealthCheck.SetGroupStageSuccessState(ID, false);
        Groups = [];
        // The groups follow the order of the leagues, so there is nothing to draw.
        foreach (var (number, clubs) in ClubIDs.Chunk(groupSize).Take(NumGroups).Index())
        {
            var group = new CupGroup
            {
                TeamIDs = [.. clubs],
                ClubIndex = Helpers.CreateShuffledRangedList(groupSize),
                NumClubs = groupSize,
                GroupNumber = number,
            };
            Groups.Add(group);
            group.AddMatches(ID, clubs, 1, DateTime.MinValue);
        }
        GameHealthCheck.SetGroupStageSuccessState(ID, GameHealthCheck.CheckGroupStageCreatedFully(this));
        Status = ContinentalCompStatus.GroupStage;
        QualifiedForContinentalCup(ClubIDs);
    }

    /// <param name="currentturnid">The round that was played last.</param>
    private static void DrawNextRoundForScottishLeagueCup(int compid, int currentturnid)
    {
        var game = Game.GetInstance();
        game.Random.DrawFrom(currentturnid + compid, () => game.g_competitions[compid].DrawNextSingleRound(currentturnid + 1));
    }

    private void DrawNextSingleRound(int number)
    {
        var round = KnockoutConfig[number];
        Expect(Cup.InCup, round.NumTeams, "places in the next round");
        var kickOffs = KickOffsOf(round);
        if (Cup.InCup.Count == 2)
        {
            AddFinal(kickOffs[0], Club.GetStadiumDataID(Cup.InCup[0]));
        }
        else
        {
            Cup.InCup.Shuffle();
            AddRoundOfNeighbours(Cup, kickOffs, round.RoundName);
            TellOfDraw();
        }
        Status = ContinentalCompStatus.CupStage;
        Cup.CurrentRound++;
    }
}
