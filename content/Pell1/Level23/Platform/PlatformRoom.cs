/*
 * Sets up the cable car platform at midnight, and hands out its background and movable pieces as
 * static paintings. Light paints the sky, mountain and distant cable, Build places the solid
 * things, and Air lays glows over them. Solid things are placed in set coordinates, while lamps
 * and painted shapes use picture pixels; Lens turns the first into the second where the two must
 * meet. The near views borrow the finished background, out of focus, through Behind.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Pell1.Level21;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Midnight. A cabin hangs at the end of the world like a lantern on a thread, and the thread goes up and up.</summary>
internal sealed class PlatformRoom() : WideSet(Centimetre, Above, Far)
{
    private const float Centimetre = 2.5f, Above = 6, Far = 820;

    /// <summary>How far below the middle of the picture the planks lie.</summary>
    private const float Deck = 146;

    /// <summary>
    /// Made from the same three constants as the base set. If they differed, the painted cable and
    /// the glows would drift away from the built things.
    /// </summary>
    private static StageLens Lens => new(Centimetre, Above, Far);

    /// <summary>
    /// Must stay above the paintings: static initialisers run from top to bottom, and those below
    /// call into it.
    /// </summary>
    private static readonly PlatformRoom View = new();
    public static Painting Ground { get; } = View.Background("cable-car");
    /// <summary>
    /// The names given here must match those in Build. A Detail goes with a thing placed by Named,
    /// a Part with one placed by Apart.
    /// </summary>
    public static Painting Notes { get; } = View.Detail("delivery-notes");
    public static Painting Shelf { get; } = View.Detail("grease-shelf");
    public static Painting Grease { get; } = View.Part("grease-on-its-shelf");
    public static Painting Chest { get; } = View.Part("goods-chest");
    public static Painting ChestOpen { get; } = View.Part("goods-chest-open");
    public static Painting Cabin { get; } = View.Detail("cabin");
    public static Painting Queue { get; } = View.Detail("queue-rope");
    public static Painting Suitcase { get; } = View.Detail("quorls-suitcase");
    public static Painting CakeOnBench { get; } = View.Part("cake-on-the-bench");
    public static Painting CakeInCabin { get; } = View.Part("cake-in-the-cabin");
    public static Painting QuorlWaits { get; } = View.Part("quorl-waits");
    public static Painting QuorlDrinks { get; } = View.Part("quorl-drinks");

    /// <summary>
    /// The mountain, its lit window, the upper end of the cable and the Window rectangle are all
    /// worked out from this place, so they move together.
    /// </summary>
    private static readonly SKRect MountainPlace = new(-60, 84, 920, 800);

    /// <summary>The one lit window, right at the top.</summary>
    public static SKRectI Window => SKRectI.Create((int)PeaMountain.Pea(MountainPlace).X - 40, (int)PeaMountain.Pea(MountainPlace).Y - 40, 80, 70);

    protected override Finish Finish { get; } = new(new SKColor(18, 20, 74), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.42f);

    public static void Behind(Painter p, float x, float y, float nearer = 2.2f) => p.BlurredAround(Ground, x, y, nearer);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(112, 122, 176), new(88, 92, 142));
        // Lamp positions are pixels set by hand. Whoever moves the platform lamp or the cabin in
        // Build must move its light here as well. The fourth lamp hangs far above the picture, so
        // its cold light comes from outside.
        s.Lamp(520, 430, 260, new(255, 218, 160), 0.72f, reach: 520, size: 50);
        s.Lamp(1260, 560, 150, new(255, 196, 110), 0.16f, reach: 420, size: 90);
        s.Lamp(1700, 620, 60, new(255, 164, 90), 0.75f, reach: 460, size: 60);
        s.Lamp(300, -900, 1600, new(178, 200, 255), 0.45f, reach: 5000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(14, 18, 66), new(34, 42, 112), new(74, 82, 150));
            p.Stars(new SKRect(0, 0, 1920, 620), 420, p.Dice(Whole));
            using (var way = Paths.Parse("M-60 -40C300 60 700 300 900 640L1120 640C900 260 500 -20 240 -80Z"))
                p.SoftFill(way, new SKColor(170, 180, 240).Fade(0.16f), 60);
            p.Mountain(MountainPlace, new(new(40, 52, 112), new(58, 76, 136), new(86, 102, 160), new(26, 34, 88)), layers: 6);
            Lit(p, Whole, 0.9f);
            p.Later(q =>
            {
                var pea = PeaMountain.Pea(MountainPlace);
                q.Glow(pea.X, pea.Y - 4, 60, new(255, 210, 130), 0.7f);
                using var window = Paths.Circle(pea.X, pea.Y - 4, 4.6f);
                q.Fill(window, new(255, 240, 200));
                // The painted cable starts at x = 92, two units inside the rod that Build begins
                // at 90, at the same height and depth, so no gap shows where paint meets model.
                var (from, to) = (Lens.Seen(92, Deck - CableCabin.Cable - 4, -70), new SKPoint(pea.X + 8, pea.Y));
                // This point only pulls the curve and does not lie on it. At its middle the cable
                // is off the straight line by half the pull: 15 to the right and 25 down.
                var sag = new SKPoint((from.X + to.X) / 2 + 30, (from.Y + to.Y) / 2 + 50);
                // Forty short lines stand in for one curve, because each has its own width: 8 for
                // the first, 8 - 39 * 0.16 = 1.76 for the last.
                for (var i = 0; i < 40; i++)        // thinner towards the summit
                {
                    var (here, there) = (On(i / 40f), On((i + 1) / 40f));
                    q.Line(here.X, here.Y, there.X, there.Y, new(112, 118, 168), 8 - i * 0.16f);
                }

                // A quadratic Bézier curve: t = 0 gives the platform end, t = 1 the summit end.
                SKPoint On(float t) => new((1 - t) * (1 - t) * from.X + 2 * t * (1 - t) * sag.X + t * t * to.X, (1 - t) * (1 - t) * from.Y + 2 * t * (1 - t) * sag.Y + t * t * to.Y);
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            // Planks are 10 thick and centred at Deck + 5, so their top is exactly Deck, where
            // things stand. Odd rows shift by 40 to break up the joints. The shade runs from -0.08
            // to 0.10: row 2, plank 1 gives 13 % 7 = 6, so 0.18 - 0.08 = 0.10.
            for (var row = 0; row < 15; row++)
                for (var i = 0; i < 5; i++)
                    c.Block(PlatformClay.Plank.Lit((row * 5 + i * 3) % 7 * 0.03f - 0.08f), new(i * 220 - 460 + row % 2 * 40, Deck + 5, row * 30 - 170), new(218, 10, 29), 1.6f);
            // The posts reach from Deck - 67 to Deck + 7, so their feet are sunk into the planks.
            for (var i = 0; i < 7; i++)
                c.Block(PlatformClay.Post, new(i * 118 - 360, Deck - 30, -186), new(8, 74, 8), 1.4f);
            c.Rod(PlatformClay.Rope.Of(new(214, 200, 170)), 2, 2, 0, new(-380, Deck - 58, -186), new(10, Deck - 52, -186));
        });
        foreach (var (x, y, z, scale) in new[] { (-360f, -10f, -330f, 1.4f), (-250, 36, -300, 1.1f), (-20, 10, -360, 1.3f), (30, 50, -280, 0.9f), (270, 40, -320, 1.2f), (-400, 40, -280, 1f) })
            set.Put(PlatformClay.Fir, x, Deck + y - 110, z, scale: scale);
        set.Shape(c =>
        {
            // The 4 in this height is the 4 by which the cabin below is raised. The cable in Light
            // and the cake in the cabin count it too, so change them together.
            c.Rod(Makings.Glaze(new(128, 134, 184)), 2, 2, 0, new(90, Deck - CableCabin.Cable - 4, -70), new(128, Deck - CableCabin.Cable - 4, -70), new(364, Deck - 292, -50));
        });
        set.Named("cabin", CableCabin.Open, 128, Deck - 4, -70, -8);
        set.Apart("cake-in-the-cabin", CableCabin.Cake, 116, Deck - 4 - CableCabin.Seat, -104, scale: 1.5f);
        set.Put(PlatformClay.BackOfTheInn, 352, Deck, -60, -24);
        set.Put(PlatformClay.Shed, -92, Deck, -130);
        set.Named("delivery-notes", PlatformClay.Notes, -128, Deck - 134, -124);
        // The board's top is at y = 0 of the shelf. The tin of grease is placed at the same Deck -
        // 112 and so stands on it, beside the oil can.
        set.Named("grease-shelf", new(c =>
        {
            c.Block(PlatformClay.Post.Lit(0.26f), new(0, 2, 0), new(58, 4, 20), 1);
            foreach (var side in AnimalParts.Sides)
                c.Rod(PlatformClay.Iron, 1.4f, 1.4f, 0, new(side * 20, 3, 8), new(side * 20, 16, -8));
            using (c.At(-18, 0, 0, 20, scale: 1.3f))
                c.Put(Finds.OilCan);
        }), -42, Deck - 112, -114);
        set.Apart("grease-on-its-shelf", PlatformFinds.Grease, -30, Deck - 112, -112, 10, scale: 1.7f);
        // The shut and the open chest share place and turn, so that one can take the other's place
        // without a jump.
        set.Apart("goods-chest", PlatformClay.Chest(isOpen: false), -70, Deck, -70, 6);
        set.Apart("goods-chest-open", PlatformClay.Chest(isOpen: true), -70, Deck, -70, 6);
        set.Put(PlatformClay.Lamp, -180, Deck - 170, -122);
        set.Put(PlatformClay.Bench, -226, Deck, -40, 30);
        // Here the cake belongs to the waiting figure, so hiding him hides it too. QuorlNear keeps
        // the two apart, since there the cake goes later than he does.
        set.Apart("quorl-waits", new(c =>
        {
            c.Put(PlatformClay.QuorlWaits);
            c.Put(PlatformClay.OnHisKnees);
        }), -222, Deck, -34, 46);
        set.Apart("quorl-drinks", PlatformClay.QuorlDrinks, -222, Deck, -34, 46);
        set.Apart("cake-on-the-bench", PlatformClay.BoxedCake, -177, Deck - 46, -56, 30);
        set.Named("queue-rope", PlatformClay.RedRope, 236, Deck, 50, -36);
        set.Named("quorls-suitcase", Finds.Suitcase, -136, Deck, 2, 20, scale: 1.1f);
        set.Put(LanternPole, -346, Deck, -40);
    }

    /// <summary>The way back: one goes where the paper lanterns are.</summary>
    private static readonly Sculpture LanternPole = new(c =>
    {
        c.Rod(PlatformClay.Post, 4, 3, 0, new(0, 0, 0), new(0, -210, 0));
        c.Rod(PlatformClay.Post, 2.4f, 1.6f, 0, new(0, -200, 0), new(92, -208, 6));
        // The lanterns rise with the arm, which climbs 8 over a length of 92, or about 0.087 for
        // each unit.
        foreach (var (x, size, colour) in new[] { (26f, 1.1f, new SKColor(255, 130, 70)), (57, 0.8f, new(255, 206, 120)), (84, 0.95f, new(236, 92, 90)) })
            using (c.At(x, -202 - x * 0.08f, 6, scale: size))
                c.Put(InnClay.Lantern(colour));
    });

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        var (lamp, cabin) = (Lens.Seen(-180, Deck - 168, -88), Lens.Seen(128, Deck - 120, -40));
        p.Glow(lamp.X, lamp.Y + 10, 210, new(255, 220, 150), 0.5f);
        p.Glow(cabin.X, cabin.Y, 330, new(255, 190, 100), 0.16f);
        // Two doors stand open, and lie on the planks.
        foreach (var (left, right, top, outLeft, outRight) in new[] { (1166f, 1344f, 848f, 1010f, 1400f), (1600, 1690, 862, 1300, 1540) })
            foreach (var (reach, strength) in new[] { (1f, 0.2f), (0.6f, 0.16f), (0.3f, 0.14f) })
            {
                // Goes the share reach of the way from the door to the far end of its light. For
                // the first door at 0.6 the lower edge lies at 848 + 262 * 0.6 = 1005.2. The three
                // wedges overlap at the door, so the light is strongest there.
                float Out(float from, float to) => from + (to - from) * reach;
                using var wedge = Paths.Polygon(new(left, top), new(right, top), new(Out(right, outRight), Out(top, 1110)), new(Out(left, outLeft), Out(top, 1110)));
                p.SoftFill(wedge, new SKColor(255, 186, 96).Fade(strength), 9);
            }
    });
}
