using ME;

namespace Zor.World;

/// <summary>The user's tactics while his match is on: he changes a copy, and his side follows at the next break in play.</summary>
public sealed class MatchTactics
{
    private readonly SeController match;

    /// <summary>The player ids by their index in the squad of the engine.</summary>
    private readonly int[] players;

    public MatchTactics(SeController match)
    {
        this.match = match;
        players = [.. match.MatchdayData.GetUserTeam().players.Skip(1).Select(player => player?.id ?? 0)];
        Reset();
    }

    /// <summary>The copy that the user changes. It holds player ids by place, like the tactics of the club.</summary>
    public cTactics Edited { get; private set; } = null!;

    /// <summary>The instructions that the user last set by hand. Those set during a match apply until its end.</summary>
    public cInstructions? OwnWay { get; set; }

    public int SubsLeft => Math.Max(0, Squad.subsPermitted - Squad.numSubsMade - ComingOn(Edited.lineUp));

    /// <summary>Whether changes wait for the next break in play.</summary>
    public bool IsPending => Squad.hasPendingInstructions();

    /// <summary>Whether the user has made changes that he has not confirmed.</summary>
    public bool HasChanges
    {
        get
        {
            var (known, inst) = (Read(), Edited.inst!);
            return !known.lineUp.SequenceEqual(Edited.lineUp)
                || known.inst!.formationid != inst.formationid
                || !known.inst.OptionsEqual(inst)
                || !known.inst.PlayerRolesEqual(inst);
        }
    }

    /// <summary>The national team that the user leads; null in a match between clubs.</summary>
    private ManagedAssociation? Country =>
        match.MatchdayData.matchFixture.IsInternational ? InternationalController.Instance.ManagedAssociation : null;

    public cSquad Squad => match.match.squads[(int)match.homeAway];

    /// <summary>Undoes all changes that were not confirmed.</summary>
    public void Reset() =>
        (Edited, OwnWay) = (Read(), match.OwnWay ?? (Country is { } country ? country.OwnWay : Game.CurrentUserClub?.OwnWay));

    /// <summary>The reason why two players of the line-up may not swap places; null when they may.</summary>
    public string? Refusal(int place, int other)
    {
        int[] lineUp = [.. Edited.lineUp];
        (lineUp[place], lineUp[other]) = (lineUp[other], lineUp[place]);
        foreach (int id in (int[])[lineUp[place], lineUp[other]])
        {
            int man = IndexOf(id);
            if (man < 0)
                continue;
            bool isInEleven = Array.IndexOf(lineUp, id) < Team.Starters;
            // A player who was sent off can swap places within the eleven, so that others close the gap, but he cannot be substituted.
            if (Squad.isSentOff(man) && !isInEleven)
                return Translation.GetText("swaperr-sent-off", ("Player", Game.playerData(id).GetSurname(true)));
            bool isComingOn = isInEleven && Squad.currentLineUp[man] >= Team.Starters;
            if (isComingOn && (Squad.isSubbedOff(man) || Squad.isOffInjured(man)))
                return Translation.GetText("swaperr-no-return", ("Player", Game.playerData(id).GetSurname(true)));
        }
        return Squad.numSubsMade + ComingOn(lineUp) > Squad.subsPermitted ? Translation.GetText("swaperr-used-subs") : null;
    }

    /// <summary>Confirms the changes and passes them on to the side.</summary>
    /// <param name="isByAssistant">Whether they are the assistant's and not the user's, who waits for his own.</param>
    /// <returns>Whether the engine accepts them.</returns>
    public bool Submit(bool isByAssistant = false)
    {
        var inst = Edited.inst!;
        inst.formationid = PlayedFormations.NumberOf(inst.formationid);
        for (int place = 0; place < Team.Starters; place++)
            inst.playerRoles[place] = new ME.TacticsRole(Tactics.RoleIndex(inst, place));
        match.LearnFormation(inst.formationid);
        int[] places = Array.ConvertAll(players, id => Array.IndexOf(Edited.lineUp, id));
        if (!match.match.setTeamTactics(new cTactics(0f, inst, places, true), match.homeAway).success)
            return false;
        match.match.isUserWaiting = !isByAssistant;
        match.OwnWay = OwnWay;
        match.Assistant.OnTacticsChange();
        if (ComingOn(Edited.lineUp) > 0)
            match.NoteSub();
        return true;
    }

    /// <summary>The place of a player in the squad, -1 when he is not in it.</summary>
    public int IndexOf(int playerID) => Array.IndexOf(players, playerID);

    public cPlayerStats StatsOf(int playerID) => match.matchStats.teams[(int)match.homeAway].playerStats[IndexOf(playerID) + 1];

    /// <summary>The player's rating in this match, from 0 to 10; null before he has been on the pitch.</summary>
    public float? RatingOf(int playerID) => match.matchStats.teams[(int)match.homeAway].RatingOf(IndexOf(playerID) + 1);

    /// <summary>Whether the player was injured in this match, even if he plays on.</summary>
    public bool IsHurt(int playerID) => match.matchStats.teams[(int)match.homeAway].injIDs.Contains(IndexOf(playerID) + 1);

    private int ComingOn(int[] lineUp) =>
        lineUp.Take(Team.Starters).Count(id => IndexOf(id) is >= 0 and var man && Squad.currentLineUp[man] >= Team.Starters);

    private cTactics Read()
    {
        var now = match.match.getTeamTactics(match.homeAway, false);
        int[] lineUp = new int[players.Length];
        for (int man = 0; man < players.Length; man++)
            lineUp[now.lineUp[man]] = players[man];
        return new cTactics(0f, now.inst, lineUp, now.pending);
    }
}
