using ME;

namespace Zor.World;

/// <remarks>Gets a side ready for a fixture.</remarks>
public sealed partial class Team
{
    private const int ClearDifference = 15;

    /// <param name="teamIndex">0 for the home side, 1 for the away side.</param>
    /// <param name="quickLoad">Whether the match is not watched. The side then plays the way its club always does.</param>
    /// <param name="oppTeamRatingDiff">How much better the side is than its opponent.</param>
    public static void LoadTeam(
        Team team,
        int teamIndex,
        short clubId,
        bool quickLoad,
        int strength,
        int aim,
        int fixtureCompType,
        int fixtureCompID,
        int oppTeamRatingDiff
    )
    {
        DebugZor.Log("LoadTeam()");
        team.TeamType = (int)GameMode.Club;
        team.teamID = clubId;
        team.aim = aim;
        if (Game.CurrentUserClub is { } user && clubId == user.ClubID && !App.debugAutoPickTeam)
        {
            LoadManagedTeamTactics(team, user.currentTactics);
            return;
        }
        team.formationid = PickFormation(clubId, GameMode.Club, oppTeamRatingDiff);
        team.PickFromClub(team.formationid, strength, fixtureCompType, fixtureCompID, false, false);
        PickClubTactics(team, teamIndex, quickLoad, oppTeamRatingDiff);
        PickPlayerRoles(team);
    }

    /// <inheritdoc cref="LoadTeam"/>
    public static void LoadInternationalTeam(
        Team team,
        int teamIndex,
        short teamID,
        bool quickLoad,
        int strength,
        int aim,
        int fixtureCompType,
        int fixtureCompID,
        int oppTeamRatingDiff
    )
    {
        DebugZor.Log($"LoadInternationalTeam() for teamIndex: {teamIndex}");
        team.teamID = teamID;
        team.TeamType = (int)GameMode.International;
        team.aim = aim;
        if (Game.IsUserCountry(teamID) && !App.debugAutoPickTeam)
        {
            LoadManagedTeamTactics(team, Game.GetInstance().InternationalController.ManagedAssociation.CurrentTactics);
            return;
        }
        team.formationid = PickFormation(teamID, GameMode.International, oppTeamRatingDiff);
        PickFromNation(team, team.formationid, strength, fixtureCompType, fixtureCompID, false);
        PickInternationalTactics(team, teamIndex, quickLoad, oppTeamRatingDiff);
        PickPlayerRoles(team);
    }

    /// <summary>Copies the user's tactics into the side. His line-up holds player ids.</summary>
    public static void LoadManagedTeamTactics(Team team, cTactics tactics)
    {
        for (int i = 0; i < team.lineup.Length; i++)
        {
            team.lineup[i] = tactics.lineUp[i];
            if (team.lineup[i] > 0)
                team.plyrating[i] = Game.playerData(team.lineup[i]).RatingQuick;
        }
        if (tactics.inst is not { } inst)
            return;
        team.formationid = inst.formationid;
        team.Take(inst);
        for (int place = 0; place < Starters; place++)
            team.playerRoles[place] = Tactics.RoleIndex(inst, place);
        inst.plyrinst.CopyTo(team.plyrinst, 0);
    }

    /// <summary>The formation that the club prefers; 0 for an id that is not a club's.</summary>
    public static byte PreferredFormation(short clubid) => Game.clubData(clubid)?.TeamFormation ?? 0;

    /// <summary>
    /// The formation that a club or country chooses for a match: the one that it prefers, unless the other side is much weaker or stronger.
    /// </summary>
    /// <param name="oppTeamRatingDiff">How much better the side is than its opponent.</param>
    public static byte PickFormation(short teamID, GameMode mode, int oppTeamRatingDiff)
    {
        byte preferred = mode == GameMode.International ? (byte)Game.GetInternationalTeam(teamID)!.FormationID : PreferredFormation(teamID);
        return Math.Abs(oppTeamRatingDiff) >= ClearDifference
            ? GetCounterFormation(preferred, attacking: oppTeamRatingDiff > 0)
            : preferred;
    }

    /// <summary>The formation in which a club plays: the one that it prefers, or in which the user lets his own play.</summary>
    public static byte PlayedFormation(Club club) =>
        club.IsUserManaged ? Game.CurrentUserClub!.currentTactics.inst!.formationid : club.TeamFormation;

    /// <summary>The formation that a much stronger or much weaker side chooses against the opponent's formation.</summary>
    public static byte GetCounterFormation(byte formationID, bool attacking) =>
        (attacking, formationID) switch
        {
            (true, 0 or 15 or 20) => 19,
            (true, 4) => 16,
            (true, 6) => 23,
            (true, _) => 1,
            (_, 4 or 16 or 23 or 27) => 6,
            (_, 19) => 0,
            _ => 2,
        };
}
