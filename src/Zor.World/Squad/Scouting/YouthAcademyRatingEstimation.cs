namespace Zor.World;

/// <summary>The academy's estimates of ratings.</summary>
public sealed class YouthAcademyRatingEstimation : PlayerRatingEstimation
{
    public override Facility FacilityID => Facility.YouthAcademy;

    public override int MinRange => FacilitiesConfig.YOUTH_REPORT_MIN_RANGE;

    public override int MaxRange => FacilitiesConfig.YOUTH_REPORT_MAX_RANGE;

    public override int MinAccuracy => FacilitiesConfig.YOUTH_REPORT_MIN_ACCURACY;

    public override int MaxAccuracy => FacilitiesConfig.YOUTH_REPORT_MAX_ACCURACY;
}
