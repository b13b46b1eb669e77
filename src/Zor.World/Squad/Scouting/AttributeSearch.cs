namespace Zor.World;

/// <summary>One attribute that a search asks for.</summary>
public sealed class AttributeSearch
{
    public int attributeID { get; set; }

    public int maximumValue { get; set; }

    public int minimumValue { get; set; }
}
