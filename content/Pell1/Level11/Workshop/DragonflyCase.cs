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
        Letter(velvet.Area("label", 400, 730, 460, 112).Says(Remark(16)), "Pell_L11_Label", width: 430);
        var lift = StepsIn(21, velvet);
        var wings = DragonflyCase.Wings.Select((wing, i) => velvet.Collectable(FirstWing + i, wing).Hidden().Hides(wingsOnIt[i]))
            .ToArray();
        var body = velvet.Collectable(Body, DragonflyCase.Body).Hidden().Hides(lies);
        body.Taken.Says(Remark(16));
        Thing[] underIt = [.. wings, body];
        var seen = velvet.Group("seen through the glass");
        foreach (var picture in DragonflyCase.Wings.Append(DragonflyCase.Body))
            seen.Part(picture);
        var glass = velvet.Part(DragonflyCase.Dome);
        lift.Drop(SuctionCup, SKRectI.Create(80, 20, 1100, 790)).Says(Remark(15)).Sounds(MuseumSounds.Plop)
            .Plays(0.9f, clip => clip.Vanish(glass)).Hides(seen, dome).Shows(underIt);
    }
}

/// <summary>Velvet under heavy glass: a brass body, and four wings beside it like leaves.</summary>
internal sealed class DragonflyCase() : CloseUp(MuseumLight.Workshop)
{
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

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Walnut.Of(new(140, 98, 62)), 172);
            using var velvet = Paths.Oval(new SKRect(60, 40, 1200, 800));
            p.Shadow(velvet, 20);
            p.Shape(velvet, Material.Velvet.Of(new(104, 38, 72)));
            p.Line(velvet, new(226, 180, 96), 12);
            p.Form(new SKRect(400, 730, 860, 842), Material.Parchment.Of(new(246, 236, 210)), 6);
        });
        foreach (var i in Enumerable.Range(0, Dragonfly.Wings))
        {
            var (x, y) = (i % 2 == 0 ? 350f : 910, i < 2 ? 330f : 560);
            s.Apart($"case-wing-{i + 1}",
                p => p.Put(new Prop(Dragonfly.Wing(i)) { Turn = i % 2 == 0 ? -6 : 6 }, x, y, i < 2 ? 150 : 110, Footing.Lying));
        }
        s.Apart("case-body", p => p.Put(Dragonfly.Whole(wings: 0, hasEye: false), 630, 690, 590, Footing.Lying));
        s.Apart("case-dome", p => WorkshopRoom.Dome(p, 630, 812, 980));
    }
}
