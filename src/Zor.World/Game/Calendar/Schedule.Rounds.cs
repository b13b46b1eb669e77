namespace Zor.World;

/// <remarks>The rounds of cups and continental competitions that the calendar of the user's club shows.</remarks>
public partial class Schedule
{
    private const string QualifiersName = "qualifiers";

    private static DateTime SeasonStart =>
        Association.GetSeasonStartDate(
            Game.CurrentUserClubAssociationID,
            Association.GetCurrentSeasonID(Game.CurrentUserClubAssociationID)
        );

    public static List<RoundData> GetDomesticAndContinentalRoundsDataForManagedClub(bool placeholdersForClubOnly) =>
        [
            .. GetAllDomesticCupRoundsDataForManagedClub(placeholdersForClubOnly),
            .. GetContinentalCompetitionRoundsDataForManagedClub(placeholdersForClubOnly),
            .. GetConferencePlayoffRoundsDataForManagedClub(),
        ];

    /// <summary>The rounds of the conference play-offs, as long as the user's club can still play in them.</summary>
    private static IEnumerable<RoundData> GetConferencePlayoffRoundsDataForManagedClub() =>
        Game.CurrentUserClubAssociationID == Association.UnitedStatesID
        && MLSPlayoffs.Instance is { isMLSPlayoffsFinished: false } playoffs
        && (!playoffs.isMLSPlayoffsActive || playoffs.clubsInPlayoffsList.Contains(Game.GetCurrentUserClubID()))
            ? playoffs.GetPlaceholders()
            : [];

    public static List<RoundData> GetAllDomesticCupRoundsDataForManagedClub(bool placeholdersForClubOnly) =>
        GetDomesticCupRoundsDataForCups(Association.GetAllCups(Game.CurrentUserClubAssociationID), SeasonStart, placeholdersForClubOnly);

    /// <summary>A super cup of one match has a date of its own; all others follow the plan of rounds.</summary>
    public static List<RoundData> GetDomesticCupRoundsDataForCups(List<Cup> cups, DateTime seasonStartDate, bool placeholdersForClubOnly)
    {
        var game = Game.GetInstance();
        List<RoundData> rounds = [];
        foreach (var cup in cups)
        {
            var data = game.g_CupData[cup.CupDataID];
            if (placeholdersForClubOnly && !CanStillPlayIn(cup, data))
                continue;
            if (data.SubType == CupTypeID.CommunityShield && cup is { NumRounds: 1, Turn: [var final] })
                rounds.Add(
                    new RoundData
                    {
                        CompetitionType = (byte)CompetitionType.Cup,
                        CompetitionID = cup.CupDataID,
                        RoundName = "final",
                        Dates = [final.Date],
                    }
                );
            else
                rounds.AddRange(game.StaticTables.cupScheduleTbl.GetSchedule(cup.CupDataID, seasonStartDate));
        }
        return rounds;
    }

    /// <summary>Whether the user's club is still in a cup. Before the first draw every club is.</summary>
    private static bool CanStillPlayIn(Cup cup, CupData data) =>
        data.Entrants.Contains(Game.GetCurrentUserClubID())
        && (cup.InCup.Count == 0 || Cup.IsClubInCup(cup.CupDataID, Game.GetCurrentUserClubID()));

    public static List<RoundData> GetContinentalCompetitionRoundsDataForManagedClub(bool placeholdersForClubOnly) =>
        Game.GetInstance()
            .g_competitions.Where(entry => entry.Value.Rules.Concerns(Game.CurrentUserClubAssociationID))
            .Where(entry =>
                !placeholdersForClubOnly
                || entry.Value.ClubIDs.Contains(Game.GetCurrentUserClubID()) && entry.Value.IsStillIn(Game.GetCurrentUserClubID())
            )
            .SelectMany(entry =>
                GetContinentalCompetitionRoundsDataForManagedClub(entry.Key)
                    .Where(round =>
                        !placeholdersForClubOnly
                        || round.RoundName != QualifiersName
                        || !entry.Value.SkipsQualifiers(Game.GetCurrentUserClubID())
                    )
            )
            .ToList();

    public static List<RoundData> GetContinentalCompetitionRoundsDataForManagedClub(int competitionID) =>
        Game.GetInstance().StaticTables.continentalCompScheduleTbl.GetSchedule(competitionID, SeasonStart);
}
