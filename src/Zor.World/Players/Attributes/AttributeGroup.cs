namespace Zor.World;

/// <summary>The three groups in which attributes are shown.</summary>
public enum AttributeGroup
{
    Technical = 0,
    Mental = 1,
    Physical = 2,
}
