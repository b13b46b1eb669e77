namespace Zor.Core;

/// <summary>Marks a stand-in and says in one sentence what is missing until the real thing takes its place.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Interface, Inherited = false)]
public sealed class PendingAttribute(string missing) : Attribute
{
    public string Missing { get; } = missing;
}
