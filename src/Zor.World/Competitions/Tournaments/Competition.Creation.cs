namespace Zor.World;

/// <remarks>How an edition begins.</remarks>
public partial class Competition
{
    public void CreateCompetition(string seasonID)
    {
        if (IsInternationalMode)
        {
            TryCreateOrResetInternationalCompetition();
            return;
        }
        ReadContinentalStructure();
        Rules.Begin(this, seasonID);
        SeasonID = seasonID;
    }

    /// <summary>Removes the competitions in which no club of the chosen countries can play.</summary>
    public static void RemoveInvalidCompetitions()
    {
        var game = Game.GetInstance();
        int continent = CountryData.GetContinent(game.ChosenCountries.FirstOrDefault());
        foreach (var competition in game.g_competitions.Values.Where(IsForeign).ToList())
        {
            DebugZor.Log($"{competition.Name} involves none of the chosen countries.");
            game.g_competitions.Remove(competition.ID);
        }

        bool IsForeign(Competition competition) =>
            !competition.Continents.Contains(continent) || !game.ChosenCountries.Exists(competition.Rules.Concerns);
    }

    internal void CreateChampionsLeagueQualifiers(string seasonid)
    {
        PopulateChampionsLeagueGroupStageAutomaticClubs(seasonid);
        Qualifiers.NumRounds = (byte)QualifiersConfig.Count;
        PopulateChampionsLeagueQualifierClubs(seasonid);
        Qualifiers.InCup.Shuffle();
        Qualifiers.Turn = [];
        ClubsQualifiedForGroupStage();
        StartQualifiers();
    }

    internal void CreateEuropaLeagueQualifiers(string seasonID, OrderedDictionary<short, string[]> places)
    {
        PopulateEuropaLeagueQualifierClubs(seasonID, places);
        StartQualifiers();
    }

    private void StartQualifiers()
    {
        (Qualifiers.CurrentRound, CurrentQualiferTurnID, CurrentCupTurnID) = (0, 0, 0);
        var round = QualifiersConfig[0];
        var kickOffs = KickOffsOf(round);
        PreSeason.CancelFriendliesNearCompetitiveMatches(Qualifiers.InCup, kickOffs[0]);
        AddRoundOfNeighbours(Qualifiers, kickOffs, round.RoundName);
        Status = ContinentalCompStatus.Qualifiers;
    }

    internal void CreateGroupStage(string seasonid, int groups)
    {
        (NumClubs, NumGroups) = (ClubIDs.Count, groups);
        DrawGroupStage(seasonid);
        QualifiedForContinentalCup(ClubIDs);
    }

    private void DrawGroupStage(string seasonid)
    {
        GameHealthCheck.SetGroupStageSuccessState(ID, false);
        CreateGroups(this, seasonid);
        GameHealthCheck.SetGroupStageSuccessState(ID, GameHealthCheck.CheckGroupStageCreatedFully(this));
    }

    internal void CreateCopaSudamericanaStage(string seasonid)
    {
        PopulateCopaSudamericanaClubs(seasonid);
        if (!GameHealthCheck.IsCopaSudamericanaValid(this))
            return;
        CreateCopaSudamericanaKnockoutCup(this, seasonid);
        QualifiedForContinentalCup(ClubIDs);
    }

    private static void CreateCopaSudamericanaKnockoutCup(Competition comp, string seasonid)
    {
        var game = Game.GetInstance();
        game.Random.DrawFrom(
            comp.ID + game.Seed,
            () =>
            {
                comp.Cup = new Cup { InCup = [.. comp.ClubIDs], NumRounds = 2 };
                comp.Cup.InCup.Shuffle();
                var round = comp.KnockoutConfig.FirstOrDefault();
                comp.AddRoundOfNeighbours(
                    comp.Cup,
                    round != null ? comp.KickOffsOf(round) : [Tuesday(2), Tuesday(3)],
                    round?.RoundName ?? ""
                );
            }
        );
        comp.Status = ContinentalCompStatus.CupStage;
        comp.TellOfDraw();

        DateTime Tuesday(int week) =>
            TimeDateHelpers
                .GetNthDayOfMonth(week, DayOfWeek.Tuesday, comp.StartMonth, Season.GetStartYear(seasonid))
                .AddHours(MidweekKickOff);
    }
}
