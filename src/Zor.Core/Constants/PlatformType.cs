namespace Zor.Core;

/// <summary>The kind of device that a build is made for.</summary>
public enum PlatformType
{
    Mobile = 1,
    Other = 3,
    Steam = 4,
}
