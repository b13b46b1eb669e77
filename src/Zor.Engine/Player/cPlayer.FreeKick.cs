/*
 * Chooses how a free kick is played from its type and from whether the ball lies in the shooting
 * zone. Near the goal the type decides: a cross, a shot or a refusal. Anywhere else
 * selectFreekickAction decides, and whatever is chosen ends in shoot, longBall or pass, whose
 * result is returned.
 */
namespace ME;

/// <content>Plays a free kick as its taker.</content>
public sealed partial class cPlayer
{
    private const float ShootingZoneX = 26f;
    private const float ShootingZoneY = 20f;

    /// <summary>Takes a free kick; null when its type allows no kick so near the goal.</summary>
    /// <param name="ignorePlayers">numbers of the men in the wall, who let a shot through</param>
    public cPlayResult? freeKick(freeKickTypes type, List<int>? ignorePlayers)
    {
        v3d spot = match.ball.getPosition(0f);
        // Multiplying by goalDirection makes one test serve both ends: x -30 with direction -1
        // gives 30, which is inside.
        bool nearGoal = MathF.Abs(spot.vy) <= ShootingZoneY && spot.vx * team.goalDirection >= ShootingZoneX;
        if (nearGoal && type == freeKickTypes.LONG)
            return null;
        if (nearGoal && type == freeKickTypes.WIDE)
        {
            // Without a cross that holds a long ball he plays it short instead.
            return crossBall(13f, 0f)?.findLastActionOfType(cAction.Type.LONG_BALL) is cActionLongball cross
                ? TakeLong(cross, spot)
                : pass(PassToNearest());
        }
        if (nearGoal && type == freeKickTypes.DIRECT)
        {
            var shot = new cActionShoot(null) { specialType = specialShotTypes.FREE_KICK, foot = spotKickFoot };
            if (ignorePlayers is not null)
                shot.ignorePlayers.AddRange(ignorePlayers);
            return shoot(shot);
        }

        var plan = selectFreekickAction(specialShotTypes.FREE_KICK);
        if (plan.intent == subPlan.LONG_BALL)
            return TakeLong((cActionLongball)plan.findLastActionOfType(cAction.Type.LONG_BALL)!, spot);
        // An intent other than a long ball or a pass also ends with the nearest man.
        var action = plan.intent == subPlan.PASS ? (cActionPass)plan.findLastActionOfType(cAction.Type.PASS)! : PassToNearest();
        action.freeKick = true;
        return pass(action);
    }

    private cPlayResult TakeLong(cActionLongball action, v3d spot)
    {
        action.foot = chooseFoot(spot, action.passPos);
        return longBall(action);
    }

    /// <summary>
    /// He leaves himself out, or he would be the nearest to his own position.
    /// </summary>
    private cActionPass PassToNearest() =>
        new(
            team.getClosePlayer2(getPosition(0f), 0f, [playerNum]).player,
            null,
            setup.kick.place,
            Foot.RIGHT,
            true,
            PlayerAnimation.NONE,
            false,
            false
        );
}
