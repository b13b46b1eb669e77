namespace Zor.Desktop;

/// <summary>What stands where a picture is missing.</summary>
public enum PlaceholderKind
{
    Person,
    Club,
    CreatedClub,
}
