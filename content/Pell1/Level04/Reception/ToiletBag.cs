/*
 * A click on the flap in the close-up opens a toilet bag, brings out the scissors to collect and
 * swaps the shut bag in the reception for an open one. AtLuggageTrolley wires this up from the
 * paintings that ToiletBag holds as static properties. Build models the close-up and InRoom the
 * bag by itself; both go through Bag, Flapped and Gaping, so a changed measurement there reaches
 * both. Negative y is up, and the bag's own origin lies at its base, with the rim at y -16.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtLuggageTrolley()
    {
        var bag = ZoomShot(0, reception.Area("luggage trolley", 248, 516, 268, 396), ToiletBag.Ground);
        var open = StepsIn(1, bag);
        var (shutInRoom, openInRoom) = (reception.Part(ReceptionRoom.BagShut), reception.Part(ReceptionRoom.BagOpen).Hidden());
        var scissors = bag.Collectable(Scissors, ToiletBag.Scissors).Hidden();
        var flap = bag.Part(ToiletBag.Flap);
        var gapes = bag.Part(ToiletBag.Gapes).Hidden();
        // Flap and gapes are added after the scissors, so the scissors' button is brought in front
        // of them. TriggerButton and Parent must both exist by now, or this line throws.
        scissors.Record.TriggerButton!.Object.Parent!.MoveToFront();
        // Flap and gaping lid change places in the same clip that shows the scissors. The two room
        // parts are swapped as well, so the reception agrees with the close-up.
        open.Click(flap).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(scissors).Vanish(flap, until: 0.3f).Appear(gapes, until: 0.3f)).Hides(shutInRoom).Shows(openInRoom);
    }
}

/// <summary>On top of the luggage trolley: a crocodile that was a toilet bag too soon.</summary>
internal sealed class ToiletBag() : SmallSet(HotelLight.Reception, centimetre: 16, above: 34, far: 130)
{
    private static readonly Material Crocodile = new(new(104, 146, 84), Grain.Leather, 2.4f, 1, 0.24f),
        Lining = new(new(186, 66, 74), Grain.Cloth, 1, 0.9f), Trunk = new(new(146, 88, 56), Grain.Leather, 1, 0.8f, 0.14f);

    /// <summary>
    /// Has to stand above the paintings: static initialisers run in textual order, and those below
    /// call into View, which would still be null.
    /// </summary>
    private static readonly ToiletBag View = new();
    public static Painting Ground { get; } = View.Background("toilet-bag");
    public static Painting Scissors { get; } = View.Part("toilet-bag-scissors");
    public static Painting Flap { get; } = View.Part("toilet-bag-flap");
    public static Painting Gapes { get; } = View.Part("toilet-bag-gapes");

    protected override void Behind(Painter p)
    {
        // The reception's own painting serves as a blurred backdrop. The half transparent veil
        // comes second, or the blur would cover it.
        p.Blurred(ReceptionRoom.Ground, -200, -1000, 2.4f);
        p.Fill(Whole, new SKColor(64, 26, 44).Fade(0.5f));
    }

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Centre 26 and height 26 put the trunk's top at y 13, the height at which hat box,
            // suitcase and bag are placed. Move one and the others must follow.
            c.Block(Trunk, new(0, 26, -2), new(88, 26, 54), 3.4f);                              // it lies on somebody's trunk
            c.Rod(Trunk.Lit(-0.3f), 0.5f, 0.5f, 0, new(-44, 20, 25.2f), new(44, 20, 25.2f));
            foreach (var x in new[] { -33f, 33 })
            {
                c.Block(Trunk.Lit(-0.4f), new(x, 26, -2), new(5, 26.8f, 54.8f), 1.2f);
                c.Block(Material.Brass, new(x, 24, 25.8f), new(7, 6, 1.4f), 0.6f);
            }
            foreach (var side in new[] { -1, 1 })                                               // the trolley's bow
                c.Bend(HotelMaterials.Gold, 1.9f, 1.9f, 0, new(side * 50, 60, -26), new(side * 50, 0, -26), new(side * 44, -50, -26));
        });
        set.Shape(c =>
        {
            using (c.At(-29, 13, -20))                                                         // a hat box with a bow
            {
                c.Turned(Cloth(new(112, 150, 176)), "M0 0L13 0L13.4 -15L0 -15Z", 0.8f);
                c.Turned(Cloth(new(138, 174, 196)), "M0 -13L14.6 -13L14.6 -18L0 -18.6Z", 0.9f);
                c.Rod(Cloth(new(190, 64, 68)), 1, 1, 0, new(0, -18.8f, -14), new(0, -18.8f, 14), new(0, 0, 14));
                using (c.At(0, -19.4f, 0, 20, -56))
                    c.Bow(Cloth(new(190, 64, 68)), default, 6);
            }
        });
        set.Put(Finds.Suitcase, 27, 13, -20, turn: -8, scale: 0.76f);
        set.Shape(c =>
        {
            // With its base at y 13 the bag has its rim at 13 - 16 = -3. The offset ends with the
            // lambda.
            using var bag = c.At(0, 13, 6);
            Bag(c);
        });
        // The bag's hollow reaches down to y 11.5 here, so things placed at 8 or 9 lie inside it.
        set.Put(Finds.Lotion, 13, 9, 4, turn: 20, roll: 16, scale: 0.72f);
        set.Put(Finds.Toothbrush, -14, 9, 3, turn: -10, roll: -62, scale: 0.7f);
        set.Put(Finds.Soap, -8, 8, 9, turn: 30, scale: 0.5f);
        // The names given to Apart must match those that View.Part asks for above. These three are
        // separate paintings because they appear or vanish by themselves.
        set.Apart("toilet-bag-scissors", HotelItems.Scissors.Sculpture!, 0, 8, 6, turn: 8, nod: -26, roll: 12, scale: 0.9f);
        // Flapped is modelled around the rim and so goes to -3. Gaping makes the step of -16
        // itself and therefore starts from the base, at 13.
        set.Apart("toilet-bag-flap", new(Flapped), 0, -3, 6);
        set.Apart("toilet-bag-gapes", new(Gaping), 0, 13, 6);
    }

    /// <summary>As it lies on the luggage in the reception.</summary>
    public static Sculpture InRoom(bool isOpen) => new(c =>
    {
        Bag(c);
        if (isOpen)
        {
            Gaping(c);
            return;
        }
        using var on = c.At(0, -16, 0);
        Flapped(c);
    });

    /// <summary>Its upper jaw stands up behind the bag, red inside.</summary>
    private static void Gaping(Clay c)
    {
        // The hinge sits on the rim at the back edge and tilts whatever follows. The next step, 13
        // forward, puts the lid's back edge on the hinge; without it the lid would turn about its
        // middle.
        using var hinge = c.At(0, -16, -13, nod: -62);
        using var jaw = c.At(0, 0, 13);
        Flapped(c);
        // The lid's underside is at -1 + 3.5 = 2.5. The lining spans 1.8 to 3.4, so it sinks into
        // the leather and still shows.
        c.Block(Lining, new(0, 2.6f, 0), new(43, 1.6f, 21), 0.7f);
    }

    private static void Bag(Clay c)
    {
        c.Block(Crocodile, new(0, -8, 0), new(48, 16, 25), 6);
        c.Ball(Crocodile, new(0, -4, 0), new Vector3(27, 5, 15), join: 5);                 // it is full
        // Cut after block and bulge, so that it hollows both. It spans y -22.5 to -1.5: open at
        // the rim, with 1.5 of the block left as floor.
        c.Block(Lining, new(0, -12, 0), new(41, 21, 18), 5, cut: true);
        for (var i = 0; i < 30; i++)                                                       // half a zip around its mouth
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 30);
            // Stretching sine and cosine by 1.24 and capping them at 1 turns the ellipse into a
            // rounded rectangle. At i = 5 the sine, 0.87, is capped and x is 22, while the cosine,
            // 0.5, gives z 6.6. Both can't be capped at once, so the corners stay round.
            c.Block(Brass, new(MathF.CopySign(MathF.Min(1, MathF.Abs(sin) * 1.24f), sin) * 22, -16.2f,
                MathF.CopySign(MathF.Min(1, MathF.Abs(cos) * 1.24f), cos) * 10.6f), new(1.3f, 1, 1.3f), 0.3f);
        }
        foreach (var side in new[] { -1, 1 })
            c.Ring(Brass, new(side * 27, -8, 2), 2.6f, 0.7f);
    }

    /// <summary>Its lid has eyes, and teeth.</summary>
    private static void Flapped(Clay c)
    {
        c.Block(Crocodile.Lit(0.05f), new(0, -1, 0), new(50, 7, 27), 3.4f);
        c.Ball(Crocodile.Lit(0.05f), new(0, -3, -1), new Vector3(21, 4.4f, 10), join: 4);
        // The triangles run from -23.4 to 17 * 2.6 - 20.8 = 23.4, within the lid's width of 50.
        // Invariant formatting keeps the decimal point that the path needs, whatever the culture.
        for (var i = 0; i < 18; i++)                                                       // the zip has teeth
            using (c.At(0, 0, 13.2f))
                c.Cut(White, FormattableString.Invariant($"M{i * 2.6f - 23.4f} 1.4L{i * 2.6f - 20.8f} 1.4L{i * 2.6f - 22.1f} 4.4Z"), 1, 0.3f);
        foreach (var side in new[] { -1, 1 })
        {
            // Socket, eyeball and pupil reach forward to z 7.6, 8.5 and 8.7, so each one shows in
            // front of the one before.
            c.Ball(Crocodile.Lit(0.1f), new(side * 9, -6.4f, 4), 3.6f);
            c.Ball(Glaze(new(238, 206, 92)), new(side * 9, -7, 6), 2.5f);
            c.Ball(Makings.Dark, new(side * 9, -7, 8.1f), new Vector3(0.6f, 1.7f, 0.6f));
            c.Ball(Crocodile.Lit(-0.3f), new(side * 3, -3.6f, 11.6f), new Vector3(1, 0.8f, 0.8f));
        }
        c.Block(HotelMaterials.Gold, new(21, 3, 14.4f), new(3, 4, 1.6f), 0.6f);
        c.Rod(HotelMaterials.Gold, 0.8f, 1, 0, new(21, 4.4f, 15), new(22, 10, 15.6f));
    }
}
