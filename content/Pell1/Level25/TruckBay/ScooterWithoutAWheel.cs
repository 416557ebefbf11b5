/*
 * Lets the player take the dynamo off a scooter's fork with two tools in a fixed order: the
 * spanner removes the nut, then the pliers remove the wire. The dynamo is painted twice in one
 * place, once as a fixed part and once as something to collect, and the second step exchanges
 * them. Collecting it also hides its picture in the bay. ScooterWithoutAWheel paints the close-up
 * and its removable pieces.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private void AtScooter()
    {
        var far = bay.Part(BayRoom.Dynamo);
        var scooter = ZoomShot(9, bay.Area("scooter", BayRoom.ScooterAt), ScooterWithoutAWheel.Ground);
        scooter.Area("scooter itself", ScooterWithoutAWheel.Itself).Says("Pell_L25_Bay_Scooter_Itself");
        scooter.Area(ScooterWithoutAWheel.OilCan).Says("Pell_L25_Bay_OilCan");
        var take = StepsIn(4, scooter, inOrder: true);
        var dynamo = scooter.Collectable(Dynamo, ScooterWithoutAWheel.Dynamo).Hides(far);
        var (wire, nut) = (scooter.Part(ScooterWithoutAWheel.Wire), scooter.Part(ScooterWithoutAWheel.Nut));
        scooter.Greets("Pell_L25_Bay_Scooter", of: nut);
        var held = scooter.Part(ScooterWithoutAWheel.Held);
        // Hidden until the pliers step shows it, so that the dynamo can't be taken while nut and
        // wire still hold it.
        dynamo.Hidden();
        // The nut makes one and a half turns (540) up to 0.7, then flies up by 260 until the clip
        // ends at 1.
        take.Drop(Spanner, ScooterWithoutAWheel.Around).Says(Line(5)).Sounds(HouseSounds.GearTurns).Plays(1, clip => clip.Spin(nut, 540, until: 0.7f).Shift(nut, 0, -260, 0.7f, 1, Ease.InQuad)).Hides(nut);
        take.Drop(Pliers, ScooterWithoutAWheel.Around).Says(Line(6)).SaysFirst(Line(5)).Sounds(InterfaceSounds.SmallClick).Plays(0.7f, clip => clip.Shift(wire, 40, -240, 0.2f, 0.7f, Ease.InQuad)).Hides(wire, held).Shows(dynamo);
    }
}

/// <summary>A fork, and on it a small bottle that makes light as soon as somebody is in a hurry.</summary>
internal sealed class ScooterWithoutAWheel() : BayView(1560, 330, centimetre: 7, above: 8, far: 320)
{
    private const float Floor = 46, X = -18;

    /// <summary>Nut, wire and dynamo are near together: all of it takes both tools.</summary>
    public static SkiaSharp.SKRectI Around { get; } = SkiaSharp.SKRectI.Create(730, 380, 300, 330);

    public static SkiaSharp.SKRectI Itself { get; } = SkiaSharp.SKRectI.Create(10, 30, 880, 720);

    private static readonly ScooterWithoutAWheel View = new();
    public static Painting Ground { get; } = View.Background("scooter-near");
    public static Painting Dynamo { get; } = View.Part("dynamo-comes-off");
    public static Painting OilCan { get; } = View.Detail("empty-oil-can");
    public static Painting Held { get; } = View.Part("dynamo-on-the-fork");
    public static Painting Nut { get; } = View.Part("nut-of-the-dynamo");
    public static Painting Wire { get; } = View.Part("wire-of-the-dynamo");

    protected override void Build(Set set)
    {
        set.Stones(BayClay.Flag, 0, Floor, 0, 300, 140, 30);
        set.Put(BayClay.Scooter, X, Floor, 0);
        // One sculpture at one place under two names: nobody sees the held dynamo being exchanged
        // for the collectable one.
        foreach (var name in new[] { "dynamo-comes-off", "dynamo-on-the-fork" })
            set.Apart(name, new(BayClay.DynamoOnItsFork), X, Floor, 0);
        set.Apart("nut-of-the-dynamo", new(c =>
        {
            using var facing = c.At(53, -20, 22);
            c.Cut(Material.Brass, "M4.4 0L2.2 3.9L-2.2 3.9L-4.4 0L-2.2 -3.9L2.2 -3.9Z", 3, 0.4f);
            c.Ball(Makings.Dark, new(0, 0, 1.6f), new Vector3(1.6f, 1.6f, 0.5f));
        }), X, Floor, 0);
        set.Apart("wire-of-the-dynamo", new(c =>
        {
            using var around = c.At(54, -26, 13, 0, 0, -18);
            // A coil of 24 points, 0.8 radians apart: the last is at 18.4 radians, not quite three
            // turns, and 7.82 higher than the first.
            c.Bend(Makings.Glaze(new(226, 178, 70)), 0.8f, 0.8f, 0, [.. Enumerable.Range(0, 24).Select(i => (Turn: i * 0.8f, i)).Select(at => new Vector3(MathF.Cos(at.Turn) * 9.4f, -at.i * 0.34f, MathF.Sin(at.Turn) * 9.4f))]);
        }), X, Floor, 0);
        set.Named("empty-oil-can", Finds.OilCan, 70, Floor, 2, -30);
    }
}
