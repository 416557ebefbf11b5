/*
 * Models and paints the fittings of the ship, so that a room and its close-up can share one shape.
 * Sculptures are built from solids in their own small units, with y growing downwards, so what
 * stands on the floor has negative heights; painter methods then scale them to pixels. Larger
 * things are put together from shared pieces: Hopper from Funnel, FunnelWorks and Sand, the lamps
 * from LampArm and LampHead, HoneyLock from HoneyGlass and HoneyWheels. Nothing here keeps state
 * that changes: open, lit or full is passed in by the caller.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>The fixed things of the Patience, drawn once for room and close-up.</summary>
internal static class ShipFittings
{
    /// <summary>
    /// Static fields are set from top to bottom, so these three stand first: a sculpture placed
    /// above them could find them unset while it is being built.
    /// </summary>
    private static readonly Material Copper = ShipLight.Copper, Brass = Material.Brass, Iron = Material.Iron.Lit(0.1f);

    /// <summary>
    /// The order is that of the plates from left to right, and the index is the number DoorSign
    /// takes: 2 is the key. CentreDoor draws four, so a fifth sign would not appear on the door.
    /// </summary>
    public static readonly Sign[] DoorSigns = [Sign.Swallow, Sign.Boat, Sign.Key, Sign.Fish];

    /// <summary>A fat copper engine. Its flywheel turns before it, its starter sits at the right.</summary>
    public static Sculpture Engine { get; } = new Sculpture(c =>
    {
        // Three high with its middle at -1.5, so it reaches from the floor at 0 up to -3, where
        // the profile of the boiler begins.
        c.Block(Iron, new(0, -1.5f, 0), new(32, 3, 17), 0.8f);
        using (c.At(2, 0, 0))
        {
            c.Turned(Copper.Lit(-0.14f), "M0 -3L9.4 -3L10.4 -20C10.4 -24 6 -25.6 4 -26L0 -26Z", 0.6f);
            foreach (var y in new[] { -9f, -15, -20.4f })
                c.Hoop(Copper.Lit(0.36f), y, 10.3f, 0.8f);
            c.Turned(Copper.Lit(-0.08f), "M0 -25L4.2 -25L3.2 -31L0 -31Z", 0.4f);
            c.Turned(Brass, "M0 -30.6L4.4 -30.6L4.4 -32.6L0 -32.6Z", 0.4f);
            // Two gauges that follow the round of the boiler. The first, at x 0.6, stands at depth
            // 10 and turns by 3 degrees; the second, at 5.8, moves back to 8.6 and turns by 29.
            // The 90 tips their profiles over to face the viewer.
            foreach (var (i, x) in new[] { 0.6f, 5.8f }.Index())
                using (c.At(x, -17.8f, 8.6f + (1 - i) * 1.4f, x * 5, 90))
                {
                    c.Turned(Brass, "M0 -0.9L2.1 -0.9L2.1 0.9L0 0.9Z", 0.2f);
                    c.Turned(Makings.White, "M0 -1.1L1.6 -1.1L1.6 -0.8L0 -0.8Z", 0.05f);
                }
            c.Ball(Makings.Glaze(new(70, 92, 80)), new(0, -28.2f, 4), 1.1f);
            // Nine rivets fanned from -1.4 to 1.4 radians, the fifth straight ahead. Skin looks
            // for the surface in that direction, so they keep to the boiler if its profile
            // changes, but the boiler must be there first.
            for (var i = 0; i < 9; i++)
                c.Ball(Brass, c.Skin(new(0, -5.4f, 0), new(MathF.Sin(i * 0.35f - 1.4f), 0, MathF.Cos(i * 0.35f - 1.4f))), 0.5f);
        }
        using (c.At(8.4f, -6.6f, 9.4f, turn: 30))           // it isn't cold yet
        {
            c.Block(Iron.Lit(0.1f), default, new(7.4f, 5, 1.4f), 0.8f);
            // Frame, fire and bars come forward step by step: their fronts lie at 0.7, 0.9 and
            // 1.3. A fire set further back would sink into the frame.
            c.Block(new(new(255, 148, 56), Grain.None) { Glow = 0.8f }, new(0, 0, 0.4f), new(5.8f, 3.4f, 1), 0.6f);
            foreach (var x in new[] { -1.6f, 0, 1.6f })
                c.Rod(Iron, 0.3f, 0.3f, 0, new(x, -2, 1), new(x, 2, 1));
        }
        c.Block(Iron.Lit(0.16f), new(14, -9.4f, 2), new(4.4f, 7, 6), 0.9f);
        c.Ball(Makings.Glaze(new(176, 54, 46)), new(14, -10.6f, 5), new Vector3(1.2f, 1.2f, 0.8f));
        c.Bend(Copper.Lit(-0.1f), 1, 1, 0, new(11, -6, 3), new(13, -4.4f, 4), new(14, -6, 3));
    }).Seen(0, 6);

    private static readonly Material Wheel = Makings.Glaze(new(84, 98, 122));

    /// <summary>A wheel that can turn: what it throws its shadow on keeps that.</summary>
    public static void Flywheel(Painter p, SKPoint middle, float radius) =>
        p.Put(WheelOfIron, middle.X, middle.Y + radius, radius * 2, Footing.Free);

    /// <summary>
    /// Modelled round its hub, with an outer radius of about 10. Flywheel has to give Put a foot
    /// and a height instead: a middle at y 100 and a radius of 40 become foot 140 and height 80,
    /// which brings the hub back to 100.
    /// </summary>
    private static readonly Sculpture WheelOfIron = new Sculpture(c =>
    {
        c.Ring(Wheel, default, 8.7f, 1.3f);
        c.Ring(Wheel.Lit(0.34f), new(0, 0, 1), 8.7f, 0.5f);
        // Three rods run right through the hub and make six spokes, 60 degrees apart. The six
        // bolts below are offset by 30, so they sit between the spokes.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, 0, 0, i * 60))
                c.Rod(Wheel, 0.8f, 0.8f, 0, new(0, -8.2f, 0), new(0, 8.2f, 0));
        c.Ball(Brass, new(0, 0, 0.4f), new Vector3(2.4f, 2.4f, 1.6f));
        for (var i = 0; i < 6; i++)
            using (c.At(0, 0, 1.5f, 0, 0, i * 60 + 30))
                c.Ball(Iron, new(0, -1.5f, 0), 0.36f);
    }).Seen(0, 0);

    /// <summary>A horn that talks and doesn't listen.</summary>
    public static Sculpture Loudspeaker { get; } = new Sculpture(c =>
    {
        c.Block(Iron, new(0, -1.6f, -2), new(4.4f, 7, 3), 0.8f);
        // Holds to the end of the delegate: from here on the profiles lie on their side, and their
        // negative y points to the viewer. The mount above is drawn before it, because it has to
        // stay upright.
        using var front = c.At(0, -7, 0, 0, 90);
        c.Turned(Brass, "M0 3L1.6 3C2 0 3.4 -1.6 5.6 -2.4L5.2 -3L0 -3Z", 0.25f);
        // A cut that hollows the horn along its own curve. Hoop and ball come after it, so that
        // the ball stands whole in the mouth.
        c.Turned(Brass.Lit(-0.5f), "M0 -1L1.4 -1C2.2 -2 3.4 -2.6 4.8 -3.4L0 -3.4Z", 0.1f, cut: true);
        c.Hoop(Brass.Lit(0.15f), -2.8f, 5.4f, 0.5f);
        c.Ball(Iron, new(0, -0.6f, 0), 1.2f);
    }).Seen(0, 0);

/// <summary>A round door of brass with four plates, and a finger plate below.</summary>
    /// <param name="signs">Eighths of a turn; they stand upright at first.</param>
    public static void CentreDoor(Painter p, float x, float y, float radius, bool withSigns = true, int[]? signs = null) =>
        p.PutAt(
        new Sculpture(c =>
        {
            // The brass leaf has a radius of 50 and PutAt scales by radius / 50, so the caller's
            // radius is that of the leaf. The copper frame reaches 56.5: a door of radius 100
            // takes up 113 to each side of its middle.
            using (c.At(0, 0, 0, 0, 90))
            {
                c.Turned(Copper.Lit(-0.1f), "M0 4L56.5 4L56.5 -3L55 -4.6L51.6 -4.6L50.6 0L0 0Z", 0.9f);
                c.Turned(Brass.Lit(withSigns ? -0.12f : 0) with { Gloss = withSigns ? 1 : 0.35f }, "M0 2L50 2L49.4 -1.6L40 -3L38 -5L36 -5C24 -6.4 12 -6.8 0 -7Z", 0.7f);
            }
            for (var i = 0; i < 12; i++)
            {
                // Angles count from the top, clockwise. The 0.26 is about half a step of 30
                // degrees, so no rivet stands exactly at the top: the first on the leaf lies at
                // about (11.3, -42.5).
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 6 + 0.26f);
                c.Ball(Brass.Lit(0.1f), new(sin * 44, -cos * 44, 2.6f), new Vector3(1.9f, 1.9f, 1.4f));
                c.Ball(Copper.Lit(0.16f), new(sin * 53.4f, -cos * 53.4f, 4.4f), new Vector3(1.2f, 1.2f, 0.8f));
            }
            // Leaves the delegate only, so the bare door is still placed. Besides the plates and
            // signs it goes without the finger plate at the end.
            if (!withSigns)
                return;
            for (var i = 0; i < 4; i++)
            {
                // Centres the four plates on the door, at x -27.9, -9.3, 9.3 and 27.9. With a
                // radius of 8.6 they keep a gap of 1.4; larger plates would soon touch.
                using (c.At((i - 1.5f) * 18.6f, -3, 6, 0, 90))
                    {
                    c.Turned(Copper, "M0 0L8.6 0L8 -2.4L0 -2.4Z", 0.6f);
                    c.Turned(SignField, "M0 -2L7 -2L7 -2.8L0 -2.8Z", 0.3f);
                }
                // One step is 45 degrees, so a 2 lays a sign on its side and an 8 looks like 0.
                // Without an array the signs stand upright; an array with fewer than four entries
                // throws.
                using (c.At((i - 1.5f) * 18.6f, -3, 8.6f, roll: 45 * (signs?[i] ?? 0), scale: 1.1f))
                    c.Sign(DoorSigns[i], Makings.Glaze(new(70, 42, 46)));
            }
            c.Block(Copper.Lit(0.1f), new(0, 19, 6.4f), new(20, 8, 3), 1.2f);
        }).Seen(0, 0), x, y, radius / 50, Footing.Hanging);

    /// <summary>What the signs of the centre door lie on.</summary>
    public static readonly Material SignField = Makings.Glaze(new(240, 222, 184));

    /// <summary>Swallow, boat, key and fish.</summary>
    public static void DoorSign(Painter p, int number, float x, float y, float size, float turn)
    {
        // Moves the origin to the sign before turning, so it spins round its own middle and not
        // round the corner of the picture. The number must be from 0 to 3.
        using var place = p.At(x, y, turn);
        p.Sign(DoorSigns[number], 0, 0, size, Makings.Glaze(new(70, 42, 46)));
    }

    /// <summary>A post that feeds cards and balls with current.</summary>
    public static Figure ChargingPost { get; } = new(new SKRect(0, 0, 130, 250), p =>
    {
        p.Form("M18 20C18 6 30 2 65 2C100 2 112 6 112 20L118 246L12 246Z", ShipLight.Petrol.Lit(0.2f), 5, 6);
        p.Plate(Paths.Rect(30, 28, 70, 34), Brass, 5, 2);
        p.Fill(Paths.Rect(38, 42, 54, 6), Tone.Shade, 2);
        p.Plate(Paths.Rect(30, 76, 70, 58), Copper.Lit(0.1f), 5, 2);
        p.Sign(Sign.Bolt, 65, 105, 40);
        p.Ball(65, 182, 34, Brass);
        // The same circle is filled and then hollowed, so it is kept until both are done. Its
        // radius of 25 leaves a rim of 9 on the ball of 34.
        using var cup = Paths.Circle(65, 182, 25);
        p.Fill(cup, new(70, 30, 60));
        p.Hollow(cup, 9);
    });

    /// <summary>As large as the post.</summary>
    public static Figure CardInThePost { get; } = new(new SKRect(0, 0, 130, 250), p =>
    {
        // Shares the frame of ChargingPost, so both can be laid on the same place without an
        // offset. The card ends at y 45, inside the slot that runs from 42 to 48; if one moves,
        // the other must follow.
        p.Form(Paths.Rect(44, 12, 42, 33), new(new(54, 88, 104), Grain.Paper, 1, 0.3f, 0.2f), 4);
        p.Fill(Paths.Rect(50, 12, 6, 33), Brass.Color);
    });

    /// <summary>A funnel for ballast with its sieve; its rim is at y = 0.</summary>
    public static void Funnel(this Clay c)
    {
        var sheet = Brass.Lit(-0.2f);
        c.Block(sheet, new(0, 34, 0), new(18, 22, 18), 1);
        // One wall, built four times with a quarter turn between. By side % 2 opposite sheets
        // share a tone and neighbours differ a little, which lets the corners show.
        for (var side = 0; side < 4; side++)
            using (c.At(0, 0, 0, side * 90))
            {
                // The tilt brings the four sheets down to the box. A sheet 38.4 long, tipped by
                // 38.7 degrees, drops 30 and comes in by 24: from (y -6, z 33) to (y 24, z 9).
                // That is just below the top of the box, at its edge, and the 18 of the sheet's
                // foot is the width of the box. Length, angle and box have to change together.
                using (c.At(0, -6, 33, 0, 38.7f))
                    c.Cut(sheet.Lit(side % 2 * 0.05f), "M-33 0L33 0L9 38.4L-9 38.4Z", 1.4f, 0.3f);
                c.Block(Iron.Lit(0.1f), new(0, -5, 34), new(71, 5, 3), 0.6f);          // an angle iron holds the sheets
                for (var i = -2; i <= 2; i++)
                    c.Ball(Brass, new(i * 15, -5, 35.6f), 1);
            }
        // Nine rods each way, from -22.4 to 22.4. They are 25 long to either side because the
        // sheets have come in from 33 to about 25 at y 4; longer rods would stick out through the
        // walls.
        for (var i = -4; i <= 4; i++)
        {
            c.Rod(Material.Steel, 0.34f, 0.34f, 0, new(i * 5.6f, 4, -25), new(i * 5.6f, 4, 25));
            c.Rod(Material.Steel, 0.34f, 0.34f, 0, new(-25, 4, i * 5.6f), new(25, 4, i * 5.6f));
        }
    }

    /// <summary>What opens the funnel: a bolt, and a square shaft. It stands before it.</summary>
    public static void FunnelWorks(this Clay c)
    {
        // Its front lies at z 38, half of its depth before 33. Screws, guides and the bearing of
        // the shaft are set from there, so a thicker block would swallow them.
        c.Block(Iron, new(0, 14, 33), new(60, 13, 10), 1.6f);
        c.Screws(0, 14, 38, 55, 8.4f, 0.9f);
        foreach (var x in new[] { -23f, -5 })
            c.Block(Brass, new(x, 14, 38.6f), new(4, 7, 3.4f), 0.7f);
        using (c.At(17, 14, 38, 0, 90))
            c.Turned(Brass, "M0 0.6L5 0.6L4.6 -1.2L0 -1.2Z", 0.4f);
        c.Block(Material.Steel.Lit(0.2f), new(17, 14, 40), new(3, 3, 3), 0.3f);
    }

    /// <summary>
    /// Fills the funnel just above its rim at y 0. The order matters: the hollow is cut into the
    /// first heap, down to y -8 where the heap rises to -11, and the second heap is added
    /// afterwards so that it stays whole. The join values let the heaps run into one another.
    /// </summary>
    public static void Sand(this Clay c)
    {
        var sand = new Material(new(214, 178, 118), Grain.Stone, 0.8f, 1);
        c.Block(sand, new(0, -4.4f, 0), new(65, 2.4f, 65), 0.8f);
        c.Ball(sand, new(0, -5, 0), new Vector3(30, 6, 30), join: 4);
        c.Ball(sand, new(9, -12, 6), new Vector3(9, 4, 8), join: 3, cut: true);
        c.Ball(sand, new(-7, -7.6f, -8), new Vector3(13, 5, 10), join: 8);
    }

    /// <summary>The same on its legs, as it stands in the engine room.</summary>
    public static Sculpture Hopper(bool isFull) => new(c =>
    {
        // Lifts the rim 74 above the floor, for everything that follows. The legs end at y 73 in
        // this space, which is one unit above the floor before their own thickness counts.
        using var rim = c.At(0, -74, 0);
        c.Funnel();
        // At 0.56 the works fit the small box. Their middle, 14, comes to 26 + 7.84, about 34, the
        // middle of the box; their back, 28, comes to z 7.7, just inside the box front at 9, so no
        // gap shows.
        using (c.At(0, 26, -8, scale: 0.56f))
            c.FunnelWorks();
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Iron, 2.4f, 2.4f, 0, new(side * 33, -4, 32), new(side * 31, 73, 26));
            c.Rod(Iron, 2.4f, 2.4f, 0, new(side * 33, -4, -32), new(side * 28, 73, -22));
        }
        c.Rod(Iron, 1.6f, 1.6f, 0, new(-29, 50, 27), new(29, 50, 27));
        if (isFull)
            c.Sand();
    });

    /// <summary>All that runs over the wall of the engine room, in pixels from its eye.</summary>
    public static Sculpture Pipework(SKPoint eye) => new(c =>
    {
        // Takes points as they are read off the picture of the room and counts them from the eye:
        // with an eye at (600, 400), the point (559, 520) becomes (-41, 120). The eye has to be
        // the one the wall is seen from, or the pipes slide away from their places.
        void Run(Material m, float thick, params SKPoint[] way) =>
            c.Pipe(m, thick, [.. way.Select(at => new Vector3(at.X - eye.X, at.Y - eye.Y, 0))]);
        // Ends at y -60, outside the picture, so that the pipe is seen to go on upwards and no end
        // shows.
        Run(Copper.Lit(-0.08f), 11, new(559, 520), new(559, 110), new(559, -60));
        Run(Copper, 7, new(470, 330), new(470, 392), new(548, 392));
        Run(Brass.Lit(-0.1f), 5, new(546, 296), new(600, 296), new(600, 250));
        Run(Copper, 8, new(640, 590), new(720, 590), new(720, 630), new(752, 630));
        Run(Copper.Lit(-0.05f), 9, new(794, 700), new(794, 742), new(1120, 742), new(1120, 800));
        Run(Brass.Lit(-0.1f), 5, new(1411, 410), new(1411, 560));
        Run(Makings.Glaze(new(62, 62, 74)), 4.4f, new(1411, 240), new(1411, 176), new(1262, 132), new(1236, 60), new(1236, -60));
        Run(Makings.Glaze(new(62, 62, 74)), 4, new(846, 600), new(866, 600), new(846, 440), new(826, 386));
        c.Block(Iron.Lit(0.2f), new(906 - eye.X, 729 - eye.Y, 16), new(126, 8, 46), 2);        // a warm place for a teapot
        // What isn't a pipe must subtract the eye by itself. This wheel sits on the bend of the
        // brass pipe at (600, 296), the next one on the copper run at y 742, where the shelf also
        // rests: its foot, 733, is the pipe's 742 less 9. Whoever moves a pipe has to move these
        // too.
        using (c.At(600 - eye.X, 296 - eye.Y, 8, 0, 90))
            c.Turned(Makings.Glaze(new(176, 56, 46)), "M0 0L15 0L15 -5L0 -5Z", 2);
        using (c.At(1010 - eye.X, 742 - eye.Y, 12, 0, 90))
            c.Turned(Makings.Glaze(new(176, 56, 46)), "M0 0L17 0L17 -5L0 -5Z", 2);
    });

    /// <summary>The case of the fire axe.</summary>
    public static Sculpture AxeCase { get; } = new Sculpture(c =>
    {
        c.WallCase(Makings.Glaze(new(176, 56, 46)), new Material(new(206, 186, 150), Grain.Wood), 0, 0, 19, 30, 5, 2);
        // Two hooks: their last point rises from -3 to -4.4, so they turn upwards and can hold a
        // shaft between them.
        foreach (var side in new[] { -1, 1 })
            c.Bend(Material.Steel, 0.5f, 0.5f, 0, new(side * 2.6f, -3, -4), new(side * 2.6f, -3, 0), new(side * 2.6f, -4.4f, 1));
    }).Seen(0, 0);

    /// <summary>A winch with a chain and an empty axle.</summary>
    public static Sculpture Winch { get; } = new Sculpture(c =>
    {
        c.Block(Iron, new(0, -11, 0), new(10, 12, 2), 0.9f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Iron.Lit(0.14f), new(side * 4.2f, -11.6f, 2.2f), new(1.1f, 6.6f, 4.4f), 0.4f);
            foreach (var y in new[] { -16f, -6 })
                c.Ball(Brass, new(side * 4, y, 1), new Vector3(0.5f, 0.5f, 0.3f));
        }
        c.Rod(Copper, 2, 2, 0, new(-3.4f, -11.6f, 2.8f), new(3.4f, -11.6f, 2.8f));
        // Seven rings side by side are the chain wound on the drum. They are turned by 90 to go
        // round its axis, and their radius of 2.2 lets them lie on the drum of 2 instead of in it.
        for (var i = 0; i < 7; i++)
            using (c.At(-3 + i, -11.6f, 2.8f, 90, 0, 5))
                c.Ring(Iron.Lit(0.3f), default, 2.2f, 0.42f);
        using (c.At(0, -11.6f, 5.4f, 0, 90))
            c.Turned(Brass, "M0 -0.5L1.5 -0.5L1.5 0.6L0 0.6Z", 0.2f);
        c.Block(Iron.Lit(0.4f), new(0, -11.6f, 6), new(1.5f, 1.5f, 1), 0.1f);
        c.Chain(Iron.Lit(0.3f), 0.72f, new(2.9f, -9.6f, 3.4f), new(2.9f, 0, 3.4f));
    }).Seen(0, 0);

    /// <summary>The arm of the signal lamp, halfway down.</summary>
    public static void LampArm(this Clay c)
    {
        c.Block(Iron, new(-6, -25, -12), new(18, 4, 12), 1);
        // Rods and pins both read these points, so the arm bends by changing them alone. Three
        // joints make two limbs; with a fourth, the bound of the loop below has to grow as well.
        SKPoint[] joints = [new(-6, -23), new(12, -11), new(-2, 2)];
        for (var i = 0; i < 2; i++)
            foreach (var z in new[] { -11f, -7 })
                c.Rod(Iron.Lit(0.1f + i * 0.06f), 0.9f, 0.9f, 0, new(joints[i].X, joints[i].Y, z),
                    new(joints[i + 1].X, joints[i + 1].Y, z));
        foreach (var joint in joints)
        {
            c.Rod(Brass, 1.9f, 1.9f, 0, new(joint.X, joint.Y, -12), new(joint.X, joint.Y, -5.6f));
            c.Screw(joint.X, joint.Y, -3.6f, 1.3f);
        }
        // Even strokes run from z -9 to -7, odd ones back again, while the row slides along the
        // arm. Seen together they read as coils.
        for (var i = 0; i < 9; i++)            // a spring that carries the weight
            c.Rod(Material.Steel, 0.35f, 0.35f, 0, new(-4 + i * 1.4f, -18 + i * 0.8f, -9 + i % 2 * 2),
                new(-3.3f + i * 1.4f, -17.6f + i * 0.8f, -7 - i % 2 * 2));
        c.Bend(Makings.Glaze(new(52, 52, 62)), 0.6f, 0.6f, 0, new(-8, -22, -6), new(0, -12, -2), new(9, -6, -3), new(-4, 0, -4));
    }

    /// <summary>A barrel of brass with a frame before its lens, for a thin picture.</summary>
    /// <param name="light">What comes out of it, if anything.</param>
    public static void LampHead(this Clay c, Material? light)
    {
        // Holds to the end: the barrel is laid down and turned aside, so its back is at y 12 and
        // its lens at the far end, from -9 to -12.8.
        using var head = c.At(6, 8, -4, turn: 52, nod: 90);
        c.Turned(Brass, "M0 12L6 12C9 11 10 8 10 4L10 -9L0 -9Z", 0.6f);
        c.Turned(Brass.Lit(0.12f), "M0 -8L11.4 -8L11.4 -11L8.6 -11L8.6 -9.6L0 -9.6Z", 0.4f);
        // The lens is the one part that light changes; null gives plain glass.
        c.Turned(light ?? Makings.Glass(new(146, 172, 190)), "M0 -9L8.4 -9C7 -11.4 4 -12.6 0 -12.8Z", 0.2f);
        foreach (var y in new[] { 6f, 1, -4 })
            c.Hoop(Brass.Lit(-0.16f), y, 10, 0.6f);
        // The rails reach to y -16 and beyond, past the bulge of the lens at -12.8, so that a
        // slide has room before the glass.
        foreach (var side in new[] { -1, 1 })         // rails for the slide
        {
            c.Block(Iron, new(0, -16, side * 7.4f), new(26, 5, 1.6f), 0.4f);
            c.Rod(Iron, 0.8f, 0.8f, 0, new(side * 9, -9, 7), new(side * 9, -16, 7));
            c.Rod(Iron, 0.8f, 0.8f, 0, new(side * 9, -9, -7), new(side * 9, -16, -7));
        }
    }

    /// <summary>
    /// Three states built once, from which SignalLamp picks. Folded doesn't use LampArm: its limbs
    /// lie flat under the wall plate, and the head is drawn up and scaled, so that its origin goes
    /// from y 8 to -14 + 0.86 * 8, about -7.
    /// </summary>
    private static readonly Sculpture
        Folded = new Sculpture(c =>
        {
            c.Block(Iron, new(-2, -25, -10), new(26, 4, 12), 1);
            foreach (var y in new[] { -21f, -17.6f })
                c.Rod(Iron.Lit(0.1f), 1.1f, 1.1f, 0, new(-13, y, -6), new(10, y, -6));
            using (c.At(0, -14, 0, scale: 0.86f))
                c.LampHead(null);
        }).Seen(0, 0),
        Unfolded = Lamp(null), LitUp = Lamp(new(new(255, 240, 196), Grain.None) { Glow = 1 });

    /// <summary>
    /// Dark and lit lamps share arm, head and view, so switching on changes the lens and nothing
    /// jumps.
    /// </summary>
    private static Sculpture Lamp(Material? light) => new Sculpture(c =>
    {
        c.LampArm();
        c.LampHead(light);
    }).Seen(0, 0);

    /// <summary>A signal lamp on a folding arm.</summary>
    public static void SignalLamp(Painter p, float x, float y, float size, bool isFolded, bool isLit)
    {
        // Folded is asked first, so isLit picks the sculpture only when the arm is out. The glow
        // is left for later so that it lies over the lamp. Its middle, 0.7 of size, is 18.9 units
        // to the right, a little beyond the lens, which ends at about 16.
        p.PutAt(isFolded ? Folded : isLit ? LitUp : Unfolded, x, y, size / 27, Footing.Hanging);
        if (isLit)
            p.Later(q => q.Glow(x + size * 0.7f, y + size * 0.4f, size * 1.4f, new(255, 226, 150), 0.8f));
    }

    /// <summary>A wall box with three knife switches.</summary>
    public static void Switchboard(Painter p, SKRect r, bool isOpen, bool isOn = false)
    {
        p.Plate(r, ShipLight.Petrol.Lit(0.12f), r.Width * 0.06f, r.Width * 0.03f);
        if (isOpen)
        {
            // The levers start at 0.12, 0.40 and 0.68 of the width and are 0.2 wide, so the last
            // ends at 0.88 and both margins are equal.
            for (var i = 0; i < 3; i++)
                p.Lever(Paths.Rect(r.Left + r.Width * (0.12f + i * 0.28f), r.Top + r.Height * 0.36f,
                    r.Width * 0.2f, r.Height * 0.48f),
                    isUp: isOn);
            // An open box shows its levers and no cover; isOn has no effect on a closed one.
            return;
        }
        p.Panel(r.Shrink(r.Width * 0.1f), ShipLight.Petrol.Lit(0.2f), r.Width * 0.03f);
        p.Badge(Sign.Compass, r.MidX, r.Top + r.Height * 0.34f, r.Width * 0.42f, Makings.Glaze(new(54, 92, 112)));
        p.Sign(Sign.Bolt, r.MidX, r.Top + r.Height * 0.7f, r.Width * 0.32f);
    }

    /// <summary>A steering wheel of copper on its post.</summary>
    public static Sculpture SteeringWheel { get; } = new(c =>
    {
        c.Turned(Iron.Lit(0.2f), "M0 0L6 0L6 -1.6L0 -1.6Z", 0.4f);
        c.Rod(Copper.Lit(-0.1f), 2.8f, 1.7f, 0, new(0, -1, -1.6f), new(0, -21, -1.6f));
        // From here on the hub is the origin. The post was drawn before, upright and behind it at
        // z -1.6, so that it doesn't run through the rim.
        using var wheel = c.At(0, -22, 1);
        c.Ring(Copper, default, 8, 0.9f);
        // Four rods through the hub make eight spokes. Starting at 22.5 degrees keeps any of them
        // from standing upright before the post. The rods reach 9, past the rim at 8, to carry the
        // handles.
        for (var i = 0; i < 4; i++)
            using (c.At(0, 0, 0, 0, 0, i * 45 + 22.5f))
            {
                c.Rod(Copper.Lit(0.1f), 0.55f, 0.55f, 0, new(0, -9, 0), new(0, 9, 0));
                foreach (var y in new[] { -9.8f, 9.8f })
                    c.Ball(Material.Walnut, new(0, y, 0), new Vector3(0.9f, 1.7f, 0.9f));
            }
        c.Ball(Brass, new(0, 0, 0.6f), new Vector3(2.4f, 2.4f, 1.4f));
        c.Ball(Copper, new(0, 0, 2), new Vector3(1, 1, 0.5f));
    });

    /// <summary>Buttoned leather on a copper foot. It has looked ahead for a long time.</summary>
    public static Sculpture CaptainsChair { get; } = new(c =>
    {
        var leather = new Material(new(112, 54, 46), Grain.Leather, 1.2f, 0.7f);
        c.Turned(Iron, "M0 0L24 0L22 -4L0 -6Z", 0.6f);
        c.Rod(Copper, 5, 4, 0, new(0, -4, 0), new(0, -38, 0));
        c.Block(leather, new(0, -44, 2), new(60, 13, 54), 5.6f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(leather.Lit(0.05f), 6, 6, 0, new(side * 31, -46, 20), new(side * 33, -66, 12), new(side * 32, -68, -20));
            c.Ball(Brass, new(side * 33, -67, 17), 3);
        }
        c.Block(leather, new(0, -86, -27), new(60, 76, 13), 4);
        // Eight buttons in two columns, at heights from -56 to -113. Skin looks towards -z, so
        // they land on the outer side of the back, at about -33.5, and not where one leans. The
        // back has to be there before them.
        for (var i = 0; i < 4; i++)
            foreach (var x in new[] { -26f, 26 })
                c.Ball(Brass, c.Skin(new(x, -56 - i * 19, -27), -Vector3.UnitZ), 1.3f);
        foreach (var x in new[] { -32f, 32 })          // its back hangs in a frame
        {
            c.Rod(Copper, 3, 3, 0, new(x, -46, -27), new(x, -126, -28));
            c.Ball(Brass, new(x, -130, -28), 4.4f);
        }
        c.Block(Copper, new(0, -124, -28), new(64, 7, 6), 2);
        // The cap is modelled round its own band at y 0 and then set down tilted and 1.3 times as
        // large: a band of 10 becomes 13 beside the chair. To move it, change this line and not
        // its parts.
        using (c.At(-4, -125, -26, 8, 0, -9, 1.3f))          // his cap has stayed on duty
        {
            Material cloth = new(new(232, 226, 212), Grain.Cloth), band = Makings.Glaze(new(38, 52, 96));
            c.Turned(band, "M0 0L10 0L10.6 -6L0 -6Z", 0.5f);
            c.Turned(cloth, "M0 -6L10.6 -6C17 -9 16 -13 11 -14L0 -15Z", 0.8f);
            c.Hoop(Brass, -5.6f, 10.8f, 0.7f);
            c.Ball(Makings.Dark, new(0, 0.4f, 10), new Vector3(9, 0.9f, 5.6f));
            c.Ball(Brass, new(0, -8, 13), new Vector3(2.4f, 2.6f, 1));
        }
    });

    /// <summary>A coil of rope.</summary>
    public static Sculpture Rope { get; } = new(c =>
    {
        var hemp = new Material(new(186, 148, 98), Grain.Cloth, 2, 1);
        // Seven turns, 4.6 apart, from y -3 to -30.6. The sines make them uneven without chance,
        // so the coil looks the same each time it is built: the first has a radius of exactly 25,
        // the others differ by up to 1.6.
        for (var i = 0; i < 7; i++)
            c.Hoop(hemp.Lit(i % 2 * 0.08f), -3 - i * 4.6f, 25 + MathF.Sin(i * 2.3f) * 1.6f, 2.8f,
                MathF.Sin(i * 1.7f), MathF.Cos(i * 1.9f));
        // The loose end starts at the top turn, about 24.4 from the axis, and comes down to the
        // floor beside the coil.
        c.Bend(hemp, 2.7f, 2.6f, 0, new(20, -30, 14), new(32, -16, 22), new(38, -3, 24), new(56, -2.6f, 10));
    });

    /// <summary>A microscope of black enamel and brass.</summary>
    public static Sculpture Microscope { get; } = new Sculpture(c =>
    {
        var black = Makings.Glaze(new(52, 54, 72));
        c.Block(black, new(0, -1.3f, 0), new(13.4f, 2.6f, 9), 1);
        c.Bend(black.Lit(0.08f), 1.8f, 1.4f, 0, new(3.6f, -2, -1), new(6, -8, -1), new(4.8f, -14, -1), new(2, -16.4f, -0.6f));
        c.Block(Brass, new(-1, -7.7f, 0), new(8.4f, 1.1f, 6.4f), 0.4f);
        c.Ball(Makings.Dark, new(-1, -8.2f, 0.4f), new Vector3(1.5f, 0.1f, 1.2f));
        foreach (var x in new[] { -4f, 2 })         // two springs hold the glass
            c.Bend(Makings.Steel, 0.2f, 0.16f, 0, new(x, -8.3f, -1.6f), new(x, -9, 0), new(x * 0.8f - 0.2f, -8.4f, 2.2f));
        using (c.At(-1, -4.6f, 0.6f, nod: -24))
        {
            c.Ring(Brass.Lit(-0.1f), default, 1.7f, 0.34f);
            c.Ball(Makings.Glass(new(136, 168, 196)), default, new Vector3(1.6f, 1.6f, 0.24f));
        }
        c.Bend(black.Lit(0.1f), 0.4f, 0.4f, 0, new(-1, -2.4f, 0.4f), new(-1, -2.9f, 0.5f));
        // The tube leans by 16 degrees, and its parts are measured along its own axis. Its lower
        // end, 5.2, comes to about y -9.4, close above the stage at -8.25; a longer tube would run
        // through the glass.
        using (c.At(-0.1f, -14.4f, 0, 0, 0, 16))
        {
            c.Turned(Brass, "M0 3L1.35 3L1.35 -8.2L0 -8.2Z", 0.3f);
            // Each ring is given by its upper and lower edge and its light. The hoop sits halfway
            // between them: -8.1 and -7.2 give y -7.65 and a thickness of 0.27.
            foreach (var (top, foot, light) in new[] { (-8.1f, -7.2f, -0.5f), (-6.9f, -6.6f, 0.4f), (-2.9f, -2.6f, 0.4f), (-0.2f, 0.1f, -0.5f), (0.5f, 0.8f, -0.5f), (2, 2.7f, -0.5f) })
                c.Hoop(Brass.Lit(light), (top + foot) / 2, 1.6f, (foot - top) * 0.3f);
            c.Turned(Brass.Lit(0.1f), "M0 -3.4L1.8 -3.4L1.8 -4.6L0 -4.6Z", 0.2f);
            c.Turned(Brass.Lit(-0.1f), "M0 5.2L0.6 5.2L1 2.8L0 2.8Z", 0.2f);
        }
        // Two focus wheels, one behind the arm and one before it; the arm itself runs at z -1.
        foreach (var z in new[] { -2.8f, 1.4f })
            using (c.At(5.2f, -10, z))
            {
                c.Cut(Brass, Makings.Cog(22, 1.5f, 1.72f), 1.5f, 0.12f);
                c.Ball(Brass.Lit(0.25f), new(0, 0, 0.7f), new Vector3(1.1f, 1.1f, 0.3f));
                c.Ring(Brass.Lit(-0.45f), new(0, 0, 0.75f), 1.2f, 0.12f);
            }
    }).Seen(0, 4);

    /// <summary>A glass for honey. Its rim says which.</summary>
    public static void HoneyGlass(Painter p, SKRect r, int honey, bool isFull)
    {
        // The number picks the colour from ShipThings.Honeys and must lie within it. The collar
        // wears this colour even on an empty glass, so the glass can still be told apart. Of r,
        // the middle, foot and height count; the width follows from the flask and may differ from
        // that of r.
        var colour = ShipThings.Honeys[honey];
        var flask = new Sculpture(c =>
        {
            c.Turned(Makings.Glass(isFull ? colour : new(122, 140, 166)),
                "M0 0L3.4 0C7 -1.6 7 -9 3.8 -11.6C2.2 -12.8 2 -13.6 2 -17L0 -17Z", 0.4f);
            c.Turned(Makings.Glaze(colour), "M0 -16.4L3.3 -16.4L3.3 -19.4L0 -19.4Z", 0.7f);
            c.Hoop(Brass, -0.6f, 3.6f, 0.7f);
        });
        p.Put(flask.Seen(0, 4), r.MidX, r.Bottom, r.Height, Footing.Free);
        if (isFull)
            p.Later(q => q.Glow(r.MidX, r.MidY + r.Height * 0.16f, r.Height * 0.5f, colour, 0.5f));
    }

    /// <summary>A lock with four wheels, and over each of them a glass.</summary>
    public static void HoneyLock(Painter p, SKRect r)
    {
        // The plate begins at 0.42 of the height but the glasses reach to 0.64, so they stand
        // before it and have to be drawn after it. In a lock 200 high the plate starts at 84, the
        // glasses end at 128 and the wheels lie from 156 to 192.
        var plate = r with { Top = r.Top + r.Height * 0.42f };
        p.Plate(plate, Brass, 8, 4);
        for (var i = 0; i < ShipThings.Honeys.Length; i++)
        {
            var glass = GlassOfLock(r, i);
            HoneyGlass(p, glass, i, isFull: false);
        }
        HoneyWheels(p, r, "0000");
    }

    /// <summary>
    /// Can be drawn alone, to lay other digits over a lock already painted with the same r. Wheels
    /// are 28 by 36 whatever the size of r. Digits must be '0' to '9', as '7' - '0' gives 7; an
    /// empty text draws nothing.
    /// </summary>
    public static void HoneyWheels(Painter p, SKRect r, string digits)
    {
        for (var i = 0; i < digits.Length; i++)
            p.NumberWheel(new SKRect(GlassOfLock(r, i).MidX - 14, r.Bottom - 44, GlassOfLock(r, i).MidX + 14, r.Bottom - 8), digits[i] - '0');
    }

    public static SKRect GlassOfLock(SKRect r, int number)
    {
        // Glasses and wheels both take their columns from here, which keeps them in line. With
        // four honeys and a width of 400 a cell is 100, so number 2 starts 200 from the left.
        var cell = r.Width / ShipThings.Honeys.Length;
        return Paths.Rect(r.Left + cell * number, r.Top, cell, r.Height * 0.64f);
    }

    public static readonly Material HoodLeather = new(new(62, 106, 118), Grain.Leather, 1.3f, 0.6f);

    /// <summary>Leather over a glass dome and four flasks: what lies below is seen by its shape.</summary>
    public static Sculpture LeatherHood { get; } = new(c =>
    {
        var leather = HoodLeather;
        // The cloth itself, from a narrow top at y -16 to a hem of 25 by 12 at the floor. Dome,
        // block and four knobs are then joined to it with soft edges, so they show as bulges in
        // one piece of leather.
        c.Garment(leather, 2.6f, 0, (new(0, -16, 0), 16, 6), (new(0, -14.6f, 0), 21, 8.6f),
            (new(0, -8, 0), 23, 10), (new(0, 0, 0), 25, 12));
        c.Ball(leather, new(-11, -15, 0), new Vector3(8.6f, 9, 7.4f), join: 3.4f);
        c.Block(leather, new(9, -18.4f, 0), new(27, 14, 8), 3, join: 3);
        for (var i = 0; i < 4; i++)
            c.Ball(leather, new(0.4f + i * 5.8f, -25, 0), new Vector3(1.8f, 1.6f, 1.6f), join: 2.2f);
        // Kept before folds, book and cord are added, so that the later calls of Skin measure the
        // leather and not what already lies on it.
        var skin = c.Last;
        // Six folds of three points, which spread towards the hem: the one at x 20 starts near
        // 19.3 at y -13 and ends near 22.2 at y -1. The points are sunk 0.5 into the leather, so a
        // fold shows as a ridge and not as a loose cord.
        Vector3[][] folds = [.. new[] { -19f, -11, -3, 3, 13, 20 }.Select((x, i) => new[] { -19f + i % 3 * 3, -9, -1 }
            .Select(y => c.Skin(new(x * (1 + (y + 10) * 0.012f), y, 0), Vector3.UnitZ, skin) - new Vector3(0, 0, 0.5f)).ToArray())];
        foreach (var fold in folds)            // from what it hides down to its hem
            c.Bend(leather, 0.5f, 2.2f, 2, fold);
        // Opens the hem at the left front before the book is put there; without the cut the
        // leather would cover the book's near end.
        c.Block(leather.Lit(-0.5f), new(-13, 0, 11), new(15, 7, 12), 1.4f, cut: true);          // a book is too large for it
        using (c.At(-13, 0, 8, 8))
        {
            foreach (var y in new[] { -2.8f, 0.4f })
                c.Block(Makings.Cloth(new(52, 84, 142)), new(0, y, 0), new(13, 0.9f, 14), 0.3f);
            c.Block(Makings.Paper, new(0, -1.2f, -0.6f), new(12.4f, 2.6f, 13.4f), 0.2f);
        }
        for (var i = 0; i < 9; i++)
            c.Ball(Brass, c.Skin(new(i * 5.6f - 22.4f, -1.6f, 0), Vector3.UnitZ, skin), 0.8f);
        var cord = Makings.Cloth(new(206, 158, 84));
        // Twelve points from y -23.5 to -0.4, found on the leather and lifted by 0.4, so the cord
        // follows the bulges without sinking in. The bow is lifted by 1 to lie over it.
        c.Bend(cord, 0.7f, 0.7f, 0, [.. Enumerable.Range(0, 12).Select(i => c.Skin(new(8, -23.5f + i * 2.1f, 0), Vector3.UnitZ, skin) + new Vector3(0, 0, 0.4f))]);
        c.Bow(cord, c.Skin(new(8, -11, 0), Vector3.UnitZ, skin) + new Vector3(0, 0, 1), 4.6f, 8);
    });
}
