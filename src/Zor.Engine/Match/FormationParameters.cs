namespace ME;

/// <summary>How formation lines follow the ball and how closely men mark; one set serves a whole match.</summary>
public sealed record FormationParameters
{
    public float def_back_start_deep { get; init; } = 20f;
    public float def_back_scale_deep { get; init; } = -7f;
    public float def_back_start { get; init; } = 15f;
    public float def_back_scale { get; init; } = -5f;
    public float def_back_start_high { get; init; } = 13f;
    public float def_back_scale_high { get; init; } = -6f;
    public float def_back_pow { get; init; } = 1.2f;
    public float def_back_smooth_base { get; init; } = 2.5f;
    public float def_back_smooth_relative { get; init; } = 3f;
    public float def_back_smooth_base_push { get; init; } = 10f;
    public float def_back_smooth_relative_push { get; init; } = 3f;
    public float def_back_behind_dist { get; init; } = 4f;
    public float def_back_behind_smooth { get; init; } = 0.1f;
    public float marking_dist_start { get; init; } = 0.3f;
    public float marking_dist_formation { get; init; } = 0.15f;
    public float marking_dist_run { get; init; } = 0.5f;
}
