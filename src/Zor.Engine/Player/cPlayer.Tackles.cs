namespace ME;

/// <content>Challenges for the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>From this height on a ball is fought for in the air.</summary>
    private const float AerialHeight = 1.2f;

    /// <summary>What is left of a man's strength when he challenges a goalkeeper.</summary>
    private const float AgainstKeeper = 0.002f;

    /// <summary>This near to his own goal a man defends harder, in metres.</summary>
    private const float OwnGoalRange = 28f;

    /// <summary>Pokes the ball away and sees who gets it.</summary>
    public cPlayResult tackle(cActionTackle action)
    {
        var result = SetBallLoose(action.velocity, meConst.gTimeStepDouble);
        result.action = actions.TACKLE;
        match.fiftyFiftyState = true;
        return result;
    }

    /// <summary>Who wins a ball that two opponents reach together.</summary>
    public cTackleRes tackle(cPlayer interceptPlayer, cPlayer opposingPlayer, v3d tacklePos, float timeOffset)
    {
        float intercepting = Strength(interceptPlayer, interceptPlayer.team),
            opposing = Strength(opposingPlayer, team);
        if (opposingPlayer.IsGoalkeeper)
            intercepting *= AgainstKeeper;
        if (interceptPlayer.IsGoalkeeper)
            opposing *= AgainstKeeper;
        if (DefendsGoal(opposingPlayer))
            intercepting *= DefendersShare(opposingPlayer);
        if (DefendsGoal(interceptPlayer))
            opposing *= DefendersShare(interceptPlayer);
        bool lost = rand.Float() < opposing / (intercepting + opposing);
        return lost || opposingPlayer.IsGoalkeeper ? new(opposingPlayer, interceptPlayer) : new(interceptPlayer, opposingPlayer);

        float Strength(cPlayer player, cTeam instructed)
        {
            var skills = player.attributes;
            if (player.IsGoalkeeper)
                return skills.oneOnOnes.value + 0.2f;
            return player.TacklingStyleBonus(instructed)
                + (tacklePos.vz > AerialHeight ? skills.aerialAbility : skills.tackling).value
                + 0.2f * skills.strength.value;
        }

        bool DefendsGoal(cPlayer player) =>
            !player.IsGoalkeeper && v3d.dist(tacklePos, soccerEngine.places.goal[player.team.dirIndex]) < OwnGoalRange;

        static float DefendersShare(cPlayer player) => 0.25f - 0.125f * player.attributes.tackling.value * player.attributes.tackling.value;
    }

    /// <summary>How an opponent goes for the ball at this dribbler's feet.</summary>
    public tackleTypes getTackleType(cInterception interception, v3d ballPos, float interval)
    {
        if (ballPos.vz > 1.3f)
            return tackleTypes.HEADER;
        // In the order of the table of types: chop, slide, cut off, barge.
        Span<float> weights = [0.25f, interception.space > 1f ? 10f : interception.space + 0.05f, 0.25f, 0.25f];
        v3d ball = match.ball.getVelocity(interval);
        bool withBall = v3d.dot(getVelocity(interval), ball) > v3d.dot(interception.player!.getVelocity(interval), ball);
        weights[0] = withBall ? weights[0] * 6f : weights[0] / 3f;
        weights[3] = withBall ? weights[3] / 3f : weights[3] * 6f;
        float sum = weights[0] + weights[1] + weights[2] + weights[3],
            left = rand.Float();
        int chosen = 0;
        for (; chosen < weights.Length - 1; chosen++)
        {
            left -= weights[chosen] / sum;
            if (left <= 0f)
                break;
        }
        return PlayerTables.roulTypes[chosen];
    }

    public PlayerAnimation GetTackledAnim()
    {
        float drawn = rand.Float();
        return drawn < 0.3f ? PlayerAnimation.TACKLE_BARGE
            : drawn < 0.6f ? PlayerAnimation.TACKLE
            : PlayerAnimation.CHOP;
    }

    /// <summary>The user's opponents who are close to a point.</summary>
    public List<cPlayer> GetPlayersWhoCouldBeChallenging(float interval, v3d position) =>
        match.teams[(int)match.oppositionTeam].GetPlayersInCircle(position, 1.5f, interval);

    /// <summary>
    /// What his tackling style adds to his strength. A man whose role is to win the ball goes in hard at least; a booked man takes care.
    /// </summary>
    private float TacklingStyleBonus(cTeam instructed)
    {
        int told = instructed.inst.tacklingstyle.value;
        bool winsBalls = currentTacticalRole is PlayerRoles.BALL_WINNING_MID or PlayerRoles.STOPPER;
        return PlayerTables.TACKLING_STYLE_MOD[
            IsBooked ? TacklingStyleNormal
            : winsBalls ? Math.Max(told, TacklingStyleHard)
            : told
        ];
    }

    private bool IsBooked => team.squad.getYCs(playerNum - 1).Count > 0;
}
