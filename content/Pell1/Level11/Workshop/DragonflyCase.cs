/*
 * Builds the close-up of a brass dragonfly under a glass dome, and the drag that frees it.
 * DragonflyCase paints the ground and, as separate pictures, four wings, a body and the dome;
 * AtDragonflyCase lays them into the zoom shot. Until the suction cup is dropped, plain copies of
 * body and wings show through the glass. Then collectable ones take their place, and taking one
 * also hides its twin in the workshop.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtDragonflyCase()
    {
        var lies = workshop.Part(WorkshopRoom.DragonflyOnVelvet);
        var wingsOnIt = WorkshopRoom.WingsOnVelvet.Select(wing => workshop.Part(wing)).ToArray();
        var dome = workshop.Part(WorkshopRoom.GlassDome);
        var velvet = ZoomShot(19, workshop.Area("dragonfly under glass", 950, 426, 250, 230), DragonflyCase.Ground);
        velvet.Rest("tools of a boy").Says("Pell_L11_ToolsOfABoy");
        Letter(velvet.Area("label", 400, 730, 460, 112).Says(Remark(16)), "Pell_L11_Label", width: 430);
        velvet.Trigger.SaysAfterwards("Pell_L11_Velvet");
        var lift = StepsIn(21, velvet);
        // Wing i gets the id FirstWing + i, so the ids after FirstWing belong to the wings. The
        // same i picks the twin on the workshop's velvet, so both lists must keep one order.
        var wings = DragonflyCase.Wings.Select((wing, i) => velvet.Collectable(FirstWing + i, wing).Hidden().Hides(wingsOnIt[i]))
            .ToArray();
        var body = velvet.Collectable(Body, DragonflyCase.Body).Hidden().Hides(lies);
        body.Taken.Says(Remark(16));
        Thing[] underIt = [.. wings, body];
        // Pictures to look at, not to take. They share a group so that one Hides clears them when
        // the collectables in underIt appear.
        var seen = velvet.Group("seen through the glass");
        foreach (var picture in DragonflyCase.Wings.Append(DragonflyCase.Body))
            seen.Part(picture);
        var glass = velvet.Part(DragonflyCase.Dome);
        lift.Drop(SuctionCup, SKRectI.Create(80, 20, 1100, 790)).Says(Remark(15)).Sounds(MuseumSounds.Plop)
            .Plays(0.9f, clip => clip.Vanish(glass)).Hides(seen, dome).Shows(underIt);
    }
}

/// <summary>Velvet under heavy glass: a brass body, and four wings beside it like leaves.</summary>
internal sealed class DragonflyCase() : SmallSet(MuseumLight.Workshop, centimetre: 15, above: 82, far: 500)
{
    private const float Centimetre = 13.4f;

    private static readonly DragonflyCase View = new();
    public static Painting Ground { get; } = View.Background("dragonfly-case");
    internal static IReadOnlyList<Painting> Wings { get; } =
    [
        View.Part("case-wing-1"),
        View.Part("case-wing-2"),
        View.Part("case-wing-3"),
        View.Part("case-wing-4"),
    ];
    public static Painting Body { get; } = View.Part("case-body");
    public static Painting Dome { get; } = View.Part("case-dome");

    protected override void Build(Set set)
    {
        var velvet = new Material(new(112, 42, 78), Grain.Cloth, 1.4f);
        set.Boards(Material.Walnut.Of(new(128, 88, 56)), 0, 8, 0, 110, 76, boards: 5);
        set.Shape(c =>
        {
            using (c.At(0, 7, -1))
                c.Ball(Material.Brass.Lit(-0.1f), default, new Vector3(39.4f, 2.4f, 26.4f));
            c.Ball(velvet, new(0, 6, -1), new Vector3(37, 4, 24.6f));
            // Sixty-five points for 64 steps: i = 0 and i = 64 both fall at x 0, z 23.2, which
            // closes the gilt ring. Its radii, 36.6 and 24.2, stay just inside the velvet's 37 and
            // 24.6.
            c.Bend(Material.Gilt.Lit(0.2f), 0.8f, 0.8f, 0, [.. Enumerable.Range(0, 65).Select(i => MathF.SinCos(i * MathF.Tau / 64))
                .Select(at => new Vector3(at.Sin * 36.6f, 5, at.Cos * 24.2f - 1))]);
            c.Block(Material.Parchment.Of(new(222, 208, 178)), new(0, 2, 23.6f), new(30.6f, 0.7f, 7.6f), 0.3f);
        });
        set.Put(Set.Lying(Finds.Paintbrush, 40), -36, 6, 22, scale: 0.6f);
        set.Put(Finds.Gear, 36, 7, 22, nod: -88, scale: 0.5f);
        set.Put(Finds.Magnifier, 36, 7, -14, nod: -86, roll: 30, scale: 0.5f);
    }

    protected override void Air(Scenery s)
    {
        foreach (var i in Enumerable.Range(0, Dragonfly.Wings))
        {
            // Even i goes left, i below 2 goes up, each 64 to the side of the body at 630: wing 0
            // lands at 566, 366 and wing 3 at 694, 474. The names count from one, as the list in
            // Wings does.
            var (x, y) = (i % 2 == 0 ? 566 : 694, i < 2 ? 366 : 474);
            s.Apart($"case-wing-{i + 1}", p => p.PutAt(Dragonfly.Wing(i), x, y, Centimetre, Footing.Lying));
        }
        s.Apart("case-body", p => p.PutAt(Dragonfly.Body, 630, 426, Centimetre, Footing.Lying));
        s.Apart("case-dome", p => WorkshopRoom.Dome(p, 630, 812, 980));
    }
}
