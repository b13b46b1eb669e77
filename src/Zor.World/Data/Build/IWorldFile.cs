namespace Zor.World;

/// <summary>Writes one kind of file of the built world.</summary>
public interface IWorldFile
{
    IEnumerable<BuiltFile> Write(WorldSource world, string folder);
}
