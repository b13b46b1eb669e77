namespace Zor.Desktop;

/// <summary>How a piece of clothing for the upper body is cut.</summary>
public enum Cut
{
    Blazer,
    Jumper,
    Shirt,
    Jacket,
    TShirt,
}
