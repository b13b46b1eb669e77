namespace Zor.Desktop;

/// <summary>The steps in which the user designs his own club.</summary>
public enum CreateClubStep
{
    Name,
    Badge,
    HomeKit,
    AwayKit,
    League,
}
