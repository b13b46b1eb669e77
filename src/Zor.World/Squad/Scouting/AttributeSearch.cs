namespace Zor.World;

/// <summary>An attribute that players must have in a scout's search.</summary>
public sealed class AttributeSearch
{
    public int attributeID { get; set; }

    public int maximumValue { get; set; }

    public int minimumValue { get; set; }
}
