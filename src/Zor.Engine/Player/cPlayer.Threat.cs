namespace ME;

/// <content>How dangerous he is where he stands.</content>
public sealed partial class cPlayer
{
    private const float wideEdgeStart = 34f;
    private const float wideEdgeEnd = 20.15f;

    /// <summary>The depth of the penalty area.</summary>
    private const float threatHighestBeyondX = 16.5f;

    public float threat { get; set; }

    public float startThreat { get; set; }

    public float endThreat { get; set; }

    /// <summary>
    /// How dangerous he is at a place: from 1 beyond the opponents' back line in the middle down to 0, and -1 when he is too far back.
    /// </summary>
    public float GetThreatLevel(v3d playerPos)
    {
        cTeam opponents = team.otherTeam;
        float end = MathF.Max(opponents.formationReport.formationEdges.backline, threatHighestBeyondX);
        float ahead = playerPos.vx * opponents.goalDirection + 52f,
            across = MathF.Abs(playerPos.vy);
        if (across < wideEdgeEnd && ahead < end)
            return 1f;
        if (currentTacticalPos == TacticalPos.GK)
            return -1f;
        float start =
            end
            - threatHighestBeyondX
            + currentTacticalPos switch
            {
                TacticalPos.DC or TacticalPos.DM or TacticalPos.FC or TacticalPos.FLR => 34.666668f,
                TacticalPos.AM or TacticalPos.AMLR => 39.666668f,
                TacticalPos.DLR or TacticalPos.DMLR or TacticalPos.MC or TacticalPos.MLR => 44.666668f,
                _ => 0f,
            };
        if (ahead > start)
            return -1f;
        float level = 1f - Trig.Pow(Math.Clamp((ahead - end) / (start - end), 0f, 1f), 1.4f);
        float wide = (across - wideEdgeEnd) / (wideEdgeStart - wideEdgeEnd);
        return cGameutil.ApplyWeight(0.3f, wide < 0f ? 1f : 1f - MathF.Min(wide, 1f)) * level;
    }

    /// <summary>How closely the defenders should mark him.</summary>
    public void DetermineMarkingPriority() =>
        markingRequirement = threat switch
        {
            > 0.6f => MarkingType.TIGHT,
            > 0.1f => MarkingType.LOOSE,
            _ => MarkingType.NONE,
        };
}
