namespace Zor.World;

/// <summary>Every season id that was started; its place in the list is the number under which records keep it.</summary>
public partial class SeasonIDStringManager
{
    public List<string> seasonIdIndex { get; set; } = [];
}
