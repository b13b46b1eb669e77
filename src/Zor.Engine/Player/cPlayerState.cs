namespace ME;

/// <summary>What a saved state of the match holds of one player: all that the next state is made from.</summary>
public sealed class cPlayerState
{
    public int playerNum;
    public int teamPos;
    public formPlayerTypes type;
    public readonly cPersonState personState = new();
    public float freshness;
    public float startTime;
    public float workDone;
    public float energy;
    public float dribbleChain;
    public int blockerNum;
    public bool standingOff;
    public readonly cPlayerActions playerActions = new();
    public RotationData currRotationData;
    public RotationData prevRotationData;
    public TacticalPos tacticalPos;
    public PlayerRoles tacticalRole;
    public bool makeNewDecision;
    public eDecisionSet prevDecisionSet;
    public cDecisionMemory decision;
    public float formationReactionTime;
    public bool independentRun;
    public v3d? formationPosBaseShape;
    public v3d formationPosition;
    public v3d formationPitchPos;
    public float formationSpeed;
    public float wideAttackingInfluence;
    public v3d lastFormationFromBallPos;
    public v2d formationNoise;
    public v2d prevFormationNoise;
    public float noiseSeedUpdateTime;
    public readonly float[] formationNoiseValues = new float[cPlayer.TOTAL_NOISE_VALUES];
    public v3d stateEndPosition;
    public float threat;
}
