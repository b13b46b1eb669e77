/*
 * Carries the user's career from club to club: the current club, the trust of its board, the
 * objectives and a history by club. The constructor only notes the club and the date, and Begin
 * sets the first objectives in a second step. A new job and a new season each renew the objectives
 * in their own way, while the hooks for results, trophies and record signings do nothing.
 */
namespace Zor.World;

/// <summary>The user's career at clubs.</summary>
[Pending("The career profile: it knows the trust and the objectives of the board, but no results, records or trophies.")]
public sealed partial class ManagedClubProfile
{
    public ManagedClubProfile()
    {
    }

    /// <summary>At the start of a career.</summary>
    public ManagedClubProfile(short clubID)
    {
        CurrentClubID = clubID;
        SetBoardConfidenceDate(Game.GetInstance().CurrentDate);
    }

    public short CurrentClubID { get; private set; }

    /// <summary>At the start of a career, once the career has this profile: the first hopes of the board.</summary>
    public void Begin() => SetObjectives();

    public void TakeJobOffer(short newClubID)
    {
        CurrentClubID = newClubID;
        // A new object drops the trust earned at the old club before the objectives of the new one
        // are set.
        CurrentClubConfidence = new ClubConfidence();
        SetObjectivesOfNewJob();
    }

    public void InitNewSeason()
    {
        int association = Game.CurrentUserClubAssociationID;
        // Dated from the start of the association's season, not from today as in the constructor.
        SetBoardConfidenceDate(Association.GetSeasonStartDate(association, Association.GetCurrentSeasonID(association)));
        ResetObjectives();
    }

    /// <summary>
    /// Entries are kept by club id, so a later entry for the same club takes the place of the
    /// earlier one.
    /// </summary>
    public void AddNewCareerEntry(short teamID) =>
        CareerHistory[teamID] = new CareerEntry(teamID, Game.GetInstance().CurrentDate, Game.GetInstance().g_season.SeasonID);

    public void PostMatch(Matchday.MatchResult result, int teamId, int opponentId, bool canLevelUp)
    {
    }

    public void PlayedHomeMatch(Fixture fixture)
    {
    }

    public byte GetGamesPlayedCurrentClub() => 0;

    /// <summary>No investor has an objective of his own.</summary>
    public void CheckInvestorObjective()
    {
    }

    public void ObjectiveCompleted(ClubObjectivesData objective)
    {
    }

    public void AddLeagueTrophy(int leagueId)
    {
    }

    public void AddCupTrophy(CupData cup)
    {
    }

    public void AddContinentalTrophy(int competitionId)
    {
    }

    public void CheckRecordSigning(int value, int playerID)
    {
    }

    public void CheckRecordSigningReceived(int value, int playerID)
    {
    }
}
