namespace Zor.World;

/// <summary>The scouts' estimates of ratings.</summary>
public sealed class ScoutPlayerRatingEstimation : PlayerRatingEstimation
{
    public override Facility FacilityID => Facility.Scouting;

    public override int MinRange => FacilitiesConfig.SCOUTING_REPORT_MIN_RANGE;

    public override int MaxRange => FacilitiesConfig.SCOUTING_REPORT_MAX_RANGE;

    public override int MinAccuracy => FacilitiesConfig.SCOUTING_REPORT_MIN_ACCURACY;

    public override int MaxAccuracy => FacilitiesConfig.SCOUTING_REPORT_MAX_ACCURACY;
}
