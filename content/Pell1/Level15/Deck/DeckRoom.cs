/*
 * Models the ship's deck as one scene in space and hands out still paintings of it. One private
 * instance, View, does the work: Build places the sculptures of DeckThings, Light sets the lamps
 * and Air paints the wet shine, while the static properties ask View for the whole, the whole less
 * one thing, or one thing alone. The names given in Build are the only tie to those properties, so
 * a name has to be changed in both places. In Build, x and y count from the middle of the picture,
 * y grows downwards and z towards the viewer; Air counts in the pixels of a 1920 by 1080 picture.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level15.DeckThings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The deck of the Silence: her bow climbs to the right like a wedge, and a line of flags comes down to it. Behind her the sea moves.</summary>
internal sealed class DeckRoom() : WideSet(centimetre: 2.3f, above: 7, far: 1150)
{
    /// <summary>How far below the middle of the picture the planks lie.</summary>
    private const float Planks = 112;

    /// <summary>
    /// Masthead is where the lamp and the flags are fastened, not the top of the pole, which Mast
    /// carries on to -300. Build, Mast and Flags read it, so all three move together.
    /// </summary>
    private static readonly Vector3 Masthead = new(-34, -150, -110), BowTip = new(420, -104, -70);

    /// <summary>Where the launcher stands: x and z.</summary>
    private static readonly Vector2 LauncherAt = new(28, 118);

    /// <summary>
    /// Shared by the launcher and its lid, which are modelled to one measure: at two different
    /// sizes the lid would no longer fit the mouth.
    /// </summary>
    private const float LauncherSize = 1.22f;

    /// <summary>The bulwark from the wheelhouse to the bow: where it stands, and how high.</summary>
    private static readonly (float X, float Z, float High)[] Side =
        [(-420, -214, 58), (-160, -214, 60), (40, -212, 64), (180, -202, 76), (290, -176, 96), (370, -130, 122), (420, -60, 150), (446, 40, 176), (458, 170, 190)];

    /// <summary>
    /// Static initialisers run in textual order, so this has to stand above the properties that
    /// read it, or they would find null, and below the points and the Side table that its building
    /// needs.
    /// </summary>
    private static readonly DeckRoom View = new();

    /// <summary>Without sea and sky.</summary>
    public static Painting Ship { get; } = Silhouette();

    /// <summary>The same for close-ups of these.</summary>
    public static Painting WithoutLauncher { get; } = View.Background("deck-without-launcher", without: "launcher");
    /// <summary>
    /// The mittens are built into the rail and share its name. The suit is set apart from it and
    /// has a painting of its own, SuitFar.
    /// </summary>
    public static Painting WithoutRail { get; } = View.Background("deck-without-rail", without: "drying-rail");

    /// <summary>
    /// Part is asked for names that Build sets with Apart, and Detail for names that it sets with
    /// Named.
    /// </summary>
    public static Painting Captain { get; } = View.Part("captain-on-the-sill");
    public static Painting SockFar { get; } = View.Part("sock-far");
    public static Painting LidFar { get; } = View.Part("launcher-lid-far");
    public static Painting SuitFar { get; } = View.Part("suit-on-the-rail");
    public static Painting SealsFar { get; } = View.Part("two-seals");
    public static Painting BellPlace { get; } = View.Detail("ships-bell");
    public static Painting BinocularsPlace { get; } = View.Detail("binoculars");
    public static Painting LauncherPlace { get; } = View.Detail("launcher");
    public static Painting CompassBoxPlace { get; } = View.Detail("compass-box");
    public static Painting SafetyBoxPlace { get; } = View.Detail("safety-box");
    public static Painting FlagsPlace { get; } = View.Detail("line-of-flags");
    public static Painting CratePlace { get; } = View.Detail("crate-on-deck");
    public static Painting SoupPlace { get; } = View.Detail("bowl-of-soup");
    public static Painting LifeboatPlace { get; } = View.Detail("lifeboat");
    public static Painting CaptainPlace { get; } = View.Detail("captains-coat");

    protected override Finish Finish { get; } = new(new SKColor(18, 20, 70), Contrast: 0.22f, Bloom: 0.5f, Corners: 0.4f);

    private static Painting Silhouette()
    {
        var whole = View.Background("deck");
        // DeckView lays Ship at its left and top without adding a Place, as it does for SockFar,
        // so this painting has to span the full picture from its corner.
        return new("deck", 1920, 1080, whole.Render);
    }

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(82, 100, 140), new(60, 78, 112));
        s.Lamp(3600, -1300, 1500, new(176, 204, 255), 0.5f, reach: 9000, size: 300);
        s.Lamp(530, 400, 190, new(255, 180, 84), 1.9f, reach: 560, size: 70);        // the window
        // The glow of MastLamp. At 2.3 to the unit, -34 from the middle comes to 960 - 78 = 882,
        // and -144 to 540 - 331 = 209. If Masthead moves, this lamp has to follow, and so do the
        // lantern's reflections at 884 in Air.
        s.Lamp(880, 205, 90, new(255, 66, 48), 1f, reach: 420, size: 40);
        s.Lamp(1010, 330, 520, new(255, 206, 140), 1.9f, reach: 480, size: 60);          // whoever is in need must find the launcher
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(Floor);
        set.Shape(Bulwark);
        set.Put(Wheelhouse, -284, Planks, -40, 8);
        set.Named("lifeboat", Lifeboat, 170, Planks - 2, -226, -3, scale: 1.05f);
        // The lifeboat's cover reaches about 126 * 1.05 + 2 = 134 above the planks. The eyes of
        // the seals come to 122 + 9 * 1.4, nearly 135, so they are level with its top, and the
        // seals stand 36 further back.
        set.Apart("two-seals", TwoSeals, 204, Planks - 122, -262, scale: 1.4f);
        set.Shape(Mast);
        set.Put(MastLamp, Masthead.X, Masthead.Y + 6, Masthead.Z + 8, scale: 1.1f);
        // Flags already counts in deck coordinates, hence the zeros. Any other place here would
        // pull the line off the mast.
        set.Named("line-of-flags", new(Flags), 0, 0, 0);
        set.Put(Capstan, 376, Planks, -30, scale: 1.3f);
        set.Shape(c =>        // from the arm of the wheelhouse to the ring of the bell
        {
            // Starts where the wheelhouse's own arm ends. That end is 150, -192, 34 in the
            // wheelhouse, which is turned by 8 degrees and moved by -284 and -40, and so comes to
            // x -131 and z -27. Move or turn the wheelhouse and this rod has to be worked out
            // again.
            c.Rod(Slate, 3.2f, 3, 0, new(-131, Planks - 192, -27), new(-140, Planks - 191, 22));
            c.Bend(Makings.Steel, 1.3f, 1.3f, 0, new(-140, Planks - 190, 20), new(-144, Planks - 184, 20), new(-140, Planks - 178, 20), new(-137, Planks - 182, 20));
        });
        // The bell's ring has its middle 40 * 1.05 = 42 above the rim, so 176 above the planks,
        // and its top near 180. The lowest bend of the hook is at 178 and so passes through it.
        set.Named("ships-bell", Bell, -140, Planks - 134, 20, -10, scale: 1.05f);
        // Same place and scale as the bell, because the sock is shaped to go round it.
        set.Apart("sock-far", Sock, -140, Planks - 134, 20, -16, scale: 1.05f);
        set.Named("captains-coat", CaptainsCoat, -194, Planks - 104, 26, 6, scale: 1.1f);
        // Takes the coat's numbers unchanged, for the head's own recipe lifts it to the top of the
        // spring. Change both lines together.
        set.Apart("captain-on-the-sill", CaptainsHead, -194, Planks - 104, 26, 6, scale: 1.1f);
        set.Named("binoculars", Binoculars, -72, Planks, -20, 14, scale: 1.12f);
        set.Named("launcher", new(c =>
        {
            c.Put(Launcher);
            // The lamps are set inside the launcher's recipe, so its place and scale hold for them
            // too, and they belong to whatever is asked for as "launcher".
            foreach (var side in new[] { -1, 1 })
                LockLamp(c, side, LampIsRed);
        }), LauncherAt.X, Planks, LauncherAt.Y, scale: LauncherSize);
        set.Apart("launcher-lid-far", LauncherLid, LauncherAt.X, Planks, LauncherAt.Y, scale: LauncherSize);
        set.Named("compass-box", CompassBox, 176, Planks, -52, -8, scale: 1.06f);
        set.Named("safety-box", SafetyBox, 246, Planks, -60, -14, scale: 1.06f);
        set.Named("crate-on-deck", Crate, -196, Planks, 170, 14, scale: 0.96f);
        set.Put(Hatch, -66, Planks, 206, 4);
        // The boards of the hatch end 21.6 above the planks, so at 21 the bowl stands on them. Its
        // x and z lie close to those of the hatch for the same reason.
        set.Named("bowl-of-soup", Finds.Soup, -70, Planks - 21, 212, scale: 1.7f);
        set.Put(Set.Lying(Finds.Lifebelt, 20), 120, Planks, 190, scale: 1.3f);
        set.Put(Hawser, 176, Planks, 318, 12);
        set.Named("drying-rail", new(c =>
        {
            Rail(c);
            // Rail and mittens count in deck coordinates, which is why the whole is put at 0, 0,
            // 0. The crossbar runs at 150 above the planks and z 74, so the mittens at 147 and 76
            // hang just before it.
            c.Put(DivingThings.Mitten, 277, Planks - 147, 76, 8);
            c.Put(DivingThings.Mitten, 288, Planks - 147, 76, -6, 0, 4);
        }), 0, 0, 0);
        set.Apart("suit-on-the-rail", DivingThings.SuitOnRail, 317, Planks - 150, 74, scale: 0.84f);
    }

    /// <summary>What the last wave has left. All that shines is seen again in it, drawn out long.</summary>
    protected override void Air(Scenery s) => s.OnBack(p => p.Later(q =>
    {
        SKColor window = new(255, 206, 112), lantern = new(255, 92, 70), moon = new(176, 206, 255);
        // Each streak stands under the light it repeats: the lantern's 884 is the red lamp's 880
        // in Light. The f on the first row makes the whole array one of floats.
        foreach (var (x, top, foot, wide, colour) in new[] { (470f, 936f, 1080f, 90f, window), (190, 800, 960, 70, window), (884, 944, 1080, 44, lantern), (1560, 800, 880, 60, moon), (1180, 930, 1080, 110, moon) })
            q.SoftFill(Paths.Box(Paths.Rect(x - wide / 2, top, wide, foot - top)), colour.Fade(0.13f), 24);
        // The pairs give where a light is mirrored, as an x of the picture and not of the puddle,
        // and how wide. An x outside the rectangle would be cut away and show nothing.
        Puddle(q, new(20, 968, 640, 1050), (462, 44, window), (176, 26, window));
        Puddle(q, new(720, 962, 1270, 1040), (884, 22, lantern), (1150, 34, moon));
        Puddle(q, new(1200, 806, 1590, 856), (1500, 34, moon));
    }));

    private static void Puddle(Painter p, SKRect r, params (float X, float Wide, SKColor Colour)[] mirrored)
    {
        using var drops = Paths.Make(b =>
        {
            // Middles and half extents as shares of the rectangle. The furthest edges are 0.2 +
            // 0.26 = 0.46 sideways and 0.14 + 0.26 = 0.4 up and down, both below 0.5, so the water
            // stays within the rectangle.
            foreach (var (x, y, wide, high) in new[] { (0f, 0f, 0.44f, 0.32f), (-0.2f, 0.14f, 0.26f, 0.26f), (0.22f, -0.12f, 0.24f, 0.28f) })
                b.AddOval(new SKRect(r.MidX + (x - wide) * r.Width, r.MidY + (y - high) * r.Height, r.MidX + (x + wide) * r.Width, r.MidY + (y + high) * r.Height));
        });
        // Melts the three ovals into one outline. Without it the line round the edge would also
        // run across the water where they overlap.
        using var water = drops.Simplify();
        p.SoftFill(water, new SKColor(16, 16, 44).Fade(0.4f), 12);
        p.Blend(water, new(0, r.Top), new(0, r.Bottom), new(112, 138, 196, 170), new(56, 72, 130, 120), new(34, 44, 96, 150));
        // Held only for the reflections, which must not spill over the edge. The edge and the
        // rings come after it and are not cut.
        using (p.Inside(water))
            foreach (var (x, wide, colour) in mirrored)
                for (var i = 0; i < 9; i++)
                {
                    // Nine bands from top to bottom. The term i * 37 % 5 runs 0, 2, 4, 1, 3 and
                    // over again, so half the width jumps between 0.5 and 0.98 of wide and the
                    // light looks broken by ripples. For a width of 44 the first three halves are
                    // 22, 33 and 43.
                    var (y, half) = (r.Top + (i + 0.5f) / 9 * r.Height, wide * (0.5f + i * 37 % 5 * 0.12f));
                    p.SoftFill(Paths.Oval(SKRect.Create(x - half + MathF.Sin(i * 2.3f) * wide * 0.2f, y - 3, half * 2, 6)), colour.Fade(0.6f), 3.4f);
                }
        p.Line(water, new SKColor(176, 204, 250).Fade(0.3f), 1.8f);
        for (var i = 0; i < 4; i++)         // rings of rain
            p.Line(Paths.Oval(SKRect.Create(r.Left + r.Width * (0.2f + i * 0.18f), r.MidY - 4 + i % 2 * 9 - 6, 22 + i * 5, 7 + i)), new SKColor(206, 224, 255).Fade(0.4f), 1.6f);
    }

    private static void Floor(Clay c)
    {
        var wet = new Material(new(122, 98, 88), Grain.Wood, 1, 0.7f, 0.5f) { IsMatt = true };
        // Planks 26 wide at steps of 27 leave a dark seam of 1 between them. The last starts at
        // 598, which makes 45.
        for (var (i, x) = (0, -590f); x < 600; i++, x += 27)
        {
            // Each in two lengths, as planks come.
            var (back, joint) = (StartOf(x + 13), 40 + i * 97 % 230);
            // The middle is 5 below Planks and the block 10 high, so its top is the level on which
            // everything else stands. The two lengths take their shades in different orders, so
            // they never match within a plank. Joints go 40, 137, 234, 101, so those of neighbours
            // lie at least 97 apart.
            c.Block(wet.Lit(i * 7 % 5 * 0.045f - 0.14f), new(x + 13, Planks + 5, (back + joint) / 2), new(26, 10, joint - back - 1), 1);
            c.Block(wet.Lit(i * 3 % 5 * 0.045f - 0.12f), new(x + 13, Planks + 5, (joint + 470) / 2), new(26, 10, 470 - joint), 1);
        }
    }

    /// <summary>Where a plank comes out from under the bulwark.</summary>
    private static float StartOf(float x)
    {
        // Finds the first post to the right of x, which relies on Side being sorted by rising X.
        // That also keeps the divisor below above zero.
        var next = Array.FindIndex(Side, at => at.X > x);
        // Index 0 means left of the first post, where the line goes straight on at -214; -1 means
        // right of the last one.
        if (next < 1)
            return next < 0 ? 180 : Side[0].Z;
        var (from, to) = (Side[next - 1], Side[next]);
        // For x = 230 the posts are 180 and 290, so the plank starts at -202 + 26 * 50 / 110,
        // about -190.
        return from.Z + (to.Z - from.Z) * (x - from.X) / (to.X - from.X);
    }

    private static void Bulwark(Clay c)
    {
        for (var i = 1; i < Side.Length; i++)
        {
            var (from, to) = (Side[i - 1], Side[i]);
            var way = new Vector2(to.X - from.X, to.Z - from.Z);
            // A positive turn swings the x axis towards smaller z, hence the minus. From 420, -60
            // to 446, 40 it gives about -75 degrees, which also brings the ribs at z 6 to the
            // inner side.
            var turn = -MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
            // Cuts the stretch into parts of at most 44, each level in itself, so that the climb
            // is made in small steps. The first stretch is 260 long and gets 6 parts of about 43.
            var parts = (int)MathF.Ceiling(way.Length() / 44);
            for (var part = 0; part < parts; part++)
            {
                var share = (part + 0.5f) / parts;
                var high = from.High + (to.High - from.High) * share;
                using var place = c.At(from.X + way.X * share, Planks + 8, from.Z + way.Y * share, turn);
                // Four boards share the height, each 0.6 lower than its quarter, which leaves the
                // seams. The 1 added to the length lets neighbouring parts overlap, so no slit
                // opens between them.
                for (var board = 0; board < 4; board++)
                    c.Block(Slate.Lit(board % 2 * 0.08f - 0.04f) with { Gloss = 0.4f }, new(0, -high * (board + 0.5f) / 4, 0), new(way.Length() / parts + 1, high / 4 - 0.6f, 8), 1.4f);
                c.Block(Slate.Lit(0.16f), new(-way.Length() / parts / 2, -high / 2, 6), new(6, high, 7), 1.4f);
            }
        }
        // One smooth handrail through the posts, lying over the stepped tops of the boards.
        c.Bend(White, 5.4f, 6.6f, 0, [.. Side.Select(at => new Vector3(at.X, Planks + 6 - at.High, at.Z))]);
    }

    private static void Mast(Clay c)
    {
        c.Rod(White, 6.4f, 4.4f, 0, new(Masthead.X, Planks, Masthead.Z), Masthead with { Y = -300 });
        for (var i = 0; i < 6; i++)
            c.Hoop(i % 2 == 0 ? Grey : Cream, Planks - 8 - i * 5, 8, 2.8f, Masthead.X, Masthead.Z);
    }

    /// <summary>From the mast down to the bow, in the order that the sea chest wants.</summary>
    private static void Flags(Clay c)
    {
        // A straight line from 18 below the masthead to the bow, with a sag added that is 0 at
        // both ends and 16 in the middle. Halfway, y is (-132 - 104) / 2 + 16 = -102.
        Vector3 On(float share) => Vector3.Lerp(Masthead + new Vector3(0, 18, 0), BowTip, share) + new Vector3(0, MathF.Sin(share * MathF.PI) * 16, 0);
        c.Bend(Cream, 1.1f, 1.1f, 0, [.. Enumerable.Range(0, 9).Select(i => On(i / 8f))]);
        foreach (var (i, flag) in new[] { SignalFlags.Stripes, SignalFlags.Half, SignalFlags.Cross, SignalFlags.Checks }.Index())
        {
            // Taken from the same curve as the cord, so the flags stay on it when the sag changes.
            // They hang at 0.1, 0.3, 0.5 and 0.7 of the way, and their order is the order of the
            // array.
            var at = On(0.1f + i * 0.2f);
            using (c.At(at.X, at.Y + 2, at.Z + 2, 0, i % 2 * 6, 7, 1.15f))
                c.Put(SignalFlags.All[flag]);
        }
    }

    /// <summary>In front of the viewer at the right, for what is to dry there.</summary>
    private static void Rail(Clay c)
    {
        foreach (var x in new[] { 268f, 368 })
        {
            c.Rod(White, 4, 4, 0, new(x, Planks, 74), new(x, Planks - 158, 74));
            c.Ball(White, new(x, Planks - 160, 74), 6);
        }
        c.Rod(White, 3.4f, 3.4f, 0, new(262, Planks - 150, 74), new(374, Planks - 150, 74));
    }
}
