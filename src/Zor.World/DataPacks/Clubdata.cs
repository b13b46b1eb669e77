namespace Zor.World;

/// <summary>The names of a club, found by its data id, and what it wears. A kit that is not given stays as it was.</summary>
public sealed class Clubdata
{
    public short ID { get; set; }

    public string? Name { get; set; }

    public string? ShortName { get; set; }

    public string? ImageURL { get; set; }

    /// <summary>Six hex digits, like all colours here.</summary>
    public string? HomeColour1 { get; set; }

    public string? HomeColour2 { get; set; }

    /// <summary>The name of a <see cref="KitStyleAssetID"/>.</summary>
    public string? HomeStyle { get; set; }

    public string? AwayColour1 { get; set; }

    public string? AwayColour2 { get; set; }

    public string? AwayStyle { get; set; }
}
