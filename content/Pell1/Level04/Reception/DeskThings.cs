/*
 * Draws the things behind the counter and the old photo with its coverings. The computer, the
 * cabinet and the press are figures with a fixed frame of their own, while the screen, key rack,
 * photo, cloth and cord are painted into whatever rectangle the caller gives and take their
 * measures from it. Photo builds on Dials and on three puppets posed by WithStick. Cloth and Cord
 * share the outline from Hanging, which is why they fit when they are given the same rectangle.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What stands behind the counter, and the picture that nobody should see.</summary>
internal static class DeskThings
{
    /// <summary>A computer from the days when they were cream. Its screen is 40 40 to 260 190.</summary>
    public static Figure Computer { get; } = new(new SKRect(0, 0, 300, 300), p =>
    {
        p.Form("M104 236L196 236L214 268L86 268Z", HotelMaterials.Enamel.Lit(-0.16f), 3);
        p.Form(Paths.Rect(6, 6, 288, 234), HotelMaterials.Enamel.Of(new(232, 218, 186)), 22);
        p.Plate(Paths.Rect(26, 26, 248, 178), HotelMaterials.Enamel.Of(new(206, 190, 158)), 18, 4);
        Screen(p, Paths.Rect(42, 42, 216, 146));
        p.Ball(256, 222, 6, new(new(110, 236, 150), Grain.None));
        for (var i = 0; i < 5; i++)
            p.Line(34 + i * 12, 216, 34 + i * 12, 228, Tone.Shade.Fade(0.5f), 4);
        p.Form("M20 266L280 266L298 298L2 298Z", HotelMaterials.Enamel.Of(new(222, 206, 174)), 4);
        for (var i = 0; i < 10; i++)
            p.Form(Paths.Rect(30 + i * 24.5f, 274, 20, 14), HotelMaterials.Enamel, 3);
    });

    /// <summary>A green screen that waits.</summary>
    public static void Screen(Painter p, SKRect r)
    {
        // Corners, lines and shade are parts of the height, so a screen looks alike at any size.
        using var glass = Paths.Box(r, r.Height * 0.1f);
        p.Blend(glass, new SKPoint(0, r.Top), new SKPoint(0, r.Bottom), new(30, 84, 70), new(14, 46, 46));
        p.Shining(glass, 0.85f);
        // Thirty dark lines, each a third as thick as the distance between them. At a height of
        // 146 they are about 4.9 apart and 1.6 thick. The clip keeps them inside the round
        // corners.
        using (p.Inside(glass))
            for (var y = r.Top; y < r.Bottom; y += r.Height / 30)
                p.Line(r.Left, y, r.Right, y, Tone.Shade.Fade(0.16f), r.Height / 90);
        p.Hollow(glass, r.Height * 0.1f, 0.7f);
    }

    /// <summary>Rows of narrow steel drawers for cards. The one with the lock plate is the second.</summary>
    public static Figure CardCabinet(bool isOpen) => new(new SKRect(0, 0, 220, 290), p =>
    {
        var steel = Material.Steel.Of(new(128, 172, 162));
        p.Form(Paths.Rect(2, 2, 216, 286), steel, 8);
        for (var i = 0; i < 4; i++)
        {
            var drawer = Paths.Rect(16, 16 + i * 66, 188, 58);
            if (i == 1 && isOpen)
            {
                p.Fill(drawer, Tone.Shade, 5);
                // Each card starts 11 lower and is 11 shorter, so all end 56 below the drawer's
                // top, and each is 3 narrower on either side.
                for (var card = 0; card < 3; card++)
                    p.Form(Paths.Rect(30 + card * 3, drawer.Top + 16 + card * 11, 160 - card * 6, 40 - card * 11), Material.Parchment, 2);
                // An open drawer has no front, so label, plate and handle are passed over.
                continue;
            }
            p.Plate(drawer, steel.Lit(0.1f), 5, 3);
            p.Form(Paths.Rect(60, drawer.Top + 10, 100, 18), Material.Parchment, 2);
            if (i == 1)
                p.Plate(Paths.Rect(72, drawer.Top + 8, 76, 42), Material.Brass, 5, 3);
            else
                p.Handle(110, drawer.Top + 38, 48);
        }
    });

    /// <summary>Cast iron with a long lever: it presses a gold bed into cards.</summary>
    public static Figure CardPress { get; } = new(new SKRect(0, 0, 260, 220), p =>
    {
        var iron = new Material(new(58, 54, 70), Grain.Metal, 1, 0.4f, 0.35f);
        p.Form("M12 196L232 196L244 218L0 218Z", iron, 4);
        p.Form(Paths.Rect(30, 168, 184, 32), iron.Lit(0.1f), 6);
        p.Fill(Paths.Rect(58, 176, 128, 9), Tone.Shade, 3);
        p.Form("M44 170C40 90 60 40 122 38C184 40 204 90 200 170L168 170C170 110 156 78 122 76C88 78 74 110 76 170Z", iron, 5);
        p.Form(Paths.Rect(104, 58, 36, 76), Material.Brass, 5, upright: true);
        p.Form(Paths.Rect(86, 130, 72, 20), Material.Brass.Lit(-0.1f), 5);
        // The lever is drawn twice, 15 wide in dark and 9 wide in light, which leaves a dark edge
        // of 3 on each side.
        p.Line(122, 50, 244, 22, iron.Color.Lit(-0.4f), 15);
        p.Line(122, 50, 244, 22, iron.Color.Lit(0.2f), 9);
        p.Ball(244, 22, 15, new(new(184, 48, 52), Grain.None, Gloss: 0.5f));
    });

    /// <summary>Where each hook of the rack is: six on a ring, clockwise from the upper left, and one in the middle.</summary>
    public static readonly SKPoint[] Hooks =
        [new(-0.5f, -0.84f), new(0.5f, -0.84f), new(1, 0), new(0.5f, 0.84f), new(-0.5f, 0.84f), new(-1, 0), new(0, 0)];

    /// <summary>The key rack, hung with keys; it is as wide as high.</summary>
    public static void KeyRack(Painter p, SKRect r, bool hasKeys)
    {
        p.Plate(r, HotelMaterials.Cherry.Lit(0.3f) with { Grain = Grain.None }, r.Width * 0.06f, r.Width * 0.016f);
        p.Sink(r.Shrink(r.Width * 0.04f), r.Width * 0.012f, r.Width * 0.04f);
        for (var i = 0; i < Hooks.Length; i++)
        {
            // Both directions use the width, which is right only for a square r. With a width of
            // 100 the first hook is 17 left of the middle and about 32 above it, as the whole ring
            // is moved up by 5 to leave room for the keys.
            var (x, y) = (r.MidX + Hooks[i].X * r.Width * 0.34f, r.MidY + Hooks[i].Y * r.Width * 0.32f - r.Width * 0.05f);
            p.Ball(x, y, r.Width * 0.028f, Material.Brass);
            // Hook 6, the one in the middle, stays empty even when the rack has keys.
            if (hasKeys && i < 6)
                p.Put(HotelItems.RackKey, x, y + r.Width * 0.25f, r.Width * 0.26f, Footing.Hanging);
        }
    }

    /// <summary>Three men before the hotel's new safe; r is the whole photo.</summary>
    public static void Photo(Painter p, SKRect r)
    {
        p.Blend(r, new(196, 174, 142), new(166, 138, 108), new(108, 84, 68));
        using var clip = p.Inside(r);
        // From here on the origin is the middle of the lower edge, one unit is a hundredth of the
        // width, and up is negative. The floor is wider than the photo, and the clip cuts it off.
        using var place = p.At(r.MidX, r.Bottom, 0, r.Width / 100);
        p.Fill(Paths.Rect(-70, -15, 140, 17), new SKColor(92, 70, 58));
        p.Shape(Paths.Rect(-31, -114, 62, 102), new Material(new(132, 110, 88), Grain.Metal, 1, 0.3f), 3, depth: 0.4f);
        p.Raise(Paths.Rect(-31, -114, 62, 102), 1.6f, 3);
        p.Sink(Paths.Rect(-26, -109, 52, 92), 1, 2);
        Dials(p);
        // Turns the puppets' own colours into brown. Each new channel mixes red, green and blue
        // with sums of about 0.78, 0.66 and 0.52, so white becomes a warm tan; alpha stays as it
        // is.
        using (var sepia = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([0.25f, 0.43f, 0.1f, 0, 0.03f, 0.21f, 0.37f,
            0.08f, 0, 0.02f, 0.16f, 0.3f, 0.06f, 0, 0.02f, 0, 0, 0, 1, 0]) })
        {
            // The three men go into one layer, which is coloured when Restore lays it down. The
            // rest of the photo is outside, since it is painted in old brown tones already. Aldous
            // comes last and so stands before the others.
            p.Canvas.SaveLayer(sepia);
            p.Put(Tavrin, -31, -5, 72, Footing.Free);
            p.Put(Maltrave, 31, -5, 84, Footing.Free);
            p.Put(Aldous, 0, -2, 67, Footing.Free);
            p.Canvas.Restore();
        }
        p.Text("25", 0, -2.5f, 10, new(250, 226, 176));
    }

    /// <summary>Four wheels on the door of the safe: 8 3 9 6.</summary>
    private static void Dials(Painter p)
    {
        for (var i = 0; i < 4; i++)
        {
            p.Form(Paths.Rect(-23 + i * 11.6f, -103, 10.6f, 16), new Material(new(248, 230, 190), Grain.None), 1);
            // A wheel is 10.6 wide, so its middle is 5.3 from its left edge: -23 + 5.3 = -17.7.
            // Wheels and figures both step by 11.6 and must keep doing so.
            p.Text($"{"8396"[i]}", -17.7f + i * 11.6f, -90.2f, 14.4f, new(50, 26, 26));
        }
        p.Wheel(0, -76, 7, new Material(new(196, 156, 110), Grain.Metal, 1, 0.3f, 0.4f));
    }

    /// <summary>
    /// Left hand and tilt differ from man to man, the right hand does not. At 172 the stick of
    /// Aldous is almost upside down.
    /// </summary>
    private static readonly Sculpture Tavrin = WithStick(Puppets.Father, Feeling.Glad, new(-13, -94, 24), 40, new(20, -75, 3)),
        Maltrave = WithStick(Puppets.Maltrave, Feeling.Stern, new(-35, -88, 4), -18, new(20, -75, 3)),
        Aldous = WithStick(Puppets.Grandfather, Feeling.Calm, new(-23, -78, 12), 172, new(20, -75, 3));

    /// <summary>Each of them holds the practice stick of an apprentice: brown, with four notches. Each in his own way, for they are no soldiers.</summary>
    private static Sculpture WithStick(Puppet man, Feeling face, Vector3 left, float roll, Vector3 right) => man.In(
        man.Own with { LeftHand = left, LeftGrip = 0.9f, RightHand = right, Face = face }, (c, pose) =>
        {
            if (man == Puppets.Maltrave)
                using (c.OnHead(pose))
                    c.Ball(Material.Brass, new(0, -19.6f, 15.2f), new Vector3(4.2f, 4.2f, 1.6f));        // nobody had given him a lamp yet
            // The stick is placed from the finished pose, so it follows the hand when the position
            // given for it changes.
            var hand = pose.Fist(-1);
            using var stick = c.At(hand.X, hand.Y, hand.Z + 1, roll: roll);
            c.Block(Material.Oak.Lit(0.3f), new(0, -7, 0), new(4.4f, 38, 2), 0.3f);
            // Cuts at -23, -18.4, -13.8 and -9.2, near one end. They reach past the edge on one
            // side and are deeper than the stick is thick, so they come out as open notches.
            for (var i = 0; i < 4; i++)
                c.Block(Material.Walnut.Lit(-0.5f), new(1.6f, -23 + i * 4.6f, 0), new(2.6f, 2, 3), 0.2f, cut: true);
        });

    /// <summary>A picture tied up in black cloth.</summary>
    public static void Cloth(Painter p, SKRect r)
    {
        var cloth = new Material(new(52, 46, 66), Grain.Cloth, 1, 0.9f);
        var unit = r.Width / 100;
        using var outline = Hanging(r);
        p.Shadow(outline, r.Width * 0.04f, 0.7f);
        p.Shape(outline, cloth);
        // Nine folds, light and dark by turns. They run 10 past the lower edge, and the clip ends
        // them at the hem.
        using (p.Inside(outline))
            for (var i = 0; i < 9; i++)
            {
                var x = r.Left + r.Width * (i + 0.3f) / 9;
                p.SoftLine(Paths.Parse($"M{x} {r.Top}"
                    + $"C{x + r.Width * 0.05f} {r.MidY} {x - r.Width * 0.05f} {r.MidY} {x + r.Width * 0.02f} {r.Bottom + 10}"),
                    i % 2 == 0 ? new SKColor(150, 138, 178).Fade(0.4f) : Tone.Shade.Fade(0.7f),
                    r.Width * 0.03f, r.Width * 0.014f);
            }
        p.Raise(outline, r.Width * 0.01f);
        var rail = r.MidY - r.Height * 0.46f;
        p.Form(new SKRect(r.Left - 5 * unit, rail - 1.3f * unit, r.Right + 5 * unit, rail + 1.3f * unit), HotelMaterials.Gold, unit);
        foreach (var x in new[] { r.Left - 5 * unit, r.Right + 5 * unit })
            p.Ball(x, rail, 2.6f * unit, HotelMaterials.Gold);
        // Rings at -52, -26, 0, 26 and 52 units from the middle, just where the upper edge in
        // Hanging has its high points. Change one and the cloth no longer hangs from its rings.
        for (var i = 0; i < 5; i++)
            p.MetalRing(r.MidX + (i - 2) * 26 * unit, rail + unit, 2.8f * unit, 1.2f * unit, HotelMaterials.Gold.Lit(-0.1f));
    }

    /// <summary>
    /// The outline in hundredths of r, measured from its middle, so it stretches with width and
    /// height separately and reaches slightly beyond r. The caller has to dispose of the path.
    /// </summary>
    private static SKPath Hanging(SKRect r) => Paths.Parse("M-52 -44Q-39 -41 -26 -44Q-13 -41 0 -44Q13 -41 26 -44Q39 -41 52 -44L54 10C52 20 46 25 38 29C34 38 30 46 22 50"
        + "C8 47 -10 56 -24 51C-36 47 -44 55 -52 52C-55 30 -54 -10 -52 -44Z", r.MidX, r.MidY, r.Width / 100, r.Height / 100);

    /// <summary>The cord around it, twice each way, as around a parcel.</summary>
    /// <param name="r">The place of the cloth.</param>
    public static void Cord(Painter p, SKRect r)
    {
        var (unit, cord) = (r.Width / 100, new SKColor(214, 176, 110));
        // The knot, a little left of the middle and above it. The upper cord, the upright pair and
        // the tassel are placed from here.
        var (x, y) = (r.MidX - 2 * unit, r.MidY - r.Height * 0.19f);
        // The strands begin and end outside the cloth and are cut off at its outline, so they seem
        // to go on around the back.
        using (var cloth = Hanging(r))
        using (p.Inside(cloth))
        {
            foreach (var at in new[] { y, r.MidY + r.Height * 0.17f })
                p.Strand($"M{r.Left - 9 * unit} {at - 2 * unit}Q{x} {at + 2 * unit} {r.Right + 9 * unit} {at - 3 * unit}", cord, 2.4f * unit);
            foreach (var side in new[] { -1, 1 })
                p.Strand($"M{x + side * 23 * unit} {r.Top}Q{x + side * 18 * unit} {r.MidY} {x + side * 24 * unit} {r.Bottom + 9 * unit}", cord, 2.4f * unit);
        }
        // Seven threads spread from 0.6 to 1.3 units apart, the middle one longest. They are drawn
        // after the clip has ended, so the tassel hangs freely over the cloth.
        for (var thread = -3; thread <= 3; thread++)          // both ends are in one tassel
            p.Strand($"M{x + thread * 0.6f * unit} {y + unit}L{x + thread * 1.3f * unit} {y + (25 - MathF.Abs(thread) * 0.4f) * unit}", cord.Lit(0.06f), 1.6f * unit);
        // Two bands, drawn last: the upper one hides where the threads begin, the lower one ties
        // them together.
        foreach (var (top, wide) in new[] { (-2.4f, 3.4f), (4, 3) })
            p.Form(new SKRect(x - wide * unit, y + top * unit, x + wide * unit, y + (top + 3.4f) * unit), new(cord.Lit(-0.2f), Grain.Cloth), unit);
    }
}
