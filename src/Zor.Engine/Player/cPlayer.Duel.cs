namespace ME;

/// <content>A dribbler and the man who goes for his ball.</content>
public sealed partial class cPlayer
{
    /// <summary>What happens when an opponent is at the ball before the dribbler has caught up with it.</summary>
    private cPlayResult MeetOpponent(cInterception meeting, v3d point, float t)
    {
        var tackler = meeting.player!;
        var type = tackleTypes.NONE;
        if (v3d.distSquared(point, getPosition(t)) < DuelRangeSquared)
        {
            tackler.move(point, 2, 0f, t, 0f, 0.8f);
            tackler.rot.rotFromRun(tackler, tackler.rot.angle(0f), 5f);
            type = getTackleType(meeting, point, t);
            if (rand.Float() > TackleChance(tackler))
                return DodgeTackle(tackler, type, t);
        }
        return LoseBall(tackler, type, t);
    }

    /// <summary>How likely a tackle is to succeed. Men of equal strength leave the tackler with the better chance.</summary>
    private float TackleChance(cPlayer tackler)
    {
        float dribbler = Trig.Pow(attributes.dribbling.value, setup.TACKLING_DRIBBLER_SKILL_SKEW.Value);
        float against = tackler.TacklingStyleBonus(tackler.team) + tackler.attributes.tackling.value;
        if (tackler.IsGoalkeeper)
        {
            dribbler *= 0.2f;
            against = tackler.attributes.oneOnOnes.value + 0.3f;
        }
        dribbler *= setup.TACKLING_DRIBBLER_SKILL_WEIGHT.Value;
        against *= setup.TACKLING_TACKLER_SKILL_WEIGHT.Value;
        float most = MathF.Max(dribbler, against);
        return Trig.Pow(
            (against / most - dribbler / most + 1f) * setup.TACKLING_SUCCESS_AVERAGE.Value,
            setup.TACKLING_TACKLER_WINNER_PREFERENCE.Value
        );
    }

    private cPlayResult DodgeTackle(cPlayer tackler, tackleTypes type, float t)
    {
        var info = new StateInfo
        {
            TackleFail = true,
            TackleWinnerNum = playerNum,
            TackleWinnerTeam = team.homeAway,
            TackleLoserNum = tackler.playerNum,
            TackleLoserTeam = tackler.team.homeAway,
        };
        if (type != tackleTypes.SLIDE)
            createFoulCheck(this, tackler, type, info);
        ShowTackle(tackler, t);
        JudgeDuel(tackler, tacklerWins: false);
        return new cPlayResult
        {
            t = t,
            engineState = engineStates.PLAYER_IN_CONTROL,
            engineStateInfo = info,
            teamInPlay = team.homeAway,
            action = actions.DRIBBLE,
            playerOnBall = playerNum,
        };
    }

    private cPlayResult LoseBall(cPlayer tackler, tackleTypes type, float t)
    {
        if (rand.Float() < 0.5f && v3d.dist(startPosition, tackler.startPosition) < 1.5f)
            fallOver();
        else
            AddPlayerAnimation(PlayerAnimation.TACKLE_REACTION, match.time + t);
        match.fiftyFiftyState = true;
        var info = new StateInfo { type = "tackle", interceptVel = default(v3d) };
        if (type != tackleTypes.SLIDE)
            createFoulCheck(this, tackler, type, info);
        ShowTackle(tackler, t);
        tackler.DecideToIntercept();
        JudgeDuel(tackler, tacklerWins: true);
        return new cPlayResult
        {
            t = t,
            engineState = engineStates.INTERCEPT,
            engineStateInfo = info,
            teamInPlay = tackler.team.homeAway,
            action = actions.INTERCEPT,
            playerOnBall = tackler.playerNum,
        };
    }

    private void ShowTackle(cPlayer tackler, float t) =>
        tackler.AddPlayerAnimation(tackler.CreateAnimation(GetTackledAnim(), match.time + t, contactPos: match.ball.getPosition(t)));

    private void JudgeDuel(cPlayer tackler, bool tacklerWins)
    {
        tackler.form.AddWinOrLoss(
            formPlayerTypes.defender,
            tacklerWins,
            cConfidenceConstants.defenderTackle,
            cFormConstants.defenderTackle
        );
        form.AddWinOrLoss(
            formPlayerTypes.midfield | formPlayerTypes.forward,
            !tacklerWins,
            cConfidenceConstants.dodgedTackle,
            cFormConstants.dodgedTackle
        );
    }

    /// <summary>Notes that he has decided to win the ball.</summary>
    private void DecideToIntercept()
    {
        playerDecisions = defendingPlayerDecisions;
        playerDecisions.Reset();
        prevDecisionSet = eDecisionSet.DEFENDING;
        playerDecisions.decisionTime = match.time;
        var intercept = playerDecisions.results[(int)eDefensiveDecisions.INTERCEPT];
        intercept.scoreData.score = 1f;
        intercept.SetAsCompleted();
    }
}
