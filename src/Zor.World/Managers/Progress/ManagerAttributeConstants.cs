namespace Zor.World;

/// <summary>Converts the level of a skill into the rating that the user sees.</summary>
public static class ManagerAttributeConstants
{
    public const byte StartValue = 25;
    public const byte IncrementValue = 3;

    public static int RatingOf(int level) => level * IncrementValue + StartValue;
}
