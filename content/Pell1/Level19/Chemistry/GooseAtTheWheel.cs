using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>She only lets go of one wheel for another.</summary>
    private void AtGoose()
    {
        var (iron, red) = (chemistry.Part(ChemistryRoom.IronWheel), chemistry.Part(ChemistryRoom.ToyWheel).Hidden());
        var goose = ZoomShot(31, chemistry.Area("goose at the wheel", 390, 590, 220, 250).AlsoTouchedAt(SKRectI.Create(466, 476, 50, 114)).SaysAfterwards("Pell_L19_Goose_Later"), GooseAtTheWheel.Ground);
        Words(goose, ("Licence", 150, 725, 230, 130));
        var swap = StepsIn(25, goose);
        var wheel = goose.Collectable(Handwheel, GooseAtTheWheel.Free).Hidden();
        var (calm, honks) = (goose.Part(GooseAtTheWheel.Calm), goose.Part(GooseAtTheWheel.Honks).Hidden());
        var (held, toy) = (goose.Part(GooseAtTheWheel.Held), goose.Part(GooseAtTheWheel.Toys).Hidden());
        swap.Drop(ToyWheel, GooseAtTheWheel.Calm.Area).Says(Line(16)).Refuses("Pell_L19_Goose_Feathers", Duster).Hides(iron).Shows(red).Plays(2.6f, clip => clip
            .Vanish(held, 0, 0.3f).Appear(toy, 0.3f, 0.5f).Appear(wheel, 0.5f, 0.8f)
            .Turn(toy, 24, 0.9f, 1.1f).Turn(toy, -24, 1.1f, 1.5f).Turn(toy, 0, 1.5f, 1.8f)
            .At(1, Sound(ChemistrySounds.Honk).Play).Show(honks, 1).Hide(calm, 1).Hide(honks, 1.3f).Show(calm, 1.3f)
            .At(1.7f, Sound(ChemistrySounds.Honk).Play).Show(honks, 1.7f).Hide(calm, 1.7f).Hide(honks, 2.2f).Show(calm, 2.2f))
            .Completed.Says(Line(17));
    }
}

/// <summary>Whoever strung her together gave her something to do.</summary>
internal sealed class GooseAtTheWheel() : ChemistryNear(900, 420, centimetre: 7.1f, above: 6, far: 260)
{
    private const float Foot = 48, Turned = 24;

    private static readonly GooseAtTheWheel View = new();
    public static Painting Ground { get; } = View.Background("goose-near");
    public static Painting Calm { get; } = View.Part("goose");
    public static Painting Honks { get; } = View.Part("goose-honks");
    public static Painting Held { get; } = View.Part("iron-wheel-held");
    public static Painting Toys { get; } = View.Part("toy-wheel-held");
    public static Painting Free { get; } = View.Part("iron-wheel-free");

    /// <summary>Red, with a horn.</summary>
    public static Sculpture Toy { get; } = new(c =>
    {
        Material red = Makings.Glaze(new(230, 60, 58)), yellow = Makings.Glaze(new(250, 204, 70));
        c.Ring(red, default, 12.4f, 2.2f);
        foreach (var turn in new[] { 0, 120, 240 })
            using (c.At(0, 0, 0, roll: turn))
                c.Rod(red, 1.6f, 1.6f, 0, default, new(0, 11, 0));
        c.Ball(yellow, new(0, 0, 1.4f), new Vector3(4.6f, 4.6f, 3));
    });

    protected override void Build(Set set)
    {
        set.Stones(ChemistryClay.Lilac.Lit(-0.1f) with { Gloss = 0.2f, IsMatt = true }, 0, Foot, 0, 190, 150, 30);
        set.Apart("goose", ChemistryClay.Goose, -4, Foot, 0, Turned);
        set.Apart("goose-honks", ChemistryClay.GooseHonks, -4, Foot, 0, Turned);
        set.Apart("iron-wheel-held", ChemistryClay.InHerWings(ChemistryFinds.Handwheel), -4, Foot, 0, Turned);
        set.Apart("toy-wheel-held", ChemistryClay.InHerWings(Toy), -4, Foot, 0, Turned);
        set.Put(Finds.Cap, 44, Foot, 14, -20, scale: 1.2f);
        set.Put(Finds.Goggles, -47, Foot, 18, 30, scale: 1.1f);
        set.Shape(c =>        // her licence
        {
            using var lies = c.At(-48, Foot - 4, 32, 14, -50);
            c.Block(Makings.Glaze(new(236, 160, 176)), default, new(24, 16, 0.8f), 0.6f);
            c.Raise(Makings.Dark, "MAY DRIVE", new(0, -3, 0.5f), 3.4f);
            c.Ball(ChemistryClay.Bone, new(-7, 2.6f, 0.6f), new Vector3(2.6f, 2.6f, 0.5f));
            for (var i = 0; i < 3; i++)
                c.Rod(Makings.Dark, 0.25f, 0.25f, 0, new(-2, 1 + i * 2, 0.5f), new(8 - i * 2, 1 + i * 2, 0.5f));
        });
        set.Apart("iron-wheel-free", new(c =>
        {
            using (c.At(0, -14, 0, 14, -16))
                c.Put(ChemistryFinds.Handwheel);
        }), 42, Foot - 1, 34);
    }
}
