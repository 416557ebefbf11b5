/*
 * Lets the player put the filled syringe to a seized lock, and models that lock from near.
 * AtSeizedLock prepares the open door, the way on and the zoom, all hidden, and returns the zoom
 * and the area for the empty syringe, which the piano and drum steps later show and hide. Lock
 * builds the planks, the plate, the keyhole and the salt, and Build puts it into the view.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private (ZoomShot Seized, Thing Dry) AtSeizedLock()
    {
        var open = yard.Part(YardRoom.DoorOpen).Hidden();
        toPassage = LeadsOn(yard.Way("side door", passage, 1160, 320, 220, 470), 0).Hidden();
        // Both are hidden at this point; this method hands them to the script and does not show
        // them itself.
        script.BG2Button.AddRange([open, toPassage]);
        var seized = ZoomShot(3, yard.Area("seized door", 1160, 320, 220, 470).Hidden(), SeizedLock.Ground);
        StepsIn(4, seized).Drop(Syringe, SKRectI.Create(520, 440, 220, 260)).Later().SaysFirst(Line(4)).Says(Line(3)).Refuses(Line(6), Tickler)
            .Refuses("Pell_L3_SpiritInLock", Spirit)
            .Hides(seized).Shows(injection).ThenCloses(0.2f).Started.Calls(script.NumberBagsyringe);
        // Covers the rectangle of the step above and refuses the syringe while it is empty.
        // AtOilDrum hides this area when the syringe is filled, which leaves the place to the
        // step.
        var dry = seized.Area("empty syringe", 520, 440, 220, 260).Says(Line(3)).Refuses(Line(4), Syringe).Refuses(Line(6), Tickler)
            .Refuses("Pell_L3_SpiritInLock", Spirit);
        return (seized, dry);
    }
}

/// <summary>The lock of the side door, white with salt, and a tiny swallow on it.</summary>
internal sealed class SeizedLock() : SmallSet(QuayLight.Yard, centimetre: 20, above: 3, far: 110)
{
    private static readonly SeizedLock View = new();
    public static Painting Ground { get; } = View.Background("seized-lock");

    /// <summary>Its keyhole is in the middle.</summary>
    public static Sculpture Lock { get; } = new(c =>
    {
        var (wood, iron, brass) =
            (new Material(new(72, 118, 130), Grain.Wood, 1, 0.7f), Material.Iron.Lit(0.1f), Material.Brass.Lit(-0.12f));
        // The planks stand 12 apart and are 11.7 wide, which leaves joints of 0.3. The balls on
        // the iron band use the same spacing, so one sits in the middle of each plank.
        for (var i = 0; i < 7; i++)
            c.Block(wood.Lit(i % 2 * -0.06f), new(i * 12 - 38, 0, -4), new(11.7f, 70, 5), 0.8f);
        c.Block(iron, new(0, -23, -0.6f), new(86, 5.4f, 2), 0.6f);
        for (var i = 0; i < 7; i++)
            c.Ball(iron.Lit(0.16f), new(i * 12 - 38, -23, 0.6f), new Vector3(1.2f, 1.2f, 0.8f));
        c.Cut(brass, "M-11 -15C-11 -17 -9 -18 -7 -18L7 -18C9 -18 11 -17 11 -15L11 12C11 15 5 16 0 19C-5 16 -11 15 -11 12Z",
            3, 0.9f);
        c.Bolts(Material.Steel, new(0, -3, 1.4f), 17, 24, 0.9f);
        c.Ring(brass.Lit(0.14f), new(0, 0, 1.6f), 4, 0.7f);
        c.Ball(Makings.Dark, new(0, -1, 1.6f), new Vector3(1.7f, 1.7f, 0.5f));
        c.Block(Makings.Dark, new(0, 1.6f, 1.6f), new(1.5f, 4.4f, 0.8f), 0.3f);
        c.Cut(new(new(92, 58, 40), Grain.Metal),
            "M-6 -13.4C-3 -13.6 -1.4 -12.4 0 -10.8C1.4 -12.6 4 -14 7 -14"
                + "C5 -12.4 3.4 -10.4 1.6 -8.8L3 -6L0 -7.6L-2.4 -6L-1.4 -8.8C-3 -10 -4 -12 -6 -13.4Z",
            3.8f, 0.2f);
        using (c.At(19, 2, 0, 0, 90))
            c.Turned(brass, "M0 0L4 0L2 -3L2 -5L4.6 -8C4 -10 2 -10.6 0 -10.6Z", 0.4f);
        var dice = new Dice(new SKRect(1, 2, 3, 4));
        // The first 100 grains crowd 2.6 to 6.6 from the keyhole; the other 50 lie 8 to 13 out.
        for (var i = 0; i < 150; i++)
        {
            var (angle, reach) = (dice.Between(0, MathF.Tau), i < 100 ? dice.Between(2.6f, 6.6f) : dice.Between(8, 13));
            var size = dice.Between(0.4f, i < 100 ? 1 : 0.7f);
            // The plate is 11 wide to each side. At reach 13 and angle 0 a grain would lie at 13
            // and is skipped; after a quarter turn it lies at 0 and stays.
            if (MathF.Abs(MathF.Cos(angle) * reach) > 10)       // none in the air beside the plate
                continue;
            c.Ball(new(new SKColor(214, 222, 230).Lit(dice.Between(-0.1f, 0.05f)), Grain.Stone, 1, 0.5f),
                new(MathF.Cos(angle) * reach, 1 + MathF.Sin(angle) * reach * 1.15f, 1.5f),
                new Vector3(size, size, size * 0.8f), i % 3 == 0 ? 0 : 0.3f);
        }
    });

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Iron);

    protected override void Build(Set set) => set.Put(Lock, 0, 6, 0);
}
