using System.Numerics;
using Avalonia;

namespace Zor.Desktop;

/// <summary>
/// The club's site by night: its stadium, the four buildings around it, and the town beyond. The user can turn it round and move closer.
/// </summary>
public sealed class SiteScene : Scene
{
    private const float Unit = 8,
        PlotSize = 10 * Unit,
        Gap = 14,
        Ease = .45f,
        Angle = 34,
        TurnedAtFirst = -25,
        TurnPerSecond = 1,
        Degree = MathF.PI / 180,
        NameRoom = 26,
        Nearest = .36f,
        Farthest = 1.15f,
        HalfPitchLength = 58,
        HalfPitchWidth = 48;

    private readonly float end;
    private Damped eye,
        aim;
    private float turned = TurnedAtFirst,
        nearness = 1;

    /// <param name="site">What the club has built and is building.</param>
    /// <param name="before">The last scene of the site. The camera goes on from where it was there.</param>
    public SiteScene(SiteRecipe site, GroundLook ground, SiteScene? before = null)
    {
        Site = site;
        end = ground.Pieces.Max(piece => StandProfile.Of(Math.Max(piece.Level, piece.Next)).End);
        var stands = new StadiumGenerator(site.Club, site.Club);
        stands.GenerateStadium(ground, showCrowd: false);
        Models =
        [
            .. Surroundings.Ground(),
            .. Surroundings.Create(site.Club.Id, place => (int)place % 2 == (int)StadiumPos.NORTH_EAST % 2),
            .. Furniture.Create(site.Club, ground.Mowing, out _),
            .. stands.Models,
            .. SitePlan.Sections.Where(section => section != SiteSection.Stadium).SelectMany(Building),
        ];
        Lighting = StadiumLight.Visit;
        HasShadows = false;
        if (before != null)
            (eye, aim, turned, nearness, Focus, Covered, Aspect) = (
                before.eye,
                before.aim,
                before.turned,
                before.nearness,
                before.Focus,
                before.Covered,
                before.Aspect
            );
        else
            Jump();
        stands.ShowFor(new(0, 400, -400));
        Look();
    }

    public SiteRecipe Site { get; }

    public override IReadOnlyList<SceneModel> Models { get; }

    public SiteSection Focus { get; set; }

    /// <summary>The share of the picture's width, at the right, that panels cover.</summary>
    public float Covered { get; set; }

    /// <summary>Width by height of the picture.</summary>
    public float Aspect { get; set; } = Camera.UsualAspect;

    /// <summary>Whether the site turns slowly by itself while nobody turns it.</summary>
    public bool TurnsItself { get; set; }

    /// <summary>Whether nothing moves, so that no further pictures are needed.</summary>
    public bool IsStill =>
        !(TurnsItself && Focus == SiteSection.Overview)
        && Vector3.Distance(eye.Value, Places.Eye) < .2f
        && Vector3.Distance(aim.Value, Places.Aim) < .2f;

    public void Turn(float degrees) => turned += degrees;

    /// <param name="steps">Steps of the mouse wheel; above 0, the camera moves closer.</param>
    public void Approach(float steps) => nearness = Math.Clamp(nearness * MathF.Pow(.88f, steps), Nearest, Farthest);

    public void Jump()
    {
        eye.Jump(Places.Eye);
        aim.Jump(Places.Aim);
        Look();
    }

    public override void Advance(double seconds)
    {
        base.Advance(seconds);
        if (TurnsItself && Focus == SiteSection.Overview)
            turned += (float)seconds * TurnPerSecond;
        eye.Travel(Places.Eye, Ease, (float)seconds);
        aim.Travel(Places.Aim, Ease, (float)seconds);
        Look();
    }

    public override void DrawFlat(PitchCanvas canvas) { }

    /// <summary>
    /// Where to write the name of a section so that it hides nothing of it, with x and y from 0 to 1, counted from the upper left corner.
    /// That is at the near end of its plot, or above its roofs if the stadium stands in front of it. Null if the section is behind the
    /// camera.
    /// </summary>
    public (Point At, bool IsAbove)? NameOf(SiteSection section)
    {
        const float roofs = 20;
        bool isStadium = section == SiteSection.Stadium;
        float across = isStadium ? HalfPitchLength + end : PlotSize / 2,
            deep = isStadium ? HalfPitchWidth + end : PlotSize / 2;
        var middle = See(section, default);
        bool isAbove = isStadium || middle.W > See(SiteSection.Stadium, default).W;
        var corners = new[] { (across, deep), (across, -deep), (-across, deep), (-across, -deep) }
            .Select(corner => See(section, new Vector3(corner.Item1, isAbove ? roofs : 0, corner.Item2)))
            .ToList();
        if (middle.W <= 0 || corners.Exists(corner => corner.W <= 0))
            return null;
        var heights = corners.Select(corner => (1 - corner.Y / corner.W) / 2);
        return (new Point((middle.X / middle.W + 1) / 2, isAbove ? heights.Min() : heights.Max()), isAbove);

        Vector4 See(SiteSection seen, Vector3 from) => Vector4.Transform(MiddleOf(seen) + from, Camera.Matrix(Aspect));
    }

    /// <summary>The section at a point of the picture, with x and y from 0 to 1, counted from the upper left corner.</summary>
    public SiteSection? SectionAt(Point seen)
    {
        if (Camera.GroundAt((float)seen.X, (float)seen.Y, Aspect) is not { } ground)
            return null;
        foreach (var section in SitePlan.Sections)
        {
            bool isStadium = section == SiteSection.Stadium;
            var away = Vector3.Abs(ground - MiddleOf(section));
            if (away.X < (isStadium ? HalfPitchLength + end : PlotSize / 2) && away.Z < (isStadium ? HalfPitchWidth + end : PlotSize / 2))
                return section;
        }
        return null;
    }

    private (Vector3 Eye, Vector3 Aim) Places
    {
        get
        {
            var (sin, cos) = MathF.SinCos(turned * Degree);
            var outwards = new Vector3(sin, 0, -cos);
            Vector3 middle = MiddleOf(Focus),
                from,
                to;
            if (Focus == SiteSection.Overview)
            {
                float far = (370 + end * 2.6f) * nearness;
                // Leaves room at the bottom for the name of the nearest section.
                to = outwards * NameRoom + new Vector3(0, 4, 0);
                from = to + outwards * far * .84f + new Vector3(0, far * .62f, 0);
            }
            else
            {
                // Looks at the building from outside the site, with the stadium behind it.
                var away = Vector3.Normalize(Vector3.Normalize(middle) + new Vector3(middle.Z, 0, -middle.X) / middle.Length() * .45f);
                if (Focus == SiteSection.ClubZone)
                    // From the same side as in the drawings of the club zone, with the shop in the middle.
                    (away, middle) = (Vector3.Normalize(new(1, 0, -1)), middle + new Vector3(-.9f, 0, 1.7f) * Unit);
                (from, to) = (middle + away * 126 + new Vector3(0, 74, 0), middle + new Vector3(0, 8, 0));
            }
            // Moves the picture to the left, out from under the panels at the right.
            var ahead = Vector3.Normalize(to - from);
            var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
            float half = Vector3.Distance(from, to) * MathF.Tan(Angle / 2 * Degree) * MathF.Max(Aspect, Camera.UsualAspect);
            var aside = right * half * Covered;
            return (from + aside, to + aside);
        }
    }

    private void Look() => Camera = new(eye.Value, aim.Value, Angle) { Near = 10, Far = 1300 };

    private Vector3 MiddleOf(SiteSection section)
    {
        float across = HalfPitchLength + end + Gap + PlotSize / 2,
            deep = HalfPitchWidth + end + Gap + PlotSize / 2;
        return section switch
        {
            SiteSection.Training => new(0, 0, -deep),
            SiteSection.Scouting => new(0, 0, deep),
            SiteSection.YouthAcademy => new(-across, 0, 0),
            SiteSection.ClubZone => new(across, 0, 0),
            _ => default,
        };
    }

    private IEnumerable<SceneModel> Building(SiteSection section)
    {
        var (kind, level, isGrowing) = section switch
        {
            SiteSection.Training => (BuildingKind.Training, Site.Levels.Training, Site.Works.Training),
            SiteSection.YouthAcademy => (BuildingKind.Youth, Site.Levels.Youth, Site.Works.Youth),
            SiteSection.Scouting => (BuildingKind.Scouting, Site.Levels.Scouting, Site.Works.Scouting),
            _ => (BuildingKind.ClubZone, Site.Levels.ClubZone, Site.Works.ClubZone),
        };
        var solid = new SolidModel(MiddleOf(section) + new Vector3(-PlotSize / 2, .1f, PlotSize / 2), Unit);
        solid.Ground(Shade.Of("#1F443B"), -.4, -.4, 10.8, 10.8);
        new BuildingArtist(SolidModel.Nowhere, new BuildingRecipe(kind, level, Site.Club, IsGrowing: isGrowing), solid).Draw();
        if (isGrowing)
            solid.Crane(9.3, 7.2);
        return solid.Models;
    }
}
