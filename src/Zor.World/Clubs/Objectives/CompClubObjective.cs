namespace Zor.World;

/// <summary>An objective about places and titles.</summary>
public sealed class CompClubObjective : ClubObjectivesData
{
    public CompClubObjective() { }

    public CompClubObjective(CompClubObjective template)
        : base(template)
    {
        CompID = template.CompID;
        PositionRequired = template.PositionRequired;
    }

    /// <summary>The league, or the competition of the continent.</summary>
    public int CompID { get; set; }

    /// <summary>The worst place that will do, where a place is asked for.</summary>
    public int PositionRequired { get; set; }

    /// <summary>The continental title of this season is won. The board rewards it in summer.</summary>
    public bool IsTitleWon =>
        SubType == ClubObjectiveSubType.WinContComp
        && Winner(Continental?.Honours, Season.GetCurrentSeasonID()) == Game.CurrentUserClubData!.ID;

    private bool IsContinental => SubType is ClubObjectiveSubType.WinContComp or ClubObjectiveSubType.QualifyCont;

    /// <summary>Null where no country of the continent is played.</summary>
    private Competition? Continental => Game.GetInstance().g_competitions.GetValueOrDefault(CompID);

    public override ClubObjectivesData Copy() => new CompClubObjective(this);

    public override void SetUniqueProperties()
    {
        CompID = IsContinental
            ? Competition.GetMainCompetitionForAssociation(Game.CurrentUserClubData!.AssociationID)
            : Game.CurrentUserClubData!.LeagueID;
        if (SubType != ClubObjectiveSubType.FinishTopPercent)
            return;
        // The last places satisfy nobody.
        PositionRequired = Math.Min(
            ClubAmbition.GetFairLeaguePosition(Game.CurrentUserClubData!),
            (int)Math.Ceiling(ClubAmbition.LeaguePercentOfLowToTopClubs * Game.CurrentUserClubData!.League.NumTeams)
        );
        Name = Name.Replace("(x)", PositionRequired.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
    }

    public override void CheckObjectiveComplete()
    {
        if (IsOver)
            return;
        switch (SubType)
        {
            case ClubObjectiveSubType.WinLeagueShort or ClubObjectiveSubType.WinLeagueLong:
                CheckTitle(LeagueData.GetLeagueData(CompID).Honours);
                break;
            case ClubObjectiveSubType.WinContComp:
                CheckTitle(Continental?.Honours);
                break;
            case ClubObjectiveSubType.QualifyCont:
                CheckQualifiedContComp();
                break;
            default:
                if (LastSeason() is { } season)
                    CheckTable(season);
                break;
        }
    }

    /// <summary>The worst place in the league that will do; 0 where the league has no say.</summary>
    public int GetWantedPlace()
    {
        if (IsContinental)
            return 0;
        var league = LeagueData.GetLeagueData(CompID);
        return SubType switch
        {
            ClubObjectiveSubType.FinishTopPercent => PositionRequired,
            ClubObjectiveSubType.PlayOffsShort or ClubObjectiveSubType.PlayOffsLong => league.PlacesThatLeadUp,
            ClubObjectiveSubType.PromotedShort or ClubObjectiveSubType.PromotedLong => Math.Max(1, (int)league.NumPromoted),
            ClubObjectiveSubType.AvoidRelegation or ClubObjectiveSubType.MaintainLeagueStatus => league.NumTeams - league.NumRelegated,
            _ => 1,
        };
    }

    /// <summary>The club's place in its league, today or when the season ended; 0 before its first match.</summary>
    public int GetPlace(bool isSeasonOver) =>
        isSeasonOver && LastSeason() is { } season && FinalPlace(season) is > 0 and var final
            ? final
            : LeagueList.GetPlayedPosition(Game.CurrentUserClubData!.ID);

    public override string GetCurrentAmountDisplayText() => TextOf(isSeasonOver: false);

    public override string GetFinalAmountDisplayText() => TextOf(isSeasonOver: true);

    public override float GetPercentageCompletion() => 0;

    public override string GetTitle() =>
        SubType switch
        {
            ClubObjectiveSubType.WinLeagueShort or ClubObjectiveSubType.WinLeagueLong => Translation.GetText("club-obj-winleague"),
            ClubObjectiveSubType.FinishTopPercent => Translation.GetText(
                "club-obj-top-num",
                ("number", PositionRequired.ToString(AppState.Culture))
            ),
            ClubObjectiveSubType.PlayOffsShort or ClubObjectiveSubType.PlayOffsLong => Translation.GetText("club-obj-playoff"),
            ClubObjectiveSubType.PromotedShort or ClubObjectiveSubType.PromotedLong => Translation.GetText("club-obj-promoted"),
            ClubObjectiveSubType.WinContComp => Translation.GetText("club-obj-winconti", ("Competition Name", Competition.GetName(CompID))),
            ClubObjectiveSubType.QualifyCont => Translation.GetText(
                "club-obj-contiqual",
                ("Competition Name", Competition.GetName(CompID))
            ),
            ClubObjectiveSubType.AvoidRelegation => Translation.GetText("club-obj-relegate"),
            ClubObjectiveSubType.MaintainLeagueStatus => Translation.GetText(
                "club-obj-secureleague",
                ("Competition Name", LeagueData.GetName(CompID))
            ),
            _ => "",
        };

    private string TextOf(bool isSeasonOver) =>
        !IsContinental && GetPlace(isSeasonOver) is > 0 and var place ? Helpers.GetOrdinalString(place, false) : NothingToCount;

    /// <summary>Null when the last season left no record: nobody is judged by a season that was not played.</summary>
    private static SeasonLog? LastSeason() =>
        Season.GetSeasonLog(Game.CurrentUserClubData!.AssociationID, Season.GetPreviousSeasonID(Season.GetCurrentSeasonID()));

    /// <summary>0 for a club that stands in no table.</summary>
    private static int FinalPlace(SeasonLog season) =>
        season.Leagues.Select(league => league.AllLeaguePositions.IndexOf(Game.CurrentUserClubData!.ID) + 1).DefaultIfEmpty().Max();

    private void CheckTitle(OrderedDictionary<short, short>? honours)
    {
        if (Winner(honours, Season.GetPreviousSeasonID(Season.GetCurrentSeasonID())) is not { } winner)
            return;
        if (winner == Game.CurrentUserClubData!.ID)
            CompleteObjective();
        else if (IsOverdue)
            FailObjective();
    }

    /// <summary>The winner stands under the year in which the season ended.</summary>
    private static short? Winner(OrderedDictionary<short, short>? honours, string season) =>
        honours?.TryGetValue((short)Season.GetEndYear(season), out short winner) == true ? winner : null;

    private void CheckQualifiedContComp()
    {
        if (Continental?.ClubIDs.Contains(Game.CurrentUserClubData!.ID) == true)
            CompleteObjective();
        else if (IsOverdue)
            FailObjective();
    }

    private void CheckTable(SeasonLog season)
    {
        int place = FinalPlace(season);
        switch (SubType)
        {
            case ClubObjectiveSubType.FinishTopPercent
            or ClubObjectiveSubType.PlayOffsShort
            or ClubObjectiveSubType.PlayOffsLong when place > 0:
                End(place <= GetWantedPlace());
                break;
            case ClubObjectiveSubType.PromotedShort or ClubObjectiveSubType.PromotedLong:
                End(season.Leagues.Exists(entry => entry.PromotedClubs.Contains(Game.CurrentUserClubData!.ID)));
                break;
            case ClubObjectiveSubType.AvoidRelegation:
                End(!WasRelegated(season));
                break;
            case ClubObjectiveSubType.MaintainLeagueStatus when WasRelegated(season):
                FailObjective();
                break;
            case ClubObjectiveSubType.MaintainLeagueStatus when IsOverdue:
                CompleteObjective();
                break;
        }
    }

    private static bool WasRelegated(SeasonLog season) =>
        season.Leagues.Exists(entry => entry.RelegatedClubs.Contains(Game.CurrentUserClubData!.ID));

    /// <summary>What may take several seasons is missed only with the last of them.</summary>
    private void End(bool isReached)
    {
        if (isReached)
            CompleteObjective();
        else if (IsOverdue)
            FailObjective();
    }
}
