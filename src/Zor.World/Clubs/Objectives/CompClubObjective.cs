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
        Hopes = template.Hopes;
    }

    /// <summary>The league, or the competition of the continent.</summary>
    public int CompID { get; set; }

    /// <summary>The lowest place that is good enough, if the objective asks for a place.</summary>
    public int PositionRequired { get; set; }

    /// <summary>What the board hoped for when it asked for a place. A year later its hopes may be others.</summary>
    public SeasonObjective Hopes { get; set; }

    /// <summary>Whether the club has won the continental title of this season. The board rewards it in summer.</summary>
    public bool IsTitleWon =>
        SubType == ClubObjectiveSubType.WinContComp
        && Winner(Continental?.Honours, Season.GetCurrentSeasonID()) == Game.CurrentUserClubData!.ID;

    private PlaceKind Kind => (PlaceKind)ObjectiveKind.Of(SubType);

    /// <summary>Null where no country of the continent is played.</summary>
    private Competition? Continental => Game.GetInstance().g_competitions.GetValueOrDefault(CompID);

    public override ClubObjectivesData Copy() => new CompClubObjective(this);

    public override void SetUniqueProperties()
    {
        var club = Game.CurrentUserClubData!;
        CompID = Kind.IsContinental ? Competition.GetMainCompetitionForAssociation(club.AssociationID) : club.LeagueID;
        if (Kind.Target is not { } target)
            return;
        PositionRequired = target(club);
        Hopes = Game.GetInstance().ManagedClubProfile.SeasonObjective;
        Name = Name.Replace("(x)", PositionRequired.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
    }

    public override void CheckObjectiveComplete()
    {
        if (IsOver || Kind.IsReached(this) is not { } isReached)
            return;
        // An objective that may take several seasons is only missed in the last of them.
        if (isReached && (IsOverdue || !Kind.IsEachSeason))
            CompleteObjective();
        else if (!isReached && (IsOverdue || Kind.IsEachSeason))
            FailObjective();
    }

    /// <summary>
    /// The lowest place in the league that is good enough; 0 for an objective that is not about the league, or where no place is enough.
    /// </summary>
    public int GetWantedPlace() => Kind.IsContinental ? 0 : Kind.Place(this, LeagueData.GetLeagueData(CompID));

    /// <summary>The club's place in its league, today or when the season ended; 0 before its first match.</summary>
    public int GetPlace(bool isSeasonOver) =>
        isSeasonOver && FinalPlace() is > 0 and var final ? final : LeagueList.GetPlayedPosition(Game.CurrentUserClubData!.ID);

    public override string GetCurrentAmountDisplayText() => TextOf(isSeasonOver: false);

    public override string GetFinalAmountDisplayText() => TextOf(isSeasonOver: true);

    public override float GetPercentageCompletion() => 0;

    public override string GetTitle() => Kind.Title(this);

    /// <summary>Whether the club won the competition last season; null when no winner is known.</summary>
    internal bool? IsWonLastSeason() =>
        Winner(
            Kind.IsContinental ? Continental?.Honours : LeagueData.GetLeagueData(CompID).Honours,
            Season.GetPreviousSeasonID(Season.GetCurrentSeasonID())
        )
            is { } winner
            ? winner == Game.CurrentUserClubData!.ID
            : null;

    /// <summary>The champions of many countries begin in the qualifiers, and no place there leads past them.</summary>
    internal bool IsQualified() => Continental?.IsStillIn(Game.CurrentUserClubData!.ID) == true;

    internal bool? IsPlaceReached() => FinalPlace() is > 0 and var place ? place <= GetWantedPlace() : null;

    internal bool? IsPromoted() => LastSeason()?.Leagues.Exists(league => league.PromotedClubs.Contains(Game.CurrentUserClubData!.ID));

    internal bool? IsStillUp() => !LastSeason()?.Leagues.Exists(league => league.RelegatedClubs.Contains(Game.CurrentUserClubData!.ID));

    private string TextOf(bool isSeasonOver) =>
        !Kind.IsContinental && GetPlace(isSeasonOver) is > 0 and var place ? Helpers.GetOrdinalString(place, false) : NothingToCount;

    /// <summary>Null when the last season left no record: nobody is judged by a season that was not played.</summary>
    private static SeasonLog? LastSeason() =>
        Season.GetSeasonLog(Game.CurrentUserClubData!.AssociationID, Season.GetPreviousSeasonID(Season.GetCurrentSeasonID()));

    /// <summary>The place of the user's club last season; 0 when it stood in no table.</summary>
    internal static int FinalPlace() =>
        LastSeason()?.Leagues.Select(league => league.AllLeaguePositions.IndexOf(Game.CurrentUserClubData!.ID) + 1).DefaultIfEmpty().Max()
        ?? 0;

    /// <summary>The winner stands under the year in which the season ended.</summary>
    private static short? Winner(OrderedDictionary<short, short>? honours, string season) =>
        honours?.TryGetValue((short)Season.GetEndYear(season), out short winner) == true ? winner : null;
}
