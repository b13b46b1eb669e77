namespace Zor.Desktop;

/// <summary>How much work goes into a picture in 3D.</summary>
public enum QualityLevel
{
    /// <summary>Light enough for a processor without a graphics card.</summary>
    LOW = 0,
    MEDIUM = 1,
    HIGH = 2,
}
