/*
 * Works out for both teams in one call where the men go during a state. It places them a first
 * time, rates how dangerous they are, lets both sides plan, and then places them again. A scramble
 * takes a shorter way and returns early. If a plan is already happening, the attackers are neither
 * planned for nor placed here, while the defenders still are.
 */
namespace ME;

/// <content>Sends both teams to their places at the end of a state whose outcome asks for it.</content>
public sealed partial class cTeam
{
    public void formationsToBallPos(cFormationParams formationParams)
    {
        // The two sides are read from the match right after this call, so it has to come first.
        match.CalculateAttackers(formationParams.teamInPlay);
        cTeam attackers = match.attackers!,
            defenders = match.defenders!;
        var options = match.passOptions;
        options.maxTime = formationParams.time;
        options.destOffside = true;
        options.biasMod = formationParams.attackBias;
        v3d ball = formationParams.ballPos;
        if (IsScramble(ball))
        {
            Scramble(attackers, defenders, formationParams, options);
            attackers.updateWorkdone(formationParams.time);
            defenders.updateWorkdone(formationParams.time);
            return;
        }
        bool free = match.NoPlanHappening();

        if (free)
            attackers.GenerateDecisionSets(true);
        defenders.GenerateDecisionSets(false);
        attackers.GenerateReactionTimes();
        defenders.GenerateReactionTimes();
        attackers.CalculateWidePlayerAttackingInfluences();
        attackers.CalculateFormationPositionLines();
        defenders.CalculateWidePlayerAttackingInfluences();
        defenders.CalculateFormationPositionLines();
        if (free)
            attackers.PlayersToFormationPositions(ball, true, options);
        defenders.PlayersToFormationPositions(ball, true, options);
        attackers.StoreStateEndPositions(true);
        defenders.StoreStateEndPositions(false);
        attackers.GenerateThreatLevels();
        defenders.GenerateThreatLevels();

        // The attackers plan, are placed and have their positions stored before the defenders
        // plan, so the defence is built last.
        if (free)
        {
            attackers.BuildAttackingPlan(formationParams);
            attackers.PlayersToFormationPositions(ball, true, options);
            attackers.StoreStateEndPositions(false);
        }
        defenders.BuildDefensivePlan(formationParams);
        if (free)
            attackers.PlayersToFormationPositions(ball, false, options);
        defenders.PlayersToFormationPositions(ball, false, options);
        attackers.updateWorkdone(formationParams.time);
        defenders.updateWorkdone(formationParams.time);
    }

    /// <summary>How dangerous each man is where the state begins and where it leaves him.</summary>
    public void GenerateThreatLevels()
    {
        foreach (var player in QuickTeam)
        {
            player.startThreat = player.GetThreatLevel(player.startPosition);
            player.endThreat = player.GetThreatLevel(player.stateEndPosition);
            // The worse of both ends counts: 0.2 at the start and 0.6 at the end give 0.6.
            player.threat = MathF.Max(player.startThreat, player.endThreat);
        }
    }
}
