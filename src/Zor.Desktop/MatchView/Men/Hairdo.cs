namespace Zor.Desktop;

/// <summary>The outline of a head of hair.</summary>
enum Hairdo
{
    None,
    Cropped,
    Short,
    Full,
    Long,
    Afro,
    SmallAfro,
    Locks,
    Ridge,
    Tail,
    Curls,
    Fringe,
    Bun,
}
