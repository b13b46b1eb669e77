using static Zor.World.ClubObjectiveLength;
using static Zor.World.ClubObjectiveSubType;
using static Zor.World.SeasonObjective;

namespace Zor.World;

/// <summary>A place or a title that a board can ask for.</summary>
public sealed record PlaceKind(ClubObjectiveSubType SubType, ClubObjectiveLength Length) : ObjectiveKind(SubType, Length)
{
    public static readonly PlaceKind[] All =
    [
        Champions(WinLeagueShort, Short) with
        {
            Fits = HopesForTitle,
        },
        Champions(WinLeagueLong, Long) with
        {
            Fits = HopesForTitle,
        },
        new(FinishTopPercent, Short)
        {
            Title = aim => Translation.GetText(WordsOf(aim), ("number", aim.PositionRequired.ToString(AppState.Culture))),
            Target = PlaceToReach,
            Place = (aim, _) => aim.PositionRequired,
            IsReached = aim => aim.IsPlaceReached(),
            Fits = board =>
                board.Hopes switch
                {
                    ChallengeForTitle => false,
                    Playoffs => !board.IsLowerDivision,
                    BattleRelegation => !board.CanGoDown,
                    _ => true,
                },
        },
        AmongTheFirst(PlayOffsShort, Short) with
        {
            Fits = board => board is { IsLowerDivision: true, HasPlayOffs: true, Hopes: Playoffs },
        },
        AmongTheFirst(PlayOffsLong, Long) with
        {
            Fits = board => board is { IsLowerDivision: true, HasPlayOffs: true, Hopes: MidTable },
        },
        Promoted(PromotedShort, Short) with
        {
            Fits = board => board is { IsLowerDivision: true, Hopes: ChallengeForTitle or Playoffs },
        },
        Promoted(PromotedLong, Long) with
        {
            Fits = board => board is { IsLowerDivision: true, Hopes: TopHalfTable },
        },
        new(WinContComp, Long)
        {
            IsContinental = true,
            Title = aim => Translation.GetText("club-obj-winconti", ("Competition Name", Competition.GetName(aim.CompID))),
            IsReached = aim => aim.IsWonLastSeason(),
            Fits = board => HopesForTitle(board) && board is { IsAmongTheBestOfItsContinent: true, CanGoAbroad: true },
        },
        new(QualifyCont, Long)
        {
            IsContinental = true,
            Title = aim => Translation.GetText("club-obj-contiqual", ("Competition Name", Competition.GetName(aim.CompID))),
            IsReached = aim => aim.IsQualified(),
            Fits = board => board is { IsLowerDivision: false, Hopes: Playoffs, CanGoAbroad: true },
        },
        new(AvoidRelegation, Short)
        {
            Title = _ => Translation.GetText("club-obj-relegate"),
            Place = (_, league) => league.LastSafePlace,
            IsReached = aim => aim.IsStillUp(),
            Fits = FearsRelegation,
        },
        new(MaintainLeagueStatus, Long)
        {
            Title = aim => Translation.GetText("club-obj-secureleague", ("Competition Name", LeagueData.GetName(aim.CompID))),
            Place = (_, league) => league.LastSafePlace,
            IsReached = aim => aim.IsStillUp(),
            IsEachSeason = true,
            Fits = FearsRelegation,
        },
    ];

    public override ClubObjectiveType Family => ClubObjectiveType.Comp;

    /// <summary>Names what is wanted.</summary>
    public required Func<CompClubObjective, string> Title { get; init; }

    /// <summary>Whether it is about the competition of the continent, and not about the league.</summary>
    public bool IsContinental { get; init; }

    /// <summary>The place to ask for by what the club is today. Null where the league's rules say it.</summary>
    public Func<Club, int>? Target { get; init; }

    /// <summary>The worst place of the league that will do; 0 when no place is enough by itself.</summary>
    public Func<CompClubObjective, LeagueData, int> Place { get; init; } = (_, _) => 1;

    /// <summary>Whether the season that has just ended reached the objective; null when that season left no record.</summary>
    public required Func<CompClubObjective, bool?> IsReached { get; init; }

    /// <summary>Whether every season must reach the objective. All others must be reached only once in their seasons.</summary>
    public bool IsEachSeason { get; init; }

    private static PlaceKind Champions(ClubObjectiveSubType type, ClubObjectiveLength length) =>
        new(type, length)
        {
            Title = _ => Translation.GetText("club-obj-winleague"),
            // In a league with conferences, the title is won in play-offs and not by the table.
            Place = (_, league) => league.Id == ChosenLeague.ConferenceLeague ? 0 : 1,
            IsReached = aim => aim.IsWonLastSeason(),
        };

    private static PlaceKind AmongTheFirst(ClubObjectiveSubType type, ClubObjectiveLength length) =>
        new(type, length)
        {
            Title = _ => Translation.GetText("club-obj-playoff"),
            Place = (_, league) => league.PlacesThatLeadUp,
            IsReached = aim => aim.IsPlaceReached(),
        };

    private static PlaceKind Promoted(ClubObjectiveSubType type, ClubObjectiveLength length) =>
        new(type, length)
        {
            Title = _ => Translation.GetText("club-obj-promoted"),
            Place = (_, league) => Math.Max(1, league.PlacesThatGoUp),
            IsReached = aim => aim.IsPromoted(),
        };

    private static int PlaceToReach(Club club) => ClubAmbition.GetPlaceThatWillDo(club.PredictedLeaguePosition + 1, club.League.NumTeams);

    /// <remarks>
    /// Only high places are named by their number. The last place of the middle is also asked of clubs that are expected below it, and only
    /// the board's hopes tell which of them it is.
    /// </remarks>
    private static TextKey WordsOf(CompClubObjective aim)
    {
        if (ClubAmbition.ObjectiveOf(aim.PositionRequired, LeagueData.GetLeagueData(aim.CompID).NumTeams) is ChallengeForTitle or Playoffs)
            return "club-obj-top-num";
        // Nobody who hopes for the title asks for a lower place. The aim is from an older save, which does not know the hopes of that time.
        var hopes = aim.Hopes == ChallengeForTitle ? Game.GetInstance().ManagedClubProfile.SeasonObjective : aim.Hopes;
        return hopes == BattleRelegation ? "club-obj-clear-of-bottom" : "club-obj-quiet-season";
    }

    private static bool HopesForTitle(BoardView board) => board is { IsLowerDivision: false, Hopes: ChallengeForTitle };

    private static bool FearsRelegation(BoardView board) => board is { Hopes: BattleRelegation, CanGoDown: true };
}
