namespace Zor.World;

/// <summary>How a skill's level is shown as a rating.</summary>
public static class ManagerAttributeConstants
{
    public const byte StartValue = 25;
    public const byte IncrementValue = 3;

    public static int RatingOf(int level) => level * IncrementValue + StartValue;
}
