namespace Zor.Desktop;

/// <summary>The kinds of placeholders for missing pictures.</summary>
public enum PlaceholderKind
{
    Person,
    Club,
    CreatedClub,
}
